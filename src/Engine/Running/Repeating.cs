using Engine.Logs;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Running;

/// <summary>A call that comes again and again, also while its object is inactive, until it is cancelled or its owner destroyed.</summary>
public sealed class Repeating
{
    private static readonly List<Repeating> All = [];

    private readonly IMortal _owner;
    private readonly Action _action;
    private readonly float _every;
    private readonly long _since = Clock.FrameCount;
    private double _next;
    private bool _isCancelled;

    internal Repeating(IMortal owner, Action action, float first, float every)
    {
        (_owner, _action, _every, _next) = (owner, action, every, Clock.Now + first);
        All.Add(this);
    }

    public bool IsScheduled => !_isCancelled && !_owner.IsDestroyed;

    public void Cancel() => _isCancelled = true;

    internal static void RunAll()
    {
        var count = All.Count;
        for (var i = 0; i < count; i++) All[i].Run();
        All.RemoveAll(static repeating => !repeating.IsScheduled);
    }

    internal static void Reset() => All.Clear();

    private void Run()
    {
        if (!IsScheduled || Clock.Now < _next || _since == Clock.FrameCount) return;
        // after a long frame one call is enough
        _next += _every;
        if (_next <= Clock.Now) _next = Clock.Now + _every;
        _isCancelled = _every <= 0;
        try { _action(); }
        catch (Exception e) { Log.Exception(e, _owner); }
    }
}
