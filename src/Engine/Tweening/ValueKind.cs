namespace Engine.Tweening;

/// <summary>All that a tween has to know of a kind of value.</summary>
/// <param name="Mix">From one value towards another; 0 is the first, 1 the second, and eases may go beyond both.</param>
/// <param name="Add">Adds a way to a start, for tweens whose end is given so.</param>
/// <param name="Round">To whole units.</param>
internal sealed record ValueKind<TValue>(Func<TValue, TValue, float, TValue> Mix, Func<TValue, TValue, TValue> Add, Func<TValue, TValue> Round);
