using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Fleet;

public sealed partial class VehicleBuilder
{
    /// <summary>One body from end to end, with a row of windows.</summary>
    /// <param name="round">How far its corners are cut: a beetle or a box.</param>
    /// <param name="slope">How far the windscreen leans back.</param>
    public VehicleBuilder Bus(float length, float roof, float round = 0.2f, float slope = 0.35f, int floors = 1)
    {
        float n = length / 2;
        (_nose, _roof, _brow, _back, _tail, _front) = (n, roof, n - slope, -n, -n, n);
        var body = Of(-n, 0.66f, n, 0.66f, n, 1.7f, n - slope, roof, -n, roof);
        _side = round > 0.3f ? Chamfer(Chamfer(body, round), round * 0.4f) : Chamfer(body, round);
        _m.Extrude(_side, -HalfWidth, HalfWidth, coat.Strong, 0.16f);

        float floor = 1.85f, high = (roof - 0.3f - floor) / floors;
        Vector2 up = Vector2.Normalize(new(-slope, roof - 1.7f)), proud = new Vector2(up.Y, -up.X) * 0.05f,
            sill = new Vector2(n, 1.7f) + up * 0.1f, lintel = new Vector2(n - slope, roof) - up * 0.34f;
        _m.Extrude([sill + proud, lintel + proud, lintel - new Vector2(0.6f, 0), sill - new Vector2(0.6f, 0)], -HalfWidth + 0.18f, HalfWidth - 0.18f, Paint.GlassDark, 0.02f);
        float from = -n + round * 0.7f + 0.2f, to = n - slope - 0.55f;
        int panes = (int)MathF.Round((to - from) / 1.15f);
        float wide = (to - from) / panes;
        _m.Glowing(0.85f, g =>
        {
            for (int f = 0; f < floors; f++)
                for (int i = 0; i < panes; i++)
                    g.Extrude(Chamfer(Rect(from + i * wide + 0.08f, floor + f * high, from + (i + 1) * wide - 0.08f, floor + (f + 1) * high - 0.14f), 0.12f),
                        -HalfWidth - 0.03f, HalfWidth + 0.03f, Paint.Glass, 0.01f);
        });
        _m.Box(n - 0.06f, 0.5f, 0, 0.36f, 0.36f, 2.5f, level >= 4 ? Paint.Steel : coat.Light, 0.09f);
        _m.Glowing(1, g => Both(s => g.Rod(new(n - 0.05f, 1.2f, s * 0.86f), new(n + 0.06f, 1.2f, s * 0.86f), 0.19f, Paint.Headlamp, 8)));
        return length > 7.5f ? Wheels(n - 1.35f, -n + 1.1f, -n + 2.35f) : Wheels(n - 1.2f, -n + 1.25f);
    }

    /// <summary>Stripes around the whole body.</summary>
    public VehicleBuilder Bands(uint colour, params (float From, float To)[] bands)
    {
        foreach (var (from, to) in bands)
            _m.Box((from + to) / 2, 0.7f, 0, to - from, _roof - 0.68f, HalfWidth * 2 + 0.03f, colour, 0.15f);
        return this;
    }

    /// <summary>Dots on the roof and sides.</summary>
    public VehicleBuilder Dots(uint colour, float size)
    {
        for (int i = 0; i < 3; i++)
        {
            float x = _tail + 0.95f + i * (_brow - _tail - 1.5f) / 2;
            Both(s => _m.Lathe(x, _roof - 0.02f, s * 0.62f, 8, colour, (size, 0), (size, 0.06f), (0, 0.06f)));
            if (i != 1) _m.Extrude(Ring(x + 0.7f, 1.28f, size * 0.75f, 8), -HalfWidth - 0.03f, HalfWidth + 0.03f, colour);
        }
        return this;
    }

    public VehicleBuilder Feelers(uint colour)
    {
        Both(s => _m.Tube(colour, 5, (_brow - 0.1f, _roof - 0.1f, s * 0.4f, 0.08f), (_brow + 0.2f, _roof + 0.6f, s * 0.65f, 0.07f), (_brow + 0.55f, _roof + 0.8f, s * 0.75f, 0.07f))
            .Ball(_brow + 0.6f, _roof + 0.82f, s * 0.77f, 0.16f, colour, 7));
        return this;
    }

    /// <summary>Hind legs, bent to jump.</summary>
    public VehicleBuilder JumpingLegs(uint colour)
    {
        Both(s => _m.Tube(colour, 6, (_tail + 2.6f, 1.3f, s * 1.3f, 0.2f), (_tail + 0.3f, _roof + 0.55f, s * 1.45f, 0.15f), (_tail - 0.35f, 0.5f, s * 1.35f, 0.09f)));
        return this;
    }
}
