using Simulation.Model;

namespace Simulation.Collision;

/// <summary>A box that turns with what carries it.</summary>
public sealed partial class OBB : ICollider
{
    /// <summary>Half its size along its own axes.</summary>
    public Vector3 Size { get; set; }

    public Vector3 Center { get; set; }
    public Quaternion Rotation { get; set; } = Quaternion.Identity;
    public SandboxDataChildEntity? Parent { get; set; }

    public static OBB CreateFrom(Box box, Quaternion rotation, SandboxDataChildEntity? parent) =>
        new() { Center = box.Position, Size = box.HalfSize, Rotation = rotation, Parent = parent };

    public Vector3 GetWorldPosition() => Center + (Parent?.Position ?? Vector3.Zero);
}
