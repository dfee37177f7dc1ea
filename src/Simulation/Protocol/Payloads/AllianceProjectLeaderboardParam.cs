/*
 * Carries the alliances of a leaderboard in serialized form, and beside them one rank.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class AllianceProjectLeaderboardParam : ParamBase
{
    public required List<AllianceInfo.Serialized> Leaderboard;
    public int Rank;
}
