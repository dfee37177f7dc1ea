using Simulation.Model;

namespace Simulation.Collision;

/// <summary>Knows what stands where.</summary>
public sealed partial class Colliders
{
    public void AddCollider(SandboxDataChildEntity entity, ColliderDataLayer mask) { }
    public void RemoveCollider(SandboxDataChildEntity entity) { }

    /// <summary>Files the outlines that bound where anything can be built.</summary>
    public static void SetupWorldColliders(SandboxData sandbox) { }
}
