using Simulation.Configuration;

namespace Client.Country.Land;

/// <summary>
/// The form of the country as functions of a place. Whatever can be built on is level, at height 0: roads and buildings lie on it.
/// </summary>
public sealed class LandForm
{
    public const float SeaLevel = -0.9f;

    /// <summary>Along a river, from the middle of a ford to where it ends.</summary>
    private const float FordReach = 14, FordEnd = 21;
    private const float FordBed = -0.2f, FordWater = -0.1f;

    private readonly List<Vector2> _fords = [];
    private readonly Outlines _mountains, _woods, _meadows;

    public LandForm(Landscape plan)
    {
        Plan = plan;
        // the drawn line is the border of what can be built on, so beaches lie outside of it, banks of lakes and rivers inside of theirs
        var coast = new Outlines([Outlines.Grow(plan.Coast, 2.4f, 0.4f, 3.2f), .. plan.Islets.Select(islet => Outlines.Grow(islet.Points, 1.8f, 0, 1))]);
        var lakes = new Outlines(plan.Lakes.Select(lake => Outlines.Grow(lake.Points, 2.2f, -0.9f, 0.1f)));
        var rivers = new Outlines(plan.Rivers.Select(river => Stroke(river, plan.Coast)));
        Banks =
        [
            new(coast, false, [(0.6f, 0), (2.8f, -0.3f), (5, -1.05f), (9, -2.2f)]),
            new(lakes, true, [(0.3f, 0), (1.9f, -0.45f), (3.6f, -1.15f), (6.5f, -1.9f)]),
            new(rivers, true, [(0.1f, 0), (1.5f, -1.15f), (3, -1.6f)]),
        ];
        foreach (var river in plan.Rivers) _fords.AddRange(river.Fords.Select(Place));
        _mountains = new(plan.Mountains.Select(mountain => Outlines.Grow(mountain.Points, 3.2f)));
        _woods = new(plan.Woods.Select(wood => Outlines.Grow(wood.Points, 5, -2, 3)));
        _meadows = new(plan.Meadows.Select(meadow => Outlines.Grow(meadow.Points, 5, -2, 3)));
        Peaks = [.. plan.Mountains.SelectMany(FindPeaks)];
        Ground = new(plan.Areas);
    }

    public Landscape Plan { get; }
    internal Bank[] Banks { get; }
    internal List<Peak> Peaks { get; }
    internal GroundLook Ground { get; }

    /// <summary>How high the ground lies, under water too.</summary>
    public float Height(Vector2 place)
    {
        var shore = ShoreHeight(place);
        if (shore >= 0) return MountainHeight(place);
        return shore < FordBed ? Maths.Lerp(shore, FordBed, Ford(place)) : shore;
    }

    /// <summary>How far the ground falls towards any water, without fords; 0 inland.</summary>
    public float ShoreHeight(Vector2 place)
    {
        var height = 0f;
        foreach (var bank in Banks) height = MathF.Min(height, bank.Height(bank.Out(place)));
        return height;
    }

    /// <summary>Metres from the water's edge out onto the water, negative on land.</summary>
    public float Deep(Vector2 place)
    {
        var deep = float.MinValue;
        foreach (var bank in Banks) deep = MathF.Max(deep, bank.Out(place) - bank.WaterLine);
        return deep;
    }

    /// <summary>On a river, and neither on a lake nor on the sea.</summary>
    public bool IsRiver(Vector2 place) => Banks[^1].Out(place) > 0 && Banks[0].Out(place) < 3 && Banks[1].Out(place) < 0;

    /// <summary>Where the water's surface lies. It is highest at fords, so that a road can lead across just above it.</summary>
    public float WaterLevel(Vector2 place) => Maths.Lerp(SeaLevel, FordWater, Ford(place));

    /// <summary>Metres into the nearest mountain's outline, negative outside.</summary>
    public float Mountain(Vector2 place) => _mountains.Inside(place);

    /// <summary>Metres into the nearest wood, negative outside.</summary>
    public float Wood(Vector2 place) => _woods.Inside(place);
    public float Meadow(Vector2 place) => _meadows.Inside(place);

    internal IEnumerable<(Vector2 At, Vector2 Inwards)> MountainRims => _mountains.Corners;

    internal static Vector2 Place(float[] pair) => new(pair[0], pair[1]);

    /// <summary>1 on a ford, 0 away from all.</summary>
    private float Ford(Vector2 place)
    {
        var nearest = float.MaxValue;
        foreach (var ford in _fords) nearest = MathF.Min(nearest, (ford - place).LengthSquared);
        return 1 - Noise.Soften(Maths.InverseLerp(FordReach, FordEnd, MathF.Sqrt(nearest)));
    }

    private float MountainHeight(Vector2 place)
    {
        var inside = Mountain(place);
        if (inside <= 0) return 0;
        var height = MathF.Min(inside * 0.3f, 3) + Noise.At(place * 0.16f) * 2;
        foreach (var peak in Peaks) height = MathF.Max(height, peak.HeightAt(place));
        // the rim rises from level ground
        return MathF.Min(height, inside * 1.5f);
    }

    /// <summary>The highest summits stand where the rim is farthest; more of them as long as there is room.</summary>
    private static IEnumerable<Peak> FindPeaks(Landscape.Outline mountain)
    {
        const float apart = 13, least = 5.5f;
        var outline = new Outlines([Outlines.Grow(mountain.Points, 3.2f)]);
        var places = mountain.Points.ConvertAll(Place);
        Vector2 low = places.Aggregate(Vector2.Min), high = places.Aggregate(Vector2.Max);
        List<(Vector2 At, float Inside)> spots = [];
        for (var x = low.X; x < high.X; x += 1.5f)
            for (var z = low.Y; z < high.Y; z += 1.5f)
                if (outline.Inside(new(x, z)) is > least and var inside) spots.Add((new(x, z), inside));
        spots.Sort((a, b) => b.Inside.CompareTo(a.Inside));
        if (mountain.Name == "Mount Grumble") return [new(spots[0].At, 27, spots[0].Inside * 1.05f, true)];

        List<Peak> peaks = [];
        foreach (var (at, inside) in spots)
        {
            if (peaks.Exists(peak => (peak.At - at).Length < apart)) continue;
            var height = MathF.Min(25, 6 + inside * (0.9f + 0.35f * Noise.Dice((int)at.X, (int)at.Y)));
            peaks.Add(new(at, height, MathF.Min(inside + 2, 8.5f + height * 0.3f), false));
        }
        return peaks;
    }

    /// <summary>A river's outline, drawn on into the sea where it ends at the coast.</summary>
    private static List<Vector2> Stroke(Landscape.River river, List<float[]> coast)
    {
        const float spacing = 2.4f, intoTheSea = 16;
        var line = river.Line.ConvertAll(Place);
        var nearestCoast = coast.Min(corner => (Place(corner) - line[^1]).Length);
        if (nearestCoast < 30) line.Add(line[^1] + (line[^1] - line[^2]).Normalized * intoTheSea);
        var path = new PointPath([.. line.Select(place => place.X0Y())]);
        var count = Maths.RoundToInt(path.Length / spacing);
        List<Vector2> right = [], left = [];
        for (var i = 0; i <= count; i++)
        {
            var time = i / (float)count;
            Vector2 middle = path.PointAt(time).XZ(), side = path.NormalAt(time).XZ() * (river.Width / 2);
            right.Add(middle + side);
            left.Add(middle - side);
        }
        left.Reverse();
        return [.. right, .. left];
    }
}
