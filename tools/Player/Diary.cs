/*
 * Keeps a clock in seconds and sums up what happens between one level and the next. Work and Wait
 * move the clock on through Pass, while other calls stamp notes with its time or add to counters.
 * Reach prints a row for the level just finished and starts the sums per level afresh. Begin
 * prints the heading of these rows, so it comes first; End closes the level still open and prints
 * the totals. Vehicles, coins and level are read from SandboxData.Client, so a player must be
 * loaded there.
 */
using System.Globalization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;

namespace Player;

/// <summary>The record of a game: how long each level took, what it earned, and what there was too little of.</summary>
public sealed class Diary(TextWriter output, bool tellsAll)
{
    private const double MostSecondsWithoutOrder = 30 * 60, MostSecondsWithoutStep = 8 * 3600;

    private readonly Dictionary<int, int> _days = [];
    private readonly SortedDictionary<string, int> _counts = [];
    private readonly Dictionary<string, long> _spentNotes = [];
    private readonly Dictionary<string, double> _lacks = [];
    private readonly Dictionary<string, long> _spent = [];
    private double _begun;
    private long _earnedBefore;
    private double _lastOrder;
    private double _endOfLongestPause;
    private double _pause;
    private double _standstill;
    private int _requests;

    /// <summary>Seconds since the beginning.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds after which each level was reached.</summary>
    public Dictionary<int, double> Levels { get; } = new() { [1] = 0 };

    /// <summary>The longest time, in seconds, in which there was nothing to do but to watch.</summary>
    public double LongestPause { get; private set; }

    /// <summary>The longest time, in seconds, in which nobody drove either.</summary>
    public double LongestStandstill { get; private set; }

    /// <summary>From 1.</summary>
    public int Day { get; private set; } = 1;

    /// <summary>The last look has found nothing to do.</summary>
    public bool IsWaiting => _pause > 0;

    /// <summary>Everything that went wrong at either end on the days before this one.</summary>
    public List<string> Complaints { get; } = [];

    /// <summary>
    /// Made at the first use, because a field initialiser can't pass this diary on.
    /// </summary>
    public AimsDiary Aims => field ??= new(this);
    public Ledger Ledger { get; } = new();
    public ItemDiary Items { get; } = new();

    /// <summary>How often each of the rarer things has happened.</summary>
    public IReadOnlyDictionary<string, int> Counts => _counts;

    private static PlayerData Owner => SandboxData.Client!.Player!;

    public void Begin()
    {
        Ledger.Open();
        output.WriteLine(" level  minutes    reached  day  coins/min       coins  notes   fuel     on the road  requests  what ran short");
    }

    public void EndDay(List<string> complaints)
    {
        // No more than five complaints are printed, under the day that is ending, but the list
        // keeps them all. Day may go up only after that.
        foreach (var complaint in complaints.Take(5)) output.WriteLine($"! day {Day}: {complaint}");
        Complaints.AddRange(complaints);
        Day++;
    }

    /// <summary>Says what hasn't happened for so long that a player would give up.</summary>
    public string? FindStandstill()
    {
        // The clock and _lastOrder both start at 0, so a game without any order is reported once
        // it passes 1800 s.
        if (Now - _lastOrder > MostSecondsWithoutOrder) return $"no order was finished in {Describe(Now - _lastOrder)}";
        // The later of the two steps counts. With a level begun at 5000 s, jobs finished at 20000
        // s and the clock at 40000 s, 20000 s have passed, which is below 28800, so the answer is
        // null.
        var sinceStep = Now - Math.Max(_begun, Aims.LastJobs);
        return sinceStep > MostSecondsWithoutStep ? $"neither a level nor its jobs were finished in {Describe(sinceStep)}" : null;
    }

    public void Say(string what)
    {
        if (tellsAll) output.WriteLine(Invariant($"   {Now / 60,6:F1}  {what}"));
    }

    public void Send(Haul haul, List<VehicleData> team) =>
        Say($"{team.Count} x {team.FirstOrDefault()?.TypeName}: {haul.Cargo.Type} from {haul.Source.TypeName} to {haul.Target.TypeName}, {haul.Units} wanted");

    /// <summary>Something was done. Whatever was in the way before is over.</summary>
    public void Work(double seconds)
    {
        _pause = 0;
        Pass(seconds);
    }

    public void Wait(double seconds, string lack)
    {
        // Waits in a row add up to one pause until Work ends it, but the time for each lack adds
        // up until the level's account is closed.
        _pause += seconds;
        if (_pause > LongestPause) (LongestPause, _endOfLongestPause) = (_pause, Now);
        _lacks[lack] = _lacks.GetValueOrDefault(lack) + seconds;
        Pass(seconds);
    }

