/*
 * Reads and writes Bounds as an object with the members "center" and "size". The base class walks
 * through the object, and the two vectors go back through the serializer, which picks their
 * converter.
 */
using Newtonsoft.Json;

namespace QELLib.Json;

public sealed class BoundsConverter : CoordinatesConverter<Bounds>
{
    protected override bool TryReadMember(ref Bounds value, string name, JsonReader reader, JsonSerializer serializer)
    {
        switch (name)
        {
            case "center": value.Center = ReadVector(reader, serializer); return true;
            case "size": value.Size = ReadVector(reader, serializer); return true;
            default: return false;
        }
    }

    protected override void WriteMembers(JsonWriter writer, Bounds value, JsonSerializer serializer)
    {
        writer.WritePropertyName("center");
        serializer.Serialize(writer, value.Center);
        writer.WritePropertyName("size");
        serializer.Serialize(writer, value.Size);
    }

    private static Vector3 ReadVector(JsonReader reader, JsonSerializer serializer)
    {
        // The reader still stands on the member's name; Deserialize needs it on the first token of
        // the value.
        reader.Read();
        return serializer.Deserialize<Vector3>(reader);
    }
}
