/*
 * Scales rewards by a level that the subclass supplies through GetLevel, and leaves the conversion
 * to RewardScalingHelpers. Amounts are converted from the value passed in, while boosters and
 * vehicles are chosen anew for the level. Decorations are left to the subclasses.
 */
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>The common part of all modifiers that go by a level.</summary>
public abstract class LevelRewardModifier : RewardModifier
{
    /// <summary>
    /// Asked again on each Scale call, so the result follows the player's state at that moment.
    /// </summary>
    public abstract int GetLevel(SandboxData sandbox);

    public override int Scale(CoinsReward reward, SandboxData sandbox, int value) => RewardScalingHelpers.ConvertCoinsValue(GetLevel(sandbox), value);
    public override int Scale(CoinsByNoteValueReward reward, SandboxData sandbox, int value) =>
        RewardScalingHelpers.ConvertCoinsValue(GetLevel(sandbox), value);
    public override int Scale(EventTicketsReward reward, SandboxData sandbox, int value) =>
        RewardScalingHelpers.ConvertEventTicketsValue(GetLevel(sandbox), value);
    public override int Scale(NotesReward reward, SandboxData sandbox, int value) => RewardScalingHelpers.ConvertNotesValue(GetLevel(sandbox), value);
    public override int Scale(FuelReward reward, SandboxData sandbox, int value) => RewardScalingHelpers.ConvertFuelValue(GetLevel(sandbox), value);
    /// <summary>
    /// Experience is added on top, not converted: a value of 50 at a level worth 200 gives 250.
    /// </summary>
    public override int Scale(PlayerXpReward reward, SandboxData sandbox, int value) => value + RewardScalingHelpers.ConvertPlayerXpValue(GetLevel(sandbox));
    /// <summary>
    /// Only the booster's type is taken from the reward; the rest comes from the level.
    /// </summary>
    public override BoosterRewardData Scale(BoosterReward reward, SandboxData sandbox) =>
        RewardScalingHelpers.GetBoosterByLevel(GetLevel(sandbox), reward.Value.BoosterType);
    public override VehicleRewardData Scale(VehicleReward reward, SandboxData sandbox) =>
        throw new NotSupportedException("a fixed vehicle has no level to follow");
    /// <summary>
    /// The filter limits which vehicles the level may choose from.
    /// </summary>
    public override VehicleRewardData Scale(AnyVehicleReward reward, SandboxData sandbox) => RewardScalingHelpers.Get(GetLevel(sandbox), reward.ListFilter);
    public override BoosterRewardData Scale(AnyBoosterReward reward, SandboxData sandbox) => RewardScalingHelpers.GetBoosterByLevel(GetLevel(sandbox));
}
