/*
 * Sends an event's leaderboard entries together with the players' profiles.
 */
using Simulation.LiveEvents;

namespace Simulation.Protocol.Payloads.LiveEvents;

public sealed class EventLeaderboardParam : EventParam
{
    public required List<EventLeaderboardEntry.SerializedWithProfile> Leaderboard;
}
