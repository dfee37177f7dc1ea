/*
 * Steps an iterator of waits across frames. Begin adds a routine to the shared list and runs its
 * first step at once; later RunAll continues those whose wait is over, and EndFrame those that
 * wait for the end of the frame. After each step Take stores the next wait, or End stops the
 * routine and resumes its waiters. Stop leaves the entry in the list for RunAll to remove after
 * its pass.
 */
using Engine.Logs;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Running;

/// <summary>
/// Work spread over frames, started with <c>component.StartRoutine(...)</c>.
/// It ends when its object is switched off. Another routine can wait for it.
/// </summary>
public sealed class Routine : Wait
{
    private static readonly List<Routine> All = [];

    private readonly Component _owner;
    private readonly IEnumerator<Wait?> _steps;
    private List<Routine>? _waiting;
    private Wait? _wait;
    private double _end;
    private long _since;
    private bool _isInside;

    // a wait for the end of a frame that begins there means the next frame's end
    private static bool _isFrameEnding;

    internal Routine(Component owner, IEnumerator<Wait?> steps) => (_owner, _steps) = (owner, steps);

    public bool IsRunning { get; private set; }
    public override bool KeepWaiting => IsRunning;

    /// <summary>Also from code that the routine itself has called.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        _owner.Forget(this);
        // An iterator can't be disposed properly from within its own MoveNext, so in that case
        // Continue does it afterwards.
        if (!_isInside) Leave();
    }

    internal void Begin()
    {
        if (!_owner.Object.ActiveInHierarchy || _owner.IsDying)
        {
            Log.Error($"A routine can't start on {_owner}: its object is inactive", _owner);
            _owner.Forget(this);
            return;
        }
        IsRunning = true;
        All.Add(this);
        Continue();
    }

    /// <summary>Once in a frame.</summary>
    internal static void RunAll()
    {
        // Steps may start routines, which are appended; those have already run their first step in
        // Begin.
        var count = All.Count;
        for (var i = 0; i < count; i++)
            if (All[i].IsDue()) All[i].Continue();
        All.RemoveAll(static routine => !routine.IsRunning);
    }

    internal static void EndFrame()
    {
        _isFrameEnding = true;
        var count = All.Count;
        for (var i = 0; i < count; i++)
            if (All[i] is { IsRunning: true, _wait: WaitForEndOfFrame } routine && routine._since <= Clock.FrameCount) routine.Continue();
        _isFrameEnding = false;
    }

    internal static void Reset()
    {
        foreach (var routine in All.ToArray()) routine.Stop();
        All.Clear();
    }

    private bool IsDue()
    {
        if (!IsRunning || _since >= Clock.FrameCount) return false;
        try
        {
            return _wait switch
            {
                null => true,
                WaitForSeconds seconds => seconds.Now >= _end,
                _ => !_wait.KeepWaiting,
            };
        }
        catch (Exception e)
        {
            Log.Exception(e, _owner);
            Stop();
            return false;
        }
    }

    private void Continue()
    {
        // Stays false when MoveNext throws, so a failed routine ends like a finished one and its
        // waiters go on.
        var goesOn = false;
        _isInside = true;
        try { goesOn = _steps.MoveNext(); }
        catch (Exception e) { Log.Exception(e, _owner); }
        _isInside = false;

        if (!IsRunning) Leave();
        else if (goesOn) Take(_steps.Current);
        else End();
    }

    private void Take(Wait? wait)
    {
        (_wait, _since) = (wait, Clock.FrameCount);
        // Taken at the end of frame 7, the wait gets 8, so EndFrame skips it in 7 and continues it
        // in 8.
        if (_isFrameEnding && wait is WaitForEndOfFrame) _since++;
        if (wait is WaitForSeconds seconds) _end = seconds.End;
        // If the other has already ended, RunAll finds KeepWaiting false in the next frame.
        if (wait is Routine other) (other._waiting ??= []).Add(this);
    }

    /// <summary>
    /// Only a routine that ends by itself resumes its waiters here; after a plain Stop they go on
    /// through RunAll.
    /// </summary>
    private void End()
    {
        Stop();
        if (_waiting is null) return;
        // who has waited for this one goes on at once, without losing a frame
        foreach (var other in _waiting)
            if (other.IsRunning && other._wait == this && other._since < Clock.FrameCount) other.Continue();
    }

    private void Leave()
    {
        try { _steps.Dispose(); }
        catch (Exception e) { Log.Exception(e, _owner); }
    }
}
