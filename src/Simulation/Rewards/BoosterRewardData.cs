using Simulation.Configuration;

namespace Simulation.Rewards;

public struct BoosterRewardData
{
    public Parameters.PurchasedCurrencyConversion.CustomType BoosterType;

    /// <summary>The drivers of a driver booster.</summary>
    public int Amount;

    public QelTimespan Timespan;
}
