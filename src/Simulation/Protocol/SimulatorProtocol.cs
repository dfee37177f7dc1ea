namespace Simulation.Protocol;

/// <summary>One end of a link between a player's window and the server that simulates the company.</summary>
public abstract partial class SimulatorProtocol
{
    /// <summary>Both ends must agree on it, or their worlds drift apart.</summary>
    public const int SimulationVersion = 195;
}
