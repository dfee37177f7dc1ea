using Server.Society.Alliances;
using Server.Society.Chat;
using Server.Society.Companies;
using Server.Society.Leaderboards;
using Simulation.Alliances;
using Simulation.Chat;

namespace Server.Society;

/// <summary>Everything that players have to do with each other, so that nobody's world must be loaded to tell of him.</summary>
public sealed class SocietySave
{
    /// <summary>Companies as they were last seen, by player.</summary>
    public Dictionary<string, Company> Companies = [];

    /// <summary>Results in the weekly events, by player.</summary>
    public Dictionary<string, List<EventStanding>> EventStandings = [];

    public List<AllianceData.Serialized> Alliances = [];

    /// <summary>The highest ID so far, so that none is given twice. 0 until the bots have created theirs.</summary>
    public int LastAllianceID;

    /// <summary>The ID of the running project.</summary>
    public int Week;

    /// <summary>The hour up to which the bots have done their work.</summary>
    public Timestamp WorkedUntil;

    public List<AllianceInfo.Serialized> LastSeasonWinners = [];

    /// <summary>Projects of weeks that ended while a member was away, by member.</summary>
    public Dictionary<string, FinishedProject> FinishedProjects = [];

    /// <summary>The time from which somebody who was in an alliance may come back without asking: by company, then by alliance.</summary>
    public Dictionary<string, Dictionary<int, Timestamp>> NextJoins = [];

    public List<ChatData.Serialized> Chats = [];

    /// <summary>Friends, messages and the like, by company.</summary>
    public Dictionary<string, Circle> Circles = [];

    public long LastMessageID;
}
