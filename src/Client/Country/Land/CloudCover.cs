using Engine.Drawing;

namespace Client.Country.Land;

/// <summary>The clouds over one area: a veil that mountains look out of, balls along its rim, and some on top.</summary>
/// <param name="Middle">Of the area; everything else lies around it.</param>
/// <param name="Veil">Thin, and thinner towards the rim.</param>
/// <param name="Balls">Where models of clouds lie.</param>
public sealed record CloudCover(Vector3 Middle, Mesh Veil, List<Plant> Balls)
{
    private const int Kinds = 3;
    private const float Overhang = 14, Rim = 8, Height = 5.5f; // metres: out over the sea, of the soft edge, above the trees
    private const float Thickness = 0.74f;
    private static readonly Color White = new Color32(0xDF, 0xEB, 0xF8);

    public static CloudCover Over(LandForm form, int area)
    {
        var look = form.Plan.Areas[area];
        Vector2 low = new(look.Bounds[0], look.Bounds[1]), high = new(look.Bounds[2], look.Bounds[3]), middle = (low + high) / 2;
        // areas at the rim of the map reach out over the sea
        low -= new Vector2(low.X <= 80 ? Overhang : 0, low.Y <= 130 ? Overhang : 0);
        high += new Vector2(high.X >= 880 ? Overhang : 0, high.Y >= 930 ? Overhang : 0);
        return new(middle.X0Y(), WeaveVeil(), LayBalls());

        float InsideBorder(Vector2 place) => MathF.Min(MathF.Min(place.X - low.X, high.X - place.X), MathF.Min(place.Y - low.Y, high.Y - place.Y));
        float InsideCoast(Vector2 place) => form.Banks[0].Lines.Inside(place) + Overhang;
        float Inside(Vector2 place) => MathF.Min(InsideBorder(place), InsideCoast(place));

        Mesh WeaveVeil()
        {
            const int across = 26;
            var veil = new Facets();
            var corners = new (Vector3 Place, Color Color)[across + 1, across + 1];
            for (var i = 0; i <= across; i++)
                for (var j = 0; j <= across; j++)
                {
                    var place = new Vector2(Maths.Lerp(low.X, high.X, i / (float)across), Maths.Lerp(low.Y, high.Y, j / (float)across));
                    // two areas side by side lie under one veil
                    var thickness = Thickness * (0.85f + 0.3f * Noise.At(place * 0.05f)) * Noise.Soften((InsideBorder(place) + Rim / 2) / Rim) * Noise.Soften(InsideCoast(place) / Rim);
                    corners[i, j] = ((place - middle).X0Y() with { Y = Height }, White.WithAlpha(thickness));
                }
            for (var i = 0; i < across; i++)
                for (var j = 0; j < across; j++)
                {
                    var (a, b, c, d) = (corners[i, j], corners[i, j + 1], corners[i + 1, j + 1], corners[i + 1, j]);
                    if (a.Color.A + b.Color.A + c.Color.A + d.Color.A > 0) veil.Add([a, b, c, a, c, d]);
                }
            return veil.ToMesh("veil");
        }

        List<Plant> LayBalls()
        {
            var dice = new Dice(area);
            var balls = new Scatter();
            balls.Fill(low, high, 9, 7, place => Inside(place) is > 3.5f and < 9);
            balls.Fill(low, high, 40, 22, place => Inside(place) > 18);
            return balls.Places.ConvertAll(place => new Plant(
                $"cloud {dice.Range(0, Kinds)}", (place - middle).X0Y() with { Y = Inside(place) < 9 ? -0.5f : 3 + 3 * dice.Value }, dice.Range(0f, 360f), Inside(place) < 9 ? dice.Range(0.7f, 1.1f) : dice.Range(1, 1.6f), default));
        }
    }
}
