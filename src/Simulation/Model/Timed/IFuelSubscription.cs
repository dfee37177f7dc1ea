using Simulation.Players;

namespace Simulation.Model.Timed;

/// <summary>What sets the fuel of one subscription apart from that of another.</summary>
public interface IFuelSubscription
{
    /// <summary>Gives the amount and the interval.</summary>
    static abstract string Product { get; }

    static abstract Timestamp GetLastGeneration(PlayerData player);
    static abstract void SetLastGeneration(PlayerData player, Timestamp stamp);
    static abstract SandboxTimedEvent Create(SandboxData sandbox, Timestamp stamp);
}
