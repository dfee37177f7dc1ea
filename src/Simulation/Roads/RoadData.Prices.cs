using Simulation.Alliances.Perks;
using Simulation.Configuration;

namespace Simulation.Roads;

/// <summary>The cost and the worth of a road, in coins.</summary>
public sealed partial class RoadData
{
    /// <summary>The unit of all prices of roads.</summary>
    public int LengthKm => (int)(Spline.Length * Parameters.Current.RoadLengthScale);

    public int PurchaseCoinCost => LevelInfo.CumulativeCostKm * LengthKm;

    /// <summary>To the next level; ask only while there is one.</summary>
    public int UpgradeCoinCost => ApplyPerk(LevelInfo.NextLevel!.CoinCostKm * LengthKm, perk => perk.UpgradeCost);

    /// <summary>The coins that the player gets for removing it. A half coin goes to the even neighbour.</summary>
    public int RefundValue => ApplyPerk((int)MathF.Round(PurchaseCoinCost * Parameters.Current.RoadSellMultiplier), perk => perk.SellPrice);

    public int UpgradeCoinCostToLvl(int targetLevel)
    {
        var cost = 0L;
        foreach (var level in Parameters.Current.RoadLevelInfos)
            if (level.Level > Level && level.Level <= targetLevel) cost += (long)level.CoinCostKm * LengthKm;
        return ApplyPerk((int)cost, perk => perk.UpgradeCost);
    }

    /// <summary>An alliance may have better prices. A road that is gone has no alliance.</summary>
    private int ApplyPerk(int coins, Func<AlliancePerkRoadLevelInfo, decimal> getPercentage) =>
        Sandbox?.Player?.Alliance?.Perks.Road.LevelInfo is { } perk ? (int)(coins * (1 + getPercentage(perk) / 100)) : coins;
}