    public void FinishOrder() => (_lastOrder, _requests) = (Now, _requests + 1);

    public void Count(string what) => _counts[what] = _counts.GetValueOrDefault(what) + 1;

    public void SpendNotes(int notes, string what) => _spentNotes[what] = _spentNotes.GetValueOrDefault(what) + notes;

    public void Spend(long coins, string what) => _spent[what] = _spent.GetValueOrDefault(what) + coins;

    public void Reach(int level)
    {
        CloseAccount(level - 1);
        (Levels[level], _days[level]) = (Now, Day);
    }

    /// <param name="habit">The habit whose milestones the pace is held against.</param>
    public void End(Habit? habit = null)
    {
        CloseAccount(Owner.LevelInfo.Level);
        output.WriteLine(Invariant($"The longest time with nothing to do but to watch: {LongestPause:F0} s, until minute {_endOfLongestPause / 60:F0}; with nobody on the road: {LongestStandstill:F0} s"));
        Aims.WriteTo(output);
        Items.WriteTo(output);
        output.WriteLine("Coins went to " + List(_spent));
        output.WriteLine("Notes went to " + List(_spentNotes));
        output.WriteLine("On the side: " + string.Join(", ", _counts.Select(count => $"{count.Value} {count.Key}")));
        Ledger.WriteTo(output);
        if (habit is not null) WritePace(habit);
    }

    private static string List(Dictionary<string, long> sums) =>
        string.Join(", ", sums.OrderByDescending(entry => entry.Value).Select(entry => Invariant($"{entry.Key} {entry.Value:N0}")));

    /// <summary>
    /// Turns to hours at 100 minutes: 5400 s read 90.0 min, 7200 s read 2.0 h.
    /// </summary>
    private static string Describe(double seconds) => seconds < 6000 ? Invariant($"{seconds / 60:F1} min") : Invariant($"{seconds / 3600:F1} h");
    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);

    private void CloseAccount(int level)
    {
        // The floor of 0.01 minutes keeps the divisions below from dividing by zero when two
        // levels are reached at the same moment.
        var minutes = Math.Max(0.01, (Now - _begun) / 60);
        // Lacks are in seconds, and those of up to 5 % of the level's time are left out. In a
        // level of 20 minutes the bound is 60 s, and 300 s of waiting show as a share of 25 %.
        var lacks = _lacks
            .Where(lack => lack.Value > 0.05 * 60 * minutes)
            .OrderByDescending(lack => lack.Value)
            .Select(lack => Invariant($"{lack.Key} {lack.Value / 60 / minutes:P0}"));
        var fleet = SandboxData.Client!.VehicleList;
        var time = Invariant($"{level,6}  {minutes,7:F1}  {Describe(_begun),9}  {_days.GetValueOrDefault(level, 1),3}");
        var money = Invariant($"{(Ledger.Coins - _earnedBefore) / minutes,9:N0}  {Owner.Coins,10:N0}  {Owner.Notes,5}  {Owner.Fuel,5}");
        var traffic = $"{fleet.Count(vehicle => vehicle.Route is not null),3} of {fleet.Count,2} ({Owner.DriverCountWithExtras,2})  {_requests,8}";
        output.WriteLine($"{time}  {money}  {traffic}  {string.Join(", ", lacks)}");
        (_begun, _earnedBefore, _requests) = (Now, Ledger.Coins, 0);
        _lacks.Clear();
    }

    private void WritePace(Habit habit)
    {
        output.WriteLine($"The pace of the {habit.Name} player:\n level    reached  day      meant");
        foreach (var (level, minutes) in habit.Milestones.Where(milestone => Levels.ContainsKey(milestone.Key)))
        {
            // Level 5, meant for minute 12 and reached after 900 s, gives 15 / 12 - 1 = 0.25,
            // shown as +25 % with no verdict; reached after 1020 s it gives +42 % and the verdict.
            // A level reached early has a negative share.
            var off = Levels[level] / 60 / minutes - 1;
            var verdict = Math.Abs(off) > 1 / 3d ? "  off by more than a third" : "";
            output.WriteLine(Invariant($"{level,6}  {Describe(Levels[level]),9}  {_days[level],3}  {Describe(minutes * 60),9}  {(int)Math.Round(100 * off),4:+0;-0} %{verdict}"));
        }
    }

    private void Pass(double seconds)
    {
        Now += seconds;
        // The fleet is looked at once per step: one vehicle with a route sets the standstill back
        // to 0, otherwise the whole step is added, during Work as well as Wait.
        _standstill = SandboxData.Client!.VehicleList.Exists(vehicle => vehicle.Route is not null) ? 0 : _standstill + seconds;
        LongestStandstill = Math.Max(LongestStandstill, _standstill);
    }
}
