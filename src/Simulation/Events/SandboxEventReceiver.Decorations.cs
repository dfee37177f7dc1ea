/*
 * Handles placeable buildings as they are bought, checked, created, moved and stashed. Buying and
 * plain creation share the processor's PlaceableBuildingCreate, but only buying makes the server
 * answer and the client report a granted order.
 */
using Simulation.Goals;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    public void PlaceableBuildingBuy(SimulationDataPacket packet)
    {
        var data = packet.GetData<PlaceableBuildingCreationParam>();
        // Comes first, so that a creation that throws is neither confirmed by the server nor
        // reported as granted by the client.
        _processor.PlaceableBuildingCreate(data);
        if (IsClient) Presenters.Orders.Granted(Order.Decoration, data.Type);
        else Sandbox.SendEvent.PlaceableBuildingBuy(data);
    }

    public void CheckNewPlaceableBuilding(SimulationDataPacket packet)
    {
        _processor.CheckPlaceableBuilding(packet.GetData<CheckNewBuildingParam>().Type);
        // Tracked as the purchase of a decoration, whatever the building's type.
        _processor.TrackBuy(GoalSystem.HardCoded.Buildables.Decoration);
    }

    public void PlaceableBuildingCreate(SimulationDataPacket packet) => _processor.PlaceableBuildingCreate(packet.GetData<PlaceableBuildingCreationParam>());

    /// <summary>The client only sends it back, so the server never sends this.</summary>
    public void PlaceableBuildingRelocation(SimulationDataPacket packet)
    {
        var data = packet.GetData<PlaceableBuildingCreationParam>();
        if (IsClient) Sandbox.SendEvent.PlaceableBuildingRelocation(data);
    }

    /// <summary>The client only sends it back, so the server never sends this.</summary>
    public void StashBuilding(SimulationDataPacket packet)
    {
        // The message holds just an ID, while SendEvent takes the building itself, so it must be
        // looked up first.
        var building = Sandbox.PlaceableBuildingList.Require(packet.GetData<IDParam<int>>().ID);
        if (IsClient) Sandbox.SendEvent.StashBuilding(building);
    }
}
