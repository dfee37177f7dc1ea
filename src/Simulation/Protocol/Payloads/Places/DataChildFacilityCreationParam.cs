using Simulation.Goals;
using Simulation.Roads;

namespace Simulation.Protocol.Payloads.Places;

/// <summary>A building beside a road, new or at a new place.</summary>
public class DataChildFacilityCreationParam : DataChildNodeCreationParam
{
    public GoalSystem.HardCoded.Buildables Buildable;
    public RoadConnection.Serialized? RoadConnection;
}
