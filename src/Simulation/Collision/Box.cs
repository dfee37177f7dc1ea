using Simulation.Model;

namespace Simulation.Collision;

/// <summary>An upright box that never turns.</summary>
public sealed partial class Box : ICollider
{
    public Vector3 HalfSize { get; set; }
    public Vector3 Position { get; set; }
    public SandboxDataChildEntity? Parent { get; set; }

    public static Box FromMinMax(Vector3 min, Vector3 max) => new() { Position = min + (max - min) / 2, HalfSize = (max - min) / 2 };

    public Vector3 GetWorldPosition() => Position + (Parent?.Position ?? Vector3.Zero);
}
