namespace Engine.Tweening;

/// <summary>The settings of a tween, made before it plays.</summary>
public static class TweenSettings
{
    /// <summary>Without one a tween slows down towards its end, and a sequence runs evenly.</summary>
    public static T SetEase<T>(this T tween, Ease ease) where T : Tween
    {
        (tween.Ease, tween.Curve) = (ease, null);
        return tween;
    }

    /// <param name="tween">To ease.</param>
    /// <param name="curve">From 0 at 0 to 1 at 1.</param>
    public static T SetEase<T>(this T tween, AnimationCurve curve) where T : Tween
    {
        tween.Curve = curve;
        return tween;
    }

    public static T SetDelay<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = MathF.Max(0, seconds);
        return tween;
    }

    /// <param name="tween">To repeat.</param>
    /// <param name="count">-1 is endless.</param>
    /// <param name="looping">How it comes back to its start.</param>
    public static T SetLoops<T>(this T tween, int count, Looping looping = Looping.Restart) where T : Tween
    {
        (tween.Loops, tween.Looping) = (count < 0 ? -1 : Math.Max(1, count), looping);
        return tween;
    }

    /// <summary>Goes on whatever the time scale.</summary>
    public static T SetUnscaled<T>(this T tween, bool unscaled = true) where T : Tween
    {
        tween.IsUnscaled = unscaled;
        return tween;
    }

    /// <summary>The end is a way from the start, not a place.</summary>
    public static T SetRelative<T>(this T tween, bool relative = true) where T : Tween
    {
        tween.IsRelative = relative;
        return tween;
    }

    /// <summary>Only whole units on the way.</summary>
    public static T SetSnapping<T>(this T tween, bool snapping = true) where T : Tween
    {
        tween.IsSnapping = snapping;
        return tween;
    }

    /// <summary>Counts as a tween of this object when all of them are commanded; sequences have none by themselves.</summary>
    public static T SetTarget<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    /// <summary>When playing begins, once.</summary>
    public static T OnStart<T>(this T tween, Action action) where T : Tween
    {
        tween.Started += action;
        return tween;
    }

    public static T OnUpdate<T>(this T tween, Action action) where T : Tween
    {
        tween.Updated += action;
        return tween;
    }

    public static T OnComplete<T>(this T tween, Action action) where T : Tween
    {
        tween.Completed += action;
        return tween;
    }

    public static T OnPause<T>(this T tween, Action action) where T : Tween
    {
        tween.Paused += action;
        return tween;
    }

    /// <summary>Not when it ends by itself or is completed.</summary>
    public static T OnKill<T>(this T tween, Action action) where T : Tween
    {
        tween.Killed += action;
        return tween;
    }
}
