/*
 * Queues an event for the given stamp that, when run on the client, announces a change of
 * boosters. It alters no booster, since IsActive follows from End by itself.
 */
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Alliances.Boosts;

/// <summary>A booster of the alliance ends.</summary>
public sealed class AllianceBoosterTimedEvent(SandboxData sandbox, Timestamp stamp) : SandboxTimedEvent(sandbox, stamp)
{
    public static void Create(SandboxData sandbox, Timestamp stamp) => sandbox.TimedEvents.Add(new AllianceBoosterTimedEvent(sandbox, stamp));

    public override void RunEvent()
    {
        if (IsClient) AllianceEventHandling.NotifyBoostersChanged();
    }
}
