/*
 * Wraps a product type's text in a value that compares by that text and travels through JSON as a
 * bare string. Three known values are ready-made and listed by name, but neither the constructor
 * nor the converter checks against them, so unknown text survives reading and writing unchanged.
 */
using Newtonsoft.Json;

namespace Simulation.Shopping;

/// <summary>How the store treats a product.</summary>
[JsonConverter(typeof(StoreProductTypeConverter))]
public readonly struct StoreProductType(string? value) : IEquatable<StoreProductType>, IComparable<StoreProductType>
{
    public static readonly StoreProductType Consumable = new("Consumable");
    public static readonly StoreProductType NonConsumable = new("NonConsumable");
    public static readonly StoreProductType Subscription = new("Subscription");

    /// <summary>
    /// Has to stay below the three values: static fields are initialised from top to bottom, and
    /// above them it would see three defaults whose ToString is "" and fail on the duplicate key.
    /// </summary>
    public static readonly Dictionary<string, StoreProductType> LookupTable =
        new[] { Consumable, NonConsumable, Subscription }.ToDictionary(type => type.ToString());

    /// <summary>
    /// Null in a default struct or after reading a JSON null. ToString turns that into "", yet
    /// Equals still tells null from "".
    /// </summary>
    public readonly string? Value = value;

    public bool Equals(StoreProductType other) => Value == other.Value;
    public override bool Equals(object? obj) => obj is StoreProductType other && Equals(other);
    public override int GetHashCode() => Value?.GetHashCode() ?? 0;
    /// <summary>
    /// Ordinal, so the order doesn't depend on the culture, and null comes first.
    /// </summary>
    public int CompareTo(StoreProductType other) => string.CompareOrdinal(Value, other.Value);
    public override string ToString() => Value ?? "";

    public static bool operator ==(StoreProductType a, StoreProductType b) => a.Equals(b);
    public static bool operator !=(StoreProductType a, StoreProductType b) => !a.Equals(b);

    public class StoreProductTypeConverter : JsonConverter<StoreProductType>
    {
        public override void WriteJson(JsonWriter writer, StoreProductType value, JsonSerializer serializer) => writer.WriteValue(value.Value);

        /// <summary>
        /// The cast takes a string or null; a JSON number arrives boxed as a number and throws.
        /// </summary>
        public override StoreProductType ReadJson(
            JsonReader reader, Type objectType, StoreProductType existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            new((string?)reader.Value);
    }
}
