using Simulation.Model;

namespace Simulation.Alliances;

/// <summary>A booster of the alliance ends.</summary>
public static partial class AllianceBoosterTimedEvent
{
    public static void Create(SandboxData sandbox, Timestamp end) { }
}
