/*
 * Adds fuel to the player's tank count. GiveReward books it on the end that runs it, and
 * GiveRewardAsItem books it and then sends the amount to the server.
 */
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;
using Simulation.Sounds;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;

namespace Simulation.Rewards;

public class FuelReward : AmountReward
{
    public override string NameOfMany => LocalizedTerms.General.TYPE_FUEL_PLURAL;
    protected override IAPType Resource => IAPType.Fuel;
    protected override CardType Card => CardType.Fuel;
    protected override IconNames ClaimIcon => IconNames.Fuel;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Fuel += Value;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        // Booked here first, so the client shows the fuel without waiting for the server.
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddFuel(Value);
        return null;
    }

    public override UIAudioTypes GetClip() => UIAudioTypes.GainFuel;
    public override List<object?> GetRewardLog() => ["Reward:", " Type=Fuel", " Amount=", Value];

    /// <summary>
    /// The exact type of this selects the fuel overload, which a level modifier converts
    /// differently from notes or coins.
    /// </summary>
    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new FuelReward();
}
