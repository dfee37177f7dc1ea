using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Fleet;

/// <summary>
/// Puts one vehicle together from parts that fit each other, nose to +X. The cab comes first: it says where everything else has its place.
/// Levels 2 to 5 add trim and never change the body.
/// </summary>
public sealed partial class VehicleBuilder(Coat coat, int level)
{
    /// <summary>The level of a vehicle that nobody has cared for: a wheel is missing.</summary>
    public const int Wrecked = 0;

    private const uint Gold = 0xFFBE2E, Tyre = 0x2E3440;
    private const float WheelRadius = 0.6f;

    private readonly Shape _m = new();

    /// <summary>The middle of the bed's floor, once the vehicle has a body that carries something visibly.</summary>
    public Vector3? Load { get; private set; }

    public float LoadLength { get; private set; }

    public Shape Finish()
    {
        Trim();
        return _m;
    }

    /// <summary>Once for the left side and once for the right one.</summary>
    private static void Both(Action<float> side)
    {
        side(-1);
        side(1);
    }

    private VehicleBuilder Wheels(params ReadOnlySpan<float> axles)
    {
        uint hub = level == 5 ? Gold : Paint.Stone;
        foreach (var x in axles)
        {
            if (level == Wrecked && x == axles[0]) Wheel(x, -1, hub);
            else if (Shape.Far) Roller(x, hub);
            else Both(s => Wheel(x, s, hub));
        }
        return this;
    }

    /// <summary>The inner side is never seen.</summary>
    private void Wheel(float x, float side, uint hub)
    {
        var wheel = new Shape().Lathe(0, 0, 0, 12, Tyre, (WheelRadius, 0), (WheelRadius, 0.36f), (WheelRadius * 0.9f, 0.42f), (0, 0.42f))
            .Lathe(0, 0.42f, 0, 8, hub, (0.34f, 0), (0.3f, 0.05f), (0, 0.05f));
        _m.Add(wheel, Matrix4x4.CreateRotationX(side * MathF.PI / 2) * Matrix4x4.CreateTranslation(x, WheelRadius, side * 0.84f));
    }

    /// <summary>Both wheels of an axle in one piece: from afar, the body hides that there is no gap.</summary>
    private void Roller(float x, uint hub)
    {
        const float outside = 1.26f, half = 0.24f;
        _m.Extrude(Ring(x, WheelRadius, WheelRadius, 6), -outside, outside, Tyre)
            .Panes(x - half, x + half, WheelRadius - half, WheelRadius + half, outside + 0.03f, 1, 1, hub, gap: 0, glow: 0);
    }
}
