using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Fleet;

// The one thing by which each is known from afar: ears, horns, a beak or a tail.
public sealed partial class VehicleBuilder
{
    /// <summary>Where ears and horns grow: behind the lamps on the roof.</summary>
    private float Crown => _brow - 0.62f;

    /// <summary>A stripe of colour over the whole cab, around the windows.</summary>
    public VehicleBuilder Stripe(uint colour, float from, float to)
    {
        _m.Extrude(Inset(CounterClockwise(_side), -0.025f), from, to, colour);
        return this;
    }

    /// <summary>One each side, in step: badgers, tigers.</summary>
    public VehicleBuilder Stripes(uint colour, float from, float to) => Stripe(colour, from, to).Stripe(colour, -to, -from);

    public VehicleBuilder RoundEars(uint colour, uint inner, float size = 0.42f)
    {
        Both(s =>
        {
            Upright(Ring(0, 0, size, 9), Crown, _roof + size * 0.5f, s * 0.82f, 0.26f, colour, 0.08f);
            Upright(Ring(0, 0, size * 0.55f, 7), Crown + 0.05f, _roof + size * 0.5f, s * 0.82f, 0.26f, inner);
        });
        return this;
    }

    /// <param name="high">The tallest belong to those who hear everything.</param>
    public VehicleBuilder PointedEars(uint colour, uint inner, float high = 0.75f, float wide = 0.62f, float lean = 0)
    {
        Both(s =>
        {
            float w = wide / 2, z = s * 0.78f, out_ = s * 0.12f;
            Upright([new(-w, -0.1f), new(w, -0.1f), new(w * 0.55f + out_, high * 0.6f), new(out_ * 1.6f, high), new(-w * 0.55f + out_, high * 0.6f)], Crown, _roof, z, 0.2f, colour, 0.05f, lean);
            Upright([new(-w * 0.5f, 0), new(w * 0.5f, 0), new(out_ * 1.3f, high * 0.72f)], Crown + 0.05f, _roof, z, 0.2f, inner, 0, lean);
        });
        return this;
    }

    /// <summary>Two bent horns from the roof: each place is given outwards, upwards and forwards from the root, with its thickness.</summary>
    public VehicleBuilder Horns(uint colour, params (float Out, float Up, float Ahead, float Thick)[] line)
    {
        Both(s => _m.Tube(colour, 7, [.. line.Select(p => (Crown + p.Ahead, _roof + p.Up, s * (0.55f + p.Out), p.Thick))]));
        return this;
    }

    /// <summary>Two teeth beside the grille.</summary>
    public VehicleBuilder Tusks(uint colour, params (float Out, float Up, float Ahead, float Thick)[] line)
    {
        Both(s => _m.Tube(colour, 7, [.. line.Select(p => (_nose + p.Ahead, 0.95f + p.Up, s * (0.62f + p.Out), p.Thick))]));
        return this;
    }

    public VehicleBuilder Antlers(uint colour)
    {
        Both(s =>
        {
            float x = Crown, y = _roof, z = s * 0.5f;
            _m.Tube(colour, 6, (x, y - 0.1f, z, 0.13f), (x - 0.1f, y + 0.45f, z + s * 0.4f, 0.11f), (x - 0.15f, y + 0.95f, z + s * 0.62f, 0.09f), (x, y + 1.4f, z + s * 0.5f, 0.03f));
            _m.Tube(colour, 5, (x - 0.05f, y + 0.35f, z + s * 0.32f, 0.09f), (x + 0.5f, y + 0.7f, z + s * 0.4f, 0.03f));
            _m.Tube(colour, 5, (x - 0.13f, y + 0.8f, z + s * 0.58f, 0.08f), (x - 0.2f, y + 1.2f, z + s * 1.0f, 0.03f));
        });
        return this;
    }

    /// <summary>Broad ones, like two hands.</summary>
    public VehicleBuilder Shovels(uint colour)
    {
        Both(s =>
        {
            _m.Tube(colour, 6, (Crown, _roof - 0.1f, s * 0.45f, 0.15f), (Crown, _roof + 0.35f, s * 0.85f, 0.13f));
            var hand = Of(0, 0, 0.35f, -0.12f, 0.95f, 0.1f, 0.8f, 0.42f, 1.05f, 0.85f, 0.68f, 0.78f, 0.6f, 1.2f, 0.32f, 0.85f, 0.12f, 1.1f, -0.05f, 0.55f)
                .ConvertAll(p => p with { X = p.X * s });
            Upright(hand, Crown, _roof + 0.28f, s * 0.75f, 0.2f, colour, 0.04f);
        });
        return this;
    }

