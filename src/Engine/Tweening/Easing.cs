/*
 * Turns the passed fraction of a tween into eased progress. Evaluate picks a formula by ease;
 * Power, Expo, Circ, Elastic and Back are written as slow starts, and Out and InOut mirror them
 * into the other forms. Back and Elastic leave the range 0 to 1 on the way, and Sequence clamps
 * the result before it makes a time of it.
 */
namespace Engine.Tweening;

/// <summary>The curves behind the names: from 0 at 0 to 1 at 1.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;
    /// <summary>
    /// Has to be odd: ways alternate between up and down, beginning with up, so an even count would
    /// end near 0.
    /// </summary>
    private const int Flashes = 3;

    public static float Evaluate(Ease ease, float t)
    {
        // Pins both ends, which Expo needs: at 0 it would give 2^-10, about 0.001.
        if (t <= 0) return 0;
        if (t >= 1) return 1;
        return ease switch
        {
            Ease.Linear => t,
            Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
            Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
            Ease.InQuad => Power(t, 2),
            Ease.Unset or Ease.OutQuad => Out(t, static t => Power(t, 2)),
            Ease.InOutQuad => InOut(t, static t => Power(t, 2)),
            Ease.InCubic => Power(t, 3),
            Ease.OutCubic => Out(t, static t => Power(t, 3)),
            Ease.InOutCubic => InOut(t, static t => Power(t, 3)),
            Ease.InQuart => Power(t, 4),
            Ease.OutQuart => Out(t, static t => Power(t, 4)),
            Ease.InOutQuart => InOut(t, static t => Power(t, 4)),
            Ease.InQuint => Power(t, 5),
            Ease.OutQuint => Out(t, static t => Power(t, 5)),
            Ease.InOutQuint => InOut(t, static t => Power(t, 5)),
            Ease.InExpo => Expo(t),
            Ease.OutExpo => Out(t, Expo),
            Ease.InOutExpo => InOut(t, Expo),
            Ease.InCirc => Circ(t),
            Ease.OutCirc => Out(t, Circ),
            Ease.InOutCirc => InOut(t, Circ),
            Ease.InElastic => Elastic(t),
            Ease.OutElastic => Out(t, Elastic),
            Ease.InOutElastic => InOut(t, Elastic),
            Ease.InBack => Back(t, Overshoot),
            Ease.OutBack => Out(t, static t => Back(t, Overshoot)),
            Ease.InOutBack => InOut(t, static t => Back(t, Overshoot * 1.525f)),
            Ease.InBounce => 1 - Bounce(1 - t),
            Ease.OutBounce => Bounce(t),
            Ease.InOutBounce => InOut(t, static t => 1 - Bounce(1 - t)),
            Ease.Flash => Flash(t, 1),
            Ease.InFlash => Flash(t, t),
            Ease.OutFlash => Flash(t, 1 - t),
            Ease.InOutFlash => Flash(t, 1 - MathF.Abs(2 * t - 1)),
            _ => t,
        };
    }

    /// <summary>
    /// Mirrors a slow start into a slow end: with the square, 0.25 gives 1 - 0.75 * 0.75 = 0.4375.
    /// </summary>
    private static float Out(float t, Func<float, float> curve) => 1 - curve(1 - t);
    /// <summary>
    /// The halves meet at 0.5 because each curve gives 1 at 1; with the square, 0.25 gives 0.125
    /// and 0.75 gives 0.875.
    /// </summary>
    private static float InOut(float t, Func<float, float> curve) => t < 0.5f ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2;

    private static float Power(float t, int power)
    {
        var result = t;
        for (var i = 1; i < power; i++) result *= t;
        return result;
    }

    private static float Expo(float t) => MathF.Pow(2, 10 * (t - 1));
    private static float Circ(float t) => 1 - MathF.Sqrt(1 - t * t);
    /// <summary>
    /// Negative until t passes overshoot / (overshoot + 1), about 0.63 for 1.70158, so the value
    /// first backs off, by a tenth at most.
    /// </summary>
    private static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);
    private static float Elastic(float t) => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f);

    private static float Bounce(float t)
    {
        // Strength is length squared, so the first arc reaches 1 at 1 / length; the added heights
        // make the later arcs start and end at 1 too.
        const float strength = 7.5625f, length = 2.75f;
        return t switch
        {
            < 1 / length => strength * t * t,
            < 2 / length => strength * Square(t - 1.5f / length) + 0.75f,
            < 2.5f / length => strength * Square(t - 2.25f / length) + 0.9375f,
            _ => strength * Square(t - 2.625f / length) + 0.984375f,
        };

        static float Square(float x) => x * x;
    }

    /// <summary>There, back and there again; the weight says how far each way leads, and the last one arrives.</summary>
    private static float Flash(float t, float weight)
    {
        var way = t * Flashes;
        var isLast = way > Flashes - 1;
        var height = (int)way % 2 == 0 ? way % 1 : 1 - way % 1;
        // The last way starts at height 0, so dropping the weight there causes no jump.
        return isLast ? height : height * weight;
    }
}
