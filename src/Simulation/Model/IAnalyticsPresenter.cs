using Simulation.Places;

namespace Simulation.Model;

/// <summary>What the statistics of the player's program count.</summary>
public interface IAnalyticsPresenter
{
    void RequestInstantlyCompleted(SandboxDataChildFacility facility, TransportableRequest request, int notes) { }
}
