using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Fleet;

public sealed partial class VehicleBuilder
{
    private const float Deck = 1.28f;

    /// <summary>Both ends of what the cab pulls.</summary>
    private float _tail, _front;

    /// <summary>How long the load may be.</summary>
    public static float LengthOf(Bed bed) => bed switch { Bed.Short => 2.6f, Bed.Middle => 3.9f, _ => 5.2f };

    /// <summary>Cab, frame and wheels of a lorry; its body comes next.</summary>
    public VehicleBuilder Lorry(CabKind cab, Bed bed, float roof = 3.1f)
    {
        LoadLength = LengthOf(bed);
        float cabin = cab switch { CabKind.Snub => 2.55f, CabKind.Bonnet => 3.05f, CabKind.Round => 2.2f, CabKind.Wedge => 2.75f, _ => 2.15f }, room = LengthOf(bed) + 0.3f;
        float length = cabin + 0.1f + room;
        Cab(cab, length, roof);
        (_tail, _front) = (-length / 2, -length / 2 + room);
        _m.Box((_tail + _back) / 2, 0.7f, 0, _back - _tail, 0.42f, 1.5f, Paint.Dark, 0.04f);
        float steered = _nose - (cab == CabKind.Bonnet ? 0.95f : 0.85f);
        return bed switch
        {
            Bed.Short => Wheels(steered, _tail + 0.85f),
            Bed.Middle => Wheels(steered, _tail + 0.8f, _tail + 2.05f),
            _ => Wheels(steered, _tail + 0.8f, _tail + 2.05f, _back - 0.65f),
        };
    }

    /// <summary>Low boards around a flat floor, and a high one behind the cab.</summary>
    public VehicleBuilder Boards(float height = 0.55f)
    {
        Tub(height, 0, coat.Light, coat.Strong);
        _m.Box(_front - 0.06f, Deck - 0.1f, 0, 0.14f, height + 0.75f, 2.44f, coat.Strong, 0.05f);
        for (int i = 0; i < 3; i++)
        {
            float x = _tail + 0.08f + i * (_front - _tail - 0.16f) / 2;
            Both(s => _m.Box(x, Deck - 0.14f, s * 1.2f, 0.16f, height + 0.18f, 0.1f, coat.Strong, 0.02f));
        }
        return this;
    }

    /// <summary>Leaning walls that hold what is poured in.</summary>
    public VehicleBuilder Tipper(float height = 1.15f)
    {
        Tub(height, 0.16f, coat.Strong, coat.Light);
        int ribs = (int)((_front - _tail) / 0.9f);
        for (int i = 1; i < ribs; i++)
        {
            float x = _tail + i * (_front - _tail) / ribs;
            Both(s => _m.Add(new Shape().Box(0, 0, 0, 0.17f, height - 0.04f, 0.14f, coat.Light, 0.02f), Matrix4x4.CreateRotationX(s * 0.14f) * Matrix4x4.CreateTranslation(x, Deck, s * 1.15f)));
        }
        return this;
    }

    /// <summary>Thick white walls that keep food cool.</summary>
    public VehicleBuilder Cooler(float height = 0.95f)
    {
        Tub(height, 0, Paint.White, coat.Strong, 0.16f);
        uint stripe = coat.Strong is Paint.White or > 0xF00000 and < 0xF3FFFF ? coat.Light : coat.Strong;
        Both(s => _m.Box((_tail + _front) / 2, Deck + 0.2f, s * 1.2f, _front - _tail - 0.5f, 0.3f, 0.06f, stripe, 0.02f));
        return this;
    }

    /// <summary>An open floor between high stakes, for what is long.</summary>
    public VehicleBuilder Stakes()
    {
        _m.Box((_tail + _front) / 2, Deck - 0.2f, 0, _front - _tail, 0.24f, 2.3f, coat.Light, 0.04f);
        for (int i = 0; i < 3; i++)
        {
            float x = _tail + 0.3f + i * (_front - _tail - 0.6f) / 2;
            Both(s => _m.Box(x, Deck - 0.24f, s * 1.19f, 0.2f, 1.75f, 0.16f, coat.Strong, 0.03f));
        }
        Load = new((_tail + _front) / 2, Deck + 0.04f, 0);
        return this;
    }

