using Simulation.Configuration;
using Simulation.Places;
using Simulation.Sounds;

namespace Simulation.Harbour;

/// <summary>Loading, the voyage, and the way home.</summary>
public sealed partial class ShipData
{
    public Voyage? Voyage { get; set; }

    /// <summary>The log of the current voyage, or of the last one.</summary>
    public VoyageLog? VoyageLog { get; private set; }

    /// <summary>Plays the sound of the arrival, once.</summary>
    public Action? OnShipArrivingSong { get; set; }

    public void CreateRequests(TradeDeal deal)
    {
        Requests.Clear();
        foreach (var request in deal.Requests) Requests.Add(TransportableRequest.Create(this, request));
    }

    public void CreateVoyage(TradeDeal deal)
    {
        Voyage = Voyage.Create(deal, this);
        VoyageLog = new(this);
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    /// <summary>As soon as everything is on board, the ship departs by itself.</summary>
    public override void PhysicsTick(QelTimespan interval)
    {
        base.PhysicsTick(interval);
        if (Voyage is not { IsCompleted: false } voyage) return;
        if (!voyage.IsStarted && !IsFuelRequired && Requests.TrueForAll(request => request.IsCompleted)) Depart(voyage);
        if (!voyage.IsStarted) return;

        var seconds = interval.Seconds * Sandbox.ShipSpeedScaleModifer;
        voyage.Progress(seconds * SpeedMeterPerSec, seconds, Sandbox);
        if (voyage.IsCompleted)
        {
            Presenters.Entities.OverlayChanged(this, visibility: true);
            Presenters.Harbour.SeaportChanged();
        }
        if (Sandbox.IsClient) AnnounceArrival(voyage);
    }

    /// <summary>Makes up for time that has gone by without steps. A ship at sea needs nobody, so it has sailed on.</summary>
    public void SailOn(QelTimespan time)
    {
        for (var left = time.Seconds * Sandbox.ShipSpeedScaleModifer; left > 0 && Voyage is { IsStarted: true, IsCompleted: false } voyage; left--)
        {
            var seconds = Math.Min(left, 1);
            voyage.Progress(seconds * SpeedMeterPerSec, seconds, Sandbox);
        }
    }

    public void ForceCompleteRequests()
    {
        foreach (var request in Requests) request.CurrentCount = request.TargetCount;
    }

    public void ForceCompleteVoyage()
    {
        if (Voyage is null) return;
        ForceCompleteRequests();
        Voyage.IsStarted = true;
        Voyage.TraversedDistance = Voyage.CompleteDistance;
        Voyage.ElapsedLoadTime = Voyage.CompleteLoadTime;
    }

    public void AbortVoyage()
    {
        if (Seaport is { } seaport && seaport.IsShipOnTradeDeal(this, out var slot)) Sandbox.SendEvent.VoyageAbort(seaport.ID, slot);
    }

    public void ClaimVoyage()
    {
        if (Seaport is { } seaport && seaport.IsShipOnTradeDeal(this, out var slot)) Sandbox.SendEvent.VoyageClaimRewards(seaport.ID, slot);
    }

    private void Depart(Voyage voyage)
    {
        voyage.IsStarted = true;
        CurrentFuel -= FuelRequirement;
        voyage.FuelUsed += FuelRequirement;
        VoyageLog?.VoyageStarted();
        VoyageLog?.GenerateMessages();
        OnShipArrivingSong = () => Presenters.Sounds.Play(UIAudioTypes.ShipArrive);
        Presenters.Harbour.ShipDeparting(this);
        Presenters.Sounds.Play(UIAudioTypes.ShipDepart);
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    /// <summary>The ship comes into sight just in time to reach its dock when the voyage ends.</summary>
    private void AnnounceArrival(Voyage voyage)
    {
        var config = Parameters.Current.ShipSimulationConfig;
        var (left, path, margin) = (voyage.GetRemainingTime(this).Seconds, Presenters.Harbour.GetPathTime(this), config.ArrivedBeforeEndVoyageTimeOffset);
        if (voyage.IsArrivingToHomeHarbor && left - margin < path && path < left + margin + 1) Presenters.Harbour.ShipArriving(this);

        // A fast ship covers several metres in a step, so it counts who has passed the spot.
        if (config.ShipArrivedDelayAudio * SpeedMeterPerSec - voyage.RemainingDistance <= -1) return;
        var song = OnShipArrivingSong;
        OnShipArrivingSong = null;
        song?.Invoke();
    }

    /// <summary>Back to its dock and its slot. If one of them or the destination is gone, the voyage is off.</summary>
    private void ResumeVoyage(Serialized data)
    {
        var voyage = Voyage.Create(data.Voyage!);
        var seaport = Sandbox.Seaports.Find(seaport => seaport.ID == data.SeaportID);
        if (voyage.TradeCity is null || seaport is null || !seaport.TryTakeBack(this, data.SeaportIndex, data.TradeSlotIndex))
        {
            LogErrorNoTrace("gave up its voyage to", data.Voyage!.TradeCityType);
            Requests.Clear();
            ClearRoads(recalculate: false);
            return;
        }

        Seaport = seaport;
        Voyage = voyage;
        if (data.VoyageLog is not null) VoyageLog = new(data.VoyageLog, this);
    }
}
