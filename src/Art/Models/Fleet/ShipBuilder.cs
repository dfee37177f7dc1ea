using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Fleet;

/// <summary>
/// Puts one ship together, bow to +X, the water at height 0. Levels 2 to 4 carry more and shine more, on the same hull.
/// </summary>
public sealed class ShipBuilder(Coat coat, int level)
{
    private const uint Gold = 0xFFBE2E;

    private readonly Shape _m = new();

    /// <summary>From the middle to the bow, from the middle to the side, and the deck's height; then how blunt the bow is.</summary>
    private float _half, _wide, _deck, _blunt;

    /// <summary>The part of the deck that is still free, from the stern on, and the roof of the bridge.</summary>
    private float _free, _end, _bridge, _top;

    public Shape Finish()
    {
        if (level >= 3) Mast(_bridge + 0.4f, _top);
        if (level == 4) Flag();
        return _m;
    }

    /// <param name="blunt">0 is a needle, 1 a tub.</param>
    public ShipBuilder Hull(float length, float width, float deck, float blunt = 0.5f)
    {
        (_half, _wide, _deck, _blunt) = (length / 2, width / 2, deck, blunt);
        (_free, _end) = (-_half + 0.5f, _half * (0.5f + 0.25f * blunt));
        uint line = level == 4 ? Gold : coat.Light;
        _m.Skin((Plan(-0.3f), -0.7f, coat.Dark), (Plan(-0.1f), 0.35f, coat.Dark), (Plan(0), deck - 0.55f, coat.Strong), (Plan(0.03f), deck - 0.25f, level >= 2 ? line : coat.Strong),
            (Plan(0.06f), deck + 0.35f, coat.Strong), (Plan(-0.14f), deck + 0.35f, coat.Light), (Plan(-0.14f), deck, coat.Light))
            .Lid(Plan(-0.14f), deck, coat.Light).Glowing(1, g => g.Box(_half - 0.9f, deck + 0.3f, 0, 0.34f, 0.34f, 0.5f, Paint.Headlamp, 0));
        return this;
    }

    /// <summary>Where the captain stands: at the stern unless moved, as many floors as wanted.</summary>
    public ShipBuilder Bridge(int floors, float length = 2.6f, float at = 0)
    {
        float x = at == 0 ? _free + length / 2 + 0.2f : at, y = _deck, w = _wide * 1.5f;
        for (int i = 0; i < floors; i++, y += 1.35f)
        {
            _m.Box(x, y, 0, length - i * 0.25f, 1.36f, w - i * 0.3f, Paint.White, 0.12f);
            int f = i;
            float low = y;
            _m.Glowing(0.85f, g => g.Box(x, low + 0.45f, 0, length - f * 0.25f + 0.06f, 0.52f, w - f * 0.3f - 0.5f, Paint.Glass, 0.02f)
                .Box(x, low + 0.45f, 0, length - f * 0.25f - 0.5f, 0.52f, w - f * 0.3f + 0.06f, Paint.Glass, 0.02f));
        }
        _m.Box(x + 0.1f, y, 0, length + 0.1f - floors * 0.2f, 0.24f, w + 0.2f, coat.Strong, 0.08f);
        (_bridge, _top) = (x, y + 0.24f);
        if (at == 0) _free += length + 0.5f;
        return this;
    }

