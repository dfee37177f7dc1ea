using Engine.Logs;
using Engine.Running;
using Engine.Scenes;

namespace Engine.Tweening;

/// <summary>
/// A change over time. It plays by itself, but nothing of it runs inside the call that makes it.
/// A routine can wait for it. Its settings are extension methods, so that a sequence stays a sequence.
/// </summary>
public abstract class Tween : Wait
{
    private double _time;
    private bool _hasStarted;
    private bool _hasBegun;
    private bool _isCompleting;
    private bool _isActive = true;
    private Sequence? _owner;

    protected Tween() => Tweens.Add(this);

    /// <summary>Neither ended nor killed; it may be paused.</summary>
    public bool IsActive => _owner is null ? _isActive : _owner.IsActive && !IsComplete;
    public bool IsPlaying => IsActive && !IsPaused;

    /// <summary>The tween has come to its end, by itself or at once.</summary>
    public bool IsComplete { get; private set; }
    public override bool KeepWaiting => IsActive;

    /// <summary>How much of the whole has passed, loops included and the delay not, 0 to 1. Of an endless one, how much of the present loop.</summary>
    public float Elapsed
    {
        get
        {
            var played = Math.Max(0, _time - Delay);
            if (Duration == 0) return IsComplete ? 1 : 0;
            return (float)(IsEndless ? played / Duration % 1 : played / FullDuration);
        }
    }

    /// <summary>Seconds of one loop.</summary>
    public abstract float Duration { get; }

    /// <summary>Seconds with all loops; infinite for an endless tween.</summary>
    public float FullDuration => IsEndless ? float.PositiveInfinity : Duration * Loops;

    internal object? Target { get; set; }
    internal float Delay { get; set; }
    internal int Loops { get; set; } = 1;
    internal Looping Looping { get; set; }
    internal Ease Ease { get; set; }
    internal AnimationCurve? Curve { get; set; }
    internal bool IsUnscaled { get; set; }
    internal bool IsRelative { get; set; }
    internal bool IsSnapping { get; set; }
    internal bool IsPaused { get; set; }
    internal Action? Started { get; set; }
    internal Action? Updated { get; set; }
    internal Action? Completed { get; set; }
    internal Action? Paused { get; set; }
    internal Action? Killed { get; set; }

    /// <summary>Belongs to a sequence, which moves it.</summary>
    internal bool IsStep => _owner is not null;

    /// <summary>Seconds from its making to its end.</summary>
    internal double Length => Delay + FullDuration;

    /// <summary>Nothing is left of it, in this loop of the sequence around it.</summary>
    internal bool IsAtEnd => IsComplete && _time >= Length;

    /// <summary>Stands in the list of those that are moved in each frame.</summary>
    internal bool IsListed { get; set; }

    private bool IsEndless => Loops < 0;

    public void Play()
    {
        if (IsActive) IsPaused = false;
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        IsPaused = true;
        Call(Paused);
    }

    /// <summary>Back to the start, and waits there.</summary>
    public void Rewind()
    {
        if (!Restore()) return;
        IsPaused = true;
    }

    /// <summary>Back to the start, and plays; also after its end, but not after it was killed.</summary>
    public void Replay()
    {
        if (!Restore()) return;
        IsPaused = false;
    }

    /// <summary>Runs all that is left, once each and in order: start, inner callbacks, end values, completion. An endless one just stops.</summary>
    public void Complete()
    {
        if (!IsActive || IsStep || _isCompleting) return;
        if (IsEndless)
        {
            _isActive = false;
            return;
        }
        _isCompleting = true;
        double reached;
        do Seek(reached = Length);
        while (IsActive && Length > reached); // a callback has added more
        _isCompleting = false;
    }

    /// <summary>Ends it where it is; only its kill callback runs.</summary>
    public void Kill()
    {
        if (!IsActive || IsStep) return;
        _isActive = false;
        Call(Killed);
    }

    /// <summary>Once in a frame.</summary>
    internal void Advance(float scaled, float unscaled)
    {
        if (!IsPlaying) return;
        if (IsEndless && !HasLivingTarget())
        {
            _isActive = false;
            return;
        }
        Seek(_time + (IsUnscaled ? unscaled : scaled));
    }

    /// <summary>Leads it forward to a second of its own time, with all that happens on the way.</summary>
    internal void Seek(double time)
    {
        time = Math.Min(time, Length);
        // a tween may take no time at all, and still begins and ends
        if (time < Delay)
        {
            _time = time;
            return;
        }
        if (!_hasStarted)
        {
            _hasStarted = true;
            Call(Started);
            if (!IsActive) return;
        }
        // a callback of the start may have led it on already
        if (!_hasBegun)
        {
            _hasBegun = true;
            Begin();
        }
        _time = time;
        MoveTo(time - Delay);
        if (!IsActive) return;
        Call(Updated);
        if (!IsActive || IsComplete || _time < Length) return;

        IsComplete = true;
        _isActive = IsStep;
        Call(Completed);
    }

    /// <summary>Leads a step of a sequence back, without callbacks.</summary>
    internal void SeekBack(double time)
    {
        if (!_hasStarted || time >= _time) return;
        _time = Math.Max(0, time);
        MoveBack(Math.Max(0, _time - Delay));
    }

    /// <summary>The sequence around it begins another loop.</summary>
    internal virtual void PrepareLoop() => IsComplete = false;

    internal void BecomeStepOf(Sequence sequence)
    {
        if (IsStep) throw new InvalidOperationException("A tween can be part of one sequence only");
        _owner = sequence;
        if (IsEndless) Loops = 1;
    }

    /// <summary>As if it had never played.</summary>
    internal virtual void Renew() => (_time, _hasStarted, _hasBegun, IsComplete) = (0, false, false, false);

    /// <summary>False when it changes something that is gone, and nothing else.</summary>
    internal virtual bool HasLivingTarget() => Target is null || Target.IsAlive();

    internal void Call(Action? callback)
    {
        try { callback?.Invoke(); }
        catch (Exception e) { Log.Exception(e, Target); }
    }

    /// <summary>Called just before the tween moves for the first time: the moment to look where things are.</summary>
    protected abstract void Begin();

    /// <param name="time">Seconds since it began, through all loops.</param>
    protected abstract void MoveTo(double time);

    protected virtual void MoveBack(double time) => MoveTo(time);

    /// <summary>Which loop a time lies in, and how far in it, 0 to 1. The very end belongs to the last loop.</summary>
    protected (int Loop, double Fraction) Locate(double time)
    {
        if (Duration <= 0) return (Math.Max(0, Loops - 1), 1);
        var loop = (int)(time / Duration);
        if (!IsEndless && loop >= Loops) return (Loops - 1, 1);
        return (loop, Math.Clamp(time / Duration - loop, 0, 1));
    }

    protected bool IsWayBack(int loop) => Looping == Looping.ToAndFro && loop % 2 == 1;

    private bool Restore()
    {
        if (IsStep || !IsActive && !IsComplete) return false;
        SeekBack(0);
        Renew();
        _isActive = true;
        Tweens.Add(this);
        return true;
    }
}
