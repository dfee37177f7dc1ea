/*
 * Converts maps with string keys through IStringMap alone, so one converter serves every value
 * type. Writing follows the order of Keys; reading takes the type of the values from the map
 * itself and sets them key by key.
 */
using Newtonsoft.Json;

namespace QELLib.Json;

/// <summary>Writes a map by name as an object with a member for each key; reading adds to the map that is there.</summary>
public sealed class StringMapConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => typeof(IStringMap).IsAssignableFrom(objectType);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        var map = (IStringMap)value!;
        writer.WriteStartObject();
        foreach (var key in map.Keys)
        {
            writer.WritePropertyName(key);
            serializer.Serialize(writer, map[key]);
        }
        writer.WriteEndObject();
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        if (reader.TokenType != JsonToken.StartObject)
            throw new JsonSerializationException($"expected an object with a member for each key, found {reader.TokenType} at '{reader.Path}'");

        // Entries already in an existing map are not cleared. Without one, the type needs a public
        // constructor without parameters.
        var map = (IStringMap)(existingValue ?? Activator.CreateInstance(objectType)!);
        while (reader.Read() && reader.TokenType != JsonToken.EndObject)
        {
            if (reader.TokenType != JsonToken.PropertyName) continue;
            var key = (string)reader.Value!;
            // Steps from the name to its value, where Deserialize has to begin; it ends on the
            // value's last token, and the loop reads on from there.
            reader.Read();
            map[key] = serializer.Deserialize(reader, map.ValueType);
        }
        return map;
    }
}
