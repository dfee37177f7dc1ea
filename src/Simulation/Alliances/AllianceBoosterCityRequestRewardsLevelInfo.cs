namespace Simulation.Alliances;

public class AllianceBoosterCityRequestRewardsLevelInfo : AllianceBoosterLevelInfo
{
    /// <summary>Percent more for a city request.</summary>
    public decimal Rewards;
}
