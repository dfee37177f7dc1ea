using Client.Jobs;
using Client.Widgets;
using Simulation.Contracts;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>The contracts as one key shows them all.</summary>
/// <param name="Viewed">The one whose time runs out first.</param>
/// <param name="Counts">The numbers of slots that the level has opened, by state.</param>
public readonly record struct ContractSummary(InGameContract? Viewed, ContractStateCounts Counts)
{
    public ContractUtility.State State => Viewed is null ? ContractUtility.State.None : ContractUtility.GetState(Counts);
    public QelTimespan Total => Viewed?.Contract?.TimeLimit ?? QelTimespan.Zero;
    public QelTimespan Remaining => Viewed?.RemainingTime ?? QelTimespan.Zero;

    /// <summary>How many wait for the player.</summary>
    public int NotifyCount => Viewed is null ? 0 : Counts.Done + Counts.Failed + Counts.Pending;

    /// <summary>One that has failed weighs double.</summary>
    public float Fill => Counts.Done == 0 ? 0 : (float)Counts.Done / (Counts.Done + 2 * Counts.Failed + Counts.OnGoing);

    public static ContractSummary Take() => PlayerData.Client is { } player && SandboxData.Client is { } sandbox
        ? new(ContractUtility.GetViewed(sandbox.ContractSlots.Select(static slot => slot.IgContract)), ContractManager.GetCounts(player, sandbox))
        : default;

    /// <summary>A key's mark counts jobs and contracts together, the tabs of their screen each their own.</summary>
    public static void Mark(Badge badge, int contractNotifyCount)
    {
        GoalManager.Notify(out var goals);
        badge.Count = goals + contractNotifyCount;
        UIJobsContractsPanel.Current?.UpdateBadges(goals, contractNotifyCount);
    }
}
