using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Model.Timed;

/// <summary>Everybody's fuel: some every interval, as long as the tank isn't full.</summary>
public sealed class FuelGenerationTimedEvent(SandboxData sandbox, Timestamp stamp) : FuelGenerationBaseTimedEvent(sandbox, stamp)
{
    public static QelTimespan FuelGenerationInterval => Parameters.Current.FuelGenerationInterval;

    public override int GetFuelGenerationAmount => FuelGenerationAmount(Sandbox.Player!);

    public static int FuelGenerationAmount(PlayerData player) => player.ReportedLevelInfo.FuelGenerated;

    public static Timestamp NextGenerationStamp(PlayerData player) => player.FuelGenerationLast + FuelGenerationInterval;

    public static void AddNextGeneration(SandboxData sandbox) =>
        sandbox.TimedEvents.Add(new FuelGenerationTimedEvent(sandbox, NextGenerationStamp(sandbox.Player!)));

    /// <summary>After each change of the fuel: the clock runs exactly while something is missing.</summary>
    public static void CheckStartStop(SandboxData sandbox)
    {
        var isMissing = GetFuelGap(sandbox.Player!) > 0;
        if (isMissing == IsPending(sandbox)) return;

        if (isMissing)
        {
            sandbox.Player!.FuelGenerationLast = Timekeeper.CurrentPhysicsStamp;
            AddNextGeneration(sandbox);
        }
        else
        {
            sandbox.TimedEvents.RemoveAll(pending => pending is FuelGenerationTimedEvent);
        }
    }

    /// <summary>Credits what came together while the player was away.</summary>
    public static void Resume(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        while (GetFuelGap(player) is var gap && gap >= 1)
        {
            var next = NextGenerationStamp(player);
            if (next >= Timekeeper.CurrentPhysicsStamp)
            {
                AddNextGeneration(sandbox);
                return;
            }
            player.OfflineFuelGained += Math.Min(gap, FuelGenerationAmount(player));
            player.FuelGenerationLast = next;
        }
    }

    /// <summary>Follows a record that takes over while the player is there: a clock that runs goes by it, and one that stands stays so.</summary>
    public static void FollowRecord(SandboxData sandbox)
    {
        if (!IsPending(sandbox)) return;

        sandbox.TimedEvents.RemoveAll(pending => pending is FuelGenerationTimedEvent);
        AddNextGeneration(sandbox);
    }

    public override void RunEvent()
    {
        var player = Sandbox.Player!;
        if (GetFuelGap(player) < 1) return;

        player.FuelGenerationLast = EventStamp;
        CreditGap(GetFuelGenerationAmount);
        if (GetFuelGap(player) > 0) AddNextGeneration(Sandbox);
    }

    private static bool IsPending(SandboxData sandbox)
    {
        foreach (var pending in sandbox.TimedEvents)
            if (pending is FuelGenerationTimedEvent) return true;
        return false;
    }
}
