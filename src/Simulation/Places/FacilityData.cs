/*
 * Runs a factory through building, supply, upgrading and moving. Saved and new factories both pass
 * through the first Create, where the constructor registers them in the sandbox and the steps
 * after it add collider, prices and cached exports. UpgradeStatus decides how the factory behaves:
 * while work is going on it takes goods for its requests, otherwise it takes supplies and offers
 * its exports. The handlers for the player's choices only send events.
 */
using Simulation.Catalog;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Model.Timed;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Sounds;
using Simulation.Vehicles;
using static Simulation.Goals.GoalSystem.HardCoded;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;

namespace Simulation.Places;

/// <summary>A factory, farm or mine.</summary>
public sealed partial class FacilityData : SandboxDataChildFacility
{
    private FacilityData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.FacilityInfos[data.Type];
        Exports = TypeInfo.Production;
        // What it digs or grows never runs out, even if the tables have given it that only since it was saved.
        foreach (var export in Exports)
            if (export.Requirements.Count == 0 && CountInStorage(export) == 0) Storage[export] = MaxStorageCount;
        LevelInfo = FindLevel(TypeInfo.LevelInfos);
        // Data saved without a status gets an empty one, because IsUpgrading and others read it
        // without a null check.
        UpgradeStatus = data.UpgradeStatus ?? new();
        Position = Position with { Y = 0 };
        // TryAdd doesn't throw for an ID that is already there: the dictionary keeps the earlier
        // factory, while the list takes this one as well.
        sandbox.FacilityDictionary.TryAdd(ID, this);
        sandbox.FacilityList.Add(this);
    }

    public Parameters.FacilityInfo TypeInfo { get; }
    public Parameters.FacilityLevelInfo LevelInfo { get; private set; }
    public FacilityUpgradeStatus UpgradeStatus { get; set; }
    public bool IsRelocating { get; private set; }

    /// <summary>Coins that each ingredient and product is worth when a supply booster is priced.</summary>
    public Dictionary<Parameters.TransportableInfo, int> TransportableBasePricesForSupplyBoosterPriceCalculation { get; } = [];

    public bool IsUpgrading => UpgradeStatus.Upgrading;

    public override string TypeName => TypeInfo.Type;
    public override string CommonType => field ??= "Facility/" + TypeName;
    protected override bool TurnsToSnappedRoad => true;
    public override float InstantCostMultiplier => Parameters.Current.FacilityRequestInstantCompleteCostMultiplier;

    /// <summary>
    /// The steps after the constructor rely on what it has set: the prices and the cache are both
    /// worked out from Exports.
    /// </summary>
    public static FacilityData Create(SandboxData sandbox, Serialized data)
    {
        var facility = new FacilityData(sandbox, data);
        facility.AddNewCollider();
        facility.AdvertiseExports();
        facility.CalculateBasePrices();
        foreach (var export in facility.Exports) sandbox.TransportablesInSandboxCache.Add(export);
        return facility;
    }

    /// <summary>Builds a new one.</summary>
    public static FacilityData Create(SandboxData sandbox, FactoryCreationParam data)
    {
        var facility = Create(sandbox, new Serialized(data));
        facility.Open();
        return facility;
    }

    /// <summary>The player has chosen where a new one stands.</summary>
    public static FacilityData? HandlePlace(RoadConnection? roadConnection, Parameters.FacilityInfo facilityInfo, Vector3 position, Quaternion rotation)
    {
        var sandbox = SandboxData.Client!;
        // A new factory starts on level 1, so what it must collect first is the investment for
        // level 2. The building time below comes from the entry of level 1 instead.
        var status = UpgradeUpdateRequirements(sandbox, 2, facilityInfo, null);
        var construction = facilityInfo.GetUpgradeTimeInfo(1).TimeToUpgrade;
        if (construction.IsPositive)
        {
            // IsPlacement tells building from upgrading, so that skipping the timer is priced by
            // the factory's own level and not by the next. If no building time is set, both flags
            // stay as they were and the factory has no timer.
            status.Upgrading = status.IsPlacement = true;
            status.UpgradeTimestamp = Timekeeper.CurrentPhysicsStamp + construction;
        }

        return sandbox.SendEvent.FacilityCreation(PlaceAt(new FactoryCreationParam { Name = facilityInfo.Type, UpgradeStatus = status }, roadConnection, position, rotation));
    }

    /// <summary>The player has chosen where it stands from now on.</summary>
    public static void HandleRelocate(RoadConnection? roadConnection, FacilityData facility, Vector3 position)
    {
        // Read before the event is sent, so that analytics gets the price that held when the
        // player decided.
        var cost = facility.RelocationPrice;
        facility.Sandbox.SendEvent.FacilityRelocation(facility, position, Quaternion.Identity, roadConnection, Buildables.Facility);
        Presenters.Analytics.BuildingMoved(facility, cost);
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Facilities;
    public override ICollider ColliderGetNew() => new Sphere(8.5f, this);
    public override float GetColliderSize() => 6.375f;
    public override bool HasLoadingStation() => true;
    public override void Stash() => throw new NotSupportedException("A factory can't be stored");
    /// <summary>
    /// Outside an upgrade, requests that are still listed are hidden from callers.
    /// </summary>
    public override bool HasRequestOf(Parameters.TransportableInfo transportableInfo) => !IsUpgrading && base.HasRequestOf(transportableInfo);

    public override string GetLocalizedName()
    {
        var term = ObjectParams.Current.FacilityInfos.Find(look => look.Type == TypeInfo.Type)?.LocalizationKey;
        // A missing or empty translation falls back to the general name lookup.
        return Texts.TryTranslate(term) is { Length: > 0 } name ? name : LocalizationHelper.GetLocalizedName(this);
    }

    /// <summary>A factory gives none: what a vehicle brings goes by the room in the storage, which is endless while requests are open.</summary>
    public override TransportableRequest? GetRequest(Parameters.TransportableInfo info) => null;

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        // The type is filled in even when the answer is false: a factory that isn't upgrading
        // reports Supply but is refused as an end node here.
        type = IsUpgrading ? RouteType.RequestFacility : RouteType.Supply;
        return IsUpgrading && Area is { Unlocked: true };
    }

    /// <summary>
    /// The exports are copied into a new list, so a caller that changes it doesn't touch the
    /// production table shared by factories of this type.
    /// </summary>
    public override List<Parameters.TransportableInfo> GetEndTransportables(bool includeExports) =>
        IsUpgrading ? GetWantedTransportables() : includeExports ? [.. Exports] : [];

    /// <param name="transportable">The cargo that it would have to make.</param>
    /// <param name="routes">Supply routes that are there or planned.</param>
    /// <param name="missingIngredients">The ingredients that none of them brings.</param>
    public override bool CanProvideTransportable(
        Parameters.TransportableInfo transportable, List<RouteData> routes, out List<Parameters.TransportableInfo> missingIngredients)
    {
        missingIngredients = [];
        if (!Exports.Contains(transportable)) return false;
        // Cargo with an endless stock needs no ingredients, so routes aren't looked at.
        if (IsInfinite(transportable)) return true;

        // Missing ingredients don't turn the result to false, so callers must read the list too.
        // If the cargo needs A and B, neither is endless and only A has a route to this factory,
        // the result is true and the list holds B.
        foreach (var ingredient in transportable.Requirements.Keys)
            if (!IsIngredientInfinite(ingredient) && !routes.Exists(route => route.Destination == this && route.TransportableInfo == ingredient))
                missingIngredients.Add(ingredient);
        return true;
    }

    /// <summary>
    /// During an upgrade the level's capacity is set aside, so that it can't block goods that the
    /// requests ask for.
    /// </summary>
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) =>
        IsUpgrading ? MaxStorageCount : GetStorageCapacity(Level, addPerkBonus: true);

    /// <summary>Requests count only while work is going on; otherwise everything goes into the storage.</summary>
    public override void TransportablesArrived(TransportableRequest? request, Parameters.TransportableInfo typeInfo, int count, out bool vehicleRemoved)
    {
        // Must come before the base call, which would otherwise credit the request. It also keeps
        // the completion check further down from firing.
        if (!IsUpgrading) request = null;
        // Comes before the check of IsCompleted, so that this delivery can be the one that
        // completes the request.
        base.TransportablesArrived(request, typeInfo, count, out vehicleRemoved);
        Presenters.Sounds.Play(UIAudioTypes.FactoryReceivesGoods);
        if (request is { IsCompleted: true }) SandboxEventProcessor.TrackCompleteFacilityRequest(Sandbox, CommonType, typeInfo.Type);
        Sandbox.Player?.Events.Live?.ProgressTransport(Sandbox, TargetType.Facility, typeInfo, count);
    }

    /// <summary>
    /// A road counts as missing only if there is no connection and the factory isn't snapped to one
    /// either. Problems not listed here give false.
    /// </summary>
    public bool CheckProblem(FactoryProblem problem) => problem switch
    {
        FactoryProblem.MissingRoad => RoadConnections.Count == 0 && !IsSnapped,
        FactoryProblem.DropOff => ProblemDropOff,
        FactoryProblem.PickUp => ProblemPickUp,
        _ => false,
    };

    public override void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        // Stays set while the routes are deleted and the move is made, so code called from there
        // can tell a move from other changes.
        IsRelocating = true;
        // FindAll returns a separate list, so a route can leave Sandbox.Routes while it is being
        // deleted without upsetting the loop.
        foreach (var route in Sandbox.Routes.FindAll(route => route.IsUsingNode(this)))
        {
            LogNoTrace("Deleting", route, "IsRelocating", true);
            route.Delete();
        }
        base.Relocate(position, rotation, road);
        Presenters.Buildings.Moved(this);
        Presenters.Entities.OverlayChanged(this);
        RemoveSurroundings();
        IsRelocating = false;
    }

    public override void Delete()
    {
        // Only logs; the removal below is still carried out in full.
        LogError("TODO: Facility deletion is not supported");
        var sandbox = Sandbox;
        FacilitySupplyBoosterEndTimedEvent.FacilityDeleted(this);
        sandbox.FacilityDictionary.Remove(ID);
        sandbox.FacilityList.Remove(this);
        // The factory must already be out of FacilityList, or it would find itself as a maker and
        // its exports would stay in the cache. If two factories make the same cargo, deleting one
        // keeps it cached.
        foreach (var export in Exports)
            if (!sandbox.FacilityList.Exists(other => other.Exports.Contains(export))) sandbox.TransportablesInSandboxCache.Remove(export);
        base.Delete();
    }
}
