using Engine.Scenes;

namespace Simulation.Model.Entities;

/// <summary>Something that is only in the way.</summary>
public abstract class ColliderSandboxDataChildEntity : SandboxDataChildEntity
{
    /// <summary>The object that the road tool marks as the obstacle, when there is such a thing.</summary>
    public SceneObject? SceneObject { get; set; }
}
