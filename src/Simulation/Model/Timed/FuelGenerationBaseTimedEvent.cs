using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;

namespace Simulation.Model.Timed;

/// <summary>The player's tank gains some fuel.</summary>
public abstract class FuelGenerationBaseTimedEvent(SandboxData sandbox, Timestamp stamp) : SandboxTimedEvent(sandbox, stamp)
{
    public abstract int GetFuelGenerationAmount { get; }

    /// <summary>Fuel that is still missing, counting what came while the player was away and waits to be collected.</summary>
    public static int GetFuelGap(PlayerData player) => player.ReportedFuelCapacity - player.Fuel - player.OfflineFuelGained;

    /// <summary>The gain by a subscription: the fuel in its value, the interval in its timespan.</summary>
    protected static IAPDataClasses.SubscriptionAndAmount GetGeneration(string productID) =>
        Parameters.Current.InAppProducts.Find(product => product.ID == productID)?.BundleSubscriptions.Find(content => content.Type == "FuelGeneration")
        ?? throw new InvalidOperationException($"The product {productID} gives no fuel");

    protected static bool Holds(PlayerData player, string productID) =>
        player.Subscriptions.Exists(subscription => subscription.IsActive && subscription.Info.ID == productID);

    /// <summary>Credits the generations of a subscription that were missed; returns when the last one was.</summary>
    protected static Timestamp CatchUp(PlayerData player, Timestamp last, int amount, QelTimespan interval)
    {
        if (interval <= QelTimespan.Zero) throw new InvalidOperationException("A subscription generates fuel without an interval");
        for (; last + interval < Timekeeper.CurrentPhysicsStamp; last += interval)
            player.OfflineFuelGained += Math.Clamp(GetFuelGap(player), 0, amount);
        return last;
    }

    /// <summary>Adds an amount, or as much as is missing.</summary>
    protected void CreditGap(int amount)
    {
        var player = Sandbox.Player!;
        amount = Math.Min(GetFuelGap(player), amount);
        if (amount <= 0) return;
        // Without a link nobody sees it come; it waits to be collected then.
        if (IsClient || Sandbox.Connections.Count > 0) player.AddFuel(amount, false);
        else if (player.HasInfiniteFuel) player.UntakenFuel += amount;
        else player.OfflineFuelGained += amount;
    }
}
