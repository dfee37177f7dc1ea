using System.Globalization;
using Engine.Application;
using Engine.Running;
using Engine.Time;
using Simulation.Model.Timed;
using Simulation.Protocol;

namespace Simulation.Model;

/// <summary>
/// The clock of the simulation. Rules never look at the wall clock: their "now" is the stamp that moves by one whole
/// step at a time, the same on both ends.
/// </summary>
public sealed class Timekeeper : PersistentSingleton<Timekeeper>
{
    /// <summary>How many seconds of frames the averages look back on.</summary>
    public const float DeltaTimesSumMax = 30;

    private static readonly Queue<float> DeltaTimes = [];
    private static float _deltaTimesSum;
    private static bool _firstFrameAfterPause;
    private static double _lastFrameEnd = Clock.Realtime;

    /// <summary>Now, for the whole model.</summary>
    public static Timestamp CurrentPhysicsStamp { get; set; }

    public static Timestamp LastStepGameTime { get; private set; }
    public static Timestamp LastStepWallTime { get; private set; }

    /// <summary>A smooth time for what the player sees between two steps.</summary>
    public static Timestamp GameTimeNow => Timestamp.Now + (LastStepGameTime - LastStepWallTime);

    /// <summary>Seconds that the last frame took.</summary>
    public static float UnscaledDeltaTime { get; private set; }

    public static float UnscaledDeltaTimeAverage => _deltaTimesSum / DeltaTimes.Count;
    public static float FPS => 1 / UnscaledDeltaTime;
    public static float FPSAverage => 1 / UnscaledDeltaTimeAverage;

    /// <summary>
    /// The player's side runs through what it has missed during a pause, and his hands are off. The server is in the present by then,
    /// so it is told nothing: that would come from the past, and part the two worlds.
    /// </summary>
    public static bool IsCatchingUp => GameLoop.IgnoresInput;

    /// <summary>Length of one step.</summary>
    public static QelTimespan StepInterval { get; } = QelTimespan.FromSeconds(Clock.FixedStep);

    /// <summary>How long ago the last frame ended.</summary>
    private static QelTimespan UpdateWatch => QelTimespan.FromMilliseconds((long)((Clock.Realtime - _lastFrameEnd) * 1000));

    /// <summary>One step of the time, and of the world when there is one.</summary>
    public static void PhysicsTick()
    {
        CurrentPhysicsStamp += StepInterval;
        TimedEventManager.Client.PhysicsTick(CurrentPhysicsStamp);
        SandboxData.Client?.PhysicsTick(StepInterval);
        LastStepGameTime += StepInterval;
        LastStepWallTime = Timestamp.Now;
    }

    /// <summary>The clock goes on from a time that the other end has told.</summary>
    public static void ResetAndStartPhysicsFrom(Timestamp stamp, bool isClient)
    {
        if (isClient) GameLoop.ForgetDueSteps();
        LastStepWallTime = Timestamp.Now;
        CurrentPhysicsStamp = LastStepGameTime = stamp;
        TimedEventManager.GetInstance(isClient)?.ResetAndStart();
    }

    /// <summary>Time goes by without any step: only what has a date happens.</summary>
    public static void Leap(QelTimespan time)
    {
        CurrentPhysicsStamp += time;
        LastStepGameTime += time;
        LastStepWallTime = Timestamp.Now;
        if (SandboxData.Client is { } world) SandboxTimedEvent.RunBacklog(world);
    }

    public static void ResetFPSAverage()
    {
        DeltaTimes.Clear();
        DeltaTimes.Enqueue(UnscaledDeltaTime);
        _deltaTimesSum = UnscaledDeltaTime;
    }

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        if (Instance != this) return;
        UnscaledDeltaTime = Clock.UnscaledDelta;
        ResetFPSAverage();
    }

    protected override void OnStart()
    {
        var uptime = QelTimespan.FromMilliseconds(Clock.Realtime * 1000);
        var local = new DateTimeOffset(Clock.UtcNow, TimeSpan.Zero).ToOffset(Clock.LocalOffset);
        Logger.LogNoTrace(
            "Timekeeper", "Date", Clock.UtcNow.ToString("O", CultureInfo.InvariantCulture),
            "Uptime", uptime.SecondsWithFraction.ToString("0.0s", CultureInfo.InvariantCulture),
            "Version", App.Version, "Build", BuildManifest.Manifest.buildNumber,
            "Simulation version", SimulatorProtocol.SimulationVersion,
            "Local", local.ToString("HH:mm:ss", CultureInfo.InvariantCulture), local.ToString("%K", CultureInfo.InvariantCulture));
        Presenters.Clock.Started(uptime);
    }

    protected override void OnFixedStep() => PhysicsTick();

    protected override void OnFrame()
    {
        if (_firstFrameAfterPause) _firstFrameAfterPause = false;
        else MeasureFrame();
        _lastFrameEnd = Clock.Realtime;
    }

    protected override void OnPaused(bool paused)
    {
        if (!paused) _firstFrameAfterPause = true;
    }

    private static void MeasureFrame()
    {
        while (_deltaTimesSum > DeltaTimesSumMax)
        {
            if (DeltaTimes.Count == 1)
            {
                _deltaTimesSum = UnscaledDeltaTime;
                break;
            }
            _deltaTimesSum -= DeltaTimes.Dequeue();
        }
        UnscaledDeltaTime = Clock.UnscaledDelta;
        DeltaTimes.Enqueue(UnscaledDeltaTime);
        _deltaTimesSum += UnscaledDeltaTime;
        ReportStall(UpdateWatch);
    }

    private static void ReportStall(QelTimespan gap)
    {
        var name = gap.Milliseconds switch
        {
            >= 15000 => "Stall15s",
            >= 5000 => "Stall5s",
            >= 2000 => "Stall2s",
            _ => null,
        };
        if (name is null) return;
        if (Presenters.Clock.IsLoading) Logger.LogNoTrace("Timekeeper", name, gap);
        else Logger.LogErrorNoTrace("Timekeeper", name, gap);
        Presenters.Clock.Stalled(name, gap);
    }
}
