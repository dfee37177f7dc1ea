/*
 * The plain form of an event record, in which the event and the league are reduced to their IDs
 * and the week to its start. The constructor fills it from live data; EventData.Deserialize goes
 * the other way and drops records whose event ID is no longer known.
 */
namespace Simulation.LiveEvents;

public partial class EventData
{
    public class Serialized
    {
        public int ID;
        public bool IsSeen;
        /// <summary>
        /// Counted from 1. Loading clamps it to the leagues that the event has, so 0 becomes 1.
        /// </summary>
        public int League;
        public int Points;
        /// <summary>
        /// Null loads as an empty list, which is then filled with zeros up to the length of the
        /// shop.
        /// </summary>
        public List<int>? ShopPurchased;
        public List<bool>? TargetsCollected;
        public Timestamp TicketAdLastWatched;
        public int TicketAdsWatched;
        public int TicketsPurchased;
        public int TierCollectable;

        /// <summary>Its start.</summary>
        public Timestamp Week;

        public Serialized() { }

        public Serialized(EventData data)
        {
            ID = data.Info.ID;
            IsSeen = data.IsSeen;
            League = data.LeagueInfo.ID;
            Points = data.Points;
            // This list and the next are shared with the live data, not copied, so later changes
            // there show here too.
            ShopPurchased = data.ShopPurchased;
            TargetsCollected = data.TargetsCollected;
            TicketAdLastWatched = data.TicketAdLastWatched;
            TicketAdsWatched = data.TicketAdsWatched;
            TicketsPurchased = data.TicketsPurchased;
            TierCollectable = data.TierCollectable;
            Week = data.Week.Start;
        }
    }
}
