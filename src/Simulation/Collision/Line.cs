/*
 * Describes a segment by two ends relative to its parent, and tests how near a point comes to it
 * in the world.
 */
using Engine.Drawing;
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>The straight way between two points.</summary>
public sealed class Line(Vector3 a, Vector3 b, SandboxDataChildEntity? parent = null) : ICollider
{
    // Both from the parent.
    public Vector3 A { get; set; } = a;
    public Vector3 B { get; set; } = b;

    public SandboxDataChildEntity? Parent { get; set; } = parent;

    public Vector3 WorldA => A + GetWorldPosition();
    public Vector3 WorldB => B + GetWorldPosition();

    /// <summary>
    /// From the parent, not in the world: t = 0 gives A and t = 1 gives B, and values outside that
    /// range go past the ends.
    /// </summary>
    public Vector3 GetPoint(float t) => A + (B - A) * t;

    /// <summary>On the endless line through both points.</summary>
    public Vector3 ClosestPoint(Vector3 point) => A + Vector3.Project(point - A, B - A);

    public bool CollidesWith(Vector3 point) => CollidesWith(point, 0);

    /// <summary>
    /// Compares squares, which spares a root. A point exactly at the distance counts.
    /// </summary>
    public bool CollidesWith(Vector3 point, float distance) =>
        (MathHelpers.ClosestPointOnLineSegment(WorldA, WorldB, point) - point).LengthSquared <= distance * distance;

    public void DebugDraw(Color color, float delay) => DebugLines.Draw(WorldA, WorldB, color, delay);

    public Vector3 GetWorldPosition() => Parent?.Position ?? Vector3.Zero;
}
