namespace Engine.Tweening;

public static class TweenSettings
{
    public static T SetEase<T>(this T tween, Ease ease) where T : Tween => tween;
    public static T SetEase<T>(this T tween, AnimationCurve curve) where T : Tween => tween;
    public static T SetDelay<T>(this T tween, float seconds) where T : Tween => tween;

    /// <param name="tween">To repeat.</param>
    /// <param name="count">-1 is endless.</param>
    /// <param name="looping">How it comes back to its start.</param>
    public static T SetLoops<T>(this T tween, int count, Looping looping = Looping.Restart) where T : Tween => tween;

    /// <summary>Goes on whatever the time scale.</summary>
    public static T SetUnscaled<T>(this T tween, bool unscaled = true) where T : Tween => tween;

    /// <summary>The end is a way from the start, not a place.</summary>
    public static T SetRelative<T>(this T tween, bool relative = true) where T : Tween => tween;

    /// <summary>Waits for <see cref="Tween.Play"/>.</summary>
    public static T SetPaused<T>(this T tween) where T : Tween => tween;

    /// <summary>When playing begins, once.</summary>
    public static T OnStart<T>(this T tween, Action action) where T : Tween => tween;
    public static T OnUpdate<T>(this T tween, Action action) where T : Tween => tween;
    public static T OnComplete<T>(this T tween, Action action) where T : Tween => tween;
    public static T OnPause<T>(this T tween, Action action) where T : Tween => tween;
    public static T OnKill<T>(this T tween, Action action) where T : Tween => tween;
}
