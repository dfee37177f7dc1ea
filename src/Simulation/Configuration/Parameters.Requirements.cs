using Newtonsoft.Json;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Something about the player or the world that a bundle asks for; by itself it is always met.</summary>
    public class GameStateRequirement;

    public class LevelRangeGameStateRequirement : GameStateRequirement
    {
        public int EndLevel;
        public int StartLevel;
    }

    /// <summary>The player never paid real money.</summary>
    public class NoPurchasesGameStateRequirement : GameStateRequirement;

    public class SpecificPurchasesRequirement : GameStateRequirement
    {
        public string ID = "";
        public CheckType Type;

        public enum CheckType { Product, Bundle }
    }

    public class CountRequirement : GameStateRequirement
    {
        public CountComparison Comparison;
        public int Count;

        public bool Compare(int count) => Comparison switch
        {
            CountComparison.EqualTo => count == Count,
            CountComparison.LessThan => count < Count,
            CountComparison.MoreThan => count > Count,
            CountComparison.EqualOrLess => count <= Count,
            CountComparison.EqualOrMore => count >= Count,
            CountComparison.IsNot => count != Count,
            _ => throw new ArgumentOutOfRangeException(nameof(count), Comparison, "unknown comparison"),
        };

        public enum CountComparison { EqualTo, LessThan, MoreThan, EqualOrLess, EqualOrMore, IsNot }
    }

    /// <summary>How many things of a type the player owns.</summary>
    public class TypeCountRequirement<T> : CountRequirement
    {
        public string OwnedType = "";
    }

    public class ShipTypeRequirement : TypeCountRequirement<ShipInfo>;

    public class SeaportCountRequirement : CountRequirement;

    public class TimestampRangeRequirement : GameStateRequirement
    {
        public Timestamp End;
        public Timestamp Start;
    }

    public class GameStateRequirementJsonProxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public GameStateRequirement GameStateRequirement = new();
    }
}
