using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

/// <summary>Requests of towns and others. Which town asks for what is the server's decision.</summary>
public sealed partial class SandboxEventSender
{
    public void CityRequestCreation(CityData city, Parameters.TransportableInfo transportableInfo, RequestLength length, int count) =>
        Send(SimulatonDataPacketTypes.CityRequestCreation, new RequestCreationParam { ID = city.ID, Transportable = transportableInfo.Type, Length = length, Count = count });

    public void CollectAllRequests(List<CityData> data)
    {
        if (IsClient) _processor.CollectAllRequests(data);
        Send(SimulatonDataPacketTypes.CollectAllRequests, new IDListParam<int> { IDs = data.ConvertAll(static city => city.ID) });
    }

    public void FacilityRequestCollection(TransportableRequest request)
    {
        // Collecting leaves an empty request behind, but not this object.
        var (facility, cargo) = (request.Facility, request.TransportableInfo.Type);
        if (IsClient)
        {
            facility.CollectRequest(request, false);
            Presenters.Entities.OverlayChanged(facility, visibility: true);
            Presenters.Account.RequestCollected(request.Length);
        }
        Send(SimulatonDataPacketTypes.FacilityRequestCollection, new IDTypeParam { ID = facility.ID, Type = cargo });
    }

    /// <summary>The place has taken the notes and completed the request.</summary>
    public void FacilityRequestInstantComplete(RequestParam data)
    {
        _processor.TrackTaskAction(GoalSystem.HardCoded.Actions.RequestInstantComplete);
        Send(SimulatonDataPacketTypes.FacilityRequestInstantComplete, data);
    }

    /// <summary>Another request for a slot, for watching an advertisement.</summary>
    public void RerollRequest(RequestCreationRequestParam data) => Send(SimulatonDataPacketTypes.RerollRequest, data);

    /// <summary>A request for an empty slot, while the player has no limit to them.</summary>
    public void ReplenishRequest(RequestCreationRequestParam data) => Send(SimulatonDataPacketTypes.ReplenishRequest, data);

    /// <summary>Requests for all empty slots of a town. The caller has paid, and may wait.</summary>
    public void CityRequestRefreshAll(RequestCreationRequestParam data)
    {
        if (IsClient) Presenters.Routes.ListChanged();
        Send(SimulatonDataPacketTypes.CityRequestRefreshAll, data);
    }

    public void SandboxRequestGenerationState(bool isOn)
    {
        Sandbox.StopRequestGeneration = !isOn;
        Send(SimulatonDataPacketTypes.SandboxRequestGenerationState, new IsOnParam { IsOn = isOn });
    }

    public void CityExperienceCheat(CityData city, int amount) =>
        Send(SimulatonDataPacketTypes.CityExperienceCheat, new IDAmountParam { ID = city.ID, Amount = amount });
}
