namespace Simulation.LiveEvents;

/// <summary>An event that the player takes part in.</summary>
public partial class EventData
{
    public EventInfo Info = null!;
}
