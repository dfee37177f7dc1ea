using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Rewards;

public struct BoosterRewardData
{
    public Parameters.PurchasedCurrencyConversion.CustomType BoosterType;

    /// <summary>The drivers of a driver booster.</summary>
    public int Amount;

    public QelTimespan Timespan;

    /// <summary>Starts the booster on this end.</summary>
    public readonly void Reward(SandboxData sandbox) => sandbox.Player!.StartBooster($"id_{BoosterType}_{Amount}", this);
}
