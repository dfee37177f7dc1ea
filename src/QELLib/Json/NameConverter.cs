using Newtonsoft.Json;

namespace QELLib.Json;

/// <summary>Writes assets that are known by their name alone: a picture, a material, a typeface. In JSON the name stands for them.</summary>
public sealed class NameConverter : JsonConverter
{
    private const string Name = nameof(Name);

    public override bool CanConvert(Type objectType) => objectType.GetConstructor([typeof(string)]) is not null && objectType.GetProperty(Name) is not null;

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        writer.WriteValue((string?)value!.GetType().GetProperty(Name)!.GetValue(value));

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        string.IsNullOrEmpty((string?)reader.Value) ? null : Activator.CreateInstance(objectType, reader.Value);
}
