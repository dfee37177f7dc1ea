using Server.Society.Alliances;
using Server.Society.Chat;
using Simulation.Alliances;
using Simulation.Chat;

namespace Server.Society;

public sealed partial class SocietySave
{
    public List<AllianceData.Serialized> Alliances = [];

    /// <summary>None is given twice. 0 until the bots have founded theirs.</summary>
    public int LastAllianceID;

    /// <summary>The ID of the running project.</summary>
    public int Week;

    /// <summary>The hour up to which the bots have done their work.</summary>
    public Timestamp WorkedUntil;

    public List<AllianceInfo.Serialized> LastSeasonWinners = [];

    /// <summary>By member who was away when a week ended.</summary>
    public Dictionary<string, FinishedProject> FinishedProjects = [];

    /// <summary>By company, then by alliance: when somebody who was in it may come back without asking.</summary>
    public Dictionary<string, Dictionary<int, Timestamp>> NextJoins = [];

    public List<ChatData.Serialized> Chats = [];

    /// <summary>By company.</summary>
    public Dictionary<string, Circle> Circles = [];

    public long LastMessageID;
}
