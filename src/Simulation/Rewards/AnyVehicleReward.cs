using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>A vehicle that the player's level chooses among those that carry one of the sorts of cargo.</summary>
public class AnyVehicleReward : VehicleRewardBase
{
    public List<string> CargoCategories = [];
    public PremiumFilter Filter;

    [JsonIgnore]
    public Predicate<Parameters.VehicleInfo> ListFilter => Filter switch
    {
        PremiumFilter.None => CarriesCargo,
        PremiumFilter.OnlyNonPremium => info => !info.IsPremium && CarriesCargo(info),
        PremiumFilter.OnlyPremium => info => info.IsPremium && CarriesCargo(info),
        _ => _ => true,
    };

    public override object? GiveRewardAsItem(SandboxData sandbox) => throw new NotSupportedException();
    public override void SetRewardAmount(Dictionary<string, object> data) => throw new NotSupportedException();
    public override string GetRewardValue(bool doShort) =>
        string.Format(LocalizedTerms.General.VEHICLE_REWARD_PARAMS_012, 1, LocalizationHelper.GetLocalizedName(Vehicle), Value.Level);
    public override Reward Copy(SandboxData sandbox) => new AnyVehicleReward { Value = GetValue(false, sandbox) };

    protected override VehicleRewardData Scale(RewardModifier modifier, SandboxData sandbox) => modifier.Scale(this, sandbox);

    private bool CarriesCargo(Parameters.VehicleInfo info) => CargoCategories.Exists(info.CargoResources.Contains);

    public enum PremiumFilter { None, OnlyNonPremium, OnlyPremium }
}
