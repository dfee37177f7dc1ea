/*
 * Ends the waiting time of a trade slot. Creating the event already puts the slot into InDelay,
 * and running it makes the slot Ready.
 */
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Harbour;

/// <summary>A slot may be used again.</summary>
public sealed class TradeDealDelayTimedEvent : SandboxTimedEvent
{
    public TradeDealDelayTimedEvent(SandboxData sandbox, Timestamp stamp, SeaportSlot slot) : base(sandbox, stamp)
    {
        SeaportSlot = slot;
        slot.State = TradeDealStatus.InDelay;
    }

    public SeaportSlot SeaportSlot { get; }

    public override void RunEvent()
    {
        // A slot that has left InDelay in the meantime keeps its state and its event.
        if (SeaportSlot.State == TradeDealStatus.InDelay)
        {
            SeaportSlot.DelayTimedEvent = null;
            SeaportSlot.State = TradeDealStatus.Ready;
        }
        Presenters.Harbour.SeaportChanged();
    }
}
