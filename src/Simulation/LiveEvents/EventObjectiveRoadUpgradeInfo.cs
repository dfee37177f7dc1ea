/*
 * Scores for a road upgrade to exactly this level, not to higher ones.
 */
namespace Simulation.LiveEvents;

public class EventObjectiveRoadUpgradeInfo : EventObjectiveBaseInfo
{
    public int Level;
}
