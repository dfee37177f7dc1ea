/*
 * Stores a Vector3 as an object with "x", "y" and "z"; the base class drives the reading and calls
 * in here for each member.
 */
using Newtonsoft.Json;

namespace QELLib.Json;

public sealed class Vector3Converter : CoordinatesConverter<Vector3>
{
    protected override bool TryReadMember(ref Vector3 value, string name, JsonReader reader, JsonSerializer serializer)
    {
        switch (name)
        {
            case "x": value.X = ReadNumber(reader); return true;
            case "y": value.Y = ReadNumber(reader); return true;
            case "z": value.Z = ReadNumber(reader); return true;
            default: return false;
        }
    }

    /// <summary>
    /// These names must stay the same as those in TryReadMember, or written values would be skipped
    /// on reading and come back as 0.
    /// </summary>
    protected override void WriteMembers(JsonWriter writer, Vector3 value, JsonSerializer serializer)
    {
        WriteNumber(writer, "x", value.X);
        WriteNumber(writer, "y", value.Y);
        WriteNumber(writer, "z", value.Z);
    }
}
