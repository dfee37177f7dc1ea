/*
 * Wraps the name of an enlistment mode in a small value type that compares and serializes as that
 * bare string. The converter reads the string back unchecked, so an unknown name survives a round
 * trip, and equality, ordering and hashing work on it too. GetLocalization accepts just the three
 * known modes and throws for others, including the default value, whose string is null.
 */
using Newtonsoft.Json;
using Simulation.Localization;

namespace Simulation.Alliances;

/// <summary>How somebody becomes a member of an alliance.</summary>
[JsonConverter(typeof(AllianceEnlistmentModeConverter))]
public readonly struct AllianceEnlistmentMode(string? value) : IEquatable<AllianceEnlistmentMode>, IComparable<AllianceEnlistmentMode>
{
    public static readonly AllianceEnlistmentMode Open = new("Open");
    public static readonly AllianceEnlistmentMode Closed = new("Closed");
    public static readonly AllianceEnlistmentMode Invite = new("Invite");

    /// <summary>
    /// Static fields are initialized from top to bottom, so this has to stay below the three modes.
    /// Above them it would see default values, whose null key makes ToDictionary throw.
    /// </summary>
    public static readonly Dictionary<string, AllianceEnlistmentMode> LookupTable = new[] { Open, Closed, Invite }.ToDictionary(mode => mode.Value!);

    public readonly string? Value = value;

    public string GetLocalization() => Texts.Translate(Value switch
    {
        nameof(Open) => "Alliance/ALLIANCE_TYPE_OPEN_TEXT",
        nameof(Closed) => "Alliance/ALLIANCE_TYPE_CLOSED_TEXT",
        nameof(Invite) => "General/FRIEND_INVITES_TEXT",
        _ => throw new NotSupportedException($"unknown enlistment mode {Value}"),
    });

    public bool Equals(AllianceEnlistmentMode other) => Value == other.Value;
    public override bool Equals(object? obj) => obj is AllianceEnlistmentMode other && Equals(other);
    public override int GetHashCode() => Value?.GetHashCode() ?? 0;
    public int CompareTo(AllianceEnlistmentMode other) => string.CompareOrdinal(Value, other.Value);
    public override string ToString() => Value ?? "";

    public static bool operator ==(AllianceEnlistmentMode a, AllianceEnlistmentMode b) => a.Equals(b);
    public static bool operator !=(AllianceEnlistmentMode a, AllianceEnlistmentMode b) => !a.Equals(b);

    /// <summary>The bare name of the mode. One that is none of the three stays as it was read.</summary>
    public class AllianceEnlistmentModeConverter : JsonConverter<AllianceEnlistmentMode>
    {
        public override void WriteJson(JsonWriter writer, AllianceEnlistmentMode value, JsonSerializer serializer) => writer.WriteValue(value.Value);

        /// <summary>
        /// A JSON null becomes a mode with a null Value; the cast throws if the token holds a
        /// number or a bool.
        /// </summary>
        public override AllianceEnlistmentMode ReadJson(
            JsonReader reader, Type objectType, AllianceEnlistmentMode existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            new((string?)reader.Value);
    }
}
