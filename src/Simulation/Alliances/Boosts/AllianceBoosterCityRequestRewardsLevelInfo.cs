namespace Simulation.Alliances.Boosts;

public class AllianceBoosterCityRequestRewardsLevelInfo : AllianceBoosterLevelInfo
{
    /// <summary>Percent more for a city request.</summary>
    public decimal Rewards;

    protected override decimal Effect => Rewards;
}
