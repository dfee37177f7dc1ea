using Newtonsoft.Json;

namespace Simulation.Configuration;

public partial class Parameters
{
    public Dictionary<string, TransportableInfo> TransportableInfos = [];
    public List<string> TransportableCategories = [];

    /// <summary>A kind of cargo.</summary>
    public class TransportableInfo
    {
        [JsonIgnore] public string Type = "";

        /// <summary>The sort of cargo, which a vehicle names when it carries everything of it.</summary>
        public string Category = "";

        public WarehouseCategory WarehouseCategory;
        public int Value;
        public int XP;
        public Tier MyTier;

        /// <summary>The ingredients of one unit.</summary>
        [JsonIgnore] public Dictionary<TransportableInfo, int> Requirements = [];

        public Dictionary<string, int> RequirementsAsStrings = [];

        /// <summary>Counts the hauls for one unit, with everything that must be brought for it.</summary>
        public int CountHauls() => 1 + Requirements.Sum(ingredient => ingredient.Value * ingredient.Key.CountHauls());

        public override string ToString() => Type;

        public string ToStringWithRequirements() =>
            $"{Type} ({string.Join(", ", RequirementsAsStrings.Keys.Order(StringComparer.Ordinal))})";

        public string ToStringWithRequesters()
        {
            var requesters = Current.TransportableInfos.Values.Where(info => info.Requirements.ContainsKey(this))
                .Select(info => info.Type).Order(StringComparer.Ordinal).ToList();
            return requesters.Count == 0 ? $"Nothing requires {Type}" : $"Required by: {string.Join(", ", requesters)}";
        }

        public enum Tier { Tier1 = 1, Tier2, Tier3, Tier4, Tier5 }
    }
}
