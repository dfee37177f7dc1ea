namespace Simulation.LiveEvents;

/// <summary>How far a player got in the live events.</summary>
public partial class PlayerEventsData
{
    public int Tickets;

    /// <summary>The event that runs for the player now.</summary>
    public EventData? Live;
}
