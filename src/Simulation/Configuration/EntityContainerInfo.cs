using Simulation.Players;
using Simulation.Protocol.Payloads;

namespace Simulation.Configuration;

/// <summary>A ruin that the player restores by bringing goods.</summary>
public class EntityContainerInfo : SortableType<string>
{
    public int UnlockPlayerLevel;
    public Vector3 Position;
    public Vector3 Rotation;

    /// <summary>The type of the seaport that takes its place.</summary>
    public string TargetType = "";

    public List<TypeAndAmountParam> Requests = [];
    public Price RequiredPrice;
}
