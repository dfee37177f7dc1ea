using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

/// <summary>Work on factories, and decorations.</summary>
public sealed partial class SandboxEventProcessor
{
    public void FacilityUpgradeStart(FacilityData facility) => SetUpgrading(facility, true);
    public void FacilityUpgradeStop(FacilityData facility) => SetUpgrading(facility, false);

    /// <summary>Coins for the next level of a factory.</summary>
    public void FacilityUpgradeInvestment(FacilityData facility, int cost)
    {
        var status = facility.UpgradeStatus;
        if (!status.Upgrading)
        {
            Sandbox.Log("Can't do investment, facility is not upgrading", facility);
            return;
        }
        if (facility.UpgradeRequiredAssetsInvested())
        {
            Sandbox.Log("Already invested!", facility);
            return;
        }
        if (status.RequiredCost < cost)
            Sandbox.Log("Over-invested", cost, "in", facility, "when required upgrade investment was only", status.RequiredCost, "coins");
        status.RequiredCost = Math.Max(0, status.RequiredCost - cost);
    }

    /// <summary>The first construction is over.</summary>
    public void FacilityBuildCompleted(FacilityData facility)
    {
        InstallNextRequirements(facility);
        FacilityUpgradeStop(facility);
        Presenters.Buildings.LevelChanged(facility);
    }

    /// <summary>An upgrade is over: the factory works on its new level.</summary>
    public void FacilityUpgradeComplete(FacilityData facility)
    {
        facility.TryLevelUp();
        InstallNextRequirements(facility);
        facility.UpgradeStatus.UpgradeTimestamp = default;
        FacilityUpgradeStop(facility);
    }

    public PlaceableBuildingData PlaceableBuildingCreate(PlaceableBuildingCreationParam data)
    {
        var building = PlaceableBuildingData.Create(Sandbox, data);
        building.ClaimedTimestamp = Timestamp.Now;
        TrackBuy(GoalSystem.HardCoded.Buildables.Decoration);
        Presenters.Buildings.Claimed(building);
        return building;
    }

    public void PlaceableBuildingRelocation(PlaceableBuildingCreationParam data)
    {
        var building = Sandbox.PlaceableBuildingList.Require(data.ID);
        building.Relocate(data.Position, Quaternion.Euler(data.Rotation), null);
        TrackMove(GoalSystem.HardCoded.Buildables.Decoration);
        Presenters.Entities.OverlayChanged(building);
        Presenters.Entities.OverlaysMoved();
    }

    /// <summary>The price and the duration of a booster for an ingredient or product of a factory.</summary>
    public static (int Notes, QelTimespan Duration) GetSupplyBooster(
        SimulatonDataPacketTypes purchase, FacilityData facility, Parameters.TransportableInfo transportable) =>
        purchase switch
        {
            SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseLong =>
                (facility.GetSupplyBoosterPriceLong(transportable), Parameters.Current.FacilitySupplyBoosterDurationLong),
            SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseMedium =>
                (facility.GetSupplyBoosterPriceMedium(transportable), Parameters.Current.FacilitySupplyBoosterDurationMedium),
            SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseShort =>
                (facility.GetSupplyBoosterPriceShort(transportable), Parameters.Current.FacilitySupplyBoosterDurationShort),
            _ => throw new ArgumentOutOfRangeException(nameof(purchase), purchase, "supplies nothing"),
        };

    /// <summary>The player has taken one out of the menu: the first that is in store, though an older one may stand on the map.</summary>
    public void CheckPlaceableBuilding(string type)
    {
        var owned = Sandbox.PlaceableBuildingList.FindAll(building => building.TypeInfo.Type == type);
        (owned.Find(building => !building.IsPlaced) ?? owned.FirstOrDefault())?.IsChecked = true;
    }

    /// <summary>Gives up everything of one kind of cargo, with the routes that bring or fetch it.</summary>
    public void WarehouseClear(WarehouseData warehouse, Parameters.TransportableInfo transportable)
    {
        foreach (var route in Sandbox.Routes.FindAll(route => route.TransportableInfo == transportable && (route.Source == warehouse || route.Destination == warehouse)))
        {
            route.Delete();
            Presenters.Routes.EndsChanged(route);
        }
        warehouse.ClearTransportableFromStorage(transportable);
    }

    /// <summary>The player has seen all the places for new buildings that a card of the shop announced.</summary>
    public void BuildingCheck(SimulatonDataPacketTypes type, CheckBuildingParam data) =>
        Sandbox.SetTagProductNotificationValue(GetCheckKey(type, data), data.CurrentLimit);

    /// <summary>Each kind of warehouse has a card of its own.</summary>
    public static string GetCheckKey(SimulatonDataPacketTypes type, CheckBuildingParam data) =>
        type == SimulatonDataPacketTypes.WarehouseChecked ? type + data.WarehouseID : type.ToString();

    /// <summary>Nobody drives to or from a factory across the begin or the end of the work: it wants and gives other goods then.</summary>
    private void SetUpgrading(FacilityData facility, bool isUpgrading)
    {
        facility.UpgradeStatus.Upgrading = isUpgrading;
        Presenters.Buildings.ConstructionChanged(facility);
        Presenters.Entities.OverlayChanged(facility, visibility: true);
        foreach (var route in Sandbox.Routes.FindAll(route => route.Source == facility || route.Destination == facility))
        {
            route.Delete();
            SandboxEventSender.OverlayUpdateRoute(route);
        }
    }

    private void InstallNextRequirements(FacilityData facility)
    {
        var status = FacilityData.UpgradeUpdateRequirements(Sandbox, facility);
        status.IsPending = status.IsPlacement = status.Upgrading = false;
        facility.UpgradeStatus = status;
    }
}
