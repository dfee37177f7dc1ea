using Simulation.Players;
using Simulation.Places;
using Simulation.Rewards;

namespace Simulation.Goals;

// Targets are a category and a key, such as "City/Any" or "Facility/Juicery"; cargo is "Resource/Apples". "None" stands for anything.
public static partial class GoalSystem
{
    public class Buy : TaskData
    {
        public HardCoded.Buildables Type;
    }

    public class Place : TaskData
    {
        public HardCoded.Buildables Type;
    }

    public class Move : TaskData
    {
        public HardCoded.Buildables Type;
    }

    public class Upgrade : TaskData
    {
        public HardCoded.Buildables Type;
    }

    /// <summary>A vehicle gets a route; if the first item says so, one for a request of the length.</summary>
    public class AddVehicle : TaskData
    {
        public (bool, RequestLength) Type;
    }

    public class BuyVehicle : TaskData
    {
        public string? Type;
    }

    public class CollectAction : TaskData
    {
        public HardCoded.Collectibles Type;
    }

    public class Gain : TaskData
    {
        public Currency Type;
    }

    public class Spend : TaskData
    {
        public Currency Type;
    }

    /// <summary>To hold an amount at one time.</summary>
    public class ReachResource : TaskData
    {
        public long Target;
        public Currency Type;
    }

    public class PlayerLevelReached : TaskData
    {
        public int Type;

        public override bool Single => true;
    }

    public class SellRoad : TaskData;

    public class SellVehicle : TaskData;

    public class TaskAction : TaskData
    {
        public HardCoded.Actions Type;
    }

    /// <summary>An advertisement; if the first item says so, one at the place.</summary>
    public class WatchAd : TaskData
    {
        public (bool, RewardedPlacement) Type;
    }

    /// <summary>A road with an end at the first target.</summary>
    public class BuildRoad : TaskData
    {
        public (string, string) Target;
    }

    public class CityLevelUp : TaskData
    {
        public string? Target;
    }

    public class CompleteCityRequest : TaskData
    {
        public string? Resource;
        public string? Target;
        public RequestLength Type;
    }

    public class CompleteFacilityRequest : TaskData
    {
        public string? Resource;
        public string? Target;
    }

    public class Delivery : TaskData
    {
        public string? Resource;
        public string? Source;
        public string? Target;
    }

    public class UpgradeRoad : TaskData
    {
        public int Target;
    }

    /// <summary>A level below 1 stands for any.</summary>
    public class UpgradeVehicle : TaskData
    {
        public int Target;
        public string? Type;
    }
}