    /// <summary>A wedge in the middle of the face.</summary>
    public VehicleBuilder Beak(uint colour, float length, float high = 0.5f, float wide = 0.6f, float droop = 0.12f, float at = 1.52f)
    {
        float n = _nose - 0.05f, w = wide / 2, top = at + high / 2, low = at - high / 2;
        Vector3 tip = new(n + length, at - droop, 0), a = new(n, top, -w * 0.6f), b = new(n, top, w * 0.6f),
            c = new(n, at - high * 0.1f, w), d = new(n, low, w * 0.5f), e = new(n, low, -w * 0.5f), f = new(n, at - high * 0.1f, -w);
        uint under = Paint.Lighter(colour, 0.3f);
        _m.Tri(a, b, tip, colour).Tri(b, c, tip, colour).Tri(f, a, tip, colour).Tri(c, d, tip, under).Tri(d, e, tip, under).Tri(e, f, tip, under);
        return this;
    }

    /// <summary>The lower half of the cab or bus in another colour.</summary>
    public VehicleBuilder Belly(uint colour, float high)
    {
        var side = Inset(CounterClockwise(_side), -0.025f);
        var low = new List<Vector2>();
        for (int i = 0; i < side.Count; i++)
        {
            Vector2 a = side[i], b = side[(i + 1) % side.Count];
            if (a.Y <= high) low.Add(a);
            if (a.Y <= high != b.Y <= high) low.Add(Vector2.Lerp(a, b, (high - a.Y) / (b.Y - a.Y)));
        }
        _m.Extrude(low, -HalfWidth - 0.02f, HalfWidth + 0.02f, colour);
        return this;
    }

    /// <summary>Laid back along the load.</summary>
    public VehicleBuilder FoldedWings(uint colour, uint tips, float size = 1)
    {
        List<Vector2> wing = Of(0.1f, 0, 0.25f, 0.65f, -0.3f, 1.1f, -1.3f, 1.3f, -2.7f, 1.75f, -2.15f, 1.15f, -2.45f, 0.95f, -1.85f, 0.65f, -2f, 0.4f, -1.2f, 0.15f),
            edge = Of(-1.3f, 1.3f, -2.7f, 1.75f, -2.15f, 1.15f, -1.2f, 1f);
        Both(s =>
        {
            var place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationX(s * 0.16f) * Matrix4x4.CreateTranslation(_back - 0.1f, Deck - 0.1f, s * 1.3f);
            _m.Add(new Shape().Extrude(wing, -0.08f, 0.08f, colour, 0.04f).Extrude(edge, -0.1f, 0.1f, tips), place);
        });
        return this;
    }

    /// <summary>Flat wings, stretched out behind: the outline runs backwards and outwards from the shoulder.</summary>
    public VehicleBuilder Wings(uint colour, float x, float y, float z, float thick, float rise, params float[] outline)
    {
        Both(s =>
        {
            var plan = Of(outline).ConvertAll(p => new Vector2(p.X, p.Y * s));
            if (Area(plan) < 0) plan.Reverse();
            _m.Add(new Shape().Raise(plan, 0, thick, colour, MathF.Min(0.05f, thick * 0.4f)), Matrix4x4.CreateRotationX(-s * rise) * Matrix4x4.CreateTranslation(x, y, s * z));
        });
        return this;
    }

    /// <summary>Something round and bushy, or bare, from the rear end.</summary>
    public VehicleBuilder Tail(uint colour, int sides, params (float Behind, float Up, float Thick)[] line)
    {
        _m.Tube(colour, sides, [.. line.Select(p => (_tail - p.Behind, p.Up, 0f, p.Thick))]);
        return this;
    }

    /// <summary>Two broad teeth below the grille.</summary>
    public VehicleBuilder Teeth(uint colour, float high = 0.62f)
    {
        Both(s => _m.Box(_nose + 0.16f, 1.12f - high, s * 0.2f, 0.14f, high, 0.36f, colour, 0.05f));
        return this;
    }

