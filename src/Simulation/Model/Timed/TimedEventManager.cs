namespace Simulation.Model.Timed;

/// <summary>Runs timed events that belong to no world, in the order of their times.</summary>
public sealed class TimedEventManager(bool isClient) : ClientServerInstanced<TimedEventManager>(isClient)
{
    private const int MaxEventsPerStep = 100;

    private readonly List<TimedEvent> _timedEvents = [];

    public void ResetAndStart() => _timedEvents.Clear();

    /// <summary>Among equal times the one queued first runs first.</summary>
    public void Enqueue(TimedEvent timedEvent)
    {
        var index = _timedEvents.Count;
        while (index > 0 && _timedEvents[index - 1].CompareTo(timedEvent) > 0) index--;
        _timedEvents.Insert(index, timedEvent);
    }

    /// <summary>Drops all events of a kind.</summary>
    public void Dequeue<T>() where T : TimedEvent => _timedEvents.RemoveAll(timedEvent => timedEvent is T);

    public void PhysicsTick(Timestamp currentTime)
    {
        for (var run = 1; _timedEvents.Count > 0 && _timedEvents[0].Trigger <= currentTime; run++)
        {
            var timedEvent = _timedEvents[0];
            _timedEvents.RemoveAt(0);
            timedEvent.Run(this);
            if (run < MaxEventsPerStep) continue;
            Logger.LogErrorNoTrace("TimedEventManager", "TimedEventManager reached max event count per tick");
            return;
        }
    }
}
