/*
 * Wraps a currency's name in a small value type, so that currencies compare, hash and serialize as
 * bare strings. Three static instances cover the known names, and LookupTable finds them by name.
 * The constructor and the JSON converter take any string unchecked, so an unknown name or null
 * comes to light only when Info, GetNotesValue or GetTextSprite throws a NotSupportedException.
 */
using Newtonsoft.Json;
using Simulation.Configuration;

namespace Simulation.Alliances;

/// <summary>One of the three supplies that an alliance pays with.</summary>
[JsonConverter(typeof(AllianceCurrencyConverter))]
public readonly struct AllianceCurrency(string? value) : IEquatable<AllianceCurrency>, IComparable<AllianceCurrency>
{
    public const string NotebooksString = "Notebooks";
    public const string PhonesString = "Phones";
    public const string LaptopsString = "Laptops";

    public static readonly AllianceCurrency Notebooks = new(NotebooksString);
    public static readonly AllianceCurrency Phones = new(PhonesString);
    public static readonly AllianceCurrency Laptops = new(LaptopsString);

    /// <summary>
    /// Static fields are initialized in the order of the text, so this must stay below the three
    /// currencies. Above them it would read three default values, whose names are all empty, and
    /// ToDictionary would throw on the duplicate key.
    /// </summary>
    public static readonly Dictionary<string, AllianceCurrency> LookupTable =
        new[] { Notebooks, Phones, Laptops }.ToDictionary(currency => currency.ToString());

    /// <summary>
    /// Null in a default value. ToString turns that into an empty text, and GetHashCode into 0.
    /// </summary>
    private readonly string? _value = value;

    [JsonIgnore]
    public Parameters.AllianceCurrencyInfo Info => _value switch
    {
        NotebooksString => Parameters.Current.AllianceCurrencyNotebook,
        PhonesString => Parameters.Current.AllianceCurrencyPhone,
        LaptopsString => Parameters.Current.AllianceCurrencyLaptop,
        _ => throw Unknown(),
    };

    public int GetNotesValue() => Info.NotesValue;

    /// <summary>The currency's picture inside a text.</summary>
    public string GetTextSprite() => _value switch
    {
        NotebooksString => "<sprite=17>",
        PhonesString => "<sprite=18>",
        LaptopsString => "<sprite=19>",
        _ => throw Unknown(),
    };

    public bool Equals(AllianceCurrency other) => _value == other._value;
    public override bool Equals(object? obj) => obj is AllianceCurrency other && Equals(other);
    public override int GetHashCode() => _value?.GetHashCode() ?? 0;
    /// <summary>
    /// Ordinal, so the order is the same in every culture: null first, then Laptops, Notebooks,
    /// Phones.
    /// </summary>
    public int CompareTo(AllianceCurrency other) => string.CompareOrdinal(_value, other._value);
    public override string ToString() => _value ?? "";

    public static bool operator ==(AllianceCurrency a, AllianceCurrency b) => a.Equals(b);
    public static bool operator !=(AllianceCurrency a, AllianceCurrency b) => !a.Equals(b);

    private NotSupportedException Unknown() => new($"unknown alliance currency {_value}");

    /// <summary>The bare name of the currency.</summary>
    public class AllianceCurrencyConverter : JsonConverter<AllianceCurrency>
    {
        public override void WriteJson(JsonWriter writer, AllianceCurrency value, JsonSerializer serializer) => writer.WriteValue(value._value);

        /// <summary>
        /// A JSON null becomes a currency without a name; a token that isn't text, such as a
        /// number, fails in the cast.
        /// </summary>
        public override AllianceCurrency ReadJson(
            JsonReader reader, Type objectType, AllianceCurrency existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            new((string?)reader.Value);
    }
}
