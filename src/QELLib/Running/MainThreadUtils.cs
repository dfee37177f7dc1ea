using System.Collections.Concurrent;
using Engine.Application;
using Engine.Running;
using Engine.Scenes;

namespace QELLib.Running;

/// <summary>
/// Brings work to the main thread, and tells static code of frames, focus and pause. It stands in the first scene, wakes before
/// everything else there, and with it the program's services.
/// </summary>
[StepOrder(int.MinValue)]
public sealed class MainThreadUtils : LogableSingleton<MainThreadUtils>
{
    /// <summary>Called with the new state whenever the window gains or loses the focus.</summary>
    public static readonly List<Action<bool>> FocusHook = [];

    /// <summary>Called with the new state whenever the program is paused or goes on.</summary>
    public static readonly List<Action<bool>> PauseHook = [];

    /// <summary>Called in each frame, before the queue.</summary>
    public static readonly List<Action> UpdateHook = [];

    public static readonly ConcurrentQueue<SourceAction> UpdateRunQueue = new();

    static MainThreadUtils()
    {
        _logName = nameof(MainThreadUtils);
        Statics.AtEnd(FocusHook.Clear);
        Statics.AtEnd(PauseHook.Clear);
        Statics.AtEnd(UpdateHook.Clear);
    }

    /// <summary>The client's first start-up step: runs when the registered instance is created.</summary>
    public static Action? CreationStep { get; set; }

    /// <summary>The client's second start-up step: runs before the first frame.</summary>
    public static Action? StartStep { get; set; }

    /// <summary>From any thread, for the next frame; work that is queued by such work waits for the one after.</summary>
    public static void RunInUpdate(string source, Action action) => UpdateRunQueue.Enqueue(new SourceAction(source, action));

    /// <param name="source">Names the work in measurements.</param>
    /// <param name="delay">In real seconds, from the next frame on.</param>
    /// <param name="action">Runs on the main thread.</param>
    public static void RunInUpdateWithDelay(string source, float delay, Action action) =>
        RunInUpdate(nameof(RunInUpdateWithDelay), () => Instance.StartRoutine(DelayRoutine(source, delay, action)));

    public static void RunRoutineOutsidePlayMode(IEnumerator<Wait?> routine) => RunInUpdate("RunRoutine", () => Instance.StartRoutine(routine));

    public static IEnumerator<Wait?> DelayRoutine(string source, float delay, Action action)
    {
        yield return Wait.RealSeconds(delay);
        RunSample($"{nameof(MainThreadUtils)} {source}", source, action);
    }

    /// <summary>The player has confirmed that the game shall end.</summary>
    public static void StopOrQuit()
    {
        LogNoTrace("quitting...");
        App.Quit();
    }

    public static void UpdateStatic()
    {
        // a hook may add others; one that throws ends the pass
        for (var i = 0; i < UpdateHook.Count; i++) UpdateHook[i]();

        for (var left = UpdateRunQueue.Count; left > 0 && UpdateRunQueue.TryDequeue(out var next); left--)
            RunSample(next.Source, next.Source, next.Action);
    }

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        if (Instance == this) CreationStep?.Invoke();
    }

    protected override void OnStart() => StartStep?.Invoke();
    protected override void OnFrame() => UpdateStatic();
    protected override void OnFocus(bool focused) => Call(FocusHook, focused);
    protected override void OnPaused(bool paused) => Call(PauseHook, paused);

    private static void Call(List<Action<bool>> hooks, bool state)
    {
        foreach (var hook in hooks.ToArray()) hook(state);
    }

    private static void RunSample(string name, string source, Action action)
    {
        RunTimeTracker.BeginSample(name);
        try { action(); }
        catch (Exception e) { Logger.LogException(e, nameof(MainThreadUtils), source); }
        finally { RunTimeTracker.EndSample(); }
    }

    /// <param name="Source">The caller who queued it, for measurements.</param>
    /// <param name="Action">The work to be done.</param>
    public readonly record struct SourceAction(string Source, Action Action);
}
