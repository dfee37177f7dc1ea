namespace Engine.Tweening;

/// <summary>Makes tweens of values, and commands all that run on a target.</summary>
public static class Tweens
{
    public static Sequence Sequence() => new();

    /// <summary>Changes any value of an object. Pass static lambdas, they cost nothing.</summary>
    public static Tween To<T>(T target, Func<T, float> get, Action<T, float> set, float end, float seconds) where T : class => new Sequence();
    public static Tween To<T>(T target, Func<T, int> get, Action<T, int> set, int end, float seconds) where T : class => new Sequence();
    public static Tween To<T>(T target, Func<T, long> get, Action<T, long> set, long end, float seconds) where T : class => new Sequence();
    public static Tween To<T>(T target, Func<T, Vector2> get, Action<T, Vector2> set, Vector2 end, float seconds) where T : class => new Sequence();
    public static Tween To<T>(T target, Func<T, Vector3> get, Action<T, Vector3> set, Vector3 end, float seconds) where T : class => new Sequence();
    public static Tween To<T>(T target, Func<T, Color> get, Action<T, Color> set, Color end, float seconds) where T : class => new Sequence();

    public static bool IsTweening(object target) => false;
    public static void Play(object target) { }
    public static void Pause(object target) { }
    public static void Rewind(object target) { }
    public static void Replay(object target) { }
    public static void Complete(object target) { }
    public static void Kill(object target) { }
    public static void KillAll() { }

    /// <summary>Makes room beforehand; more than that still works.</summary>
    public static void Reserve(int tweens, int sequences) { }
}