    public ShipBuilder Funnel(float high, float thick, float x = 0, int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            float at = _bridge - 0.45f + x - i * thick * 2.6f;
            _m.Lathe(at, _top - 0.1f, 0, 9, coat.Strong, (thick, 0), (thick * 0.88f, high), (thick * 0.6f, high), (0, high - 0.2f))
                .Lathe(at, _top - 0.1f, 0, 9, level == 4 ? Gold : coat.Light, (thick * 1.03f, high * 0.45f), (thick * 0.98f, high * 0.72f));
        }
        return this;
    }

    /// <summary>As many as the level has room for.</summary>
    public ShipBuilder Containers(int rows, int across, int most)
    {
        uint[] colours = [coat.Strong, Paint.Orange, Paint.White, Paint.Teal, Paint.Yellow, coat.Light, Paint.Red, Paint.Blue];
        float step = (_end - _free) / rows, wide = (_wide * 2 - 0.7f) / across;
        for (int i = 0; i < rows; i++)
            for (int k = 0; k < across; k++)
            {
                int high = Math.Clamp((i * 5 + k * 3 + level * 2) % 3 + level - 1, 1, most);
                for (int h = 0; h < high; h++)
                    _m.Box(_free + (i + 0.5f) * step, _deck + h * 1.02f, (k - (across - 1) / 2f) * wide,
                        step * 0.93f, 1, wide * 0.92f, colours[(i * 3 + k * 5 + h * 2) % colours.Length], 0.06f);
            }
        _free = _end;
        return this;
    }

    /// <summary>Round tanks in a row.</summary>
    public ShipBuilder Tanks(int count, float share = 1)
    {
        float step = (_end - _free) * share / count, r = MathF.Min(step * 0.46f, _wide * 0.72f), grown = 1 + level * 0.08f;
        for (int i = 0; i < count; i++)
            _m.Lathe(_free + (i + 0.5f) * step, _deck, 0, 10, Paint.White, (r, 0), (r, 0.5f * grown), (r * 0.8f, 1.1f * grown), (r * 0.35f, 1.45f * grown), (0, 1.5f * grown))
                .Lathe(_free + (i + 0.5f) * step, _deck, 0, 10, coat.Strong, (r * 1.04f, 0.14f), (r * 1.04f, 0.4f));
        _free += step * count;
        return this;
    }

    /// <summary>Open hatches full of something.</summary>
    public ShipBuilder Holds(int count, params uint[] fill)
    {
        float step = (_end - _free) / count;
        for (int i = 0; i < count; i++)
        {
            float x = _free + (i + 0.5f) * step, high = 0.35f + level * 0.22f;
            _m.Box(x, _deck, 0, step * 0.88f, 0.45f, _wide * 1.35f, coat.Strong, 0.05f);
            List<Vector2> edge = Rect(x - step * 0.38f, -_wide * 0.58f, x + step * 0.38f, _wide * 0.58f), crown = Rect(x - step * 0.14f, -_wide * 0.18f, x + step * 0.14f, _wide * 0.18f);
            uint colour = fill[i % fill.Length];
            _m.Skin((edge, _deck + 0.44f, colour), (crown, _deck + 0.44f + high, colour)).Lid(crown, _deck + 0.44f + high, colour);
        }
        _free = _end;
        return this;
    }

    /// <summary>Rooms with windows along the deck, for those who travel for fun.</summary>
    public ShipBuilder Cabins(int floors, float share = 1)
    {
        float long_ = (_end - _free) * share, y = _deck, x = _free + long_ / 2;
        for (int i = 0; i < floors; i++, y += 1.1f)
        {
            float l = long_ - i * 0.9f, w = _wide * 1.5f - i * 0.4f, low = y;
            _m.Box(x - i * 0.3f, y, 0, l, 1.12f, w, i % 2 == 0 ? Paint.White : coat.Light, 0.12f);
            int panes = Math.Max(2, (int)(l / 0.95f)), floor = i;
            _m.Glowing(0.85f, g => { for (int k = 0; k < panes; k++) g.Box(x - floor * 0.3f - l / 2 + (k + 0.5f) * l / panes, low + 0.34f, 0, l / panes * 0.62f, 0.46f, w + 0.06f, Paint.Glass, 0.02f); });
        }
        _free += long_ + 0.2f;
        if (_top == 0) (_bridge, _top) = (x - floors * 0.2f, y);
        return this;
    }

    /// <summary>A derrick that also tells the level.</summary>
    public ShipBuilder Crane(float x, float reach, uint colour)
    {
        _m.Rod(new(x, _deck, 0), new(x, _deck + 2.6f, 0), 0.22f, colour, 7).Tube(colour, 6, (x, _deck + 2.5f, 0, 0.2f), (x + reach * 0.6f, _deck + 4, 0, 0.15f), (x + reach, _deck + 4.4f, 0, 0.1f))
            .Rod(new(x + reach, _deck + 4.4f, 0), new(x + reach, _deck + 2.6f, 0), 0.05f, Paint.Slate, 4);
        return this;
    }

    /// <summary>Ends the bow in a bill, a horn or a spear.</summary>
    public ShipBuilder Spear(uint colour, float length, float thick, float rise = 0.1f, uint? rings = null)
    {
        Vector3 from = new(_half - 0.35f, _deck + 0.1f, 0), way = new(length, length * rise, 0);
        _m.Tube(colour, 7, (from.X, from.Y, 0, thick), (from.X + way.X, from.Y + way.Y, 0, 0.03f));
        for (int i = 1; rings is { } ring && i < 5; i++)
        {
            var at = from + way * (i * 0.17f);
            float r = thick * (1 - i * 0.17f) + 0.05f;
            _m.Rod(at, at + way * 0.04f, r, ring, 7);
        }
        return this;
    }

    /// <summary>The fin on its back, or a row of them.</summary>
    public ShipBuilder Fin(uint colour, float x, float foot, float length, float high, float thick = 0.3f)
    {
        _m.Extrude(Of(x + length / 2, foot, x - length * 0.3f, foot + high, x - length * 0.62f, foot + high * 0.92f, x - length * 0.4f, foot + high * 0.4f, x - length / 2, foot), -thick / 2, thick / 2, colour, 0.06f);
        return this;
    }

    public ShipBuilder FinOnBridge(uint colour, float length, float high) => Fin(colour, _bridge - 0.2f, _top - 0.1f, length, high, 0.5f);

    /// <summary>Eyes at the bow bring luck at sea.</summary>
    public ShipBuilder Eyes(uint white, uint pupil, float size)
    {
        Vector2 side = new(_half * (0.2f + 0.3f * _blunt), _wide), cheek = new(_half * (0.62f + 0.2f * _blunt), _wide * (0.55f + 0.2f * _blunt)), at = Vector2.Lerp(side, cheek, 0.6f);
        float turn = MathF.Atan2(side.Y - cheek.Y, cheek.X - side.X);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            _m.Add(new Shape().Rod(new(0, 0, -0.3f * s), new(0, 0, 0.14f * s), size, white, 9).Rod(new(0, 0, 0), new(0, 0, 0.2f * s), size * 0.5f, pupil, 7),
                Matrix4x4.CreateRotationY(turn * s) * Matrix4x4.CreateTranslation(at.X, _deck - 0.2f, s * at.Y));
        return this;
    }

    /// <summary>Points all round the hull.</summary>
    public ShipBuilder Spikes(uint colour, float size)
    {
        for (int i = 0; i < 7; i++)
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            {
                float x = -_half * 0.8f + i * _half * 0.25f, z = _wide * (i > 5 ? 0.92f : 1) * s;
                _m.Tube(colour, 5, (x, _deck - 0.4f, z, size * 0.42f), (x, _deck - 0.3f + size * 0.2f, z + s * size, 0.02f));
            }
        return this;
    }

    /// <summary>A flat tail behind the stern.</summary>
    public ShipBuilder Tail(uint colour, float size, bool forked)
    {
        var plan = forked
            ? Of(0.3f, -0.25f, -0.35f, -1, -1, -1.25f, -0.6f, 0, -1, 1.25f, -0.35f, 1, 0.3f, 0.25f)
            : Of(0.3f, -0.3f, -0.3f, -0.85f, -1, -0.8f, -1.25f, 0, -1, 0.8f, -0.3f, 0.85f, 0.3f, 0.3f);
        _m.Raise(plan.ConvertAll(p => new Vector2(-_half + p.X * size, p.Y * size)), _deck - 0.4f, _deck - 0.1f, colour, 0.06f);
        return this;
    }

    private void Mast(float x, float y)
    {
        _m.Rod(new(x, y - 0.1f, 0), new(x, y + 1.5f, 0), 0.12f, Paint.Steel, 5).Box(x, y + 1, 0, 0.16f, 0.2f, 1.9f, Paint.Steel, 0.03f);
        _m.Glowing(1, g => { foreach (var z in (ReadOnlySpan<float>)[-0.85f, 0.85f]) g.Box(x, y + 1.15f, z, 0.34f, 0.34f, 0.34f, Paint.Yellow, 0.06f); });
    }

    private void Flag()
    {
        float x = -_half + 0.2f, y = _deck;
        _m.Rod(new(x, y, 0), new(x - 0.4f, y + 2.6f, 0), 0.1f, Gold, 5)
            .Extrude(Of(x - 0.35f, y + 2.5f, x - 0.15f, y + 1.4f, x - 1.8f, y + 1.5f, x - 1.5f, y + 1.95f, x - 1.95f, y + 2.4f), -0.07f, 0.07f, Gold);
    }

    /// <summary>The outline at some height, seen from above.</summary>
    private List<Vector2> Plan(float wider)
    {
        float w = _wide + wider, bow = _half + wider * 1.6f, stern = -_half - wider * 0.5f,
            side = _half * (0.2f + 0.3f * _blunt), cheek = _half * (0.62f + 0.2f * _blunt), narrow = w * (0.55f + 0.2f * _blunt);
        return Of(stern, -w * 0.82f, stern + _half * 0.3f, -w, side, -w, cheek, -narrow, bow, 0, cheek, narrow, side, w, stern + _half * 0.3f, w, stern, w * 0.82f);
    }
}
