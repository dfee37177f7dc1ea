using Newtonsoft.Json;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>One of the rewards of a bundle, an invitation or a gift.</summary>
    public class PlayerBundleReward : PlayerReward;

    public class VehicleBundleReward : PlayerBundleReward
    {
        public int LevelValue;
        public string? Variant;
        public string VehicleType = "";
    }

    public class BuildingBundleReward : PlayerBundleReward
    {
        public string BuildingType = "";
    }

    public class ShipBundleReward : PlayerBundleReward
    {
        public int LevelValue;
        public string ShipType = "";
    }

    public class PlayerBundleRewardJsonProxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public PlayerBundleReward BundleReward = new();
    }
}
