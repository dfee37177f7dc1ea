/*
 * Wraps the name of a border in a value type, so that it can be compared, looked up and saved as a
 * plain string.
 */
using Newtonsoft.Json;
using Simulation.Catalog;

namespace Simulation.Players;

/// <summary>The frame around a player's name, which some subscriptions bring.</summary>
[JsonConverter(typeof(ProfileBorderConverter))]
public readonly struct ProfileBorder(string? value) : IEquatable<ProfileBorder>, IComparable<ProfileBorder>
{
    public const string DefaultString = "Default";
    public const string BronzeString = "Bronze";
    public const string SilverString = "Silver";
    public const string GoldString = "Gold";

    /// <summary>
    /// This is not default(ProfileBorder), whose Value is null and whose text is empty.
    /// </summary>
    public static readonly ProfileBorder Default = new(DefaultString);
    public static readonly ProfileBorder Bronze = new(BronzeString);
    public static readonly ProfileBorder Silver = new(SilverString);
    public static readonly ProfileBorder Gold = new(GoldString);

    /// <summary>
    /// Must stay below the four borders, as static fields are set from top to bottom. Above them,
    /// all four would still have the empty text as key, and ToDictionary throws on duplicates.
    /// </summary>
    public static readonly Dictionary<string, ProfileBorder> LookupTable = new[] { Default, Bronze, Silver, Gold }.ToDictionary(border => border.ToString());

    public readonly string? Value = value;

    public ObjectParams.TypeSpriteGradient ObjectInfo => AssetManager.Instance.Graphic.GetProfileBorder(ToString());

    /// <summary>
    /// Case counts, so "gold" is not Gold. Null and empty differ as well, although both print as
    /// empty text.
    /// </summary>
    public bool Equals(ProfileBorder other) => Value == other.Value;
    public override bool Equals(object? obj) => obj is ProfileBorder other && Equals(other);
    public override int GetHashCode() => Value?.GetHashCode() ?? 0;
    /// <summary>
    /// Sorts by character code, not by rank: Bronze, Default, Gold, Silver, with null before them
    /// all.
    /// </summary>
    public int CompareTo(ProfileBorder other) => string.CompareOrdinal(Value, other.Value);
    public override string ToString() => Value ?? "";

    public static bool operator ==(ProfileBorder a, ProfileBorder b) => a.Equals(b);
    public static bool operator !=(ProfileBorder a, ProfileBorder b) => !a.Equals(b);

    /// <summary>The bare name of the border. One that is none of the four stays as it was read.</summary>
    public class ProfileBorderConverter : JsonConverter<ProfileBorder>
    {
        public override void WriteJson(JsonWriter writer, ProfileBorder value, JsonSerializer serializer) => writer.WriteValue(value.Value);

        /// <summary>
        /// A JSON null becomes a border with a null Value, and a number fails at the cast.
        /// </summary>
        public override ProfileBorder ReadJson(
            JsonReader reader, Type objectType, ProfileBorder existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            new((string?)reader.Value);
    }
}
