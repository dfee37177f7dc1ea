/*
 * Carries an entry's profile and points. Rank and tier stay out, since PopulateRanksTiers derives
 * them from the whole list.
 */
using Simulation.Players;

namespace Simulation.LiveEvents;

public partial class EventLeaderboardEntry
{
    public class SerializedWithProfile
    {
        public int Points;
        public ProfileInfo.Serialized Profile = new();

        public SerializedWithProfile() { }
        public SerializedWithProfile(EventLeaderboardEntry entry) => (Profile, Points) = (new(entry.Profile), entry.Points);
    }
}
