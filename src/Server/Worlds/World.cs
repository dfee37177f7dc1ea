using System.Diagnostics;
using Server.Saves;
using Server.Society;
using Simulation.Events;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Players;

namespace Server.Worlds;

/// <summary>
/// One player's world, from one fresh start to the next. All worlds share the clock of the model, so it is set before anything
/// happens in one.
/// </summary>
public sealed partial class World
{
    /// <summary>Steps at once, so that everybody gets his turn.</summary>
    private const int MostSteps = 50;

    /// <summary>Until the program has been compiled for this machine, a step takes many times as long.</summary>
    private const int StepsToWarmUp = 1000;

    /// <summary>Fewer in a row don't tell how long one takes: the machine may have hitched.</summary>
    public const int FewestMeasuredSteps = 2 * StepsToWarmUp;

    private static readonly QelTimespan TimeBetweenOffers = QelTimespan.FromMinutes(1);
    private static readonly QelTimespan LongestHitch = QelTimespan.FromSeconds(30);
    private static int _count;

    private readonly int _number = ++_count;
    private Timestamp _nextRequests;
    private Timestamp _nextOffers;
    private QelTimespan _lead;

    public World(string id, PlayerSave save, Timestamp stamp, SocietyKeeper society)
    {
        Society = society;
        (ID, Installation, Stamp, StepSeconds) = (id, save.Installation, stamp, save.StepSeconds);
        Timekeeper.CurrentPhysicsStamp = stamp;
        Sandbox = new(save.Sandbox!, society.BuildPlayer(id, save.Player!), isClient: false);
        Processor = new(Sandbox);
        Requests = new(Sandbox);
        Trade = new(Sandbox, Processor);
        Schedule = new(this);
        _nextRequests = stamp;
        _nextOffers = stamp + TimeBetweenOffers;
        foreach (var length in (RequestLength[])[RequestLength.Small, RequestLength.Medium, RequestLength.Large])
            RequestSpawnTimedEvent.Create(Sandbox, stamp, length);
        GrantDue();
        Schedule.TidyUp();
        society.Attach(this, save.Player!);
    }

    /// <summary>The player's.</summary>
    public string ID { get; }

    /// <summary>The installation that owns it, in a form that tells nobody.</summary>
    public string Installation { get; }

    public SandboxData Sandbox { get; }
    public PlayerData Player => Sandbox.Player!;
    public SandboxEventProcessor Processor { get; }
    public RequestMaker Requests { get; }
    public TradeOffers Trade { get; }

    /// <summary>Now, in this world.</summary>
    public Timestamp Stamp { get; private set; }

    /// <summary>The part of an absence that no step will make up for.</summary>
    public QelTimespan LeftOut { get; init; }

    /// <summary>The average length of a step while it catches up. When the player plays, the machine does other things as well.</summary>
    public double StepSeconds { get; private set; }

    public override string ToString() => $"world {_number}";

    /// <summary>Follows the wall clock, never backwards. When that is set back, the world goes on at the same pace, ahead of it.</summary>
    public void Advance(Timestamp now)
    {
        // Also when it is put right again: the world has lived through that time already.
        var due = now + _lead - Present;
        if (due < QelTimespan.Zero || due > LongestHitch) _lead = Present > now ? Present - now : QelTimespan.Zero;
        now += _lead;

        Timekeeper.CurrentPhysicsStamp = Stamp;
        // Waiting takes no time, and a client that comes back must hear at once how late it is.
        for (var steps = 0; (steps < MostSteps || _backlog is not null) && Present + Timekeeper.StepInterval <= now; steps++) Step();
    }

    /// <summary>
    /// Lives through an absence. What can't be done in the time that the player is willing to wait is left out, except for ships:
    /// their voyages are meant to take the night.
    /// </summary>
    public void CatchUp(Timestamp now, double mostSeconds)
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        var (steps, began) = (0, Stopwatch.GetTimestamp());
        var warm = began;
        for (; Stamp + Timekeeper.StepInterval <= now && Stopwatch.GetElapsedTime(began).TotalSeconds < mostSeconds; steps++)
        {
            if (steps == StepsToWarmUp) warm = Stopwatch.GetTimestamp();
            Step();
        }
        if (steps >= FewestMeasuredSteps) StepSeconds = Stopwatch.GetElapsedTime(warm).TotalSeconds / (steps - StepsToWarmUp);

        var leftOut = LeftOut;
        if (now - Stamp > Timekeeper.StepInterval)
        {
            leftOut += now - Stamp;
            Stamp = Timekeeper.CurrentPhysicsStamp = now;
        }
        foreach (var ship in Sandbox.ShipList) ship.SailOn(leftOut);
    }

    public void Leap(QelTimespan time)
    {
        StopWaiting();
        Stamp = Timekeeper.CurrentPhysicsStamp = Stamp + time;
        SandboxTimedEvent.RunBacklog(Sandbox);
    }

    public void Step()
    {
        if (_backlog is null) TakeStep(decides: true);
        else WaitAStep();
        LimitRememberedEvents();
    }

    private void TakeStep(bool decides)
    {
        Stamp = Timekeeper.CurrentPhysicsStamp = Stamp + Timekeeper.StepInterval;
        // A failure in one world must not end the others.
        try
        {
            Sandbox.PhysicsTick(Timekeeper.StepInterval);
            if (decides) Decide();
        }
        catch (Exception e) { Logger.LogException(e, this, "failed in a step"); }
    }

    /// <summary>Whatever fails is tried again when it is due the next time, not in each step.</summary>
    private void Decide()
    {
        Schedule.Tend();
        TellWhatIsOwed();
        if (Stamp >= _nextRequests)
        {
            _nextRequests = Stamp + QelTimespan.FromSeconds(1);
            Requests.GiveOut();
        }
        if (Stamp >= _nextOffers)
        {
            _nextOffers = Stamp + TimeBetweenOffers;
            Trade.FillSlots();
        }
    }
}
