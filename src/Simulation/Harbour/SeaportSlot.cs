using Engine.Pictures;
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Harbour;

/// <summary>A place for one trade deal, and for the voyage that a ship makes of it.</summary>
public sealed partial class SeaportSlot
{
    private const string Nowhere = "-";

    public TradeDealDelayTimedEvent? DelayTimedEvent { get; set; }

    /// <summary>This end waits for an answer about the slot.</summary>
    public bool IsPending { get; set; } = true;

    /// <summary>The ship that accepted the deal.</summary>
    public ShipData? Ship { get; set; }

    public TradeDealStatus State { get; set; }

    /// <summary>The deal on offer; none while a ship carries it out.</summary>
    public TradeDeal? TradeDeal { get; set; }

    public bool IsOnVoyage => Ship?.Voyage is not null;
    public bool IsReplaceable => State != TradeDealStatus.InProgress;
    public bool IsRefreshable => State is not (TradeDealStatus.InProgress or TradeDealStatus.InDelay);
    public bool IsOnCooldown => State == TradeDealStatus.InDelay;
    public bool IsAbortable => Ship?.Voyage is { IsStarted: false };
    public bool IsClaimable => Ship?.Voyage is { IsCompleted: true };

    public static SeaportSlot Create(SandboxData sandbox, Serialized data)
    {
        var slot = new SeaportSlot { IsPending = data.IsPending, State = data.State };
        if (data.TradeDeal is not null && TradeDeal.Create(sandbox, data.TradeDeal) is var deal)
        {
            if (deal.IsKnown) slot.TradeDeal = deal;
            else sandbox.LogErrorNoTrace("dropped a trade deal with the unknown city or cargo", data.TradeDeal.TradeCityType, deal.Requests.FirstOrDefault()?.Transportable);
        }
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

    /// <summary>The deal becomes a voyage.</summary>
    public void Accept(SandboxData sandbox, ShipData ship)
    {
        var deal = TradeDeal!;
        Ship = ship;
        ship.CreateRequests(deal);
        ship.CreateVoyage(deal);
        ship.VoyageLog!.LoadingStarted();
        TradeDeal = null;
        // The other end's clock may have been ahead. A wait that is saved with the slot would send the ship home.
        DelayTimedEvent = null;
        State = TradeDealStatus.InProgress;
        ShowChange(ship);
    }

    /// <summary>Only a ship that is back brings anything.</summary>
    public void Claim(SandboxData sandbox)
    {
        if (Ship is not { Voyage: { IsCompleted: true } voyage } ship) return;
        Presenters.Analytics.VoyageClaimed(ship, voyage);
        voyage.ClaimRewards(sandbox);
        Release(sandbox, ship);
    }

    /// <summary>Nothing is gained. The fuel stays on board.</summary>
    public void Abort(SandboxData sandbox)
    {
        if (Ship is { } ship) Release(sandbox, ship);
    }

    public void ForceComplete() => Ship?.ForceCompleteRequests();
    public bool IsTradeDealAcceptable(ShipData? ship) => TradeDeal?.IsAcceptableTo(ship) == true;

    // These show the voyage, or else the deal on offer.
    public string GetLocalizedDestination() => (IsOnVoyage ? Ship!.Voyage!.GetLocalizedDestination() : TradeDeal?.GetLocalizedDestination()) ?? Nowhere;
    public Sprite? GetDestinationSprite() => IsOnVoyage ? Ship!.Voyage!.GetDestinationSprite() : TradeDeal?.GetDestinationSprite();
    public QelTimespan GetDuration(ShipData? ship) =>
        IsOnVoyage ? Ship!.Voyage!.GetRemainingTime(ship ?? Ship) : TradeDeal?.GetDuration(ship) ?? QelTimespan.Zero;
    public int GetFuelRequirement() => IsOnVoyage ? Ship!.Voyage!.FuelRequirement : TradeDeal?.GetFuelRequirement() ?? 0;
    public List<RewardParameters.RewardContainer> GetRewards() => IsOnVoyage ? Ship!.Voyage!.RewardContainers : TradeDeal?.RewardContainers ?? [];

    /// <summary>On a voyage how much is on board, before it how much there must be.</summary>
    public List<(string Cargo, int Count)> GetRequirements() => IsOnVoyage
        ? Ship!.Requests.ConvertAll(request => (request.TransportableInfo.Type, GetCurrentCount(Ship, request)))
        : TradeDeal?.Requests.ConvertAll(request => (request.Transportable, request.TargetCount)) ?? [];

    /// <summary>A delivery may bring more than the ship holds.</summary>
    public static int GetCurrentCount(ShipData ship, Places.TransportableRequest request) =>
        Math.Clamp(request.CurrentCount, 0, ship.StorageCap(request.TransportableInfo));

    private void Release(SandboxData sandbox, ShipData ship)
    {
        ship.Voyage = null;
        ship.Requests.Clear();
        ship.Seaport?.UndockShip(ship, out _);
        State = TradeDealStatus.Finished;
        // The server's next deal is on its way.
        if (sandbox.IsClient) IsPending = true;
        Ship = null;
        ShowChange(ship);
    }

    private static void ShowChange(ShipData ship)
    {
        Presenters.Entities.OverlayChanged(ship, visibility: true);
        Presenters.Harbour.SeaportChanged();
    }
}
