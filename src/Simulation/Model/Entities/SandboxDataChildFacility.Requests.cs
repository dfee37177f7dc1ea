using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Simulation.Model.Entities;

public abstract partial class SandboxDataChildFacility
{
    /// <summary>Cargo is delivered, into a request or into the storage.</summary>
    /// <param name="request">The order that it fills, if any.</param>
    /// <param name="typeInfo">The cargo.</param>
    /// <param name="count">Units.</param>
    /// <param name="vehicleRemoved">The request is complete, and every vehicle that served it went to the garage.</param>
    public virtual void TransportablesArrived(TransportableRequest? request, Parameters.TransportableInfo typeInfo, int count, out bool vehicleRemoved)
    {
        vehicleRemoved = false;
        if (request is null)
        {
            AddToStorage(typeInfo, count);
        }
        else
        {
            request.Fill(count);
            if (request.IsCompleted)
            {
                FinishRoutes(typeInfo);
                vehicleRemoved = true;
            }
        }

        Sandbox.Player?.CompanyValue.TransportablesArrived(typeInfo, count);
        // Deliveries are frequent, and only a contract wants to hear of them.
        if (Sandbox.ContractSlots.Exists(static slot => slot.IgContract is not null))
            ContractManager.IncreaseContractProgress(Sandbox, new Transport(count, typeInfo.Type, this));
        Presenters.Entities.OverlayChanged(this, visibility: true);
        Presenters.Routes.DeliveriesChanged();
    }

    /// <summary>Takes a finished request off the place. The kinds add what it pays.</summary>
    /// <param name="request">The request.</param>
    /// <param name="collectAll">One of many that are collected together; the screens are brought up to date after the last one.</param>
    public virtual void CollectRequest(TransportableRequest request, bool collectAll)
    {
        request.IsCollected = true;
        if (request.TransportableInfo.Type == HardCodedTransportableType.Commoner) Sandbox.PassengerRequestCounter--;

        foreach (var route in RoutesInto(request.TransportableInfo))
        {
            route.Delete();
            Presenters.Routes.EndsChanged(route);
        }
        if (collectAll) return;
        Presenters.Entities.OverlayChanged(this, visibility: true);
        Presenters.Routes.ListChanged();
    }

    /// <summary>Delivers what a request still lacks, all at once.</summary>
    public virtual void InstantCompletionPurchase(TransportableRequest request)
    {
        request.IsActive = true;
        TransportablesArrived(request, request.TransportableInfo, request.RemainingCount, out _);
    }

    /// <summary>The player finishes a request for notes.</summary>
    public bool TryPurchaseRequestInstantComplete(TransportableRequest request)
    {
        var price = request.GetInstantCompletePrice(InstantCostMultiplier);
        if (Sandbox.Player?.TryPayNotes(price, "") != true) return false;

        foreach (var route in Sandbox.Routes)
            if (route.Request == request) route.ClearVehicles();
        Presenters.Analytics.RequestInstantlyCompleted(this, request, price);
        InstantCompletionPurchase(request);
        Sandbox.SendEvent.FacilityRequestInstantComplete(new RequestParam { ID = ID, Transportable = request.TransportableInfo.Type });
        Presenters.Entities.OverlayChanged(this);
        Presenters.Sounds.Play(UIAudioTypes.PurchaseInstaComplete);
        return true;
    }

    /// <summary>Whether the cargo is asked for, made or needed here.</summary>
    public bool TransportableRelated(string typeString)
    {
        foreach (var request in Requests)
            if (request.TransportableInfo.Type == typeString) return true;
        foreach (var export in Exports)
            if (export.Type == typeString || export.RequirementsAsStrings.ContainsKey(typeString)) return true;
        return false;
    }

    private void FinishRoutes(Parameters.TransportableInfo typeInfo)
    {
        var routes = RoutesInto(typeInfo);
        foreach (var route in routes)
        {
            route.ClearVehicles();
            Presenters.Routes.EndsChanged(route);
        }
        if (Sandbox.IsClient) RouteData.RaiseRouteFinalized(routes);
    }

    private List<RouteData> RoutesInto(Parameters.TransportableInfo typeInfo) =>
        Sandbox.Routes.FindAll(route => route.Destination == this && route.TransportableInfo == typeInfo);
}
