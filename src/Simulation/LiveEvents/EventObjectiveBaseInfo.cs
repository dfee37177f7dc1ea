namespace Simulation.LiveEvents;

/// <summary>Something that earns points in an event.</summary>
public abstract class EventObjectiveBaseInfo
{
    public int Points;
}
