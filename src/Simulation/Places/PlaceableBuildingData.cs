using Simulation.Catalog;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;
using Simulation.Protocol.Payloads.Places;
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

    /// <summary>The player got a new one.</summary>
    public static PlaceableBuildingData Create(SandboxData sandbox, PlaceableBuildingCreationParam data)
    {
        var building = Create(sandbox, new Serialized(data));
        Presenters.Entities.Created(building, withOverlay: true);
        return building;
    }

    /// <summary>The player has chosen where a new one stands.</summary>
    public static PlaceableBuildingData? HandlePlace(string type, int cost, Vector3 position, Quaternion rotation)
    {
        var building = SandboxData.Client!.SendEvent.PlaceableBuildingCreate(type, position, rotation);
        if (building is not null) Presenters.Analytics.BuildingCreated(building, cost);
        return building;
    }

    /// <summary>The player has chosen where it stands from now on.</summary>
    public static void HandleRelocate(PlaceableBuildingData building, Vector3 position, Quaternion rotation)
    {
        building.Sandbox.SendEvent.PlaceableBuildingRelocation(building, position, rotation);
        Presenters.Analytics.BuildingMoved(building, Price.NewCoinPrice(building.RelocationCost()));
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Buildings;
    public override ICollider ColliderGetNew() => new Sphere(8, this);
    public override int RelocationCost() => TypeInfo.MovingCost;

    public override string GetLocalizedName() =>
        ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == TypeInfo.Type) is { } look
            ? LocalizationHelper.GetLocalizedName(look)
            : LocalizedTerms.General.TYPE_NAME_COSMETIC_BUILDING;

    /// <summary>A decoration needs no road.</summary>
    public void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        // The index finds it by where it stands, so it goes before it moves.
        Sandbox.Colliders.RemoveCollider(this);
        Position = position;
        Rotation = rotation;
        AddNewCollider();
        IsPlaced = true;
        Presenters.Buildings.Moved(this);
        RemoveSurroundings();
    }

    /// <summary>Puts it into the store. Others may build where it stood.</summary>
    public override void Stash()
    {
        Sandbox.Colliders.RemoveCollider(this);
        Position = Vector3.Zero;
        Rotation = Quaternion.Identity;
        IsPlaced = false;
        Presenters.Buildings.Stashed(this);
    }

    public override void Delete()
    {
        Sandbox.Colliders.RemoveCollider(this);
        Sandbox.PlaceableBuildingList.Remove(this);
        base.Delete();
    }
}
