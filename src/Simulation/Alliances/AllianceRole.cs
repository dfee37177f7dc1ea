/*
 * Represents a role by its name and takes its rank from the configuration. Comparisons, equality
 * and hashing go through Info, so they need loaded Parameters and throw for a name that is none of
 * the four, the default value included. Promotion and demotion follow a fixed chain from Member
 * through Manager and Director to CEO, independent of the ranks.
 */
using Newtonsoft.Json;
using Simulation.Configuration;

namespace Simulation.Alliances;

/// <summary>A member's role in an alliance. The configured ranks put the roles in order.</summary>
[JsonConverter(typeof(AllianceRoleConverter))]
public readonly struct AllianceRole(string? value) : IEquatable<AllianceRole>, IComparable<AllianceRole>
{
    public const string MemberValue = "Member";
    public const string ManagerValue = "Manager";
    public const string DirectorValue = "Director";
    public const string CEOValue = "CEO";

    public static readonly AllianceRole Member = new(MemberValue);
    public static readonly AllianceRole Manager = new(ManagerValue);
    public static readonly AllianceRole Director = new(DirectorValue);

    /// <summary>Each alliance has exactly one.</summary>
    public static readonly AllianceRole CEO = new(CEOValue);

    /// <summary>
    /// Must stay below the roles, as static fields are initialized in textual order. The keys are
    /// strings, so building the table hashes no role and needs no configuration.
    /// </summary>
    public static readonly Dictionary<string, AllianceRole> LookupTable = new[] { Member, Manager, Director, CEO }.ToDictionary(role => role.Value!);

    public readonly string? Value = value;

    [JsonIgnore]
    public Parameters.AllianceRoleInfo Info => Value switch
    {
        MemberValue => Parameters.Current.AllianceRoleMember,
        ManagerValue => Parameters.Current.AllianceRoleManager,
        DirectorValue => Parameters.Current.AllianceRoleDirector,
        CEOValue => Parameters.Current.AllianceRoleCEO,
        _ => throw new NotSupportedException($"unknown alliance role {Value}"),
    };

    /// <summary>
    /// The step from Director yields CEO, so a caller that applies it must also give the present
    /// CEO another role to keep the post unique. A CEO cannot rise further and throws.
    /// </summary>
    public AllianceRole GetPromoteRole() => Value switch
    {
        MemberValue => Manager,
        ManagerValue => Director,
        DirectorValue => CEO,
        _ => throw new ArgumentException($"{Value} cannot be promoted"),
    };

    /// <summary>A CEO leaves the post only by handing it to somebody else.</summary>
    public AllianceRole GetDemoteRole() => Value switch
    {
        ManagerValue => Member,
        DirectorValue => Manager,
        _ => throw new ArgumentException($"{Value} cannot be demoted"),
    };

    /// <summary>
    /// Reading the ranks first means that even a comparison with an unknown role throws instead of
    /// returning false.
    /// </summary>
    public bool Equals(AllianceRole other) => Info.Rank == other.Info.Rank && Value == other.Value;
    public override bool Equals(object? obj) => obj is AllianceRole other && Equals(other);
    /// <summary>
    /// Equal roles share a rank and so a hash. The hash follows the configuration: if the ranks
    /// change, dictionaries keyed by role have to be rebuilt.
    /// </summary>
    public override int GetHashCode() => Info.Rank;
    public override string ToString() => Value ?? "";

    public int CompareTo(AllianceRole other)
    {
        // Roles of equal rank are ordered by name, so that 0 is returned for equal roles alone, in
        // agreement with Equals.
        var byRank = Info.Rank.CompareTo(other.Info.Rank);
        return byRank != 0 ? byRank : string.CompareOrdinal(Value, other.Value);
    }

    public static bool operator ==(AllianceRole a, AllianceRole b) => a.Equals(b);
    public static bool operator !=(AllianceRole a, AllianceRole b) => !a.Equals(b);
    /// <summary>
    /// The four operators look at the rank and ignore the name. If two roles were configured with
    /// the same rank, both &lt;= and &gt;= would hold between them while == would not.
    /// </summary>
    public static bool operator <(AllianceRole a, AllianceRole b) => a.Info.Rank < b.Info.Rank;
    public static bool operator >(AllianceRole a, AllianceRole b) => a.Info.Rank > b.Info.Rank;
    public static bool operator <=(AllianceRole a, AllianceRole b) => a.Info.Rank <= b.Info.Rank;
    public static bool operator >=(AllianceRole a, AllianceRole b) => a.Info.Rank >= b.Info.Rank;

    /// <summary>The bare name of the role.</summary>
    public class AllianceRoleConverter : JsonConverter<AllianceRole>
    {
        public override void WriteJson(JsonWriter writer, AllianceRole value, JsonSerializer serializer) => writer.WriteValue(value.Value);

        /// <summary>
        /// Doesn't check the name; an unknown or null one is noticed when Info is first needed.
        /// </summary>
        public override AllianceRole ReadJson(
            JsonReader reader, Type objectType, AllianceRole existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            new((string?)reader.Value);
    }
}
