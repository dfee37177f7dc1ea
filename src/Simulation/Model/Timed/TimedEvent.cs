namespace Simulation.Model.Timed;

/// <summary>Something that happens at its time, in no world in particular.</summary>
public abstract class TimedEvent(Timestamp trigger) : IComparable<TimedEvent>
{
    public Timestamp Trigger { get; } = trigger;

    public abstract void Run(TimedEventManager manager);

    public int CompareTo(TimedEvent? other) => other is null ? 1 : Trigger.CompareTo(other.Trigger);
}
