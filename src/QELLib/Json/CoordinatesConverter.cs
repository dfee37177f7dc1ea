/*
 * Carries the shared part of the converters that store a struct as a JSON object. ReadJson checks
 * the token, starts from a default value and hands each member name to TryReadMember of the
 * subclass; WriteJson puts the braces around what WriteMembers writes. Subclasses use ReadNumber
 * and WriteNumber for their coordinates.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace QELLib.Json;

/// <summary>A value of the engine as an object of its parts. Members that it doesn't know are skipped.</summary>
public abstract class CoordinatesConverter<T> : JsonConverter where T : struct
{
    /// <summary>Reads the value of a member if it is one of ours, and says whether it was.</summary>
    protected abstract bool TryReadMember(ref T value, string name, JsonReader reader, JsonSerializer serializer);
    protected abstract void WriteMembers(JsonWriter writer, T value, JsonSerializer serializer);

    /// <summary>
    /// Accepts T and its nullable form alike.
    /// </summary>
    public override bool CanConvert(Type objectType) => (Nullable.GetUnderlyingType(objectType) ?? objectType) == typeof(T);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        writer.WriteStartObject();
        WriteMembers(writer, (T)value!, serializer);
        writer.WriteEndObject();
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        // Only a nullable target may take null; for a plain T it falls through to the error below.
        if (reader.TokenType == JsonToken.Null && Nullable.GetUnderlyingType(objectType) is not null) return null;
        if (reader.TokenType != JsonToken.StartObject) throw Error(reader, $"expected an object for a {typeof(T).Name}, found {reader.TokenType}");

        // Members that the text leaves out keep their default, such as 0 for a coordinate.
        var value = default(T);
        while (reader.Read() && reader.TokenType != JsonToken.EndObject)
        {
            if (reader.TokenType != JsonToken.PropertyName) continue;
            // TryReadMember must leave the reader on the last token of the value when it returns
            // true, and must not move it when it returns false, because Skip starts from the name
            // and passes over the whole value, nested or not.
            if (!TryReadMember(ref value, (string)reader.Value!, reader, serializer)) reader.Skip();
        }
        return value;
    }

    /// <summary>
    /// Moves from the name to the value itself. A null there throws too.
    /// </summary>
    protected static float ReadNumber(JsonReader reader) =>
        (float)(reader.ReadAsDouble() ?? throw Error(reader, $"expected a number for a coordinate of a {typeof(T).Name}"));

    protected static void WriteNumber(JsonWriter writer, string name, float number)
    {
        writer.WritePropertyName(name);
        writer.WriteValue(number);
    }

    private static JsonSerializationException Error(JsonReader reader, string message)
    {
        var (line, column) = reader is IJsonLineInfo info ? (info.LineNumber, info.LinePosition) : (0, 0);
        return new(string.Create(CultureInfo.InvariantCulture, $"{message}. Path '{reader.Path}', line {line}, position {column}."),
            reader.Path, line, column, null);
    }
}
