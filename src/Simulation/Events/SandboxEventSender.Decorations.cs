/*
 * Tells the other end about decorations that are bought, looked at, placed, moved or stashed.
 * Buying only sends and leaves the building to come later, while PlaceableBuildingCreate builds it
 * here and sends the same parameters. Looking, moving by building data and stashing change local
 * state only when IsClient holds, but send in either case. The overloads that take a finished
 * parameter object are the last step for the simpler ones, which allocate the ID or fill in the
 * fields first.
 */
using Simulation.Goals;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

public sealed partial class SandboxEventSender
{
    /// <summary>The caller has paid and waits.</summary>
    public void PlaceableBuildingBuy(string type) =>
        PlaceableBuildingBuy(new PlaceableBuildingCreationParam { ID = Sandbox.AllocateUniqueNodeID(), Type = type, IsDecoration = true });

    /// <summary>
    /// Sends the data as it is. The ID and the decoration flag, which the overload above fills in,
    /// are the caller's task here.
    /// </summary>
    public void PlaceableBuildingBuy(PlaceableBuildingCreationParam data) => Send(SimulatonDataPacketTypes.PlaceableBuildingBuy, data);

    /// <summary>The player has looked at a new decoration.</summary>
    public void CheckPlaceableBuilding(string type)
    {
        // Only this call depends on IsClient; the goal count and the packet follow on either end.
        if (IsClient) _processor.CheckPlaceableBuilding(type);
        _processor.TrackBuy(GoalSystem.HardCoded.Buildables.Decoration);
        Send(SimulatonDataPacketTypes.CheckNewPlaceableBuilding, new CheckNewBuildingParam { ID = Sandbox.AllocateUniqueNodeID(), Type = type });
    }

    /// <summary>The caller has paid.</summary>
    public PlaceableBuildingData PlaceableBuildingCreate(string type, Vector3 position, Quaternion rotation) => PlaceableBuildingCreate(new()
    {
        ID = Sandbox.AllocateUniqueNodeID(),
        Type = type,
        Position = position,
        Rotation = rotation.EulerAngles,
    });

    /// <summary>A decoration that is not bought.</summary>
    public PlaceableBuildingData PlaceableBuildingCreate(PlaceableBuildingCreationParam param)
    {
        // The building is made from the same object that is sent, so both ends work with one ID,
        // type and place. The ID must be set before this call, as nothing here allocates one.
        var building = PlaceableBuildingData.Create(Sandbox, param);
        _processor.TrackBuy(GoalSystem.HardCoded.Buildables.Decoration);
        Send(SimulatonDataPacketTypes.PlaceableBuildingCreation, param);
        return building;
    }

    /// <summary>The caller has paid.</summary>
    public void PlaceableBuildingRelocation(PlaceableBuildingData data, Vector3 position, Quaternion rotation)
    {
        // Position and angles are the new absolute place, not an offset: moving from x = 3 to x =
        // 5 sends 5.
        var param = new PlaceableBuildingCreationParam { ID = data.ID, Type = data.TypeInfo.Type, Position = position, Rotation = rotation.EulerAngles };
        if (IsClient) _processor.PlaceableBuildingRelocation(param);
        PlaceableBuildingRelocation(param);
    }

    /// <summary>
    /// Moves nothing here. A caller that holds a building and wants it moved on the client uses the
    /// overload above.
    /// </summary>
    public void PlaceableBuildingRelocation(PlaceableBuildingCreationParam param) => Send(SimulatonDataPacketTypes.PlaceableBuildingRelocation, param);

    public void StashBuilding(PlaceableBuildingData placeableBuilding)
    {
        if (IsClient) placeableBuilding.Stash();
        SendID(SimulatonDataPacketTypes.StashBuilding, placeableBuilding);
    }
}
