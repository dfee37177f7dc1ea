namespace Simulation.LiveEvents;

/// <summary>A city reaches a level in the range, both ends included.</summary>
public class EventObjectiveCityUpgradeInfo : EventObjectiveBaseInfo
{
    public int LevelStart;
    public int LevelEnd;
}
