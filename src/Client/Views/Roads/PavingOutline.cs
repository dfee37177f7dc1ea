namespace Client.Views.Roads;

/// <summary>The rims of what is paved where roads meet: they leave each road's edge without a kink, and go round the corners.</summary>
internal static class PavingOutline
{
    private const float Rounding = 3.4f; // metres before a corner at which its curve begins
    private const float Least = 1.5f, Tapering = 7, Most = 20; // metres along a road
    private const float Straight = 0.35f; // radians by which a road may bend and still go straight on
    private const int Pieces = 8, RingPieces = 40;

    /// <param name="arms">Counter-clockwise.</param>
    /// <param name="share">The share of a road's width, from its middle to the rim.</param>
    public static List<Vector2> OfJunction(List<RoadArm> arms, float share)
    {
        List<Vector2> outline = [];
        for (var i = 0; i < arms.Count; i++)
        {
            var next = (i + 1) % arms.Count;
            RoadArm one = arms[i], other = arms[next];
            float oneReach = FindReach(arms, i), otherReach = FindReach(arms, next), gap = GapBetween(one, other);
            Vector2 from = one.Beside(oneReach, share), to = other.Beside(otherReach, -share);
            if (gap > MathF.PI + Straight) outline.AddRange([from, .. GoAround(one, other, share), to]);
            else if (gap > MathF.PI - Straight) outline.AddRange([from, .. GoOn(one, oneReach, other, otherReach, share), to]);
            else outline.AddRange(Turn(from, one.WayAt(oneReach), to, other.WayAt(otherReach)));
        }
        return outline;
    }

    /// <summary>A road that widens into a ring.</summary>
    public static List<Vector2> OfMouth(RoadArm arm, Vector2 middle, float radius, float share)
    {
        var reach = MathF.Min(radius + Rounding * 0.6f, arm.Length);
        var way = (arm.Follow(MathF.Min(radius, arm.Length)) - middle).Normalized;
        var opening = MathF.Asin(MathF.Min(1, arm.Width * share / radius)) + Rounding * 0.7f / radius;
        return [.. Flare(-1).Reverse(), .. Flare(1)];

        IEnumerable<Vector2> Flare(int side)
        {
            var angle = MathF.Atan2(way.Y, way.X) + opening * side;
            return Turn(arm.Beside(reach, share * side), arm.WayAt(reach), middle + Towards(angle) * radius, Towards(angle + MathF.PI / 2 * side));
        }
    }

    public static List<Vector2> OfRing(Vector2 middle, float radius) =>
        [.. Enumerable.Range(0, RingPieces).Select(i => middle + Towards(i * MathF.Tau / RingPieces) * radius)];

    /// <summary>How far along a road the paving goes: past the corners on both its sides.</summary>
    private static float FindReach(List<RoadArm> arms, int index)
    {
        RoadArm arm = arms[index], before = arms[(index + arms.Count - 1) % arms.Count], after = arms[(index + 1) % arms.Count];
        if (arm.IsBare) return arm.Length;

        var reach = MathF.Max(PastCorner(before, GapBetween(before, arm)), PastCorner(after, GapBetween(arm, after)));
        return MathF.Min(Math.Clamp(reach, Least, Most), arm.Length);

        float PastCorner(RoadArm other, float gap) => gap < MathF.PI - Straight
            ? MathF.Max(0, (other.Width + arm.Width * MathF.Cos(gap)) / 2 / MathF.Sin(gap)) + Rounding
            : other.Width <= arm.Width ? Least : Tapering;
    }

    private static float GapBetween(RoadArm one, RoadArm next) =>
        next.Heading - one.Heading is > 0 and var gap ? gap : next.Heading - one.Heading + MathF.Tau;

    /// <summary>The inside of a corner. Both ways lead away from it.</summary>
    private static IEnumerable<Vector2> Turn(Vector2 from, Vector2 fromWay, Vector2 to, Vector2 toWay)
    {
        var slant = Vector2.Cross(fromWay, toWay);
        float fromLeg = Vector2.Cross(from - to, toWay) / slant, toLeg = Vector2.Cross(from - to, fromWay) / slant;
        // a road that ends before the corner leaves no room for a curve
        if (fromLeg is not (> 0 and < Most) || toLeg is not (> 0 and < Most)) return [from, to];

        const float round = 0.62f;
        return Curve(from, from - fromWay * (fromLeg * round), to - toWay * (toLeg * round), to);
    }

    /// <summary>A wider road keeps its width to its end, and narrows on the other.</summary>
    private static IEnumerable<Vector2> GoOn(RoadArm one, float oneReach, RoadArm other, float otherReach, float share)
    {
        if (one.Width > other.Width) oneReach = 0;
        if (other.Width > one.Width) otherReach = 0;
        Vector2 from = one.Beside(oneReach, share), to = other.Beside(otherReach, -share);
        var pull = (to - from).Length / 3;
        return Curve(from, from - one.WayAt(oneReach) * pull, to - other.WayAt(otherReach) * pull, to);
    }

    /// <summary>The outside of a bend, or the end of a road.</summary>
    private static IEnumerable<Vector2> GoAround(RoadArm one, RoadArm other, float share)
    {
        float first = one.Heading + MathF.PI / 2, sweep = GapBetween(one, other) - MathF.PI;
        return Steps().Select(t => one.Follow(0) + Towards(first + sweep * t) * (Maths.Lerp(one.Width, other.Width, t) * share));
    }

    private static IEnumerable<Vector2> Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        Steps().Select(t => a * MathF.Pow(1 - t, 3) + b * (3 * t * (1 - t) * (1 - t)) + c * (3 * t * t * (1 - t)) + d * (t * t * t));

    private static IEnumerable<float> Steps() => Enumerable.Range(0, Pieces + 1).Select(i => i / (float)Pieces);
    private static Vector2 Towards(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
