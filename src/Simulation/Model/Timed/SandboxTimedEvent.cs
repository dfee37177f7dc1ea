namespace Simulation.Model.Timed;

/// <summary>
/// Something that happens in a world at its time. Pending events are not saved: each kind is scheduled again from what
/// it guards when the world is built.
/// </summary>
public abstract class SandboxTimedEvent : SandboxDataAffiliate, IComparable<SandboxTimedEvent>
{
    private const int MaxEventsPerStep = 100;
    private const int MaxBacklog = 1_000_000;

    /// <summary>Whoever makes an event also adds it to the world's list.</summary>
    protected SandboxTimedEvent(SandboxData sandbox, Timestamp eventTimestamp) : base(sandbox)
    {
        EventStamp = eventTimestamp;
        ID = IDCounter++;
    }

    public Timestamp EventStamp { get; }

    /// <summary>Among events due at the same moment the one made first runs first.</summary>
    public int ID { get; }

    /// <summary>Negative when it is overdue.</summary>
    public QelTimespan TimeToRunEvent() => EventStamp - Timekeeper.CurrentPhysicsStamp;

    private static int IDCounter { get; set; }

    public abstract void RunEvent();

    public int CompareTo(SandboxTimedEvent? other)
    {
        if (other is null) return 1;
        var order = EventStamp.CompareTo(other.EventStamp);
        return order != 0 ? order : ID.CompareTo(other.ID);
    }

    /// <summary>Runs what is due, also what these events schedule for now. The rest of a long list waits for the next step.</summary>
    public static void TimedRunEvent(SandboxData sandbox) => RunDue(sandbox, MaxEventsPerStep);

    /// <summary>After a leap in time. The ends don't have the same events, so a backlog must not be spread over their steps.</summary>
    public static void RunBacklog(SandboxData sandbox) => RunDue(sandbox, MaxBacklog);

    private static void RunDue(SandboxData sandbox, int most)
    {
        var events = sandbox.TimedEvents;
        for (var run = 0; run < most && IsFirstDue(); run++)
        {
            var due = events[0];
            events.RemoveAt(0);
            due.RunEvent();
        }
        if (IsFirstDue()) sandbox.LogErrorNoTrace("TimedEvent reached max event count per frame");

        bool IsFirstDue() => events.Count > 0 && events[0].EventStamp <= Timekeeper.CurrentPhysicsStamp;
    }

    /// <summary>Runs all events of a kind at once, due or not.</summary>
    public static void ForceRun<T>(SandboxData sandbox, Predicate<T>? match = null) where T : SandboxTimedEvent
    {
        var events = sandbox.TimedEvents;
        for (var i = 0; i < events.Count;)
        {
            if (events[i] is not T timedEvent || match?.Invoke(timedEvent) == false)
            {
                i++;
                continue;
            }
            events.RemoveAt(i);
            timedEvent.RunEvent();
        }
    }

    /// <summary>Drops the first event of a kind that matches, without running it.</summary>
    public static void Remove<T>(SandboxData sandbox, Predicate<T> match) where T : SandboxTimedEvent
    {
        sandbox.LogNoTrace("SandboxTimedEvent Remove");
        var events = sandbox.TimedEvents;
        for (var i = 0; i < events.Count; i++)
        {
            if (events[i] is not T timedEvent || !match(timedEvent)) continue;
            sandbox.LogNoTrace("SandboxTimedEvent Remove timed event", timedEvent.ID);
            events.RemoveAt(i);
            return;
        }
    }

    /// <summary>Something to do in a world after a while.</summary>
    public sealed record TimedEventItem(QelTimespan Delay, Action<SandboxData> Runnable);
}
