using Simulation.Players;

namespace Simulation.Model.Timed;

/// <summary>A subscription that brings fuel, with its own product and its own clock.</summary>
public interface IFuelSubscription
{
    /// <summary>Gives the amount and the interval.</summary>
    static abstract string Product { get; }

    static abstract Timestamp GetLastGeneration(PlayerData player);
    static abstract void SetLastGeneration(PlayerData player, Timestamp stamp);
    static abstract SandboxTimedEvent Create(SandboxData sandbox, Timestamp stamp);
}
