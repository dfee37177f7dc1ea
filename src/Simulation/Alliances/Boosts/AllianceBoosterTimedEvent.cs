using Simulation.Model;

namespace Simulation.Alliances.Boosts;

/// <summary>A booster of the alliance ends.</summary>
public static partial class AllianceBoosterTimedEvent
{
    public static void Create(SandboxData sandbox, Timestamp end) { }
}
