/*
 * Writes colours to JSON as hex text and reads them back, with a failure that names the place in
 * the JSON.
 */
using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>A colour as "#RRGGBB", or as "#RRGGBBAA" when something shines through it.</summary>
internal sealed class CatalogColorConverter : JsonConverter<Color>
{
    public override void WriteJson(JsonWriter writer, Color value, JsonSerializer serializer)
    {
        // Color32 holds one byte per channel, which the two-digit hex format needs.
        Color32 color = value;
        // Full alpha is left out: opaque red gives "#FF0000", the same red with alpha 128 gives
        // "#FF000080".
        writer.WriteValue($"#{color.R:X2}{color.G:X2}{color.B:X2}" + (color.A == byte.MaxValue ? "" : $"{color.A:X2}"));
    }

    /// <summary>
    /// A token that is not a string becomes null through the cast. Text that TryParse refuses
    /// throws, and no default colour takes its place.
    /// </summary>
    public override Color ReadJson(JsonReader reader, Type objectType, Color existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        Color.TryParse(reader.Value as string, out var color)
            ? color
            : throw new JsonSerializationException($"{reader.Path}: {reader.Value} is no colour; expected \"#RRGGBB\" or \"#RRGGBBAA\"");
}
