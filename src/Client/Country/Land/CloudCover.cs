using Client.Cameras;
using Engine.Drawing;

namespace Client.Country.Land;

/// <summary>The clouds over one area: a veil that mountains look out of, a bank of clouds along its rim, and some on top.</summary>
/// <param name="Middle">The middle of the area; everything else lies around it.</param>
/// <param name="Veil">Thins out towards a rim that wanders about the area's border.</param>
/// <param name="Puffs">Pictures of clouds that face the player, the farthest first.</param>
public sealed record CloudCover(Vector3 Middle, Mesh Veil, Mesh Puffs)
{
    private const int Kinds = 4; // side by side in the picture
    private const float Aspect = 1.6f; // of each
    private const float Overhang = 14, Rim = 20, Sway = 8; // metres: out over the sea, of the soft edge, of its bays
    private const float Surf = 12; // metres from the coast to where nothing is left of the ground
    private const float Height = 5.5f, Weave = 6; // metres: above the trees, from corner to corner of the veil
    private static readonly Color Thin = new Color32(0xB4, 0xCE, 0xF2), Thick = new Color32(0xCC, 0xDC, 0xF0);

    /// <summary>The area itself, a metre each way. It thins out over the sea and about its borders.</summary>
    public required Mesh Ground { get; init; }

    public static CloudCover Over(LandForm form, int area)
    {
        var look = form.Plan.Areas[area];
        Vector2 low = new(look.Bounds[0], look.Bounds[1]), high = new(look.Bounds[2], look.Bounds[3]), middle = (low + high) / 2;
        var ground = Tile(low, high, place =>
            Noise.Soften(form.Banks[0].Lines.Inside(place) / Surf + 1) * ShareBetween(Vector2.Min(place - low, high - place)));
        // areas at the rim of the map reach out over the sea
        low -= new Vector2(low.X <= 80 ? Overhang : 0, low.Y <= 130 ? Overhang : 0);
        high += new Vector2(high.X >= 880 ? Overhang : 0, high.Y >= 930 ? Overhang : 0);
        return new(middle.X0Y(), WeaveVeil(low, high, middle, ShareOf), HangPuffs(low, high, middle, Inside, new(area))) { Ground = ground };

        float Inside(Vector2 place)
        {
            var (borders, coast) = Measure(place);
            return MathF.Min(MathF.Min(borders.X, borders.Y), coast);
        }

        // the shares of neighbours add up to 1, so that no seam shows between them
        static float ShareBetween(Vector2 borders) => Noise.Soften(borders.X / Rim + 0.5f) * Noise.Soften(borders.Y / Rim + 0.5f);

        float ShareOf(Vector2 place)
        {
            var (borders, coast) = Measure(place);
            return ShareBetween(borders) * Noise.Soften(coast / Rim + 0.25f);
        }

        // metres to the nearer border each way, and to the end of the overhang
        (Vector2 Borders, float Coast) Measure(Vector2 place)
        {
            var at = Wander(place);
            return (Vector2.Min(at - low, high - at), form.Banks[0].Lines.Inside(at) + Overhang);
        }
    }

    private static Vector2 Wander(Vector2 place) =>
        place + new Vector2(Noise.At(place * 0.055f) - 0.5f, Noise.At(place * 0.055f + new Vector2(40, 9)) - 0.5f) * (2 * Sway);

    private static Mesh WeaveVeil(Vector2 low, Vector2 high, Vector2 middle, Func<Vector2, float> shareOf)
    {
        // all areas weave on the same grid
        const float beyond = Rim / 2 + Sway;
        int left = Maths.FloorToInt((low.X - beyond) / Weave), near = Maths.FloorToInt((low.Y - beyond) / Weave);
        int columns = Maths.CeilToInt((high.X + beyond) / Weave) - left, rows = Maths.CeilToInt((high.Y + beyond) / Weave) - near;
        var corners = new (Vector3 Place, Color Color)[columns + 1, rows + 1];
        for (var i = 0; i <= columns; i++)
            for (var j = 0; j <= rows; j++)
            {
                var place = new Vector2(left + i, near + j) * Weave;
                var billow = Noise.Soften(Noise.At(place * 0.028f) * 0.7f + Noise.At(place * 0.07f) * 0.3f);
                var covering = 1 - MathF.Pow(Maths.Lerp(0.36f, 0.1f, billow), shareOf(place));
                corners[i, j] = ((place - middle).X0Y() with { Y = Height }, Color.Lerp(Thin, Thick, billow).WithAlpha(covering));
            }

        var veil = new Facets();
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
            {
                var (a, b, c, d) = (corners[i, j], corners[i, j + 1], corners[i + 1, j + 1], corners[i + 1, j]);
                if (a.Color.A + b.Color.A + c.Color.A + d.Color.A > 0) veil.Add([a, b, c, a, c, d]);
            }
        return veil.ToMesh("veil");
    }

    private static Mesh Tile(Vector2 low, Vector2 high, Func<Vector2, float> coveringAt)
    {
        var (size, rim) = (high - low, new Vector2(Rim / 2, Rim / 2));
        var whole = size + 2 * rim;
        int columns = Maths.CeilToInt(whole.X / Weave), rows = Maths.CeilToInt(whole.Y / Weave);
        var ground = new Facets();
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                ground.Add([Corner(i, j), Corner(i, j + 1), Corner(i + 1, j + 1), Corner(i, j), Corner(i + 1, j + 1), Corner(i + 1, j)]);
        return ground.ToMesh("closed ground");

        (Vector3, Color) Corner(int column, int row)
        {
            var place = low - rim + new Vector2((float)column / columns, (float)row / rows) * whole;
            return (((place - low) / size - Vector2.One / 2).X0Y(), Color.White.WithAlpha(coveringAt(place)));
        }
    }

    private static Mesh HangPuffs(Vector2 low, Vector2 high, Vector2 middle, Func<Vector2, float> inside, Dice dice)
    {
        var places = new Scatter();
        places.Fill(low, high, 9, 20, place => inside(place) is > 7 and < 19 && Noise.At(place * 0.04f + new Vector2(3, 70)) > 0.3f);
        places.Fill(low, high, 44, 30, place => inside(place) > 30);

        List<Vector3> corners = [];
        List<Vector2> inPicture = [];
        List<int> triangles = [];
        foreach (var place in places.Places.OrderByDescending(place => Vector2.Dot(place, CameraRig.Away.XZ())))
        {
            var size = MathF.Min(inside(place) * 0.45f + 8, 17) * dice.Range(0.7f, 1.15f);
            Vector3 up = CameraRig.Turn * Vector3.Up * size, right = CameraRig.Turn * Vector3.Right * (size * Aspect);
            // drawn towards the eye until no tree cuts into its lower edge
            var at = (place - middle).X0Y() with { Y = Height / 2 } - CameraRig.Turn * Vector3.Forward * (size + Height);
            var (first, kind, isMirrored) = (corners.Count, dice.Range(0, Kinds), dice.Value < 0.5f);
            float from = (kind + (isMirrored ? 1f : 0)) / Kinds, to = (kind + (isMirrored ? 0f : 1)) / Kinds;
            corners.AddRange([at - right - up, at - right + up, at + right + up, at + right - up]);
            inPicture.AddRange([new(from, 0), new(from, 1), new(to, 1), new(to, 0)]);
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        return new("puffs") { Vertices = corners.ToArray(), TextureCoordinates = inPicture.ToArray(), Triangles = triangles.ToArray() };
    }
}
