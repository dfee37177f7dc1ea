using Simulation.Players;

namespace Simulation.LiveEvents;

public partial class EventLeaderboardEntry
{
    public class SerializedWithProfile
    {
        public int Points;
        public ProfileInfo.Serialized Profile = new();
    }
}
