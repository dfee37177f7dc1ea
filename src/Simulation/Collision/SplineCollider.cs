using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Simulation.Collision;

/// <summary>The surface of the road that the player is shaping. It asks the index, but never stands in it.</summary>
public sealed partial class SplineCollider(Spline spline) : ICollider
{
    public Spline Spline { get; } = spline;
    public SandboxDataChildEntity? Parent { get; set; }

    /// <summary>The outline, as pairs of points along the road; empty until it is measured.</summary>
    public List<Vector2> CollisionLines { get; private set; } = [];

    /// <summary>Around the outline; made when it is needed.</summary>
    public Box? AABB { get; private set; }

    public int Resolution => RoadHelpers.GetResolution(Spline, Parameters.Current.RoadCollisionResolutionFactor);

    /// <summary>Measures the road anew, without what lies within the nodes at its ends.</summary>
    public void Recalculate(float startOffset, float endOffset)
    {
        AABB = null;
        Spline.Recompute();
        CollisionLines = RoadHelpers.SimplifySpline(
            Spline, startOffset / Spline.Length, 1 - endOffset / Spline.Length, Resolution, Parameters.Current.CombineMeshUpUntilAngle, Parameters.GetMaxHalfRoadWidth(), 0);
    }

    /// <summary>Measures the whole road anew.</summary>
    public void ResetCache()
    {
        AABB = null;
        CollisionLines = RoadHelpers.SimplifySpline(Spline, Resolution, Parameters.Current.CombineMeshUpUntilAngle, Parameters.GetMaxHalfRoadWidth(), 0);
    }

    public void GenerateAABB() => AABB = GetBounds(CollisionLines);

    public bool CheckAABB(Vector3 point) => GetAABB().CollidesWith(point);
    public bool CheckAABB(Box box) => GetAABB().CollidesWith(box);
    public bool CheckAABB(Sphere sphere) => GetAABB().CollidesWith(sphere);
    public bool CheckAABB(Shape shape) => GetAABB().CollidesWith(shape);

    public bool CollidesWith(Vector3 point) => CheckAABB(point) && Collides(CollisionLines, point.XZ(), 1);
    public bool CollidesWith(Box box) => CheckAABB(box) && Collides(CollisionLines, box);
    public bool CollidesWith(Sphere sphere) => CheckAABB(sphere) && Collides(CollisionLines, sphere.WorldPos.XZ(), sphere.Radius);
    public bool CollidesWith(Shape shape) => CollidesShape(CollisionLines, shape);
    public bool CollidesWith(RoadCollider road) => road.CheckAABB(GetAABB()) && Collides(road.RoadData.CollisionLines, CollisionLines);
    public bool CollidesWith(SplineCollider other) => other.CheckAABB(GetAABB()) && Collides(other.CollisionLines, CollisionLines);

    /// <summary>Asks about the points of the outline alone.</summary>
    public bool CollidesWith(OBB box) => CollisionLines.Exists(point => box.CollidesWith(point.X0Y()));

    public bool CollidesWith(ICollider? other) => other switch
    {
        NonCollider => false,
        Box box => CollidesWith(box),
        Sphere sphere => CollidesWith(sphere),
        RoadCollider road => CollidesWith(road),
        SplineCollider preview => CollidesWith(preview),
        OBB box => CollidesWith(box),
        Shape shape => shape.CollidesWith(this),
        _ => ICollider.ReportUntested(other),
    };

    public void DebugDraw(Color color, float delay) => Draw(CollisionLines, color, delay);

    public Vector3 GetWorldPosition() => Parent?.Position ?? Vector3.Zero;

    private Box GetAABB()
    {
        if (AABB is null) GenerateAABB();
        return AABB!;
    }
}
