namespace Simulation.Rewards;

/// <summary>A vehicle that the player's level chooses among those that carry one of the sorts of cargo.</summary>
public class AnyVehicleReward : Reward<VehicleRewardData>
{
    public List<string> CargoCategories = [];
    public PremiumFilter Filter;

    public enum PremiumFilter { None, OnlyNonPremium, OnlyPremium }
}
