/*
 * Tests a box whose sides follow the world's axes against the other shapes, and also serves the
 * quadtree as the outline of its cells. Position is relative to Parent, so Min and Max are worked
 * out anew at each use and follow a parent that moves. CollidesWith(ICollider) picks the test by
 * the other's kind; roads, splines and point clouds do the test themselves.
 */
using Newtonsoft.Json;
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>An upright box that never turns.</summary>
public sealed class Box : ICollider
{
    public Vector3 HalfSize { get; set; }

    /// <summary>The place of its centre, seen from the parent.</summary>
    public Vector3 Position { get; set; }

    /// <summary>
    /// Not stored with the box, so it has to be set again after loading; until then Position counts
    /// as a place in the world.
    /// </summary>
    [JsonIgnore] public SandboxDataChildEntity? Parent { get; set; }

    [JsonIgnore] public Vector3 ParentPos => Parent?.Position ?? Vector3.Zero;
    [JsonIgnore] public Vector3 WorldPos => Position + ParentPos;
    [JsonIgnore] public Vector3 Min => WorldPos - HalfSize;
    [JsonIgnore] public Vector3 Max => WorldPos + HalfSize;

    [JsonIgnore]
    public Vector3 Size
    {
        get => 2 * HalfSize;
        set => HalfSize = value / 2;
    }

    /// <summary>
    /// Needs min to be the lower corner on each axis, or HalfSize turns negative; FromCorners sorts
    /// them first. From 2 to 6 gives centre 4 and half size 2.
    /// </summary>
    public static Box FromMinMax(Vector3 min, Vector3 max) => new() { Position = min + (max - min) / 2, HalfSize = (max - min) / 2 };

    /// <summary>From any two opposite corners.</summary>
    public static Box FromCorners(Vector3 a, Vector3 b) => FromMinMax(Vector3.Min(a, b), Vector3.Max(a, b));

    public bool CollidesWith(Vector3 point) => Bounds.Overlap(Min, Max, point, point);

    /// <summary>Touching counts.</summary>
    public bool CollidesWith(Box other) => Bounds.Overlap(Min, Max, other.Min, other.Max);

    /// <summary>Touching doesn't count.</summary>
    public bool CollidesWith(Sphere sphere)
    {
        var center = sphere.WorldPos;
        // Clamping gives the point of the box nearest to the sphere's centre. A centre inside the
        // box is its own nearest point, so the distance is 0.
        return (center.Clamp(Min, Max) - center).LengthSquared < sphere.RadiusSquared;
    }

    public bool CollidesWith(Shape shape)
    {
        foreach (var corner in shape.Points2D)
            if (CollidesWith(corner.X0Y())) return true;
        return false;
    }

    public bool CollidesWith(Ray ray) => CollidesWith(ray, float.PositiveInfinity);

    public bool CollidesWith(Ray ray, float maxDistance) => new Bounds(WorldPos, Size).IntersectRay(ray, out var distance) && distance <= maxDistance;

    public bool CollidesWithLine(Vector3 a, Vector3 b) => CollidesWith(new Ray(a, b - a), (b - a).Length);

    /// <summary>Looks for a direction in which a gap lies between the two (Akenine-Möller).</summary>
    public bool CollidesWithTriangle(Vector3 a, Vector3 b, Vector3 c)
    {
        // Seen from the box's centre, the box reaches equally far both ways along an axis, so one
        // number describes it.
        var center = WorldPos;
        (a, b, c) = (a - center, b - center, c - center);
        Vector3 ab = b - a, bc = c - b, ca = a - c;
        return !(IsApart(Vector3.Right) || IsApart(Vector3.Up) || IsApart(Vector3.Forward)
            || IsApart(Vector3.Cross(ab, bc))
            || IsApartAcross(ab) || IsApartAcross(bc) || IsApartAcross(ca));

        // These are the cross products of the three box axes with the edge. An edge parallel to a
        // box axis gives a zero axis, on which everything is 0 and no gap can show.
        bool IsApartAcross(Vector3 edge) =>
            IsApart(new(0, -edge.Z, edge.Y)) || IsApart(new(edge.Z, 0, -edge.X)) || IsApart(new(-edge.Y, edge.X, 0));

        bool IsApart(Vector3 axis)
        {
            float fromA = Vector3.Dot(a, axis), fromB = Vector3.Dot(b, axis), fromC = Vector3.Dot(c, axis);
            // With half size (1, 2, 3) and axis (0, -1, 1) the reach is 2 + 3 = 5.
            var reach = Vector3.Dot(HalfSize, axis.Abs());
            return MathF.Min(fromA, MathF.Min(fromB, fromC)) > reach || MathF.Max(fromA, MathF.Max(fromB, fromC)) < -reach;
        }
    }

    public bool CollidesWith(ICollider? other) => other switch
    {
        NonCollider => false,
        Sphere sphere => CollidesWith(sphere),
        Box box => CollidesWith(box),
        Line line => CollidesWithLine(line.WorldA, line.WorldB),
        RoadCollider road => road.CollidesWith(this),
        SplineCollider preview => preview.CollidesWith(this),
        PointCloud cloud => cloud.CollidesWith(this),
        // These are so few that the index keeps them where every question finds them.
        OBB or Shape => true,
        _ => ICollider.ReportUntested(other),
    };

    public Vector3 GetWorldPosition() => WorldPos;
}
