using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Events;
using Simulation.Sounds;
using static Simulation.Configuration.Parameters.AllianceProjectTaskType;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;

namespace Simulation.Places;

/// <summary>
/// What a town asks for. It has a slot for each length, as many as its level allows; a slot that nothing was put into, or
/// whose request was collected, holds a request for nothing. The server decides what comes next.
/// </summary>
public sealed partial class CityData
{
    /// <summary>One of this length is complete, and its reward waits.</summary>
    public bool HasValidRequest(RequestLength length)
    {
        foreach (var request in Requests)
            if (request.Length == length && request.UnClaimed) return true;
        return false;
    }

    /// <summary>True while there is room for one more that nobody serves yet.</summary>
    public bool HasEnoughRequests()
    {
        var waiting = 0;
        foreach (var request in Requests)
            if (!request.IsNone && !request.IsActive) waiting++;
        return waiting < LevelInfo.ConcurrentRequests;
    }

    /// <summary>Puts a request into the slot of its length.</summary>
    public void CreateRequest(Parameters.TransportableInfo transportable, RequestLength length, int count)
    {
        var request = new TransportableRequest { Facility = this, TransportableInfo = transportable, Length = length, TargetCount = count };
        var slot = Requests.FindIndex(other => other.Length == length);
        if (slot < 0)
        {
            Requests.Add(request);
        }
        else
        {
            if (IsForPassengers(Requests[slot]) && !Requests[slot].IsCollected) Sandbox.PassengerRequestCounter--;
            Requests[slot] = request;
        }
        if (IsForPassengers(request)) Sandbox.PassengerRequestCounter++;
        SendHomeWhatNobodyWants();
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    public override void PhysicsTick(QelTimespan interval)
    {
        DropRepeatedLengths();
        base.PhysicsTick(interval);
    }

    public override void AddEmptyRequests()
    {
        while (Requests.Count < LevelInfo.ConcurrentRequests) Requests.Add(NewPlaceholder(Requests.Count, targetCount: 1));
    }

    /// <summary>The town pays a little for every delivery, and the rest when the request is collected.</summary>
    public override void TransportablesArrived(TransportableRequest? request, Parameters.TransportableInfo typeInfo, int count, out bool vehicleRemoved)
    {
        vehicleRemoved = false;
        if (request is null)
        {
            LogError("TransportablesArrived request null");
            return;
        }

        if (Sandbox.Player is { } player) player.Coins += request.GetPassiveSCValue(count);
        base.TransportablesArrived(request, typeInfo, count, out vehicleRemoved);
        var liveEvent = Sandbox.Player?.Events.Live;
        liveEvent?.ProgressTransport(Sandbox, TargetType.City, typeInfo, count);
        Presenters.Sounds.Play(request.IsCompleted ? UIAudioTypes.CityRequestCompleted : UIAudioTypes.CityReceivesGoods);
        if (!request.IsCompleted) return;

        ProgressAllianceTasks(request);
        ContractManager.IncreaseContractProgress(Sandbox, new CompleteRequest(request.Length, this));
        liveEvent?.ProgressRequestComplete(Sandbox, request.Length);
        SandboxEventProcessor.TrackCompleteCityRequest(Sandbox, request.Length, CommonType, request.TransportableInfo.Type);
    }

    /// <summary>Pays for a request and empties its slot.</summary>
    /// <param name="request">The order, which may lack something: then it counts for the alliance only now.</param>
    /// <param name="collectAll">The caller pays.</param>
    public override void CollectRequest(TransportableRequest request, bool collectAll)
    {
        // A level that it brings would change what it is worth.
        var (coins, cityXP, playerXP) = (request.GetSCValue(), request.XPValueForCity(), request.XPValueForPlayer());
        base.CollectRequest(request, collectAll);
        if (!collectAll)
        {
            Pay(request, coins, cityXP, playerXP);
            if (request.CurrentCount < request.TargetCount) ProgressAllianceTasks(request);
        }
        CreateRequest(HardCodedTransportable.NoTransportable, request.Length, 0);
    }

    private static bool IsForPassengers(TransportableRequest request) => request.TransportableInfo.Type == HardCodedTransportableType.Commoner;

    /// <summary>Here the loads would be lost. The places that they come from take them back.</summary>
    private void SendHomeWhatNobodyWants()
    {
        foreach (var route in Sandbox.Routes)
            if (route.Destination == this && route.Request is null) route.ClearVehicles();
    }

    private void Pay(TransportableRequest request, int coins, int cityXP, int playerXP)
    {
        if (Sandbox.Player is not { } player) return;
        player.Score += coins;
        LogNoTrace("CollectRequest", request.TransportableInfo.Type, "for", coins, "coins, player has", player.Coins + coins);

        // Where somebody watches, the reward flies to its counters first.
        if (Presenters.Cities.ShowReward(this, request)) return;
        Experience += cityXP;
        player.Coins += coins;
        player.Experience += playerXP;
    }

    private void ProgressAllianceTasks(TransportableRequest request)
    {
        switch (IsForPassengers(request), request.Length)
        {
            case (true, RequestLength.Medium):
                Progress(MediumPassengerRequests);
                Progress(MediumCityRequests);
                break;
            case (true, RequestLength.Large):
                Progress(LargePassengerRequests);
                Progress(LargeCityRequests);
                break;
            case (false, RequestLength.Small): Progress(SmallCityRequests); break;
            case (false, RequestLength.Medium): Progress(MediumCityRequests); break;
            case (false, RequestLength.Large): Progress(LargeCityRequests); break;
        }

        void Progress(Parameters.AllianceProjectTaskType type) => AllianceEventHandling.TryIncreaseTaskProgress(Sandbox, type, 1);
    }

    /// <summary>Keeps the slots of the town's level. Where one repeats a length, the first step sorts it out.</summary>
    private void FillSlots()
    {
        var slots = LevelInfo.ConcurrentRequests;
        if (Requests.Count >= slots) return;
        for (var i = 0; i < slots; i++)
            if (i >= Requests.Count - 1) Requests.Add(NewPlaceholder(i, targetCount: 0));
    }

    /// <summary>The first request of each length stays.</summary>
    private void DropRepeatedLengths()
    {
        for (var i = 0; i < Requests.Count - 1; i++)
            for (var j = Requests.Count - 1; j > i; j--)
                if (Requests[j].Length == Requests[i].Length) Requests.RemoveAt(j);
    }

    private TransportableRequest NewPlaceholder(int slot, int targetCount) => new()
    {
        Facility = this,
        Length = slot switch { 0 => RequestLength.Small, 1 => RequestLength.Medium, _ => RequestLength.Large },
        TargetCount = targetCount,
    };
}
