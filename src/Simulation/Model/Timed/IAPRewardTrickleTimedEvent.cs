/*
 * Pays a notes booster out in instalments, with one queued event per payment that queues its
 * successor. LastTrickle on the booster is the only clock: each due time is derived from it, so it
 * must be advanced before the next event is created.
 */
using Simulation.Boosters;

namespace Simulation.Model.Timed;

/// <summary>A booster pays its next notes. They wait until the player collects them, on both ends.</summary>
public sealed class IAPRewardTrickleTimedEvent(SandboxData sandbox, Booster.Notes booster) : SandboxTimedEvent(sandbox, GetNextTrickleStamp(booster))
{
    public string ProductID { get; } = booster.ID;
    public DateTime Created { get; } = booster.Created;

    /// <summary>Credits what was missed while the player was away, and waits for the next payment.</summary>
    public static void Initialize(SandboxData sandbox, Booster.Notes notesBooster)
    {
        // Without a positive timespan the loop below would never move past LastTrickle.
        if (notesBooster.TrickleTimespan <= QelTimespan.Zero) return;

        var missed = 0;
        // A payment due exactly at EndStamp still counts. With 10 minutes between payments, 35
        // minutes away credit three and leave the next due at 40.
        while (GetNextTrickleStamp(notesBooster) is var next && next <= Timekeeper.CurrentPhysicsStamp && next <= notesBooster.EndStamp)
        {
            notesBooster.LastTrickle = next;
            missed += notesBooster.TrickleAmount;
        }
        AddNextTrickle(sandbox, notesBooster);
        sandbox.Player!.OfflineNotesGained += missed;
    }

    public static Timestamp GetNextTrickleStamp(Booster.Notes booster) => booster.LastTrickle + booster.TrickleTimespan;

    public static void AddNextTrickle(SandboxData sandbox, Booster.Notes notesBooster)
    {
        if (GetNextTrickleStamp(notesBooster) <= notesBooster.EndStamp) sandbox.TimedEvents.Add(new IAPRewardTrickleTimedEvent(sandbox, notesBooster));
    }

    public override void RunEvent()
    {
        if (Sandbox.Player!.Boosters.Find(proxy => proxy.Booster?.ID == ProductID)?.Booster is not Booster.Notes booster) return;
        booster.LastTrickle = EventStamp;
        Sandbox.Player.OfflineNotesGained += booster.TrickleAmount;
        AddNextTrickle(Sandbox, booster);
    }
}
