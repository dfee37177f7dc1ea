namespace Simulation.Alliances.Boosts;

public class AllianceBoosterRoadLevelInfo : AllianceBoosterLevelInfo
{
    /// <summary>Percent more top speed for every vehicle.</summary>
    public decimal Speed;

    protected override decimal Effect => Speed;
}
