/*
 * Collects what the player achieves with jobs, contracts and event targets, and writes it out as a
 * report. The three methods that record are called at the moment of the deed, because they take
 * the time from the diary and the state from the live objects. WriteTo joins these notes with what
 * the client's world shows at the end, so that world and its player must still exist then.
 */
using Simulation.Contracts;
using Simulation.LiveEvents;
using Simulation.Model;
using static System.FormattableString;

namespace Player;

/// <summary>How jobs, contracts and events went.</summary>
public sealed class AimsDiary(Diary diary)
{
    private readonly List<string> _targets = [];

    /// <summary>The seconds from reaching a level to its reward, by level.</summary>
    public SortedDictionary<int, double> Jobs { get; } = [];

    /// <summary>With the part of the time limit that each has taken.</summary>
    public List<(int ID, string Name, int Stars, float Share)> Contracts { get; } = [];

    /// <summary>When the jobs of a level were last finished.</summary>
    public double LastJobs { get; private set; }

    /// <summary>
    /// A level that the diary doesn't know counts from 0. Level 4, reached at 1200 s and finished
    /// at 1800 s, gives 600, which the report shows as 10 minutes.
    /// </summary>
    public void FinishJobs(int level) => (Jobs[level], LastJobs) = (diary.Now - diary.Levels.GetValueOrDefault(level), diary.Now);

    /// <summary>
    /// Must be called while the contract still holds its remaining time: 2 of 8 hours left give a
    /// share of 0.75.
    /// </summary>
    public void FinishContract(InGameContract contract) =>
        Contracts.Add((contract.ID, contract.Contract!.Name, contract.CompletedRewardCount(), 1 - contract.RemainingTime / contract.Contract.TimeLimit));

    /// <summary>
    /// The index counts from 0, the report from 1.
    /// </summary>
    public void ReachTarget(EventData played, int index) =>
        _targets.Add(Invariant($"{index + 1} of league {played.LeagueInfo.ID} after {diary.Now / 3600:F1} h"));

    public void WriteTo(TextWriter output)
    {
        var player = SandboxData.Client!.Player!;
        output.WriteLine("Minutes for the jobs of each level: " + string.Join(", ", Jobs.Select(job => Invariant($"{job.Key}: {job.Value / 60:F0}"))));
        // Levels above the player's own are left out, as their jobs can't be expected to be done.
        foreach (var (level, jobs) in player.LevelGoals.Where(entry => entry.Key <= player.LevelInfo.Level))
            foreach (var goal in jobs.GoalList.Where(goal => !goal.IsComplete))
                output.WriteLine($"  still open on level {level}: {goal.GetNameLocalized()}, {goal.GetCount()} of {goal.GetRequirement()}");

        output.WriteLine("Contracts, with their stars and the part of their time that they took:");
        // The sorting is stable, so repeats of one contract stay in the order in which they were
        // closed.
        foreach (var kind in Contracts.OrderBy(contract => contract.ID).GroupBy(contract => $"{contract.ID} {contract.Name}"))
            output.WriteLine($"  {kind.Key}: " + string.Join(", ", kind.Select(contract => Invariant($"{contract.Stars} in {contract.Share:P0}"))));
        output.WriteLine($"Event targets: {string.Join(", ", _targets)}; {player.Events.Live?.Points} points in this week");
        output.WriteLine($"The company is worth {player.CompanyValue.GetRealtimeScore(player)}");
    }
}
