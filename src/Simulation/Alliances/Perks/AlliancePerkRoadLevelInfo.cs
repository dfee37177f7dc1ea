namespace Simulation.Alliances.Perks;

/// <summary>Changes in percent; less to pay is a negative number.</summary>
public class AlliancePerkRoadLevelInfo : AlliancePerkLevelInfo
{
    public decimal SellPrice;
    public decimal UpgradeCost;

    protected override object[] Effects => [SellPrice, -UpgradeCost];
}
