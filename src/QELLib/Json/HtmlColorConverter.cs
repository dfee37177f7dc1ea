using Newtonsoft.Json;

namespace QELLib.Json;

/// <summary>Writes a colour as "#RRGGBB", for members that name this converter. Opacity is read, but not written.</summary>
public sealed class HtmlColorConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(Color);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        Color32 color = (Color)value!;
        writer.WriteValue($"#{color.R:X2}{color.G:X2}{color.B:X2}");
    }

    /// <summary>A text that is no colour reads as clear.</summary>
    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        Color.TryParse((string?)reader.Value, out var color);
        return color;
    }
}
