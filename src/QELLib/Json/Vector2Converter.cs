/*
 * Stores a Vector2 as an object with "x" and "y"; the base class drives the reading and calls in
 * here for each member.
 */
using Newtonsoft.Json;

namespace QELLib.Json;

public sealed class Vector2Converter : CoordinatesConverter<Vector2>
{
    /// <summary>
    /// Names must match in case, and their order is free: {"y": 2} gives (0, 2).
    /// </summary>
    protected override bool TryReadMember(ref Vector2 value, string name, JsonReader reader, JsonSerializer serializer)
    {
        switch (name)
        {
            case "x": value.X = ReadNumber(reader); return true;
            case "y": value.Y = ReadNumber(reader); return true;
            default: return false;
        }
    }

    protected override void WriteMembers(JsonWriter writer, Vector2 value, JsonSerializer serializer)
    {
        WriteNumber(writer, "x", value.X);
        WriteNumber(writer, "y", value.Y);
    }
}
