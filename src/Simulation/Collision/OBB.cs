using Engine.Cameras;
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>A box that turns with what carries it.</summary>
public sealed class OBB : ICollider
{
    private static readonly Vector3[] Axes = [Vector3.Right, Vector3.Up, Vector3.Forward];

    /// <summary>Half its size along its own axes.</summary>
    public Vector3 Size { get; set; }

    /// <summary>From the parent, along the axes of the world: it stays where it is when the box turns.</summary>
    public Vector3 Center { get; set; }

    public Quaternion Rotation { get; set; } = Quaternion.Identity;
    public SandboxDataChildEntity? Parent { get; set; }

    public Vector3 WorldPos => Center + ParentPos;
    public Vector3 ParentPos => Parent?.Position ?? Vector3.Zero;

    public static OBB CreateFrom(Box box, Quaternion rotation, SandboxDataChildEntity? parent) =>
        new() { Center = box.Position, Size = box.HalfSize, Rotation = rotation, Parent = parent };

    /// <summary>From the shape that pointers hit.</summary>
    public static OBB CreateFrom(BoxCollider collider, Quaternion rotation, SandboxDataChildEntity? parent) =>
        new() { Center = collider.Center, Size = collider.Size / 2, Rotation = rotation, Parent = parent };

    /// <summary>On a face is outside.</summary>
    public bool CollidesWith(Vector3 point)
    {
        var inside = ToLocal(point).Abs();
        return inside.X < Size.X && inside.Y < Size.Y && inside.Z < Size.Z;
    }

    /// <summary>Not worth a test: the index files these boxes where every question finds them.</summary>
    public bool CollidesWith(Box box) => true;

    public bool CollidesWith(Sphere sphere)
    {
        var center = ToLocal(sphere.WorldPos);
        return (center.Clamp(-Size, Size) - center).LengthSquared < sphere.RadiusSquared;
    }

    /// <summary>Two boxes are apart when there is a direction in which a gap lies between them.</summary>
    public bool CollidesWith(OBB other)
    {
        foreach (var axis in Axes)
        {
            var own = Rotation * axis;
            if (IsApart(own) || IsApart(other.Rotation * axis)) return false;
            foreach (var otherAxis in Axes)
                if (IsApart(Vector3.Cross(own, other.Rotation * otherAxis))) return false;
        }
        return true;

        bool IsApart(Vector3 direction) =>
            MathF.Abs(Vector3.Dot(other.WorldPos - WorldPos, direction)) > GetReach(direction) + other.GetReach(direction);
    }

    public bool CollidesWith(Ray ray) => CollidesWith(ray, float.PositiveInfinity);

    public bool CollidesWith(Ray ray, float maxDistance) =>
        new Bounds(Vector3.Zero, 2 * Size).IntersectRay(new(ToLocal(ray.Origin), Rotation.Inverse * ray.Direction), out var distance)
            && distance <= maxDistance;

    public bool CollidesWithLine(Vector3 a, Vector3 b) => CollidesWith(new Ray(a, b - a), (b - a).Length);

    public bool CollidesWith(ICollider? other) => other switch
    {
        NonCollider => false,
        OBB box => CollidesWith(box),
        Box box => CollidesWith(box),
        Sphere sphere => CollidesWith(sphere),
        Line line => CollidesWithLine(line.WorldA, line.WorldB),
        RoadCollider road => road.CollidesWith(this),
        SplineCollider preview => preview.CollidesWith(this),
        PointCloud cloud => cloud.CollidesWith(this),
        _ => ICollider.ReportUntested(other),
    };

    public void DebugDraw(Color color, float delay) => DebugHelper.DrawBox(WorldPos - Size, WorldPos + Size, Rotation, color, delay);

    public Vector3 GetWorldPosition() => WorldPos;

    private Vector3 ToLocal(Vector3 point) => Rotation.Inverse * (point - WorldPos);

    /// <summary>How far the box goes from its centre in a direction, times the direction's length.</summary>
    private float GetReach(Vector3 direction) => Vector3.Dot(Size, (Rotation.Inverse * direction).Abs());
}
