using Simulation.Players;

namespace Simulation.Protocol.Payloads;

public sealed class IDListUpgradeParam : ParamBase
{
    public required List<int> IDs;

    /// <summary>The level that they all reach.</summary>
    public int Level;

    public Price Price;

    /// <summary>The type of the vehicles; roads have none.</summary>
    public string? Type;
}
