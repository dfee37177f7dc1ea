using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;

namespace Simulation.LiveEvents;

/// <summary>An event that the player takes part in.</summary>
public partial class EventData
{
    public EventInfo Info = null!;

    // What happens in the world may pay points.
    public void ProgressCityUpgrade(SandboxData sandbox, int level) { }
    public void ProgressFacilityUpgrade(SandboxData sandbox, Parameters.FacilityUpgradeCategory category, int level) { }
    public void ProgressRequestComplete(SandboxData sandbox, RequestLength length) { }
    public void ProgressRoadUpgrade(SandboxData sandbox, int level) { }
    public void ProgressTransport(SandboxData sandbox, EventObjectiveTransportInfo.TargetType targetType, Parameters.TransportableInfo transportable, int amount) { }
    public void ProgressVehicleUpgrade(SandboxData sandbox, string type, int level) { }
}
