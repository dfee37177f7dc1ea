/*
 * Plugs the gold subscription into the shared subscription clock, with the product that gives
 * amount and interval, the test whether the player holds it, and a last-generation stamp of its
 * own, separate from the silver one.
 */
using Simulation.Players;

namespace Simulation.Model.Timed;

public sealed class FuelGenerationGoldTimedEvent(SandboxData sandbox, Timestamp stamp)
    : SubscriptionFuelTimedEvent<FuelGenerationGoldTimedEvent>(sandbox, stamp), IFuelSubscription
{
    public static string Product => "veloramax.subscription.gold";

    public static bool ShouldRun(PlayerData player) => Holds(player, Product);

    public static Timestamp GetLastGeneration(PlayerData player) => player.FuelGenerationGoldLast;
    public static void SetLastGeneration(PlayerData player, Timestamp stamp) => player.FuelGenerationGoldLast = stamp;
    public static SandboxTimedEvent Create(SandboxData sandbox, Timestamp stamp) => new FuelGenerationGoldTimedEvent(sandbox, stamp);
}
