/*
 * Handles packets about requests for cargo at towns and facilities, on both ends. Objects are
 * looked up by the ID in the payload, changed directly or through _processor, and then one side
 * does its own part: the client refreshes presenters, the server charges notes or sends the result
 * on. Two handlers merely read their payload, so that a malformed packet is still noticed.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    public void CityRequestCreation(SimulationDataPacket packet)
    {
        var data = packet.GetData<RequestCreationParam>();
        var city = Sandbox.Cities.Require(data.ID);
        // An unknown cargo type falls back to NoTransportable, and that substitute is also what
        // the server sends on below.
        var cargo = Parameters.Current.TransportableInfos.GetValueOrDefault(data.Transportable) ?? HardCodedTransportable.NoTransportable;
        city.CreateRequest(cargo, data.Length, data.Count);
        // Both ends have created the request by now. The client refreshes its list, while the
        // server passes the same cargo, length and count to the sender.
        if (IsClient) Presenters.Routes.ListChanged();
        else Sandbox.SendEvent.CityRequestCreation(city, cargo, data.Length, data.Count);
    }

    /// <summary>A town that this world doesn't hold keeps nobody from collecting in the others.</summary>
    public void CollectAllRequests(SimulationDataPacket packet)
    {
        // Known towns are gathered first and handed over in one call. For IDs 1, 2 and 9 with no
        // town 9, an error is logged for 9, and towns 1 and 2 are collected. If none is known, the
        // processor gets an empty list.
        List<CityData> cities = [];
        foreach (var id in packet.GetData<IDListParam<int>>().IDs)
        {
            if (Sandbox.Cities.Find(city => city.ID == id) is { } city) cities.Add(city);
            else LogErrorNoTrace("can't collect in a town that doesn't exist", id);
        }
        _processor.CollectAllRequests(cities);
    }

    public void FacilityRequestCollection(SimulationDataPacket packet) => Read<IDTypeParam>(packet);

    public void FacilityRequestInstantComplete(SimulationDataPacket packet)
    {
        var data = packet.GetData<RequestParam>();
        var facility = Sandbox.DataChildFacilityDictionary.Require(data.ID);
        // Facility and request are both resolved before anything changes, so a packet for a cargo
        // that isn't asked for ends in an exception with no notes spent.
        var request = facility.Requests.Find(request => request.TransportableInfo.Type == data.Transportable)
            ?? throw new ArgumentException($"{facility} asks for no {data.Transportable}");
        // The missing load makes the price, so it is worked out first.
        var notes = request.GetInstantCompletePrice(facility.InstantCostMultiplier);
        facility.InstantCompletionPurchase(request);
        _processor.TrackTaskAction(GoalSystem.HardCoded.Actions.RequestInstantComplete);
        // The client applies the completion too, but the price worked out above is taken from the
        // player on the server alone.
        if (!IsClient) Player.Notes -= notes;
    }

    public void RerollRequest(SimulationDataPacket packet)
    {
        if (IsClient) Presenters.Routes.ListChanged();
    }

    public void ReplenishRequest(SimulationDataPacket packet) => Read<RequestCreationRequestParam>(packet);

    public void CityRequestRefreshAll(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        // The order counts as granted if the refresh had a price in notes; with a price of 0 the
        // list is just redrawn.
        if (packet.GetData<RequestCreationRequestParam>().NotesPrice > 0) Presenters.Orders.Granted(Order.CityRequests);
        Presenters.Routes.ListChanged();
    }

    /// <summary>
    /// The packet says whether generation is on, the field whether it is stopped, so the value is
    /// inverted: IsOn true gives StopRequestGeneration false.
    /// </summary>
    public void SandboxRequestGenerationState(SimulationDataPacket packet) => Sandbox.StopRequestGeneration = !packet.GetData<IsOnParam>().IsOn;

    public void CityExperienceCheat(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDAmountParam>();
        Sandbox.Cities.Require(data.ID).Experience += data.Amount;
    }
}
