/*
 * Scores for a facility upgrade when category and level both match exactly.
 */
using Simulation.Configuration;

namespace Simulation.LiveEvents;

public class EventObjectiveFacilityUpgradeInfo : EventObjectiveBaseInfo
{
    public Parameters.FacilityUpgradeCategory Category;
    public int Level;
}