    /// <summary>A soft nose with two holes.</summary>
    public VehicleBuilder Snout(uint colour, float long_, float high, float wide, uint holes = Paint.Dark, float at = 0.86f)
    {
        _m.Box(_nose + long_ / 2 - 0.1f, at, 0, long_ + 0.2f, high, wide, colour, 0.16f);
        Both(s => _m.Box(_nose + long_ - 0.02f, at + high * 0.45f, s * wide * 0.2f, 0.08f, high * 0.26f, wide * 0.14f, holes, 0.02f));
        return this;
    }

    public VehicleBuilder Cheeks(uint colour, float size)
    {
        Both(s => _m.Ball(_nose - 0.28f, 1.12f, s * 0.92f, size, colour, 9));
        return this;
    }

    /// <summary>Fur, a shell or a hump over the rear of the cab.</summary>
    public VehicleBuilder Hump(uint colour, float high, float long_ = 1.5f, float wide = 1.25f)
    {
        var dome = new Shape().Lathe(0, 0, 0, 10, colour, (1, 0), (0.96f, 0.35f), (0.7f, 0.78f), (0.3f, 0.98f), (0, 1));
        _m.AddStretched(dome, new(long_ / 2 * 1.1f, high, wide), new(_back + long_ / 2 - 0.3f, _roof - 0.08f, 0));
        return this;
    }

    /// <summary>A row of points along the middle of the roof.</summary>
    public VehicleBuilder Ridge(uint colour, float high, int points = 4)
    {
        float from = _back + 0.1f, step = (_brow - 0.5f - from) / points;
        for (int i = 0; i < points; i++)
            _m.Extrude(Of(from + i * step, _roof - 0.05f, from + (i + 1) * step, _roof - 0.05f, from + (i + 0.1f) * step, _roof + high), -0.14f, 0.14f, colour, 0.03f);
        return this;
    }

    /// <summary>A head on a long neck that rises before the windscreen.</summary>
    public VehicleBuilder Neck(uint feathers, uint bill, uint mask, float high, float thick)
    {
        float x = _nose - 0.1f, y = 1.35f, top = y + high;
        _m.Tube(feathers, 7, (x - 0.15f, y - 0.2f, 0, thick * 1.5f), (x + 0.4f, y + 0.15f, 0, thick * 1.15f),
            (x + 0.35f, y + high * 0.45f, 0, thick), (x + 0.08f, y + high * 0.75f, 0, thick), (x + 0.2f, top, 0, thick * 1.1f));
        _m.Ball(x + 0.32f, top + 0.03f, 0, thick * 1.7f, feathers, 8);
        _m.Tube(mask, 6, (x + 0.32f + thick, top, 0, thick * 1.12f), (x + 0.42f + thick * 1.6f, top - 0.03f, 0, thick * 0.75f))
            .Tube(bill, 6, (x + 0.4f + thick * 1.5f, top - 0.03f, 0, thick * 0.8f), (x + 0.95f + thick, top - 0.1f, 0, thick * 0.25f));
        return this;
    }

    /// <summary>Feathers with eyes, spread behind the cab.</summary>
    public VehicleBuilder Fan(uint feathers, uint tips, uint eyes)
    {
        const int Count = 7;
        float x = _back - 0.02f, y = 2.1f;
        for (int i = 0; i < Count; i++)
        {
            float a = MathF.PI * (i + 0.5f) / Count;
            Vector2 way = new(MathF.Cos(a), MathF.Sin(a)), side = new(-way.Y, way.X);
            Upright([side * 0.1f, side * -0.1f, way * 1.75f - side * 0.42f, way * 2.2f - side * 0.24f, way * 2.2f + side * 0.24f, way * 1.75f + side * 0.42f],
                x, y, 0, 0.14f, i % 2 == 0 ? feathers : tips, 0.03f);
            Vector2 eye = way * 1.8f;
            Upright(Ring(eye.X, eye.Y, 0.24f, 7), x, y, 0, 0.24f, eyes);
        }
        return this;
    }

    /// <summary>Round eyes on the front, or on stalks.</summary>
    public VehicleBuilder Eyes(uint white, uint pupil, float size, float y, float z, float x = 0)
    {
        float at = _nose + x;
        Both(s => _m.Rod(new(at - 0.2f, y, s * z), new(at + 0.08f, y, s * z), size, white, 10).Rod(new(at, y, s * z), new(at + 0.13f, y, s * z), size * 0.5f, pupil, 8));
        return this;
    }

