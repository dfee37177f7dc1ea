using Newtonsoft.Json;
using Simulation.Model;

namespace Simulation.Collision;

/// <summary>An outline on the ground, such as the border of the world or a lake.</summary>
public sealed partial class Shape : ICollider
{
    public Vector3[] Points = [];

    /// <summary>What lies outside is solid.</summary>
    public bool InverseCheck;

    public Vector3 Position;

    [JsonIgnore] public SandboxDataChildEntity? Parent { get; set; }

    public Vector3 GetWorldPosition() => Position;
}
