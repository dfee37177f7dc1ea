/*
 * Makes functions from a moment, 0 to 1, to an offset that OffsetTween adds to its value. Punch
 * and Jump compute it afresh; Shake draws its random places once, so loops and replays repeat
 * them.
 */
namespace Engine.Tweening;

/// <summary>Ways to be off one's place for a while: nowhere at 0, and nowhere again at 1.</summary>
internal static class Swings
{
    /// <summary>
    /// At least 2, since a shake of one swing would have no place between its resting ends.
    /// </summary>
    public static int Count(int perSecond, float seconds) => Math.Max(2, (int)(perSecond * seconds));

    public static Func<float, Vector3> Punch(Vector3 strength, int swings, float elasticity) => t =>
    {
        var swing = MathF.Sin(t * swings * MathF.PI) * (1 - t);
        return strength * (swing < 0 ? swing * elasticity : swing);
    };

    public static Func<float, Vector3> Shake(Vector3 strength, int swings, float randomness, bool fadeOut)
    {
        // each swing leads roughly back across the middle
        var places = new Vector3[swings + 1];
        var angle = Dice.Shared.Range(0f, 360f);
        // Skips the first and last places, which stay zero so that the shake starts and ends at
        // rest.
        for (var i = 1; i < swings; i++)
        {
            angle += 180 + Dice.Shared.Range(-randomness, randomness);
            var way = Quaternion.AngleAxis(Dice.Shared.Range(0f, randomness), Vector3.Up) * (Quaternion.AngleAxis(angle, Vector3.Forward) * Vector3.Right);
            places[i] = Vector3.Scale(strength, way) * (fadeOut ? 1 - i / (float)swings : 1);
        }
        return t =>
        {
            var at = Math.Clamp(t, 0, 1) * swings;
            // At 1 this keeps to the last pair, so from + 1 stays inside the array.
            var from = Math.Min((int)at, swings - 1);
            return Vector3.Lerp(places[from], places[from + 1], at - from);
        };
    }

    public static Func<float, Vector3> Jump(float height, int jumps) => t =>
    {
        var leap = Maths.Clamp01(t) * Math.Max(1, jumps) % 1;
        // The product peaks at 0.25 in mid-leap, so the factor 4 makes the top equal height.
        return Vector3.Up * (4 * height * leap * (1 - leap));
    };
}
