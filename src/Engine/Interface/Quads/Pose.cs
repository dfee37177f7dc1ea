using Engine.Scenes;

namespace Engine.Interface.Quads;

/// <summary>How an object lies on its canvas: where its pivot is, and where its axes point. On a screen canvas that is in pixels.</summary>
internal readonly struct Pose(Vector3 origin, Vector3 x, Vector3 y, Vector3 z)
{
    private const float Hair = 1e-5f;

    public readonly Vector3 Origin = origin;
    public readonly Vector3 X = x;
    public readonly Vector3 Y = y;
    public readonly Vector3 Z = z;

    public static Pose Scaled(Vector3 origin, float scale) => new(origin, new(scale, 0, 0), new(0, scale, 0), new(0, 0, scale));

    /// <summary>Its edges are parallel to the canvas's; it may be mirrored.</summary>
    public bool IsUpright => MathF.Abs(X.Y) <= Hair * MathF.Abs(X.X) && MathF.Abs(Y.X) <= Hair * MathF.Abs(Y.Y);

    /// <summary>The pose of a child.</summary>
    public Pose Of(SceneObject child, Vector3 position)
    {
        var origin = Origin + X * position.X + Y * position.Y + Z * position.Z;
        Vector3 scale = child.LocalScale;
        var turn = child.LocalRotation;
        if (turn is { X: 0, Y: 0, Z: 0 }) return new(origin, X * scale.X, Y * scale.Y, Z * scale.Z);
        return new(origin, Turn(turn * Vector3.Right) * scale.X, Turn(turn * Vector3.Up) * scale.Y, Turn(turn * Vector3.Forward) * scale.Z);
    }

    private Vector3 Turn(Vector3 way) => X * way.X + Y * way.Y + Z * way.Z;
}
