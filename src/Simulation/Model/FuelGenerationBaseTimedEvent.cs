using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Model;

/// <summary>The player's tank gains some fuel.</summary>
public abstract class FuelGenerationBaseTimedEvent(SandboxData sandbox, Timestamp stamp) : SandboxTimedEvent(sandbox, stamp)
{
    public abstract int GetFuelGenerationAmount { get; }

    /// <summary>Fuel that is still missing, counting what came while the player was away and waits to be collected.</summary>
    public static int GetFuelGap(PlayerData player) => player.FuelCapacity - player.Fuel - player.OfflineFuelGained;

    /// <summary>What a subscription adds: the fuel in its value, the interval in its timespan.</summary>
    protected static Parameters.SubscriptionAndAmount GetGeneration(string productID) =>
        Parameters.Current.InAppProducts.Find(product => product.ID == productID)?.BundleSubscriptions.Find(content => content.Type == "FuelGeneration")
        ?? throw new InvalidOperationException($"The product {productID} gives no fuel");

    /// <summary>Without a link nobody sees it come; it waits to be collected then.</summary>
    protected void Credit(PlayerData player, int amount)
    {
        if (Sandbox.IsClient || Sandbox.Connections.Count > 0) player.AddFuel(amount, false);
        else player.OfflineFuelGained += amount;
    }
}
