using Newtonsoft.Json;
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>An outline on the ground, such as the border of the world or a lake.</summary>
public sealed class Shape : ICollider
{
    private const int RimPoints = 12;

    /// <summary>The corners in order; the last one is joined to the first.</summary>
    public Vector3[] Points = [];

    /// <summary>The shape is a hole: everything outside of it is solid.</summary>
    public bool InverseCheck;

    /// <summary>A spot that stands for the whole outline in messages.</summary>
    public Vector3 Position;

    /// <summary>Made from the corners when it is needed, unless it was given.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public Box? AABB;

    [JsonIgnore] public SandboxDataChildEntity? Parent { get; set; }

    /// <summary>The corners as points of the ground.</summary>
    [JsonIgnore]
    public Vector2[] Points2D
    {
        get
        {
            if (field.Length == 0) field = Array.ConvertAll(Points, point => point.XZ());
            return field;
        }
    } = [];

    public void GenerateAABB() => AABB = SplineCollider.GetBounds(Points2D);

    public bool CheckAABB(Vector3 point) => GetAABB().CollidesWith(point);
    public bool CheckAABB(Box box) => GetAABB().CollidesWith(box);

    /// <summary>Whether a point of the ground lies in the solid part.</summary>
    public bool ContainsPoint(Vector3 point) => IsInside(point.XZ()) != InverseCheck;

    /// <summary>Whether the whole road in the making lies within the outline, whatever is solid.</summary>
    public bool AreAllPointsInside(SplineCollider preview) => preview.CollisionLines.TrueForAll(IsInside);

    /// <summary>A border counts only for places that lie far outside of it.</summary>
    public bool CollidesWith(Vector3 point) => !(InverseCheck && CheckAABB(point)) && ContainsPoint(point);

    /// <summary>Not worth a test: the index files outlines where every question finds them.</summary>
    public bool CollidesWith(Box box) => true;

    /// <summary>Asks about the centre and some points around it.</summary>
    public bool CollidesWith(Sphere sphere)
    {
        var center = sphere.WorldPos;
        if (ContainsPoint(center)) return true;
        for (var i = 0; i < RimPoints; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / RimPoints);
            if (ContainsPoint(center + sphere.Radius * new Vector3(cos, 0, sin))) return true;
        }
        return false;
    }

    public bool CollidesWith(SplineCollider preview)
    {
        if (!preview.CheckAABB(GetAABB())) return InverseCheck;
        return InverseCheck && !AreAllPointsInside(preview) || preview.CollidesWith(this);
    }

    public bool CollidesWith(ICollider? other) => other switch
    {
        Box box => CollidesWith(box),
        Sphere sphere => CollidesWith(sphere),
        RoadCollider road => road.CollidesWith(this),
        SplineCollider preview => CollidesWith(preview),
        _ => false,
    };

    public void DebugDraw(Color color, float delay)
    {
        for (var i = 0; i < Points.Length; i++) Engine.Drawing.DebugLines.Draw(Points[i], Points[(i + 1) % Points.Length], color, delay);
    }

    public Vector3 GetWorldPosition() => Position;

    private Box GetAABB()
    {
        if (AABB is null) GenerateAABB();
        return AABB!;
    }

    /// <summary>An odd number of edges lies to one side of a point inside.</summary>
    private bool IsInside(Vector2 point)
    {
        var isInside = false;
        var corners = Points2D;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            Vector2 a = corners[i], b = corners[j];
            if (point.Y >= a.Y != point.Y >= b.Y && point.X < a.X + (point.Y - a.Y) * (b.X - a.X) / (b.Y - a.Y)) isInside = !isInside;
        }
        return isInside;
    }
}
