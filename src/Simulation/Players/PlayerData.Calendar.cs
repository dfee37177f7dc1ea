using Simulation.Model;

namespace Simulation.Players;

/// <summary>Days as the player has them, which also count on the server.</summary>
public sealed partial class PlayerData
{
    public DateTimeOffset GetCurrentDateTimeOffset() => Timekeeper.CurrentPhysicsStamp.ToDateTimeOffset(UTCOffset);

    public Timestamp GetLastMidnight(Timestamp time) => Timestamp.From(GetStartOfDay(time));
    public Timestamp GetNextMidnight(Timestamp time) => Timestamp.From(GetStartOfDay(time).AddDays(1));

    private DateTimeOffset GetStartOfDay(Timestamp time)
    {
        var moment = time.ToDateTimeOffset(UTCOffset);
        return moment - moment.TimeOfDay;
    }
}
