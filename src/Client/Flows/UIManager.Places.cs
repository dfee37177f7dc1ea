using Client.Cameras;
using Client.Country;
using Client.Overlays;
using Client.Placement;
using Client.Routes;
using Client.Services.Ads;
using Client.Views;
using Client.Views.Buildings;
using Client.Views.Vehicles;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Rewards;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Flows;

// The answers to a click on a factory, a warehouse or a wreck.
public sealed partial class UIManager
{
    public static void OnEntitySelected(SandboxDataChildNode node)
    {
        NodeIndicatorController.Current?.PlaceSourceIndicator(node.Position);
        NodeIndicatorController.Current?.PlaceDestinationIndicator(node.Position);
    }

    public static void OnEntityDeselected() => NodeIndicatorController.Current?.HideIndicators();

    public void FacilitySelected(FacilityData facility, bool updateSelection = true, bool skipRoadCheck = false)
    {
        CancelRouteSelection();
        if (!skipRoadCheck && TryStartMissingRoad(facility)) return;

        ShowEmptyRouteCreator();
        if (facility.GetClientScript() is { } view) UIOverlayManager.Current?.Select(view, updateSelection: updateSelection);
    }

    public void WarehouseSelected(Warehouse warehouse)
    {
        CancelRouteSelection();
        if (TryStartMissingRoad(warehouse.Data)) return;

        var overlays = UIOverlayManager.Current;
        if (warehouse.Data.Exports is [var only])
        {
            overlays?.TransportableSelected(overlays.Get(warehouse), only, warehouse.Data, ElementSourceType.Warehouse);
            return;
        }
        ShowEmptyRouteCreator();
        overlays?.Select(warehouse);
    }

    public void BrokenVehicleSelected(BrokenVehicle wreck, bool updateSelection = true)
    {
        CancelRouteSelection();
        UIOverlayManager.Current?.Select(wreck, updateSelection: updateSelection);
    }

    /// <summary>A cargo was picked on the map whose maker is being rebuilt: the player may finish that now, or ask for another order.</summary>
    public void DoFacilityUpgrading(
        FacilityData facility, Parameters.TransportableInfo cargo, SandboxDataChildFacility? source, SandboxDataChildFacility? target,
        ElementSourceType newType, ElementSourceType lastType, object? lastSelected) =>
        AskAboutUpgrade(
            facility, Term.Of(static () => $"<sprite=3> {Texts.Translate("General/NAME_CREATOR_REROLL_TEXT")}"), AdManager.Watch, cargo, target);

    /// <summary>The same from the state of a route.</summary>
    public void DoFacilityUpgrading(
        FacilityData facility, Parameters.TransportableInfo cargo, SandboxDataChildFacility? source, SandboxDataChildFacility? target) =>
        AskAboutUpgrade(facility, "General/OK_TEXT", AdManager.ShowRewarded, cargo, source, target);

    /// <summary>A building without a road gets one proposed, where one can be laid.</summary>
    private bool TryStartMissingRoad(SandboxDataChildFacility building)
    {
        if (building.RoadConnections.Count > 0 || PlacementPanel is not { } placement) return false;

        var plan = new AutoBuildRoadPlan(building.Position);
        if (!plan.Check()) return false;

        // the tray would cover the price
        ClearSelectionAndContext();
        placement.StartRoadBuilding(building as FacilityData);
        plan.Place();
        return true;
    }

    /// <summary>Another order is offered only where one of the places has one that could be swapped.</summary>
    private static void AskAboutUpgrade(
        FacilityData facility, Term buttonText, Action<RewardedPlacement, Action> showVideo, Parameters.TransportableInfo cargo,
        params SandboxDataChildFacility?[] places)
    {
        CameraScript.Current?.SetPositionOnNode(facility);
        if (!facility.UpgradeStatus.IsPending && facility.GetIsUpgradeComplete())
        {
            // the green key over it ends the work for nothing, and shows while nothing is picked
            RoutesPanel?.Hide();
            Current?.ClearSelectionAndContext();
            return;
        }

        var price = facility.GetUpgradeTimerInstantCompletePrice();
        var hasOrder = FindOrder(cargo, places) is not null;
        var question = hasOrder ? "General/FACILITY_UPGRADING_DESC_PARAM_0" : "Routes/FINISH_WORK_PARAM_0";
        GenericDialog.Show(
            "General/FACILITY_UPGRADING_TEXT", Term.Of(question, LocalizationHelper.GetLocalizedName(facility)), buttonText,
            ObjectParams.Current.GetSprite("WarningIcon"), Finish, hasOrder ? Reorder : null, price);

        void Finish()
        {
            RoutesPanel?.Hide();
            // While the question stood, the work may have ended, and the price has fallen.
            if (!facility.IsUpgrading) return;

            FacilityUpgradeDialog?.OnInstantPurchaseTapped(facility, facility.GetUpgradeTimerInstantCompletePrice());
        }

        void Reorder()
        {
            GenericDialog.InstantHide();
            RoutesPanel?.Hide();
            UIOverlayManager.Current?.ClearSelection();
            showVideo(RewardedPlacement.RerollRequest, Reroll);
        }

        void Reroll()
        {
            if (FindOrder(cargo, places) is { } order) UIRouteInfoElement.SendReroll(order);
        }
    }

    /// <summary>The first order for the cargo among those of some places that nobody has begun. Only towns can think of another.</summary>
    private static TransportableRequest? FindOrder(Parameters.TransportableInfo cargo, SandboxDataChildFacility?[] places) =>
        places.OfType<CityData>().Select(place => FindRequest(place, cargo))
            .FirstOrDefault(static found => found is { RemainingCount: > 0, IsActive: false });
}
