/*
 * Gives vehicles whose type, variant, level and amount are read from reward data. The base class
 * does the giving and the pictures; this one adds the parsing, the text and the copying.
 */
using Simulation.Localization;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>Vehicles of a fixed type.</summary>
public class VehicleReward : VehicleRewardBase
{
    public override bool AllowScaling => false;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        return null;
    }

    /// <summary>
    /// The numbers must be boxed as int, as a boxed long would throw here. Text of another type
    /// becomes null instead.
    /// </summary>
    public override void SetRewardAmount(Dictionary<string, object> data) => Value = new()
    {
        Amount = (int)data["Amount"],
        Level = (int)data["MaxLevel"],
        Variant = data["Variant"] as string,
        Type = data["VehicleType"] as string,
    };

    public override string GetRewardValue(bool doShort)
    {
        var name = LocalizationHelper.GetLocalizedName(Vehicle, Value.Variant ?? "");
        return doShort
            ? string.Format(LocalizedTerms.General.VEHICLE_REWARD_LB_PARAMS_01, Value.Amount, name)
            : string.Format(LocalizedTerms.General.VEHICLE_REWARD_PARAMS_012, Value.Amount, name, Value.Level);
    }

    /// <summary>
    /// The copy takes the scaled value as its own Value, so scaling is settled at this moment.
    /// </summary>
    public override Reward Copy(SandboxData sandbox) => new VehicleReward { Value = GetValue(false, sandbox) };

    protected override VehicleRewardData Scale(RewardModifier modifier, SandboxData sandbox) => modifier.Scale(this, sandbox);
}
