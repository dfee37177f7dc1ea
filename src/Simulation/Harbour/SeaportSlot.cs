using Simulation.Model;

namespace Simulation.Harbour;

/// <summary>A place for one trade deal, and for the voyage that a ship makes of it.</summary>
public sealed partial class SeaportSlot
{
    public TradeDealDelayTimedEvent? DelayTimedEvent { get; set; }

    /// <summary>This end waits for an answer about the slot.</summary>
    public bool IsPending { get; set; } = true;

    /// <summary>Who accepted the deal.</summary>
    public ShipData? Ship { get; set; }

    public TradeDealStatus State { get; set; }

    /// <summary>What is on offer; none while a ship carries it out.</summary>
    public TradeDeal? TradeDeal { get; set; }

    public bool IsOnVoyage => Ship?.Voyage is not null;
    public bool IsReplaceable => State != TradeDealStatus.InProgress;
    public bool IsRefreshable => State is not (TradeDealStatus.InProgress or TradeDealStatus.InDelay);
    public bool IsOnCooldown => State == TradeDealStatus.InDelay;
    public bool IsAbortable => Ship?.Voyage is { IsStarted: false };
    public bool IsClaimable => Ship?.Voyage is { IsCompleted: true };

    public static SeaportSlot Create(SandboxData sandbox, Serialized data)
    {
        var slot = new SeaportSlot
        {
            IsPending = data.IsPending,
            State = data.State,
            TradeDeal = data.TradeDeal is null ? null : TradeDeal.Create(sandbox, data.TradeDeal),
        };
        if (data.TimedEventStamp > Timekeeper.CurrentPhysicsStamp)
        {
            slot.DelayTimedEvent = new(sandbox, data.TimedEventStamp, slot);
            sandbox.TimedEvents.Add(slot.DelayTimedEvent);
        }
        else if (slot.State == TradeDealStatus.InDelay)
        {
            slot.State = TradeDealStatus.Ready;
        }
        return slot;
    }

    public void Accept(SandboxData sandbox, ShipData ship) => throw new NotSupportedException("No ship can sail yet");
    public void Claim(SandboxData sandbox) => throw new NotSupportedException("No ship can sail yet");
    public void Abort(SandboxData sandbox) => throw new NotSupportedException("No ship can sail yet");
    public void ForceComplete() => throw new NotSupportedException("No ship can sail yet");
    public bool IsTradeDealAcceptable(ShipData? ship) => TradeDeal?.IsAcceptableTo(ship) == true;
}
