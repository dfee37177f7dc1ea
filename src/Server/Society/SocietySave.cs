using Server.Society.Companies;
using Server.Society.Leaderboards;

namespace Server.Society;

/// <summary>What players have to do with each other, so that nobody's world must be loaded to tell of him.</summary>
public sealed partial class SocietySave
{
    /// <summary>By player.</summary>
    public Dictionary<string, Company> Companies = [];

    /// <summary>By player.</summary>
    public Dictionary<string, List<EventStanding>> EventStandings = [];
}
