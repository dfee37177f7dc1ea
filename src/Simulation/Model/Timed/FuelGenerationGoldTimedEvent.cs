using Simulation.Players;

namespace Simulation.Model.Timed;

/// <summary>Fuel for whoever holds the gold subscription. Once started it goes on for the life of the world.</summary>
public sealed class FuelGenerationGoldTimedEvent(SandboxData sandbox, Timestamp stamp) : FuelGenerationBaseTimedEvent(sandbox, stamp)
{
    private const string Product = "veloramax.subscription.gold";

    public static int FuelGenerationAmount => GetGeneration(Product).Value;
    public static QelTimespan FuelGenerationInterval => GetGeneration(Product).Timespan;

    public override int GetFuelGenerationAmount => FuelGenerationAmount;

    public static bool ShouldRun(PlayerData player) => Holds(player, Product);

    public static Timestamp NextGenerationStamp(PlayerData player) => player.FuelGenerationGoldLast + FuelGenerationInterval;

    public static void AddNextGeneration(SandboxData sandbox) =>
        sandbox.TimedEvents.Add(new FuelGenerationGoldTimedEvent(sandbox, NextGenerationStamp(sandbox.Player!)));

    /// <summary>The subscription was just granted. It takes over from one before it, whose fuel still comes.</summary>
    public static void Start(SandboxData sandbox)
    {
        sandbox.TimedEvents.RemoveAll(pending => pending is FuelGenerationGoldTimedEvent);
        sandbox.Player!.FuelGenerationGoldLast = Timekeeper.CurrentPhysicsStamp;
        AddNextGeneration(sandbox);
    }

    /// <summary>Credits what came together while the player was away.</summary>
    public static void Resume(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        player.FuelGenerationGoldLast = CatchUp(player, player.FuelGenerationGoldLast, FuelGenerationAmount, FuelGenerationInterval);
        AddNextGeneration(sandbox);
    }

    public override void RunEvent()
    {
        CreditGap(GetFuelGenerationAmount);
        Sandbox.Player!.FuelGenerationGoldLast = EventStamp;
        AddNextGeneration(Sandbox);
    }
}
