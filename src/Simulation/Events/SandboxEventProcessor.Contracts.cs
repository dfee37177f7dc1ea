/*
 * Advances the alliance's Contracts task by exactly one for each call that reports a completion.
 */
using Simulation.Alliances;
using Simulation.Configuration;

namespace Simulation.Events;

public sealed partial class SandboxEventProcessor
{
    public void ContractCompletedNotification() =>
        AllianceEventHandling.TryIncreaseTaskProgress(Sandbox, Parameters.AllianceProjectTaskType.Contracts, 1);
}
