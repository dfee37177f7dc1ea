using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;
using Simulation.Roads;

namespace Simulation.Places;

/// <summary>A decoration: on the map, or put away.</summary>
public sealed partial class PlaceableBuildingData : SandboxDataChildEntity
{
    private PlaceableBuildingData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.PlaceableBuildingInfos[data.Type];
        IsPlaced = data.IsPlaced;
        IsReward = data.IsReward;
        ClaimedTimestamp = data.ClaimedTimestamp;
        sandbox.PlaceableBuildingList.Add(this);
    }

    /// <summary>When the player got it, by the wall clock.</summary>
    public Timestamp ClaimedTimestamp { get; set; }

    public bool IsPlaced { get; private set; }
    public bool IsReward { get; }
    public Parameters.PlaceableBuildingInfo TypeInfo { get; }

    public static PlaceableBuildingData Create(SandboxData sandbox, Serialized data)
    {
        var building = new PlaceableBuildingData(sandbox, data);
        if (building.IsPlaced) building.Relocate(building.Position, building.Rotation, null);
        return building;
    }

    public static PlaceableBuildingData Create(SandboxData sandbox, PlaceableBuildingCreationParam data) =>
        throw new NotSupportedException("No decoration can be bought yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Buildings;
    public override ICollider ColliderGetNew() => new Sphere(8, this);
    public override int RelocationCost() => TypeInfo.MovingCost;

    /// <summary>A decoration needs no road.</summary>
    public void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        // The index finds it by where it stands, so it goes before it moves.
        Sandbox.Colliders.RemoveCollider(this);
        Position = position;
        Rotation = rotation;
        Collider = ColliderGetNew();
        Sandbox.Colliders.AddCollider(this, ColliderGetLayer());
        IsPlaced = true;
        Presenters.Buildings.Moved(this);
        RemoveSurroundings();
    }

    public override void Stash() => throw new NotSupportedException("No decoration can be put away yet");
    public override void Delete() => throw new NotSupportedException("No decoration can be removed yet");
}
