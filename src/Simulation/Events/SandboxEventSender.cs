using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads;

namespace Simulation.Events;

/// <summary>What this end does, told to the other one.</summary>
public partial class SandboxEventSender(SandboxData sandbox) : SandboxDataAffiliate(sandbox)
{
    public void FacilityRequestInstantComplete(RequestParam data) { }
    public void RoadUpgrade(List<int> ids, int level, Price price) { }
}
