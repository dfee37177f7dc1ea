using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Alliances;

/// <summary>Tells an alliance what its members do.</summary>
public static partial class AllianceEventHandling
{
    public static void TryIncreaseTaskProgress(SandboxData sandbox, Parameters.AllianceProjectTaskType type, int amount) { }
}
