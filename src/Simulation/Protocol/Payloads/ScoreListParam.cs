/*
 * Carries leaderboard scores as a list that must be set.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads;

public sealed class ScoreListParam : ParamBase
{
    public required List<LeaderboardScoreData> ScoreList;
}
