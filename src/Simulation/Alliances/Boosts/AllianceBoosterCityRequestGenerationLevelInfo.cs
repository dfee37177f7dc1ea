namespace Simulation.Alliances.Boosts;

public class AllianceBoosterCityRequestGenerationLevelInfo : AllianceBoosterLevelInfo
{
    /// <summary>Percent less to wait for a city's next request.</summary>
    public decimal Generation;

    protected override decimal Effect => Generation;
}
