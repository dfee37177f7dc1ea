/*
 * Carries a list of leaderboard scores; it names no leaderboard.
 */
using Simulation.Leaderboards;

namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ScoreListParam : ParamBase
{
    public required List<LeaderboardScoreData> ScoreList;
}
