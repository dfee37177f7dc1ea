using Engine.Time;

namespace Engine.Tweening;

/// <summary>Makes tweens of values, and commands all that run on a target.</summary>
public static class Tweens
{
    private static readonly List<Tween> All = new(500);

    public static Sequence Sequence() => new();

    /// <summary>Changes any value of an object. Pass static lambdas, they cost nothing.</summary>
    public static Tween To<T>(T target, Func<T, float> get, Action<T, float> set, float end, float seconds) where T : class =>
        To(target, get, set, end, seconds, ValueKinds.Float);
    public static Tween To<T>(T target, Func<T, int> get, Action<T, int> set, int end, float seconds) where T : class =>
        To(target, get, set, end, seconds, ValueKinds.Int);
    public static Tween To<T>(T target, Func<T, long> get, Action<T, long> set, long end, float seconds) where T : class =>
        To(target, get, set, end, seconds, ValueKinds.Long);
    public static Tween To<T>(T target, Func<T, Vector2> get, Action<T, Vector2> set, Vector2 end, float seconds) where T : class =>
        To(target, get, set, end, seconds, ValueKinds.Vector2);
    public static Tween To<T>(T target, Func<T, Vector3> get, Action<T, Vector3> set, Vector3 end, float seconds) where T : class =>
        To(target, get, set, end, seconds, ValueKinds.Vector3);
    public static Tween To<T>(T target, Func<T, Color> get, Action<T, Color> set, Color end, float seconds) where T : class =>
        To(target, get, set, end, seconds, ValueKinds.Color);

    /// <summary>Turns by the shortest way.</summary>
    public static Tween To<T>(T target, Func<T, Quaternion> get, Action<T, Quaternion> set, Quaternion end, float seconds) where T : class =>
        To(target, get, set, end, seconds, ValueKinds.Rotation);

    /// <param name="target">The object whose value it is.</param>
    /// <param name="get">Reads it.</param>
    /// <param name="set">Writes it.</param>
    /// <param name="end">Where it shall be.</param>
    /// <param name="seconds">How long that takes.</param>
    /// <param name="mix">Gives the value between the first (0) and the second (1).</param>
    public static Tween To<T, TValue>(
        T target, Func<T, TValue> get, Action<T, TValue> set, TValue end, float seconds, Func<TValue, TValue, float, TValue> mix) where T : class =>
        To(target, get, set, end, seconds, new ValueKind<TValue>(mix, static (_, end) => end, static value => value));

    public static bool IsTweening(object target) => All.Exists(tween => tween.Target == target && tween.IsActive && !tween.IsStep);

    public static void Play(object target) => ForEach(target, static tween => tween.Play());
    public static void Rewind(object target) => ForEach(target, static tween => tween.Rewind());
    public static void Complete(object target) => ForEach(target, static tween => tween.Complete());
    public static void Kill(object target) => ForEach(target, static tween => tween.Kill());
    public static void KillAll() => ForEach(null, static tween => tween.Kill());

    /// <summary>Makes room beforehand; more than that still works.</summary>
    public static void Reserve(int tweens, int sequences) => All.EnsureCapacity(tweens + sequences);

    internal static void Add(Tween tween)
    {
        if (tween.IsListed) return;
        tween.IsListed = true;
        All.Add(tween);
    }

    /// <summary>Once in a frame.</summary>
    internal static void RunAll()
    {
        // those that callbacks make begin in the next frame
        var count = All.Count;
        for (var i = 0; i < count; i++)
            if (!All[i].IsStep) All[i].Advance(Clock.Delta, Clock.UnscaledDelta);
        All.RemoveAll(static tween => !(tween.IsListed = tween.IsActive && !tween.IsStep));
    }

    internal static void Reset()
    {
        foreach (var tween in All) tween.IsListed = false;
        All.Clear();
    }

    private static Tween To<T, TValue>(
        T target, Func<T, TValue> get, Action<T, TValue> set, TValue end, float seconds, ValueKind<TValue> kind) where T : class =>
        new ValueTween<T, TValue>(target, get, set, end, seconds, kind);

    private static void ForEach(object? target, Action<Tween> command)
    {
        // commands run callbacks, and these may add tweens
        for (int i = 0, count = All.Count; i < count && i < All.Count; i++)
            if (target is null || All[i].Target == target) command(All[i]);
    }
}
