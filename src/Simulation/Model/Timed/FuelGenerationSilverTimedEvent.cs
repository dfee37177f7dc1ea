/*
 * Plugs the silver subscription into the shared subscription clock, with its own last-generation
 * stamp on the player.
 */
using Simulation.Players;

namespace Simulation.Model.Timed;

public sealed class FuelGenerationSilverTimedEvent(SandboxData sandbox, Timestamp stamp)
    : SubscriptionFuelTimedEvent<FuelGenerationSilverTimedEvent>(sandbox, stamp), IFuelSubscription
{
    public static string Product => "vrg.subscription.newsilverweekly";

    /// <summary>
    /// Several products count as silver, as does a VIP subscription with lower-case "silver" in its
    /// name, yet amount and interval come from Product alone whichever is held.
    /// </summary>
    public static bool ShouldRun(PlayerData player) =>
        Holds(player, Product) || Holds(player, "vrg.subscription.newsilvermonthly") || Holds(player, "veloramax.subscription.silver")
        || player.ActiveVipSubscription.Contains("silver", StringComparison.Ordinal);

    public static Timestamp GetLastGeneration(PlayerData player) => player.FuelGenerationSilverLast;
    public static void SetLastGeneration(PlayerData player, Timestamp stamp) => player.FuelGenerationSilverLast = stamp;
    public static SandboxTimedEvent Create(SandboxData sandbox, Timestamp stamp) => new FuelGenerationSilverTimedEvent(sandbox, stamp);
}
