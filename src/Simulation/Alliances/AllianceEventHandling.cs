using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Alliances;

/// <summary>Tells an alliance what its members do.</summary>
public static partial class AllianceEventHandling
{
    /// <summary>Shell: a perk was upgraded, or the player's alliance is another.</summary>
    public static event Action? PerksChanged;

    public static void NotifyPerksChanged() => PerksChanged?.Invoke();

    /// <summary>A member's name, level or company value changed.</summary>
    public static void NotifyAllianceMemberInfoChanged() { }

    public static void TryIncreaseTaskProgress(SandboxData sandbox, Parameters.AllianceProjectTaskType type, int amount) { }
}
