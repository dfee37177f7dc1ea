using Simulation.Players;

namespace Simulation.Model.Timed;

/// <summary>Fuel for whoever holds a silver subscription. Once started it goes on for the life of the world.</summary>
public sealed class FuelGenerationSilverTimedEvent(SandboxData sandbox, Timestamp stamp) : FuelGenerationBaseTimedEvent(sandbox, stamp)
{
    private const string Product = "vrg.subscription.newsilverweekly";

    public static int FuelGenerationAmount => GetGeneration(Product).Value;
    public static QelTimespan FuelGenerationInterval => GetGeneration(Product).Timespan;

    public override int GetFuelGenerationAmount => FuelGenerationAmount;

    public static bool ShouldRun(PlayerData player) =>
        Holds(player, Product) || Holds(player, "vrg.subscription.newsilvermonthly") || Holds(player, "veloramax.subscription.silver")
        || player.ActiveVipSubscription.Contains("silver", StringComparison.Ordinal);

    public static Timestamp NextGenerationStamp(PlayerData player) => player.FuelGenerationSilverLast + FuelGenerationInterval;

    public static void AddNextGeneration(SandboxData sandbox) =>
        sandbox.TimedEvents.Add(new FuelGenerationSilverTimedEvent(sandbox, NextGenerationStamp(sandbox.Player!)));

    /// <summary>The subscription was just granted. It takes over from one before it, whose fuel still comes.</summary>
    public static void Start(SandboxData sandbox)
    {
        sandbox.TimedEvents.RemoveAll(pending => pending is FuelGenerationSilverTimedEvent);
        sandbox.Player!.FuelGenerationSilverLast = Timekeeper.CurrentPhysicsStamp;
        AddNextGeneration(sandbox);
    }

    /// <summary>Credits what came together while the player was away.</summary>
    public static void Resume(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        player.FuelGenerationSilverLast = CatchUp(player, player.FuelGenerationSilverLast, FuelGenerationAmount, FuelGenerationInterval);
        AddNextGeneration(sandbox);
    }

    public override void RunEvent()
    {
        CreditGap(GetFuelGenerationAmount);
        Sandbox.Player!.FuelGenerationSilverLast = EventStamp;
        AddNextGeneration(Sandbox);
    }
}
