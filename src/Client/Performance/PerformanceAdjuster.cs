using Client.Startup;
using Engine.Application;
using Engine.Drawing;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Simulation.Model;

namespace Client.Performance;

/// <summary>
/// Keeps the game fluent on weak machines and beautiful on strong ones:
/// it measures the frames and moves the quality a step when they are too slow or have time to spare.
/// </summary>
public sealed class PerformanceAdjuster : ComponentSingleton<PerformanceAdjuster>
{
    private const float SecondsBetweenMeasurements = 30;
    private const float ImproveFromFps = 48;
    private const float ReduceBelowFps = 22;
    private const int LowestQualityLevel = Display.QualityLevels - 1;
    private const int HighestQualityLevel = 0;
    private const int DefaultQualityLevel = 1;

    /// <summary>Displays from this width or height on are drawn with fewer pixels at the second lowest level.</summary>
    private const int HighResolutionWidth = 1920, HighResolutionHeight = 1080;
    private const int HighResolutionDivisor = 4;

    private const float ScreenSizeStep = 1.5f;

    private bool _isAdjustmentEnabled = true;
    private float _timeElapsed;
    private Routine? _waitRoutine;

    /// <summary>With the new level, 0 being the best.</summary>
    public static event Action<int>? PerformanceLevelChangedEvent;

    static PerformanceAdjuster() => Statics.AtEnd(static () => PerformanceLevelChangedEvent = null);

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(PerformanceAdjuster), values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(PerformanceAdjuster), values);

    /// <summary>A step better.</summary>
    public void IncreaseQualityLevel()
    {
        if (Display.Quality == HighestQualityLevel) return;
        Display.Quality--;
        LogNoTrace("Decreased Quality Level to", Display.Quality, Display.Quality == HighestQualityLevel ? "(max)" : "");
        ApplyLevel();
    }

    /// <summary>A step worse.</summary>
    public void DecreaseQualityLevel()
    {
        if (Display.Quality == LowestQualityLevel) return;
        Display.Quality++;
        LogNoTrace("Increased Quality Level to", Display.Quality, Display.Quality == LowestQualityLevel ? "(min)" : "");
        ApplyLevel();
    }

    public void ResetSettings()
    {
        _timeElapsed = 0;
        Display.Quality = DefaultQualityLevel;
        ApplyCustomSettings();
        LogNoTrace("Reset Performance Adjustment Settings");
    }

    public void LoadSettings() => ApplyCustomSettings();

    /// <summary>Adds the savings of a level that the renderer doesn't make itself: fewer pixels, and at last no lasting smoke.</summary>
    public void ApplyCustomSettings()
    {
        AdjustResolution();
        var showsParticles = Display.Quality != LowestQualityLevel;
        foreach (var thing in Stage.FindTagged(ParticleSystem.LastingTag))
            if (thing.ActiveSelf != showsParticles) thing.SetActive(showsParticles);
    }

    /// <summary>Raises the quality by hand; from then on nothing changes by itself.</summary>
    public void SimulateIncreaseQualityLevel()
    {
        _isAdjustmentEnabled = false;
        IncreaseQualityLevel();
    }

    /// <summary>Lowers the quality by hand; from then on nothing changes by itself.</summary>
    public void SimulateDecreaseQualityLevel()
    {
        _isAdjustmentEnabled = false;
        DecreaseQualityLevel();
    }

    public void SimulateScreenSizeReduction()
    {
        LogNoTrace("Reducing rendering resolution due to CHEAT BUTTON");
        ReduceScreenSize();
    }

    public void SimulateScreenSizeReturn()
    {
        LogNoTrace("Increasing rendering resolution due to CHEAT BUTTON");
        IncreaseScreenSize();
    }

    public void ReduceScreenSize() => SetScreen(Display.Resolution / ScreenSizeStep, 30);
    public void IncreaseScreenSize() => SetScreen(Display.Resolution * ScreenSizeStep, 60);

    protected override void OnStart()
    {
        base.OnStart();
        _waitRoutine = StartRoutine(WaitUntilLoadedAndReset());
    }

    protected override void OnFrame()
    {
        if (_waitRoutine is not null || !_isAdjustmentEnabled) return;
        // Some systems let a window that nobody looks at draw only now and then, and a frame may have slept with the machine.
        if (!GameLoop.HasFocus || Clock.UnscaledDelta >= SecondsBetweenMeasurements)
        {
            _timeElapsed = 0;
            Timekeeper.ResetFPSAverage();
            return;
        }

        _timeElapsed += Clock.Delta;
        if (_timeElapsed < SecondsBetweenMeasurements) return;

        _timeElapsed = 0;
        var fps = Timekeeper.FPSAverage;
        if (fps >= ImproveFromFps) IncreaseQualityLevel();
        else if (fps < ReduceBelowFps) DecreaseQualityLevel();
    }

    private IEnumerator<Wait?> WaitUntilLoadedAndReset()
    {
        // Loading is slow everywhere and says nothing about the game.
        yield return Wait.Until(() => GameLoader.State == GameLoader.LoadingState.Loaded);
        ApplyCustomSettings();
        LogNoTrace("Current Quality Setting", Display.Quality);
        _waitRoutine = null;
    }

    private void ApplyLevel()
    {
        ApplyCustomSettings();
        PerformanceLevelChangedEvent?.Invoke(Display.Quality);
    }

    private static void AdjustResolution()
    {
        var native = Display.NativeSize;
        switch (Display.Quality)
        {
            case < 2 when !Display.Resolution.Equals(native):
                Display.Resolution = native;
                LogNoTrace("Setting native resolution ", native.X, "x", native.Y);
                break;
            case 2 when native.X >= HighResolutionWidth || native.Y >= HighResolutionHeight:
                // three quarters, in whole pixels
                var reduced = new Vector2(3 * ((int)native.X / HighResolutionDivisor), 3 * ((int)native.Y / HighResolutionDivisor));
                Display.Resolution = reduced;
                LogNoTrace("Setting reduced resolution ", reduced.X, "x", reduced.Y);
                break;
        }
    }

    private static void SetScreen(Vector2 size, int frameRate) =>
        (Display.Resolution, App.TargetFrameRate) = (new((int)size.X, (int)size.Y), frameRate);
}
