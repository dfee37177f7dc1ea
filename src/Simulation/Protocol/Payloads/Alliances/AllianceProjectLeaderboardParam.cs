/*
 * Carries a leaderboard's alliances in serialized form with one rank, which is 0 unless set.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProjectLeaderboardParam : ParamBase
{
    public required List<AllianceInfo.Serialized> Leaderboard;
    public int Rank;
}
