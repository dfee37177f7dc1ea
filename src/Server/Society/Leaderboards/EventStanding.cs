namespace Server.Society.Leaderboards;

/// <summary>How far a player got in the event of one week.</summary>
public sealed class EventStanding
{
    /// <summary>Its start.</summary>
    public Timestamp Week;

    public int League;
    public int Points;
}
