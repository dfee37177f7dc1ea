/*
 * Begin reads the start through _get and fixes both ends; MoveTo then mixes between them and
 * writes through _set. Begin has to run first, or both ends are still defaults. Each value comes
 * from the fixed ends, not from the previous value, so errors don't add up.
 */
using Engine.Scenes;

namespace Engine.Tweening;

/// <summary>Leads one value of an object from where it is to an end.</summary>
internal class ValueTween<T, TValue> : Tween where T : class
{
    private readonly T _target;
    private readonly Func<T, TValue> _get;
    private readonly Action<T, TValue> _set;
    private readonly ValueKind<TValue> _kind;
    private readonly TValue _end;
    private TValue _from = default!;
    private TValue _to = default!;

    public ValueTween(T target, Func<T, TValue> get, Action<T, TValue> set, TValue end, float seconds, ValueKind<TValue> kind)
    {
        (_target, _get, _set, _end, _kind) = (target, get, set, end, kind);
        Target = target;
        Duration = MathF.Max(0, seconds);
    }

    public override float Duration { get; }

    protected override void Begin()
    {
        if (!_target.IsAlive()) return;
        _from = _get(_target);
        _to = IsRelative ? _kind.Add(_from, _end) : _end;
    }

    protected override void MoveTo(double time)
    {
        // The target may die while the tween runs; neither accessor is called on it then.
        if (!_target.IsAlive()) return;
        var (loop, fraction) = Locate(time);
        // Mirrored before easing, so the way back retraces the same values: fraction 0.25 becomes
        // 0.75.
        var t = (float)(IsWayBack(loop) ? 1 - fraction : fraction);
        // A curve takes precedence over Ease.
        var value = _kind.Mix(_from, _to, Curve?.Evaluate(t) ?? Easing.Evaluate(Ease, t));
        _set(_target, IsSnapping ? _kind.Round(value) : value);
    }
}
