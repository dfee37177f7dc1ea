/*
 * Tests a finished road against points, boxes, spheres, outlines and other roads. The general
 * overload picks the test by the other collider's type, and several tests ask a box around the
 * road first, so that far things cost little. That box is built from the road's outline on first
 * need and then kept, so ResetCache must run after the road changes and before the next question.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Simulation.Collision;

/// <summary>The surface of a road that is built.</summary>
public sealed class RoadCollider(RoadData road) : ICollider
{
    private const int SamplesAgainstOutlines = 20;

    public RoadData RoadData { get; } = road;
    public SandboxDataChildEntity? Parent { get; set; } = road;

    /// <summary>Around the outline; made when it is needed.</summary>
    public Box? AABB { get; private set; }

    public void ResetCache()
    {
        AABB = null;
        RoadData.Spline.ResetCache();
    }

    /// <summary>
    /// The box reaches only from -10 to 10 in height, whatever the height of the road, because the
    /// outline has no heights.
    /// </summary>
    public void GenerateAABB() => AABB = SplineCollider.GetBounds(RoadData.CollisionLines);

    public bool CheckAABB(Vector3 point) => GetAABB().CollidesWith(point);
    public bool CheckAABB(Box box) => GetAABB().CollidesWith(box);
    public bool CheckAABB(Sphere sphere) => GetAABB().CollidesWith(sphere);

    public bool CollidesWith(Vector3 point)
    {
        var halfWidth = Parameters.GetMaxHalfRoadWidth() / 2;
        // Squared lengths are compared to save a root. With a GetMaxHalfRoadWidth of 8, points up
        // to 4 from the closest road point count, 4 included.
        return CheckAABB(point) && (RoadData.GetClosestWorldPoint(point) - point).LengthSquared <= halfWidth * halfWidth;
    }

    public bool CollidesWith(Box box) => CheckAABB(box) && SplineCollider.Collides(RoadData.CollisionLines, box);

    /// <summary>Here the road counts twice as wide as it is drawn.</summary>
    public bool CollidesWith(Sphere sphere)
    {
        if (!CheckAABB(sphere)) return false;
        var center = sphere.WorldPos;
        var width = Parameters.GetMaxHalfRoadWidth();
        return (RoadData.GetClosestWorldPoint(center) - center).LengthSquared - width * width < sphere.RadiusSquared;
    }

    /// <summary>
    /// Puts a sphere on the road point closest to the middle of the box and lets the box test it;
    /// the road's own box is not asked.
    /// </summary>
    public bool CollidesWith(OBB box) =>
        box.CollidesWith(new Sphere(Parameters.GetMaxHalfRoadWidth() / 2) { Position = RoadData.GetClosestWorldPoint(box.WorldPos) });

    public bool CollidesWith(Shape shape)
    {
        // Asks at the fractions 0, 0.05, 0.1 and so on up to 0.95 of the road, and stops at the
        // first hit.
        for (var i = 0; i < SamplesAgainstOutlines; i++)
            if (shape.CollidesWith(RoadData.GetWorldPoint((float)i / SamplesAgainstOutlines))) return true;
        return false;
    }

    public bool CollidesWith(RoadCollider other) =>
        CheckAABB(other.GetAABB()) && RoadHelpers.CollidesPairLinesWithOther(other.RoadData.CollisionLines, RoadData.CollisionLines, true);

    public bool CollidesWith(SplineCollider preview) =>
        preview.CheckAABB(GetAABB()) && RoadHelpers.CollidesPairLinesWithOther(preview.CollisionLines, RoadData.CollisionLines, true);

    /// <summary>
    /// Null matches none of the types and ends in the last case, like a collider without a test
    /// here.
    /// </summary>
    public bool CollidesWith(ICollider? other) => other switch
    {
        NonCollider => false,
        Box box => CollidesWith(box),
        Sphere sphere => CollidesWith(sphere),
        RoadCollider road => CollidesWith(road),
        SplineCollider preview => CollidesWith(preview),
        OBB box => CollidesWith(box),
        Shape shape => CollidesWith(shape),
        _ => ICollider.ReportUntested(other),
    };

    public void DebugDraw(Color color, float delay) => SplineCollider.Draw(RoadData.CollisionLines, color, delay);

    public Vector3 GetWorldPosition() => RoadData.Position;

    /// <summary>
    /// Other roads call this too, so their box is made even if nothing has asked them before.
    /// </summary>
    internal Box GetAABB()
    {
        if (AABB is null) GenerateAABB();
        return AABB!;
    }
}