    /// <summary>A snail's shell behind the driver, wound towards its middle.</summary>
    public VehicleBuilder Spiral(uint shell, uint line, float size)
    {
        float x = _back + size * 0.4f, y = _roof + size * 0.3f;
        _m.Rod(new(x, y, -0.95f), new(x, y, 0.95f), size, shell, 12);
        Both(s =>
        {
            for (int i = 0; i < 9; i++)
            {
                float a = i * 0.85f, b = a + 0.85f, r = size * (0.9f - i * 0.09f), q = size * (0.9f - (i + 1) * 0.09f), z = s * 0.97f;
                _m.Rod(new(x + MathF.Cos(a) * r, y + MathF.Sin(a) * r, z), new(x + MathF.Cos(b) * q, y + MathF.Sin(b) * q, z), 0.1f, line, 5);
            }
            _m.Tube(coat.Strong, 6, (_nose - 0.5f, 1.5f, s * 0.6f, 0.1f), (_nose - 0.1f, 2.5f, s * 0.75f, 0.09f)).Ball(_nose - 0.08f, 2.6f, s * 0.76f, 0.2f, Paint.White, 8);
        });
        return this;
    }

    public VehicleBuilder NoseHorn(uint colour, float behind, float high)
    {
        _m.Tube(colour, 7, (_nose - behind, 1.75f, 0, high * 0.28f),
            (_nose - behind + high * 0.25f, 1.85f + high * 0.5f, 0, high * 0.17f), (_nose - behind + high * 0.15f, 1.85f + high, 0, 0.02f));
        return this;
    }

    /// <summary>The tail of a whale above the water.</summary>
    public VehicleBuilder Fluke(uint colour)
    {
        _m.Tube(colour, 7, (_tail + 0.1f, 1.5f, 0, 0.5f), (_tail - 0.6f, 1.8f, 0, 0.36f), (_tail - 1f, 2.5f, 0, 0.2f));
        return Wings(colour, _tail - 1f, 2.45f, -0.05f, 0.16f, 0.3f, 0.35f, 0, -0.1f, 0.8f, -0.7f, 1.45f, -0.65f, 0.8f, -0.35f, 0);
    }

    public VehicleBuilder WideEars(uint colour, uint inner)
    {
        Both(s =>
        {
            var ear = Of(0, 0.5f, 0.45f, 0.9f, 1.05f, 0.75f, 1.2f, 0, 0.85f, -0.8f, 0.4f, -0.95f, 0, -0.4f).ConvertAll(p => p with { X = p.X * s });
            Upright(ear, _back + 0.5f, 2.5f, s * 1.15f, 0.2f, colour, 0.05f, 0);
            Upright(ear.ConvertAll(p => p * 0.68f + new Vector2(s * 0.12f, 0)), _back + 0.56f, 2.5f, s * 1.15f, 0.2f, inner);
        });
        return this;
    }

    /// <summary>Raised, ready to lift.</summary>
    public VehicleBuilder Trunk(uint colour)
    {
        float n = _nose;
        _m.Tube(colour, 8, (n - 0.15f, 1.45f, 0, 0.4f), (n + 0.5f, 1.2f, 0, 0.32f), (n + 1f, 1.35f, 0, 0.25f),
            (n + 1.2f, 2f, 0, 0.2f), (n + 1.05f, 2.6f, 0, 0.17f), (n + 1.35f, 2.9f, 0, 0.17f));
        return this;
    }

    /// <summary>Dots on the cab's doors and roof.</summary>
    public VehicleBuilder Spots(uint colour, params (float X, float Y, float Size)[] spots)
    {
        foreach (var (x, y, size) in spots) _m.Extrude(Ring(_back + x, y, size, 7), -HalfWidth - 0.02f, HalfWidth + 0.02f, colour);
        return this;
    }

    /// <summary>A flat shape seen from the front, its outline given to the right and upwards.</summary>
    private void Upright(List<Vector2> outline, float x, float y, float z, float thick, uint colour, float bevel = 0, float lean = 0)
    {
        var flat = new Shape().Extrude(CounterClockwise(outline.ConvertAll(p => new Vector2(-p.X, p.Y))), -thick / 2, thick / 2, colour, bevel);
        _m.Add(flat, Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateRotationZ(lean) * Matrix4x4.CreateTranslation(x, y, z));
    }
}
