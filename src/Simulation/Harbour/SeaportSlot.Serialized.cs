/*
 * The saved form of a slot. The ship is left out, since TryTakeBack links it again after loading.
 */
namespace Simulation.Harbour;

public sealed partial class SeaportSlot
{
    public sealed class Serialized
    {
        public bool IsPending;
        public TradeDealStatus State;

        /// <summary>When the slot may be used again; 0 when it may already.</summary>
        public Timestamp TimedEventStamp;

        public TradeDeal.Serialized? TradeDeal;

        public Serialized() { }

        public Serialized(SeaportSlot data)
        {
            IsPending = data.IsPending;
            State = data.State;
            // Without a wait this is 0, and SeaportSlot.Create then turns a saved InDelay into
            // Ready.
            TimedEventStamp = data.DelayTimedEvent?.EventStamp ?? default;
            TradeDeal = data.TradeDeal is null ? null : new(data.TradeDeal);
        }
    }
}
