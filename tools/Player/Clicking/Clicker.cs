using System.Runtime.CompilerServices;
using Client.Companies;
using Client.Flows;
using Client.Startup;
using Client.Tutorial;
using Player.Piloting;
using Simulation.Model;
using Simulation.Players;

namespace Player.Clicking;

/// <summary>
/// Runs a company for a while each day, with pointer and keys alone. It looks at the world to decide and to see that a deed has
/// worked; each deed begins on the free map.
/// </summary>
public sealed partial class Clicker(Pilot pilot, Diary diary)
{
    public const int UsualGoal = 16;

    private const string CompanyName = "Click and Carry";
    private const double LongestAnswer = 6;
    private const int MostInterruptions = 20;

    /// <summary>Seconds at the wheel in which neither a level nor a feature comes; then it is stuck.</summary>
    private const double LongestDrought = 3 * 3600;

    private static readonly TimeSpan Glance = TimeSpan.FromSeconds(8);

    private readonly Pupil _pupil = new(pilot);
    private readonly Dispatcher _dispatcher = new();
    private int _level;
    private double _dayBegun, _lastProgress;

    /// <summary>At the wheel, each day.</summary>
    public TimeSpan Session { get; init; } = Habit.Average.Session;

    /// <summary>The clicker looks on while it waits, frame by frame.</summary>
    public bool IsPatient { get; init; }

    public Tally Used { get; } = new();

    private SandboxData World => pilot.World;
    private PlayerData Owner => pilot.Owner;

    /// <summary>Until a level is reached and all was used that opens below it. Fails if it doesn't get there.</summary>
    public void Play(int goal)
    {
        var isNew = !UIManagerClientBackend.UserHasAgreed;
        Begin();
        while (_level < goal || ListMissing().Any())
        {
            if (diary.Now - _lastProgress > LongestDrought)
                throw pilot.Fail($"It is stuck on level {_level}; not yet used: {string.Join(", ", ListMissing())}");
            if (diary.Now - _dayBegun > Session.TotalSeconds) SleepUntilTomorrow();
            TakeTurn();
        }

        IEnumerable<Feature> ListMissing() => Used.ListUnused(goal).Where(feature => isNew || feature != Feature.GuidedStart);
    }

    /// <summary>Plays for so many seconds of the game's own time.</summary>
    public void PlayFor(double seconds)
    {
        Begin();
        for (var end = pilot.SecondsPlayed + seconds; pilot.SecondsPlayed < end; TakeTurn())
            if (diary.Now - _dayBegun > Session.TotalSeconds) SleepUntilTomorrow();
    }

    private void Begin()
    {
        if (!UIManagerClientBackend.UserHasAgreed) _pupil.Begin();
        diary.Begin();
        _level = Owner.LevelInfo.Level;
    }

    private void TakeTurn()
    {
        var (begun, hasActed) = (pilot.Now, ClearTheView() || Act());
        if (!hasActed && IsPatient) pilot.Play(Glance.TotalSeconds);
        else if (!hasActed) pilot.Hurry(Glance);
        ClearTheView();
        diary.Ledger.Book(Source.Orders);

        var seconds = (pilot.Now - begun).Milliseconds / 1000.0;
        if (hasActed) diary.Work(seconds);
        else diary.Wait(seconds, _dispatcher.FindLack(_withoutWay.Count > 0));
        while (_level < Owner.LevelInfo.Level) ReachNextLevel();
    }

    /// <summary>Does the most urgent thing, if there is any.</summary>
    private bool Act()
    {
        _wish = 0;
        _dispatcher.Plan();
        return Collect() || TakeRewards() || OpenBuilding() || Refuel() || RunHarbour() || Connect() || Dispatch() || Invest();
    }

    /// <summary>Books everything that comes in during a deed to it.</summary>
    private bool Earn(Source source, Func<bool> deed)
    {
        if (!deed()) return false;

        ClearTheView();
        diary.Ledger.Book(source);
        return true;
    }

    private void ReachNextLevel()
    {
        diary.Reach(++_level);
        _lastProgress = diary.Now;
        _withoutWay.Clear();
        pilot.Agree();
    }

    private void SleepUntilTomorrow()
    {
        diary.Say($"day {diary.Day} is over");
        diary.EndDay([]);
        pilot.Restart(TimeSpan.FromDays(1) - TimeSpan.FromSeconds(diary.Now - _dayBegun));
        diary.Ledger.Book(Source.Absences);
        _dayBegun = diary.Now;
    }

    /// <summary>Follows Mira, enjoys what is celebrated, and closes the rest.</summary>
    /// <returns>Whether there was anything.</returns>
    private bool ClearTheView()
    {
        for (var steps = 0; steps < MostInterruptions; steps++)
        {
            if (TutorialTrigger.IsActive) FollowMira();
            else if (pilot.IsCelebrating) pilot.ClickThrough();
            else if (BackButtonManager.Instance.Top is not null) pilot.Press("Escape");
            else return steps > 0;
        }
        throw pilot.Fail($"There is no way out of {BackButtonManager.Instance.Top}");
    }

    private void FollowMira()
    {
        var module = TutorialTrigger.CurrentModuleInfo!.Name;
        diary.Say($"follows Mira through {module}");
        _pupil.LearnUntil(() => IsOver() || UICompanyInformationDialog.Current is { IsVisible: true });
        if (!IsOver()) NameTheCompany();
        _pupil.LearnUntil(IsOver);
        Note(Feature.GuidedStart, () => TutorialTrigger.IsModuleDone(module));

        bool IsOver() => !TutorialTrigger.IsActive || TutorialTrigger.CurrentModuleInfo?.Name != module;
    }

    private void NameTheCompany()
    {
        _pupil.GiveName(CompanyName);
        Await(() => Owner.CompanyName == CompanyName);
    }

    /// <summary>A deed that doesn't have its result fails the game.</summary>
    private void Await(Func<bool> result, [CallerArgumentExpression(nameof(result))] string what = "") =>
        pilot.PlayUntil(result, LongestAnswer, what);

    private void Note(Feature feature, Func<bool> result, [CallerArgumentExpression(nameof(result))] string what = "")
    {
        Await(result, what);
        if (Used[feature] == 0) _lastProgress = diary.Now;
        Used.Note(feature);
    }

    /// <returns>False if an order was finished meanwhile: that closes menus and moves rows.</returns>
    private bool DoUndisturbed(Action deed)
    {
        var finished = FinishedOrders.Count();
        return DoWhile(() => FinishedOrders.Count() == finished, deed);
    }

    /// <summary>The world goes on while a hand is on its way: a delivery may end the order whose key it was about to click.</summary>
    /// <returns>Whether there is still a reason afterwards.</returns>
    private static bool DoWhile(Func<bool> hasReason, Action deed)
    {
        try
        {
            if (hasReason()) deed();
        }
        catch (PilotException) when (!hasReason())
        {
            return false;
        }
        return hasReason();
    }
}
