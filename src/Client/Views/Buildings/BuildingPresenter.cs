/*
 * Carries changes of the model over to the views and the interface. The handlers for level,
 * position and yard fetch the building's view and branch on its type, so a building without a view
 * falls through and nothing happens. The views do the work themselves, but the order of the calls
 * is set here, because some steps undo or need what others have done. The class keeps no state:
 * what it decides on comes from the model, the views and the windows that are open.
 */
using Client.EntityDialogs;
using Client.Flows;
using Client.Hud;
using Client.Overlays;
using Client.Shopping;
using Client.Views.Harbour;
using Client.Widgets;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Views.Buildings;

/// <summary>Shows what happens to buildings.</summary>
public sealed class BuildingPresenter : IBuildingPresenter
{
    public void LevelChanged(SandboxDataChildEntity building)
    {
        switch (building.GetClientScript())
        {
            case Facility facility:
                facility.SetLevelInfo();
                // SetLevelInfo ends by clearing the scaffolding, so the true state has to be set
                // again after it.
                facility.SetUnderConstruction(facility.Data.IsUpgrading);
                // The number of platforms depends on the upgrade level, so a new level may need a
                // larger yard.
                facility.UpdateLoadingStation();
                facility.LevelUp();
                break;
            case Warehouse warehouse:
                warehouse.SetLevelInfo();
                break;
            case AllianceOffice office:
                office.SetLevelInfo();
                break;
            case BusStop stop:
                stop.SetLevelInfo();
                break;
            case GasStation station:
                station.SetLevelInfo();
                break;
        }
    }

    public void Moved(SandboxDataChildEntity building)
    {
        switch (building.GetClientScript())
        {
            case Facility facility:
                facility.UpdatePositionRotation();
                break;
            case Warehouse warehouse:
                warehouse.UpdatePositionRotation();
                break;
            case AllianceOffice office:
                office.UpdateObject();
                office.UpdatePositionRotation();
                break;
            case BusStop stop:
                // Besides spawning a missing look, this works out the offset from the road again,
                // since the stop may now lie on a road of another width.
                stop.UpdateObject();
                stop.UpdatePositionRotation();
                break;
            case GasStation station:
                station.UpdateObject();
                station.UpdatePositionRotation();
                break;
            case PlaceableBuilding decoration:
                Place(decoration);
                break;
        }
        // its icons stand in the world, and have to be brought along
        building.GetClientScript()?.RefreshOverlay();
    }

    public void LoadingStationChanged(SandboxDataChildFacility building)
    {
        switch (building.GetClientScript())
        {
            case Facility facility:
                Join(facility);
                break;
            case Warehouse warehouse:
                Join(warehouse);
                break;
            case AllianceOffice office:
                Join(office);
                break;
            case EntityContainer container:
                container.DestroyLoadingStation();
                container.UpdateLoadingStation();
                break;
            // With a road these two keep the rotation they take from their data when moved. Only
            // the loss of the last road is handled here, and they have no yard to remove.
            case BusStop or GasStation when building.RoadConnections.Count == 0:
                building.GetClientScript()!.Object.Rotation = Quaternion.Identity;
                break;
        }
    }

    public void RoadEndSnapped(SandboxDataChildFacility building, Vector3 from)
    {
        // The building faces away from the given point. Dropping the height keeps it upright: from
        // (0, 0, 0) to a building at (3, 5, 4) the direction is (3, 0, 4).
        if (building.GetClientScript() is { } view) view.Object.Forward = (building.Position - from) with { Y = 0 };
    }

    public void RoadEndReleased(SandboxDataChildFacility building) => building.GetClientScript()?.Object.Rotation = Quaternion.Identity;

    public void ConstructionChanged(FacilityData facility)
    {
        facility.ClientScript?.SetUnderConstruction(facility.IsUpgrading);
        // whoever has picked it goes on with what it is now
        if (UIOverlayManager.Current is { } overlays && overlays.Get(facility.ClientScript) is { IsSelected: true }
            && (facility.IsUpgrading || overlays.LastSelectedData.Type == ElementSourceType.FacilityUpgrading))
        {
            // Reached at both ends of an upgrade. At the start IsUpgrading is true; at the end it
            // is false, but the last selection still has the type FacilityUpgrading. In other
            // cases the selection is left alone.
            UIManager.Current?.FacilitySelected(facility, updateSelection: true, skipRoadCheck: true);
        }
    }

    public void WorkOrdered(FacilityData facility) => UIFacilityUpgradeDialog.Current?.Refresh();

    /// <summary>Bought or won, it counts as the newest in the build menu.</summary>
    public void Claimed(PlaceableBuildingData building)
    {
        UIGameShop.Current?.LoopList.DataSource.UpdateTimeStamp(building.TypeInfo.Type, Timekeeper.CurrentPhysicsStamp);
        UIGameShop.Current?.RefreshVisible();
        ResourceUIHandler.Current?.UpdateBuildBadge();
    }

    public void Stashed(PlaceableBuildingData building)
    {
        // The view is hidden and not destroyed, so that Place can show the same one again later.
        if (building.ClientScript is not { } view) return;
        view.SetVisible(false);
        view.UpdatePositionRotation();
        view.RefreshOverlay();
        UIOverlayManager.Current?.Sort();
    }

    /// <summary>
    /// Nothing is paid here: pay runs when the dialog calls back. As closeOnClick is false, the
    /// callback has to hide the dialog itself.
    /// </summary>
    public void ConfirmPayment(EntityContainerData container, Action pay)
    {
        var price = container.RequiredPrice;
        var name = Term.Of(() => LocalizationHelper.InSentence(price.GetLocalizedName()));
        var text = Term.Of("General/SEAPORT_PAY_CURRENCY_INFO_PARAMS_01", name, LocalizationHelper.FormatLong(price.Amount));
        UIManager.GenericDialog.Show("General/RUINED_SEAPORT_NAME", text, Term.Of(() => price.GetButtonText()), () =>
        {
            // at once, or it would be in the way of the message that something is missing
            UIManager.GenericDialog.InstantHide();
            pay();
        }, closeOnClick: false);
    }

    /// <summary>A decoration may have come out of the store.</summary>
    private static void Place(PlaceableBuilding decoration)
    {
        // Read before SetVisible, which would wipe out the difference between a plain move and a
        // return from the store.
        var wasAway = !decoration.IsVisible;
        decoration.SetVisible(true);
        decoration.UpdatePositionRotation();
        if (!wasAway) return;
        // A decoration created while in the store has no look yet, so coming back has to announce
        // it and spawn one. A plain move has stopped above.
        decoration.OnEntitySpawned(decoration.Data.Sandbox);
        decoration.UpdateObject();
    }

    /// <summary>Without a road it stands straight and has no yard.</summary>
    private static void Join<T>(Building<T> view) where T : SandboxDataChildFacility
    {
        // The position comes first, because the place of the yard and the turn of the building are
        // calculated from it.
        view.UpdatePositionRotation();
        if (view.Data.RoadConnections.Count > 0)
        {
            view.UpdateLoadingStation();
            return;
        }
        view.Object.Rotation = Quaternion.Identity;
        // UpdateLoadingStation returns early without a road and would leave the old yard standing,
        // so it is removed here.
        view.DestroyLoadingStation();
    }
}
