using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Fleet;

public sealed partial class VehicleBuilder
{
    private const float HalfWidth = 1.2f;

    /// <summary>The foremost point, and the rear wall of the cab.</summary>
    private float _nose, _back;

    /// <summary>The roof's height and where it begins behind the windscreen.</summary>
    private float _roof, _brow;

    private List<Vector2> _side = [];

    /// <param name="length">The length of the whole vehicle.</param>
    private void Cab(CabKind kind, float length, float roof)
    {
        (_nose, _roof) = (length / 2, roof);
        float n = _nose;
        var (side, low, high, back) = kind switch
        {
            CabKind.Snub => (Of(n - 2.55f, 0.7f, n, 0.7f, n, 1.5f, n - 0.72f, 1.66f, n - 1.12f, roof, n - 2.55f, roof), new Vector2(n - 0.72f, 1.66f), new Vector2(n - 1.12f, roof), 2.55f),
            CabKind.Bonnet => (Of(n - 3.05f, 0.74f, n, 0.74f, n, 1.86f, n - 1.3f, 1.98f, n - 1.55f, roof, n - 3.05f, roof), new Vector2(n - 1.3f, 1.98f), new Vector2(n - 1.55f, roof), 3.05f),
            CabKind.Round => (Chamfer(Of(n - 2.2f, 0.7f, n, 0.7f, n + 0.02f, 1.6f, n - 0.62f, roof, n - 2.2f, roof), 0.34f), new Vector2(n, 1.62f), new Vector2(n - 0.62f, roof), 2.2f),
            CabKind.Wedge => (Of(n - 2.75f, 0.6f, n, 0.6f, n, 1.12f, n - 0.55f, 1.5f, n - 1.5f, roof, n - 2.75f, roof + 0.12f), new Vector2(n - 0.55f, 1.5f), new Vector2(n - 1.5f, roof), 2.75f),
            _ => (Of(n - 2.15f, 0.7f, n, 0.7f, n, 1.75f, n - 0.36f, roof, n - 2.15f, roof), new Vector2(n, 1.75f), new Vector2(n - 0.36f, roof), 2.15f),
        };
        (_back, _brow) = (n - back, high.X);
        _side = Chamfer(side, 0.15f);
        _m.Extrude(_side, -HalfWidth, HalfWidth, coat.Strong, 0.13f);
        Glaze(low, high);
        Face(kind);
    }

    /// <summary>A windscreen along the front edge of the cab, and a window on both sides.</summary>
    private void Glaze(Vector2 low, Vector2 high)
    {
        Vector2 up = Vector2.Normalize(high - low), proud = new Vector2(up.Y, -up.X) * 0.05f;
        Vector2 sill = low + up * 0.14f, lintel = high - up * 0.2f, rear = new(_back + 0.42f, 0);
        _m.Extrude([sill + proud, lintel + proud, lintel - new Vector2(0.5f, 0), sill - new Vector2(0.5f, 0)], -HalfWidth + 0.2f, HalfWidth - 0.2f, Paint.GlassDark, 0.02f);
        _m.Extrude(Chamfer([new(rear.X, sill.Y), new(sill.X - 0.3f, sill.Y), new(lintel.X - 0.24f, lintel.Y), new(rear.X, lintel.Y)], 0.1f),
            -HalfWidth - 0.03f, HalfWidth + 0.03f, Paint.Glass, 0.01f);
    }

    private void Face(CabKind kind)
    {
        float n = _nose, lamps = kind == CabKind.Wedge ? 0.86f : 1.08f;
        _m.Box(n - 0.06f, 0.5f, 0, 0.4f, 0.42f, 2.5f, level >= 4 ? Paint.Steel : coat.Light, 0.09f);
        if (kind != CabKind.Wedge) _m.Box(n + 0.01f, 1.02f, 0, 0.09f, kind == CabKind.Bonnet ? 0.62f : 0.4f, 1.15f, coat.Dark, 0.03f);
        _m.Glowing(1, g => Both(s =>
        {
            if (kind is CabKind.Round or CabKind.Snub)
                g.Rod(new(n - 0.05f, lamps + 0.16f, s * 0.86f), new(n + 0.07f, lamps + 0.16f, s * 0.86f), 0.2f, Paint.Headlamp, 8);
            else g.Box(n + 0.02f, lamps, s * 0.88f, 0.1f, kind == CabKind.Wedge ? 0.17f : 0.3f, 0.38f, Paint.Headlamp, 0.03f);
        }));
    }
}