    /// <summary>A low floor with ramps at its end, for what is heavy.</summary>
    public VehicleBuilder Loader()
    {
        _m.Box((_tail + _front) / 2, Deck - 0.28f, 0, _front - _tail, 0.3f, 2.5f, coat.Strong, 0.06f)
            .Box((_tail + _front) / 2, Deck - 0.02f, 0, _front - _tail - 0.3f, 0.06f, 2.2f, coat.Light, 0.01f);
        Both(s => _m.Add(new Shape().Box(0, 0, 0, 0.14f, 1.15f, 0.75f, coat.Light, 0.03f), Matrix4x4.CreateRotationZ(0.3f) * Matrix4x4.CreateTranslation(_tail - 0.05f, Deck - 0.2f, s * 0.7f)));
        _m.Box(_front - 0.1f, Deck, 0, 0.2f, 0.8f, 2.3f, coat.Strong, 0.06f);
        Load = new((_tail + _front) / 2, Deck + 0.04f, 0);
        return this;
    }

    /// <summary>High walls of cloth, open above.</summary>
    public VehicleBuilder Curtains(float height = 1.2f)
    {
        Tub(height, 0, coat.Light, coat.Strong);
        int folds = (int)((_front - _tail) / 0.55f);
        for (int i = 0; i < folds; i += 2)
        {
            float wide = (_front - _tail) / folds, x = _tail + (i + 0.5f) * wide;
            Both(s => _m.Box(x, Deck - 0.06f, s * 1.21f, wide, height - 0.06f, 0.05f, coat.Strong, 0.01f));
        }
        return this;
    }

    /// <summary>A lying tank; several shorter ones make humps.</summary>
    public VehicleBuilder Tank(float radius = 1.15f, int parts = 1)
    {
        float length = (_front - _tail - 0.1f) / parts, high = radius * 0.94f;
        for (int i = 0; i < parts; i++)
        {
            var tank = new Shape().Lathe(0, 0, 0, 12, coat.Light, (0, 0), (radius * 0.7f, 0.06f), (radius, 0.42f), (radius, length - 0.42f), (radius * 0.7f, length - 0.06f), (0, length));
            float tail = _tail + 0.05f + i * length;
            _m.AddStretched(tank, new(1, 1, 1), new(tail + length, Deck + high - 0.12f, 0), 0, MathF.PI / 2);
            foreach (float x in (ReadOnlySpan<float>)[tail + 0.5f, tail + length - 0.5f])
                _m.Add(new Shape().Lathe(0, 0, 0, 12, coat.Strong, (radius, 0), (radius + 0.05f, 0), (radius + 0.05f, 0.24f), (radius, 0.24f)),
                    Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(x + 0.12f, Deck + high - 0.12f, 0));
            _m.Lathe(tail + length / 2, Deck + high * 2 - 0.2f, 0, 8, coat.Dark, (0.36f, 0), (0.36f, 0.24f), (0.2f, 0.32f), (0, 0.32f));
        }
        _m.Box((_tail + _front) / 2, Deck - 0.22f, 0, _front - _tail - 0.2f, 0.34f, 1.9f, coat.Strong, 0.05f);
        return this;
    }

    private void Tub(float height, float lean, uint wall, uint rim, float thick = 0.1f)
    {
        List<Vector2> foot = Rect(_tail + lean, -1.2f + lean, _front - lean / 2, 1.2f - lean),
            edge = Rect(_tail, -1.2f, _front, 1.2f), inner = Inset(edge, thick), floor = Inset(foot, thick);
        float top = Deck + height;
        _m.Skin((foot, Deck - 0.18f, wall), (edge, top - 0.1f, wall), (edge, top, rim), (inner, top, rim), (floor, Deck, coat.Dark)).Lid(floor, Deck, coat.Dark);
        Load = new((_tail + _front) / 2, Deck + 0.02f, 0);
    }
}
