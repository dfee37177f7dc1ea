/*
 * Carries out in the scene what the simulation reports about its entities. Creation is left to
 * CreateClient in EntityViews, while Deleting looks up the view, unregisters it and takes it down
 * in the way its type needs. The other methods pass on to the overlay, indicator, selection or
 * foliage code, and the overlay calls do nothing while no overlay manager exists.
 */
using Client.Country;
using Client.Flows;
using Client.Overlays;
using Client.Overlays.Indicators;
using Client.Views.Harbour;
using Client.Views.Roads;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Client.Views;

/// <summary>Gives things their views and icons, and takes them away.</summary>
public sealed class EntityPresenter : IEntityPresenter
{
    public void Created(SandboxDataChildEntity entity, bool withOverlay) => entity.CreateClient(withOverlay);

    public void Deleting(SandboxDataChildEntity entity)
    {
        if (entity.GetClientScript() is not { } view) return;
        // Unregistered before the teardown, so a lookup made while the view is being removed finds
        // none.
        entity.Forget();
        switch (view)
        {
            case RoadSpline road:
                road.DisableSpeedBooster();
                road.ClearProps();
                road.Delete();
                break;
            case RoadJunction junction:
                junction.Delete();
                break;
            case EntityContainer container:
                container.Delete();
                break;
            default:
                // The yard goes back to its pool instead of being destroyed; the icons are removed
                // by the view's OnDestroyed.
                if (view.LoadingStation is not null) FPool.ReleaseObject(view.LoadingStation.Object);
                view.Object.Destroy();
                break;
        }
    }

    public void OverlayChanged(SandboxDataChildEntity entity, bool visibility)
    {
        if (UIOverlayManager.Current is { } overlays && entity.GetClientScript() is { } view) overlays.DoElementActions(view, true, visibility, visibility);
    }

    public void AllOverlaysChanged() => UIOverlayManager.Current?.RefreshAll();
    public void IndicatorsChanged() => IndicatorManager.DoUpdateTargets(UIOverlayElementVisibilityData.ElementSourceType.Undefined);
    public void OverlaysMoved() => UIOverlayManager.Current?.Sort();

    public void SelectionLost(bool withPanels)
    {
        if (withPanels) UIManager.Current?.ClearSelectionAndContext();
        else UIOverlayManager.Current?.ClearSelection();
    }

    public void ClearTrees(SandboxDataChildEntity entity) => FoliageHandler.Clear(entity);
}
