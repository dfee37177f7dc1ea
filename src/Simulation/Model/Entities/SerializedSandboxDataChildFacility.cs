/*
 * Turns a facility into plain values for saving, with cargo named by its type string. The live
 * facility fills it when a world is saved, or an event's parameters when one is built.
 */
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Model.Entities;

public abstract class SerializedSandboxDataChildFacility : SerializedSandboxDataChildNode
{
    public List<TransportableRequest.Serialized> Requests = [];
    public Dictionary<string, int> Storage = [];
    public Dictionary<string, Timestamp> SupplyBoosters = [];
    public List<int> VehicleQueue = [];
    public List<int> VehiclesLoadingUnloading = [];

    protected SerializedSandboxDataChildFacility() { }

    protected SerializedSandboxDataChildFacility(SandboxDataChildFacility data) : base(data)
    {
        foreach (var request in data.Requests) Requests.Add(new(request));
        // Keyed by type, so a second cargo of the same type would overwrite the first count
        // instead of adding to it.
        foreach (var (transportable, count) in data.Storage) Storage[transportable.Type] = count;
        foreach (var (transportable, end) in data.SupplyBoosters) SupplyBoosters[transportable.Type] = end;
        VehicleQueue = data.VehicleQueue;
        VehiclesLoadingUnloading = data.VehicleLoadingUnloadingIDs;
    }

    protected SerializedSandboxDataChildFacility(DataChildFacilityCreationParam data) : base(data)
    {
        // Without a road the list stays empty, and the facility starts unconnected.
        if (data.RoadConnection is not null) RoadConnections.Add(data.RoadConnection);
    }
}
