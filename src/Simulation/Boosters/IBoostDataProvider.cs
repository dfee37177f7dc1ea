using Simulation.Alliances.Boosts;
using Simulation.Shopping;

namespace Simulation.Boosters;

/// <summary>The sources behind one sign at the edge of the screen. Of each it gives the booster that lasts longest.</summary>
public interface IBoostDataProvider
{
    Booster? LatestBooster { get; }
    SubBooster? LatestSubBooster { get; }
    IAPSubscriptionData? LatestSubscription { get; }
    IAllianceBooster? AllianceBooster { get; }

    bool IsAllianceBoostActive();
    bool IsStandardBoostActive();

    /// <summary>The drivers that all sources bring together.</summary>
    int GetTotalValue();
}
