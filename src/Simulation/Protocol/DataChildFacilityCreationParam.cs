using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Simulation.Goals;
using Simulation.Roads;

namespace Simulation.Protocol;

/// <summary>A building beside a road, new or at a new place.</summary>
public class DataChildFacilityCreationParam : DataChildNodeCreationParam
{
    [JsonConverter(typeof(StringEnumConverter))] public GoalSystem.HardCoded.Buildables Buildable;
    public RoadConnection.Serialized? RoadConnection;
}
