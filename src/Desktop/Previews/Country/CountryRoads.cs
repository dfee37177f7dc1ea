using Art.Country;
using Art.Modelling;

namespace Desktop.Previews.Country;

/// <summary>Roads as ribbons: pale verge, asphalt, white lines that stop where another road crosses.</summary>
internal sealed class CountryRoads
{
    private const int Piece = 14; // points in one tile

    private readonly CountryBuilder _country;

    public CountryRoads(CountryBuilder country)
    {
        _country = country;
        Main = Road(1.85f, -150, -38, -105, -27, -67.4f, -18.7f, -51.6f, -15.5f, -36.6f, -9.8f, -20.9f, -5.6f, -5.3f, 0.9f, 2.5f, 8.7f, 24.3f, 11.9f, 64.5f, 33.4f, 105, 40, 150, 36);
        North = Road(1.85f, -5.3f, 0.9f, -8.8f, 15.6f, -17.3f, 30.6f, -25.5f, 62.2f, -20, 110);
        South = Road(1.85f, -5.3f, 0.9f, -1.4f, -11.2f, -1.2f, -25.4f, 6.9f, -33, 25.2f, -31.2f, 66.5f, -12, 110, -14, 150, -30);
        Harbour = Road(1.85f, -36.6f, -9.8f, -33.3f, -15.4f, -26.2f, -21.2f);
        Road(1.2f, -18.1f, 2.3f, -15.7f, -3.3f);
        Road(1.2f, -30.6f, -1.5f, -28.8f, -7.4f);
        Road(1.2f, 41, -24.2f, 39, -12);
    }

    public Track Main { get; }
    public Track North { get; }
    public Track South { get; }
    public Track Harbour { get; }

    public void Pave()
    {
        foreach (var (line, half) in _country.Land.Roads)
            for (int from = 0; from + 1 < line.Points.Count; from += Piece)
            {
                var ribbon = new Shape();
                int to = Math.Min(line.Points.Count - 1, from + Piece);
                for (int i = from; i < to; i++)
                {
                    Strip(ribbon, line, i, -half - 0.35f, half + 0.35f, 0.05f, Paint.Verge, null);
                    Strip(ribbon, line, i, -half, half, 0.08f, Paint.Asphalt, null);
                    Strip(ribbon, line, i, half - 0.28f, half - 0.16f, 0.1f, 0xEFF3F7, line);
                    Strip(ribbon, line, i, 0.16f - half, 0.28f - half, 0.1f, 0xEFF3F7, line);
                    if (i % 4 == 1 && half > 1.5f) Strip(ribbon, line, i, -0.09f, 0.09f, 0.1f, 0xFFFFFF, line);
                }
                _country.Lay(ribbon, "road");
            }
    }

    private Track Road(float half, params float[] places)
    {
        var road = Track.Through(places);
        _country.Land.Roads.Add((road, half));
        return road;
    }

    private void Strip(Shape ribbon, Track line, int i, float left, float right, float height, uint colour, Track? paintOf)
    {
        Vector2 a = line.Points[i], b = line.Points[i + 1], u = Right(line.Points, i), v = Right(line.Points, i + 1);
        if (paintOf is not null && (Crossed(a + u * left, paintOf) || Crossed(b + v * left, paintOf))) return;
        float y = LandShape.Ground + height;
        ribbon.Quad(At(a + u * left), At(b + v * left), At(b + v * right), At(a + u * right), colour);

        Vector3 At(Vector2 p) => new(p.X, y, p.Y);
    }

    private bool Crossed(Vector2 p, Track own)
    {
        foreach (var (line, half) in _country.Land.Roads)
            if (line != own && line.DistanceTo(p) < half - 0.1f) return true;
        return false;
    }

    private static Vector2 Right(IReadOnlyList<Vector2> p, int i)
    {
        var way = Vector2.Normalize(p[Math.Min(p.Count - 1, i + 1)] - p[Math.Max(0, i - 1)]);
        return new(way.Y, -way.X);
    }
}
