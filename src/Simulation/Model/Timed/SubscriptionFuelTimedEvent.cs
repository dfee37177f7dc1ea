using Simulation.Players;

namespace Simulation.Model.Timed;

/// <summary>Fuel for whoever holds a subscription. Once started it goes on for the life of the world.</summary>
public abstract class SubscriptionFuelTimedEvent<TSelf>(SandboxData sandbox, Timestamp stamp) : FuelGenerationBaseTimedEvent(sandbox, stamp)
    where TSelf : SubscriptionFuelTimedEvent<TSelf>, IFuelSubscription
{
    public static int FuelGenerationAmount => GetGeneration(TSelf.Product).Value;
    public static QelTimespan FuelGenerationInterval => GetGeneration(TSelf.Product).Timespan;

    public override int GetFuelGenerationAmount => FuelGenerationAmount;

    public static Timestamp NextGenerationStamp(PlayerData player) => TSelf.GetLastGeneration(player) + FuelGenerationInterval;

    public static void AddNextGeneration(SandboxData sandbox) =>
        sandbox.TimedEvents.Add(TSelf.Create(sandbox, NextGenerationStamp(sandbox.Player!)));

    /// <summary>The subscription was just granted. It takes over from one before it, whose fuel still comes.</summary>
    public static void Start(SandboxData sandbox)
    {
        sandbox.TimedEvents.RemoveAll(pending => pending is TSelf);
        GoOnFrom(sandbox, Timekeeper.CurrentPhysicsStamp);
    }

    /// <summary>Credits what came together while the player was away.</summary>
    public static void Resume(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        GoOnFrom(sandbox, CatchUp(player, TSelf.GetLastGeneration(player), FuelGenerationAmount, FuelGenerationInterval));
    }

    public override void RunEvent()
    {
        CreditGap(GetFuelGenerationAmount);
        GoOnFrom(Sandbox, EventStamp);
    }

    private static void GoOnFrom(SandboxData sandbox, Timestamp lastGeneration)
    {
        TSelf.SetLastGeneration(sandbox.Player!, lastGeneration);
        AddNextGeneration(sandbox);
    }
}
