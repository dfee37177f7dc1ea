using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using Client.Connection;
using Client.Startup;
using Engine.Running;
using Engine.Time;
using Simulation.Model;

namespace Player.Piloting;

/// <summary>Frames run as in the window. Each step of the client's world is one of the server's, and all messages arrive between two.</summary>
public sealed partial class Pilot
{
    /// <summary>Seconds between two deeds, in which most of what the first one has set moving comes to rest.</summary>
    private const float Calm = 0.6f;

    /// <summary>Steps between two exchanges while no frames run.</summary>
    private const int StepsAtOnce = 10;

    private static readonly TimeSpan LivedOfASkip = TimeSpan.FromMinutes(5);

    private Task _land = Task.CompletedTask;
    private double _lastStepAt;
    private bool _hasStepped;

    /// <summary>The time by the wall clock of both ends.</summary>
    public Timestamp Now => _match.Now;

    /// <summary>In frames that somebody has watched: without loading and skipping.</summary>
    public double SecondsPlayed { get; private set; }

    private float FrameLength => _options.FrameLength;

    /// <summary>The game can't do anything for the player until loading is over.</summary>
    private bool IsLoading =>
        !Match.HasWorld && !_wire.IsBroken && GameLoader.State != GameLoader.LoadingState.Unloaded && UIManagerClientBackend.UserHasAgreed;

    /// <summary>Watches. Loading doesn't count.</summary>
    public void Play(double seconds)
    {
        for (var frames = Math.Max(1, (int)Math.Round(seconds / FrameLength)); frames > 0; frames--) Frame();
    }

    /// <summary>Watches until something is true, and fails if it takes longer.</summary>
    public void PlayUntil(Func<bool> condition, double mostSeconds = 60, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        if (!TryPlayUntil(condition, mostSeconds)) throw Fail($"After {mostSeconds} seconds it is still not so: {what}");
    }

    /// <summary>Both worlds live through a time, step by step, but without frames: an hour of that costs a second or two.</summary>
    /// <param name="time">The longest.</param>
    /// <param name="until">Ends it early.</param>
    public void Hurry(TimeSpan time, Func<bool>? until = null)
    {
        for (var left = (int)(time.TotalSeconds / Clock.FixedStep + 0.5); left > 0 && until?.Invoke() != true;)
            left -= int.Parse(Command($"run {Math.Min(left, StepsAtOnce)}"), CultureInfo.InvariantCulture);
        ShowLeap();
    }

    /// <summary>
    /// Hours or days go by at no cost, while the game stays as it is. The clocks of both ends leap, and only the last minutes are
    /// lived through: whatever has a date comes due, but lorries don't get far.
    /// </summary>
    public void Skip(TimeSpan time)
    {
        if (time > LivedOfASkip) Command($"leap {(long)(time - LivedOfASkip).TotalMilliseconds}");
        Hurry(time > LivedOfASkip ? LivedOfASkip : time);
    }

    /// <summary>The window is put aside and comes back. The game stands still meanwhile, while its server goes on.</summary>
    /// <param name="time">Goes by in between.</param>
    /// <param name="atOnce">What the player does before the game has caught up.</param>
    public void Minimise(TimeSpan time, Action? atOnce = null)
    {
        var player = Owner.ID;
        GameLoop.SetPaused(true);
        _match.AwaitDeparture(player);
        Command($"step {(int)(time.TotalSeconds / Clock.FixedStep)}");
        GameLoop.SetPaused(false);
        atOnce?.Invoke();
        Await(() => HeadlessClient.IsPlaying, "The game doesn't find its server again");
        Play(Calm);
    }

    /// <summary>The machine sleeps over the open game: both ends stand still, and afterwards live through the time that they have missed.</summary>
    public void Sleep(TimeSpan time)
    {
        var player = Owner.ID;
        CutLink();
        _match.AwaitDeparture(player);
        _match.Server.Ask($"step {(int)(time.TotalSeconds / Clock.FixedStep)}");
        _match.MoveClock(QelTimespan.FromMilliseconds(time.TotalMilliseconds));
        MendLink();
    }

