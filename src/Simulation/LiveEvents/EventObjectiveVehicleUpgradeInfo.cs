/*
 * Scores for a vehicle upgrade when type and level both match exactly.
 */
namespace Simulation.LiveEvents;

public class EventObjectiveVehicleUpgradeInfo : EventObjectiveBaseInfo
{
    public string Type = "";
    public int Level;
}
