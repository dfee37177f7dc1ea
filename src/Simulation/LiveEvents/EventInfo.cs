namespace Simulation.LiveEvents;

/// <summary>One week's event. Its number alone says when it runs.</summary>
public class EventInfo
{
    /// <summary>The ID of the first event of a year.</summary>
    public const int eventOffset = 10001;

    /// <summary>10001 for the first week of a year, 10002 for the next, and so on.</summary>
    public int ID;

    public string HUDIcon = "";
    public string Localization = "";

    /// <summary>League L is element L - 1.</summary>
    public List<EventLeagueInfo> Leagues = [];
}