    /// <summary>Moves the server, and every client with it.</summary>
    internal string Command(string line)
    {
        if (IsOpen && _match.HasNews) _match.Exchange();
        LetOtherHear();
        var answer = _match.Server.Ask(line);
        var done = line.StartsWith("run", StringComparison.Ordinal) ? $"step {answer}" : line;
        _guest?.Follow(done);
        Follow(done);
        return answer;
    }

    /// <summary>Does what the server has just done.</summary>
    internal void Follow(string line)
    {
        var (isLeap, amount) = (line.StartsWith("leap", StringComparison.Ordinal), long.Parse(line.Split(' ')[1], CultureInfo.InvariantCulture));
        var hasWorld = IsOpen && !GameLoop.IsPaused && Match.HasWorld;
        if (isLeap)
        {
            _match.MoveClock(new(amount));
            if (hasWorld) Timekeeper.Leap(new(amount));
        }
        else
            for (var i = 0; i < amount; i++)
            {
                _match.MoveClock(Timekeeper.StepInterval);
                if (hasWorld) Timekeeper.PhysicsTick();
            }
        if (hasWorld) _match.Exchange();
    }

    private void ShowLeap()
    {
        if (!IsOpen) return;
        Play(Calm);
        GatherComplaints();
    }

    private bool TryPlayUntil(Func<bool> condition, double mostSeconds)
    {
        for (var frames = (int)(mostSeconds / FrameLength); !condition(); frames--)
        {
            if (frames <= 0) return false;
            Frame();
        }
        return true;
    }

    private void Frame()
    {
        Host.Frame();
        SecondsPlayed += FrameLength;
        if (!IsLoading) return;

        Await(() => !IsLoading || GameLoader.State == GameLoader.LoadingState.LoadingData, "The game doesn't get its world");
        // However many frames the waiting took, the dice and the steps fall in the same way from here on.
        Dice.Shared = new(_options.Seed);
        if (IsLoading) Host.LongFrame((float)(Clock.FixedNow + Clock.FixedStep - Clock.Now) + FrameLength / 2);
        Await(() => !IsLoading, "The game doesn't finish loading");
    }

    /// <summary>Waits for things that take real time: sockets, and work in the background.</summary>
    private void Await(Func<bool> condition, string failure)
    {
        for (var since = Stopwatch.GetTimestamp(); !condition();)
        {
            // A message that stays is waiting for somebody, and tells why.
            var patience = UIManagerClientBackend.Instance.GenericDialog.IsVisible ? HeadlessClient.Patience / 6 : HeadlessClient.Patience;
            if (Stopwatch.GetElapsedTime(since).TotalSeconds > patience) throw Fail($"{failure} ({GameLoader.State})");
            if (GameLoader.State == GameLoader.LoadingState.LoadingScenes) _land.Wait();

            // The game's own patience must not run out because the machine is busy.
            var isIdle = GameLoader.State is GameLoader.LoadingState.WaitingData or GameLoader.LoadingState.Loaded && MainThreadUtils.UpdateRunQueue.IsEmpty;
            if (isIdle) Thread.Sleep(5);
            Host.LongFrame(isIdle && !Match.HasWorld ? 0.002f : FrameLength);
        }
    }

    private void BeforeStep()
    {
        if (_hasStepped || _match.HasNews) _match.Exchange();
        // A world that is being asked for or loaded waits, for the server's does.
        Timekeeper.Instance.Enabled = Match.HasWorld && SimulatorClientProtocol.Instance is null or { State: ConnectionState.Go };
        if (!Timekeeper.Instance.Enabled) return;

        LetOtherHear();
        _match.Server.Ask("step 1");
        _guest?.Follow("step 1");
        _match.MoveClock(Timekeeper.StepInterval);
        (_lastStepAt, _hasStepped) = (Clock.UnscaledNow, true);
    }

    private void BeforeFrame()
    {
        if (_hasStepped || _match.HasNews) _match.Exchange();
        _hasStepped = false;
    }

    /// <summary>The clock runs smoothly between two steps, but never ahead of the server's next one.</summary>
    private DateTime ReadWallClock() =>
        DateTime.UnixEpoch.AddMilliseconds(_match.Now.Milliseconds
            + (long)Math.Min((Clock.UnscaledNow - _lastStepAt) * 1000, Timekeeper.StepInterval.Milliseconds - 1));
}
