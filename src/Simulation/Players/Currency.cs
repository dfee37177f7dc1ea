/*
 * Wraps the name of a currency in a value that is compared, hashed and written to JSON by this
 * name alone, with upper and lower case kept apart. The four known currencies are ready as fields
 * and in LookupTable. The constructor takes any name, null included, without checking it.
 */
using Newtonsoft.Json;

namespace Simulation.Players;

/// <summary>A thing that a player earns and pays with, by name.</summary>
[JsonConverter(typeof(CurrencyConverter))]
public readonly struct Currency(string? value) : IEquatable<Currency>, IComparable<Currency>
{
    public const string CoinsString = "Coins";
    public const string EventTicketsString = "EventTickets";
    public const string FuelString = "Fuel";
    public const string NotesString = "Notes";

    public static readonly Currency Coins = new(CoinsString);
    public static readonly Currency EventTickets = new(EventTicketsString);
    public static readonly Currency Fuel = new(FuelString);
    public static readonly Currency Notes = new(NotesString);

    /// <summary>
    /// Static fields are set in the order they are written, so this has to stay below the four
    /// currencies. Above them it would see four nameless values, and ToDictionary throws on equal
    /// keys.
    /// </summary>
    public static readonly Dictionary<string, Currency> LookupTable = new[] { Coins, EventTickets, Fuel, Notes }.ToDictionary(currency => currency.ToString());

    /// <summary>
    /// Null in default(Currency), which no constructor has touched; GetHashCode and ToString allow
    /// for that.
    /// </summary>
    public readonly string? Value = value;

    public bool Equals(Currency other) => Value == other.Value;
    public override bool Equals(object? obj) => obj is Currency other && Equals(other);
    public override int GetHashCode() => Value?.GetHashCode() ?? 0;
    public int CompareTo(Currency other) => string.CompareOrdinal(Value, other.Value);
    public override string ToString() => Value ?? "";

    public static bool operator ==(Currency a, Currency b) => a.Equals(b);
    public static bool operator !=(Currency a, Currency b) => !a.Equals(b);

    /// <summary>The bare name of the currency. A name that is none of the four stays, and every payment refuses it.</summary>
    public class CurrencyConverter : JsonConverter<Currency>
    {
        public override void WriteJson(JsonWriter writer, Currency value, JsonSerializer serializer) => writer.WriteValue(value.Value);

        /// <summary>
        /// A JSON null becomes a currency without a name, while a number makes the cast throw.
        /// </summary>
        public override Currency ReadJson(JsonReader reader, Type objectType, Currency existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            new((string?)reader.Value);
    }
}
