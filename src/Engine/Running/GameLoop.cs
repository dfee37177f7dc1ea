using Engine.Logs;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Storage;
using Engine.Time;
using Engine.Tweening;
using Engine.Typing;

namespace Engine.Running;

/// <summary>
/// Runs the frames. In each: events of window, pointers and keys; the start of new components; fixed steps; frame steps;
/// routines; tweens; the steps after the world; layout; drawing; routines that wait for the end of the frame.
/// </summary>
public static class GameLoop
{
    private const int MostFixedStepsInAFrame = 100;
    private const double UsualFrame = 1 / 60.0;

    // a hair, so that sixty frames of a sixtieth make a whole second
    private const double Hair = 1e-6;

    private static readonly Action[] Phases =
    [
        MainThread.RunPosted,
        Stage.ContinueLoading,
        static () => { if (IgnoresInput) ReleaseInput(); },
        Pointer.Deliver,
        Keyboard.Deliver,
        Steps.Start,
        RunFixedSteps,
        static () => Steps.Run(StepMoment.Frame),
        Repeating.RunAll,
        Routine.RunAll,
        Tweens.RunAll,
        static () => Steps.Run(StepMoment.AfterWorld),
        static () => Call(Layout),
        static () => Call(Drawing),
        Routine.EndFrame,
    ];

    private static bool _hasResumed;
    private static double _inputCountsFrom;

    /// <summary>First in a frame, also while paused: the window hands over what has happened.</summary>
    public static event Action? Polling;

    /// <summary>After everything has moved: sizes and places of the interface settle.</summary>
    public static event Action? Layout;
    public static event Action? Drawing;

    public static bool IsPaused { get; private set; }
    public static bool HasFocus { get; private set; } = true;

    /// <summary>See <see cref="IgnoreInput"/>.</summary>
    public static bool IgnoresInput => Clock.UnscaledNow < _inputCountsFrom;

    /// <param name="seconds">Real time since the frame before.</param>
    public static void RunFrame(double seconds)
    {
        Call(Polling);
        if (IsPaused) return;

        // the time spent paused is not made up
        if (_hasResumed) seconds = Math.Min(seconds, UsualFrame);
        _hasResumed = false;
        Clock.Advance(seconds);

        foreach (var phase in Phases) Call(phase);
    }

    /// <summary>Minimised, suspended or closing; never for a mere loss of focus. No frames run meanwhile.</summary>
    public static void SetPaused(bool paused)
    {
        if (IsPaused == paused) return;
        IsPaused = paused;
        _hasResumed = !paused;
        Steps.Run(StepMoment.Paused, paused);
        if (!paused) return;
        ReleaseInput();
        Settings.Flush();
    }

    /// <summary>For so long, in seconds from now, nothing counts that the player does with pointer and keys, as if the program were still paused.</summary>
    public static void IgnoreInput(float seconds) => _inputCountsFrom = Clock.UnscaledNow + seconds;

    /// <summary>Somebody else has said what time it is, so the steps that are still due from before would come on top of that.</summary>
    public static void ForgetDueSteps() => Clock.FixedNow = Clock.Now;

    public static void SetFocus(bool focused)
    {
        if (HasFocus == focused) return;
        HasFocus = focused;
        Steps.Run(StepMoment.Focus, focused);
    }

    internal static void Reset() => (_hasResumed, _inputCountsFrom, IsPaused, HasFocus) = (false, 0, false, true);

    private static void ReleaseInput()
    {
        Pointer.ReleaseAll();
        Keyboard.ReleaseAll();
    }

    private static void RunFixedSteps()
    {
        var frame = Clock.Delta;
        for (var i = 0; i < MostFixedStepsInAFrame && Clock.Now - Clock.FixedNow > Clock.FixedStep - Hair; i++)
        {
            Clock.FixedNow += Clock.FixedStep;
            Clock.Delta = Clock.FixedStep;
            Steps.Run(StepMoment.FixedStep);
        }
        Clock.Delta = frame;
    }

    private static void Call(Action? listeners)
    {
        if (listeners is null) return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try { listener(); }
            catch (Exception e) { Log.Exception(e); }
        }
    }
}
