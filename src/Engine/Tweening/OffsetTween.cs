namespace Engine.Tweening;

/// <summary>Moves a value about where it was, and leaves it there: punches, shakes and jumps.</summary>
/// <param name="target">The object whose value it is.</param>
/// <param name="get">Reads it.</param>
/// <param name="set">Writes it.</param>
/// <param name="way">Where it has got to in the end.</param>
/// <param name="seconds">How long it takes.</param>
/// <param name="offset">How far off it is at each moment from 0 to 1.</param>
internal sealed class OffsetTween<T>(T target, Func<T, Vector3> get, Action<T, Vector3> set, Vector3 way, float seconds, Func<float, Vector3> offset)
    : ValueTween<T, Vector3>(target, get, set, way, seconds,
        new((from, to, t) => Vector3.LerpUnclamped(from, to, t) + offset(t), static (a, b) => a + b, static a => a))
    where T : class;
