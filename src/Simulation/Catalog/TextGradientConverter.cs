/*
 * Turns a gradient into a JSON array of two colour strings and back, the upper colour first in
 * both directions. Reading is strict: another token, another count or a colour that can't be
 * parsed ends in an exception, not in a default gradient.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Simulation.Catalog;

/// <summary>A gradient from above to below as its two colours: ["#FFFFFF", "#FFCC00"].</summary>
internal sealed class TextGradientConverter : JsonConverter<TextGradient>
{
    public override void WriteJson(JsonWriter writer, TextGradient value, JsonSerializer serializer) =>
        new JArray(((Color32)value.TopLeft).ToString(), ((Color32)value.BottomLeft).ToString()).WriteTo(writer);

    public override TextGradient ReadJson(JsonReader reader, Type objectType, TextGradient existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        // Taken before the load, which moves the reader on, so that the error names where the
        // gradient began.
        var path = reader.Path;
        return JToken.Load(reader) is JArray { Count: 2 } colors && Color.TryParse((string?)colors[0], out var top) && Color.TryParse((string?)colors[1], out var bottom)
            ? new(top, bottom)
            : throw new JsonSerializationException($"{path}: expected two colours, the upper and the lower");
    }
}
