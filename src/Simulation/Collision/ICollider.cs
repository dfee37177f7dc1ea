using Engine.Logs;
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>
/// A shape that can stand in the way of others. x and z span the ground, y is up. The pairs of kinds that never meet in the
/// game have no test.
/// </summary>
public interface ICollider
{
    private static readonly Plane Ground = new(Vector3.Up, 0);

    /// <summary>The thing that carries the shape around; none for one that stands still.</summary>
    SandboxDataChildEntity? Parent { get; set; }

    bool CollidesWith(Vector3 point) => throw NoTest();
    bool CollidesWith(Box box) => throw NoTest();
    bool CollidesWith(Sphere sphere) => throw NoTest();
    bool CollidesWith(Shape shape) => throw NoTest();
    bool CollidesWith(RoadCollider road) => road.CollidesWith(this);
    bool CollidesWith(SplineCollider preview) => preview.CollidesWith(this);

    /// <summary>Whether a ray hits it. A flat shape is hit where the ray meets the ground.</summary>
    bool CollidesWith(Ray ray) => Ground.Raycast(ray, out var distance) && CollidesWith(ray.At(distance));

    /// <summary>Finds the test for the other's kind.</summary>
    bool CollidesWith(ICollider? other) => throw NoTest();

    void DebugDraw(Color color) => DebugDraw(color, 0);

    /// <param name="color">The colour of the lines.</param>
    /// <param name="delay">Seconds for which they stay.</param>
    void DebugDraw(Color color, float delay) { }

    Vector3 GetWorldPosition();

    /// <summary>The answer when a shape meets something that it can't be tested against.</summary>
    internal static bool ReportUntested(ICollider? other)
    {
        if (other is null) Log.Error("Null collider, this should be a NonCollider instead!");
        else Logger.LogError($"Invalid collider type {other.GetType().Name}! Is it missing implementation in this function?");
        return false;
    }

    private NotSupportedException NoTest() => new($"{GetType().Name} has no such test");
}
