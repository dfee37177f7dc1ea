/*
 * Ties a warehouse to its category and level, and takes it through building, moving, levelling and
 * deletion. Both Create overloads go through the private constructor, which enters the warehouse
 * in the sandbox's list; the overload for a new one also opens it. HandlePlace and HandleRelocate
 * pass on what the player chose, while Relocate carries out the move. As long as that runs,
 * _isRelocating keeps AvailableExports from offering anything.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Vehicles;
using static Simulation.Goals.GoalSystem.HardCoded;

namespace Simulation.Places;

/// <summary>Keeps goods of one category between those who make them and those who want them.</summary>
public sealed partial class WarehouseData : SandboxDataChildFacility
{
    private bool _isRelocating;

    private WarehouseData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.WarehouseInfos[data.Category];
        // Searches the levels of TypeInfo, which therefore has to be set first.
        LevelInfo = FindLevel(TypeInfo.LevelInfos);
        // The exports depend on the category alone. The level only limits how many of them are
        // offered at once.
        Exports = TypeInfo.Production;
        // Whatever height the record holds is dropped: a warehouse stands at zero.
        Position = Position with { Y = 0 };
        sandbox.Warehouses.Add(this);
    }

    public Parameters.WarehouseInfo TypeInfo { get; }
    public Parameters.WarehouseLevelInfo LevelInfo { get; private set; }

    public override string TypeName => TypeInfo.Category.ToString();
    /// <summary>
    /// Put together at the first call and then kept, which works because TypeInfo is never
    /// replaced.
    /// </summary>
    public override string CommonType => field ??= "WarehouseData/" + TypeName;
    protected override bool TurnsToSnappedRoad => true;

    /// <summary>Coins paid back when it is sold.</summary>
    public int RefundValue => (int)MathF.Round(TypeInfo.LevelInfos.Take(Level).Sum(level => level.Cost) * Parameters.Current.WarehouseSellMultiplier);

    /// <summary>Only an empty warehouse that nobody drives to can be moved.</summary>
    public bool CanRelocate => Storage.Values.All(count => count <= 0) && !Sandbox.Routes.Exists(IsActiveHere);

    public static WarehouseData Create(SandboxData sandbox, Serialized data)
    {
        var warehouse = new WarehouseData(sandbox, data);
        warehouse.AddNewCollider();
        warehouse.RemoveSurroundings();
        return warehouse;
    }

    /// <summary>Builds a new one.</summary>
    public static WarehouseData Create(SandboxData sandbox, WarehouseCreationParam data)
    {
        var warehouse = Create(sandbox, new Serialized(data));
        warehouse.Open();
        return warehouse;
    }

    /// <summary>The player has chosen where a new one stands.</summary>
    public static WarehouseData? HandlePlace(
        RoadConnection? roadConnection, int cost, Vector3 position, Quaternion rotation, Parameters.WarehouseCategory category) =>
        ReportBuilt(SandboxData.Client!.SendEvent.WarehouseCreation(
            PlaceAt(new WarehouseCreationParam { Category = category }, roadConnection, position, rotation)), cost);

    /// <summary>The player has chosen where it stands from now on.</summary>
    public static void HandleRelocate(RoadConnection? roadConnection, WarehouseData warehouse, Vector3 position, Quaternion rotation) =>
        warehouse.SendRelocation(roadConnection, position, rotation, Buildables.Warehouse);

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Buildings;
    /// <summary>
    /// GetColliderSize returns the same 9, so the two have to change together.
    /// </summary>
    public override ICollider ColliderGetNew() => new Sphere(9, this);
    public override float GetColliderSize() => 9;
    public override bool HasLoadingStation() => true;
    public override string GetLocalizedName() => LocalizationHelper.GetLocalizedName(TypeInfo.Category);
    public override void Stash() => throw new NotSupportedException("A warehouse can't be stored");

    /// <summary>
    /// A perk at level 0 counts as none, and so does a missing player or alliance: the plain cost
    /// of the level applies. The perk's LevelInfo is read only above that, hence the exclamation
    /// mark.
    /// </summary>
    public override int RelocationCost() =>
        Sandbox.Player?.Alliance?.Perks.Warehouse is { Level: not 0 } perk
            ? LevelInfo.MoveCost.PlusPercent(perk.LevelInfo!.RelocationCost)
            : LevelInfo.MoveCost;

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.Storage;
        return true;
    }

    /// <summary>
    /// A road is missing only if the warehouse has no connection and isn't snapped to one either. A
    /// value that isn't listed is no problem.
    /// </summary>
    public bool CheckProblem(WarehouseProblem problem) => problem switch
    {
        WarehouseProblem.MissingRoad => RoadConnections.Count == 0 && !IsSnapped,
        WarehouseProblem.DropOff => ProblemDropOff,
        WarehouseProblem.PickUp => ProblemPickUp,
        _ => false,
    };

    /// <summary>
    /// LevelInfo changes only if TryRiseTo calls the function it is given here.
    /// </summary>
    public bool TryLevelUp() => TryRiseTo(LevelInfo.NextLevel, next => LevelInfo = next);

    public override void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        _isRelocating = true;
        // FindAll returns a list of its own, so routes can be deleted during the loop. Routes
        // without vehicles go too, because EndsHere doesn't ask for any.
        foreach (var route in Sandbox.Routes.FindAll(EndsHere))
        {
            LogNoTrace("Deleting", route, "IsRelocating", true);
            // The player's side tells the server of each one.
            if (Sandbox.IsClient) Sandbox.SendEvent.VehicleRouteDelete(route);
            else route.Delete();
        }
        // The routes are gone before the base class moves the building, and the flag falls last. A
        // presenter that asks for the exports in between gets null.
        base.Relocate(position, rotation, road);
        Presenters.Buildings.Moved(this);
        Presenters.Entities.OverlayChanged(this);
        RemoveSurroundings();
        _isRelocating = false;
    }

    public override void Delete()
    {
        // Takes back the entry that the constructor made in the list.
        Sandbox.Warehouses.Remove(this);
        base.Delete();
    }

    protected override void AnnounceLevel()
    {
        base.AnnounceLevel();
        Presenters.Entities.IndicatorsChanged();
    }

    private bool EndsHere(RouteData route) => route.Source == this || route.Destination == this;
    /// <summary>
    /// A route that ends here but has no vehicles isn't active: it neither prevents a move nor
    /// keeps a shelf for its cargo.
    /// </summary>
    private bool IsActiveHere(RouteData route) => route.Vehicles.Count > 0 && EndsHere(route);
}
