using Server.Society.Companies;
using Server.Society.Leaderboards;

namespace Server.Society;

/// <summary>Everything that players have to do with each other, so that nobody's world must be loaded to tell of him.</summary>
public sealed partial class SocietySave
{
    /// <summary>Companies as they were last seen, by player.</summary>
    public Dictionary<string, Company> Companies = [];

    /// <summary>Results in the weekly events, by player.</summary>
    public Dictionary<string, List<EventStanding>> EventStandings = [];
}
