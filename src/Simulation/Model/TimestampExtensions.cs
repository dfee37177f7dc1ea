/*
 * Shifts a simulation moment into the player's local time with the UTC offset kept on the player,
 * so NowPlayer follows the stepped clock, not the wall clock.
 */
using Simulation.Players;

namespace Simulation.Model;

/// <summary>Moments as the player's calendar has them.</summary>
public static class TimestampExtensions
{
    public static DateTimeOffset ToDateTimeOffset(this Timestamp stamp, PlayerData player) => stamp.ToDateTimeOffset(player.UTCOffset);

    public static Timestamp NowPlayer(PlayerData player) => Timestamp.From(Timekeeper.CurrentPhysicsStamp.ToDateTimeOffset(player));
}
