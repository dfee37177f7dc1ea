/*
 * The plain form of a player's events and tickets. All holds the records themselves, while the
 * live event is given only by its ID.
 */
namespace Simulation.LiveEvents;

public partial class PlayerEventsData
{
    public class Serialized
    {
        private const int NoEvent = -1;

        public List<EventData.Serialized>? All;
        /// <summary>
        /// Starts as -1, so a record that lacks this field reads as having no live event, not as
        /// one with ID 0.
        /// </summary>
        public int Live = NoEvent;
        public int Tickets;

        public Serialized() { }

        /// <summary>The record of a player who never took part.</summary>
        public Serialized(int tickets) => Tickets = tickets;

        public Serialized(PlayerEventsData data)
        {
            All = data.All.ConvertAll(played => new EventData.Serialized(played));
            Live = data.Live?.Info.ID ?? NoEvent;
            Tickets = data.Tickets;
        }
    }
}
