using Simulation.Model;
using Simulation.Vehicles;

namespace Simulation.Events;

/// <summary>What both ends do when something happened.</summary>
public partial class SandboxEventProcessor(SandboxData sandbox) : SandboxDataAffiliate(sandbox)
{
    public static void TrackDelivery(SandboxData sandbox, RouteData? route, int count) { }
}
