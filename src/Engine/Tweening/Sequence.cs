namespace Engine.Tweening;

/// <summary>Tweens, pauses and callbacks in an order of time. What is added no longer plays by itself, and an endless tween in it counts as one loop.</summary>
public sealed class Sequence : Tween
{
    // by their time, and then in the order in which they were added
    private readonly List<Step> _steps = [];
    private float _duration;
    private float _lastStart;
    private int _loop;

    // where in the present loop it is
    private double _at;

    // tells a walk through the steps that one of their callbacks has moved the sequence elsewhere
    private int _walk;

    public override float Duration => _duration;

    /// <summary>After everything that is there; a running sequence gets longer.</summary>
    public Sequence Append(Tween tween) => Insert(_duration, tween);

    /// <summary>At the same time as what was added last.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence Insert(float atSecond, Tween tween)
    {
        tween.BecomeStepOf(this);
        return Add(new Step(atSecond, tween, null));
    }

    public Sequence AppendInterval(float seconds)
    {
        _lastStart = _duration;
        _duration += MathF.Max(0, seconds);
        return this;
    }

    public Sequence AppendCallback(Action action) => InsertCallback(_duration, action);
    public Sequence InsertCallback(float atSecond, Action action) => Add(new Step(atSecond, null, action));

    internal override void PrepareLoop()
    {
        base.PrepareLoop();
        foreach (var step in _steps) step.PrepareLoop();
    }

    internal override void Renew()
    {
        base.Renew();
        (_loop, _at) = (0, 0);
        foreach (var step in _steps) step.Renew();
    }

    internal override bool HasLivingTarget()
    {
        if (!base.HasLivingTarget()) return false;
        var hasTween = false;
        foreach (var step in _steps)
        {
            if (step.Tween is null) continue;
            if (step.Tween.HasLivingTarget()) return true;
            hasTween = true;
        }
        return !hasTween;
    }

    protected override void Begin() { }

    protected override void MoveTo(double time)
    {
        var (loop, fraction) = Locate(time);
        var walk = ++_walk;
        // what lies between two frames happens all the same
        while (_loop < loop)
        {
            Walk(1, walk);
            if (_walk != walk || !IsActive) return;
            _loop++;
            if (IsWayBack(_loop)) continue;
            GoBack(0);
            foreach (var step in _steps) step.PrepareLoop();
        }
        Walk(fraction, walk);
    }

    protected override void MoveBack(double time)
    {
        (_loop, var fraction) = Locate(time);
        _walk++;
        GoBack(PlaceOf(fraction));
    }

    private Sequence Add(Step step)
    {
        var at = _steps.Count;
        while (at > 0 && _steps[at - 1].Start > step.Start) at--;
        _steps.Insert(at, step);
        _lastStart = step.Start;
        _duration = MathF.Max(_duration, step.Start + (float)step.Length);
        return this;
    }

    private void Walk(double fraction, int walk)
    {
        var to = PlaceOf(fraction);
        if (to < _at) GoBack(to);
        else GoForward(to, walk);
    }

    /// <summary>The second of the present loop that its ease and direction make of a fraction.</summary>
    private double PlaceOf(double fraction)
    {
        if (IsWayBack(_loop)) fraction = 1 - fraction;
        if (Curve is null && Ease is Ease.Unset or Ease.Linear) return fraction * _duration;
        return Maths.Clamp01(Curve?.Evaluate((float)fraction) ?? Easing.Evaluate(Ease, (float)fraction)) * (double)_duration;
    }

    private void GoForward(double to, int walk)
    {
        _at = to;
        // a callback may add steps to the end
        for (var i = 0; i < _steps.Count && _steps[i].Start <= to; i++)
        {
            _steps[i].GoForward(to, this);
            if (_walk != walk || !IsActive) return;
        }
    }

    private void GoBack(double to)
    {
        _at = to;
        for (var i = _steps.Count - 1; i >= 0; i--) _steps[i].Tween?.SeekBack(to - _steps[i].Start);
    }

    private sealed class Step(float start, Tween? tween, Action? callback)
    {
        private bool _isCalled;

        public float Start => start;
        public double Length => tween?.Length ?? 0;
        public Tween? Tween => tween;

        public void GoForward(double to, Sequence sequence)
        {
            if (tween is { IsAtEnd: false }) tween.Seek(to - start);
            if (tween is not null || _isCalled) return;
            _isCalled = true;
            sequence.Call(callback);
        }

        public void PrepareLoop()
        {
            _isCalled = false;
            tween?.PrepareLoop();
        }

        public void Renew()
        {
            _isCalled = false;
            tween?.Renew();
        }
    }
}
