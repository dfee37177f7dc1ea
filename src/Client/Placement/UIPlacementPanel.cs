/*
 * Runs one building or road placement at a time, from start to confirmation or cancelling. The
 * Start methods go through TransitionState to EnterBuildState, which stores the placement with its
 * two callbacks and prepares map, camera and overlays. Confirm and Cancel hand the stored callback
 * to the placement's DoConfirm or DoCancel, and the road callbacks lead to ExitBuildState. That
 * clears the fields, undoes the preparation through RestoreMap and may propose a connecting road.
 */
using Client.Cameras;
using Client.Flows;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Placement.Buildings;
using Client.Placement.Products;
using Client.Placement.Roads;
using Client.Routes;
using Client.Shopping;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Places;
using Simulation.Shopping;

namespace Client.Placement;

/// <summary>The strip with which something is built or moved. It gets map and icons ready for that, and puts them back afterwards.</summary>
public sealed partial class UIPlacementPanel : SceneSingleton<UIPlacementPanel>, IBackButtonHandler
{
    public GameState GameUIState;

    /// <summary>
    /// Set exactly while something is being placed; null makes confirming, cancelling and leaving
    /// do nothing.
    /// </summary>
    private IPlacementBase? _placement;
    private Action? _onConfirm, _onCancel;
    /// <summary>
    /// Whether PrepareGround took the terrain out of the greying, so that RestoreMap reverses only
    /// what was done.
    /// </summary>
    private bool _tempDidGrayout;

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => false;

    /// <summary>A building that has no look can't be placed.</summary>
    public void StartPlacement(Placeable placeable, Action? onConfirm = null, Action? onCancel = null)
    {
        if (placeable.Handle is not null) TransitionState(() => EnterBuildState(placeable, onConfirm, GiveUp), grayOutWorld: true);

        void GiveUp()
        {
            // The way back is opened before the caller's own onCancel runs.
            BackButtonManager.TransitionToState(() => ReturnToOrigin(placeable));
            onCancel?.Invoke();
        }
    }

    /// <param name="facility">The road is for it; it's selected when the player doesn't want one.</param>
    public void StartRoadBuilding(FacilityData? facility) => StartRoadTool(() => OnConfirmRoad(null), () => OnCancelRoad(facility));

    /// <summary>Proposes the road that a route lacks; one between two roads is the player's to draw. Once it is built, the route is offered.</summary>
    public void StartAutoRoadBuilding(UIManager.RouteInfoWrapper routeInfo)
    {
        StartRoadTool(() => OnConfirmRoad(routeInfo), OnCancelRoadAuto);
        // With no single place lacking a road, the camera just frames both ends and the player
        // draws.
        if (routeInfo.WithoutRoad is not { } place)
        {
            PlayerView.Current?.Go(routeInfo.Source.Position, routeInfo.End.Position, FreeView.ForRoad);
            return;
        }

        // The road starts at the place without one and heads for the other end: for the source
        // that is End, for any other place it is Source.
        var plan = new AutoBuildRoadPlan(place.Position, place == routeInfo.Source ? routeInfo.End : routeInfo.Source);
        if (plan.Check()) plan.Place();
    }

    public void Confirm()
    {
        // When the site was out of sight this click only moves the camera, and the next one
        // confirms.
        if (!BringsSiteIntoView()) TransitionState(() => ConfirmBuildState(_onConfirm), grayOutWorld: false);
    }

    public void Cancel() => TransitionState(() => CancelBuildState(_onCancel), grayOutWorld: false);

    public void Rotate()
    {
        PlacementController.Current?.SwitchPlacementSideOnRoad();
        Refresh();
    }

    /// <summary>
    /// With visualize it acts like the cancel key, which a drag of the map can hold up. Without it
    /// the placement is abandoned at once, drag or not, and no menu follows.
    /// </summary>
    public void NavigateBack(bool visualize = true)
    {
        if (visualize) Cancel();
        else Abandon();
    }

    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    private static void ReturnToOrigin(Placeable placeable)
    {
        // Something not yet placed came from the shop, so its page is opened again, for a factory
        // right at its own entry. Something that was only being moved is selected where it stands.
        if (placeable.OverlayData is not { IsPlaced: true } moved)
        {
            // Build is not used as a page here; the product's own type takes its place.
            var page = placeable.CardType == CardType.Build ? placeable.Product.Type : placeable.CardType;
            if (page == CardType.Facility && placeable.Product is FacilityBuildProduct { FacilityType: var factory })
                UIGameShop.Current?.NavigateToFactory($"{Matcher.Facility}/{factory}");
            else UIGameShop.Current?.NavigateTo(page);
            return;
        }

        UIRouteCreatorPanel.Current?.ResetData();
        UIRouteCreatorPanel.Current?.Show();
        UIOverlayManager.Current?.Select(moved);
    }

    /// <summary>The bands that others must keep free.</summary>
    private static void MarkRoads(bool isBuilding)
    {
        // Each call with true needs a later one with false: EnterBuildState makes the first,
        // RestoreMap the second. Roads and junctions without a ClientScript are passed over.
        foreach (var road in SandboxData.Client!.Roads)
            if (isBuilding) road.ClientScript?.ShowCollisions();
            else road.ClientScript?.HideCollisions();

        foreach (var junction in SandboxData.Client.Junctions)
            if (isBuilding) junction.ClientScript?.ExcludeGrayout();
            else junction.ClientScript?.IncludeGrayout();
    }

    /// <summary>Nobody pays for what he doesn't see: after a drag of the map, the first click only shows the site.</summary>
    private bool BringsSiteIntoView()
    {
        // A drafted road is judged by its knots, anything else by its position. With no position
        // yet the list is empty and the click goes through.
        List<Vector3> site = _placement switch
        {
            RoadBuildNodeTappingScript { Draft.Spline.Knots: var knots } => knots,
            { Position: { } position } => [position],
            _ => [],
        };
        // One visible point is enough, so a long road needn't fit on the screen.
        if (site.Count == 0 || CameraScript.Current is not { } view || site.Exists(IsSeen)) return false;

        // The middle point: index 2 of five knots, index 0 of a single position.
        view.SetPosition(site[site.Count / 2]);
        return true;

        // A place hidden behind the strip itself counts as unseen.
        bool IsSeen(Vector3 place) => view.IsInSight(place)
            && !Frame.Content.Object.Parent!.Get<UiRect>()!.GetPixels().Contains(UIOverlayManager.WorldToScreenPointProjected(view.MainCamera, place));
    }

    /// <summary>Nothing begins or ends in the middle of a drag.</summary>
    private void TransitionState(Action action, bool grayOutWorld)
    {
        if (CameraScript.Current is { IsDragging: true }) return;

        // Set before the action runs, so that GameState already has the new value when
        // EnterBuildState registers this panel.
        GameUIState.GrayoutWorld = grayOutWorld;
        action();
    }

    private void StartRoadTool(Action onConfirm, Action onCancel)
    {
        // Without a road tool nothing starts, and neither callback is ever called.
        if (RoadBuildNodeTappingScript.Current is not { } tool) return;

        TransitionState(() => EnterBuildState(tool, onConfirm, onCancel), grayOutWorld: false);
    }

    private void ConfirmBuildState(Action? onConfirm) => _placement?.DoConfirm(onConfirm);
    private void CancelBuildState(Action? onCancel) => _placement?.DoCancel(onCancel);

    private void OnConfirmRoad(UIManager.RouteInfoWrapper? routeInfo)
    {
        // Leaves the build state first, so the route is created on a restored map and with no
        // placement active.
        ExitBuildState(skipAutoRoad: false);
        if (routeInfo is not null) UIManager.Current?.CreateRoute(routeInfo.Transportable, routeInfo.Source, routeInfo.Dest);
    }

    private void OnCancelRoad(FacilityData? facility)
    {
        ExitBuildState(skipAutoRoad: false);
        if (facility is not null) UIManager.Current?.FacilitySelected(facility, updateSelection: true, skipRoadCheck: true);
        else BackButtonManager.TransitionToState(static () => UIGameShop.Current?.NavigateTo(CardType.Build));
    }

    /// <summary>The player came from the map, not from the menu, and stays there.</summary>
    private void OnCancelRoadAuto() => ExitBuildState(skipAutoRoad: false);

    /// <summary>Something else takes over, so nothing is opened or proposed.</summary>
    private void Abandon() => CancelBuildState(() => ExitBuildState(skipAutoRoad: true));

    private void EnterBuildState(IPlacementBase placement, Action? onConfirm, Action onCancel)
    {
        // Ends a placement still under way before its fields are overwritten; otherwise its
        // changes to map and masking would be mixed with the new ones.
        Abandon();
        Key.PassOverDoubleClick();
        (_placement, _onConfirm, _onCancel) = (placement, onConfirm, onCancel);
        placement.Begin();
        ShowStrip(placement);
        if (PlacementController.Current is { } controller) PrepareGround(controller, placement);

        MarkRoads(isBuilding: true);
        CameraScript.Current?.ModifyMasking(placement.CameraLayers);
        if (UIOverlayManager.Current is { } overlays)
        {
            overlays.PauseInteraction();
            overlays.FilterSelection(placement.SourceType, placement.TransportablesInfos?.ToArray());
            overlays.RefreshAll();
        }

        Refresh();
        Register();
    }

    private void PrepareGround(PlacementController controller, IPlacementBase placement)
    {
        controller.IsActive = true;
        if (placement is Placeable building) controller.BeginPlacement(building);

        // True for roads and for buildings on open terrain, if the controller asks for it. A
        // building that stands beside a road fits the inner pattern and leaves the terrain grey.
        _tempDidGrayout = controller.ExcludeTerrainFromGrayout && placement is not Placeable { Placement: not PlacementType.OnTerrain };
        if (_tempDidGrayout) TerrainRenderer.Current?.ExcludeGrayout();
    }

    /// <summary>A confirmed road comes here twice: by the step back, and by what its entry wants to follow.</summary>
    private void ExitBuildState(bool skipAutoRoad)
    {
        if (_placement is not { } placement) return;

        // Made while the placement is still running, because End comes next and the plan is drawn
        // from it.
        var plan = skipAutoRoad ? null : new AutoBuildRoadPlan(placement);
        (_placement, _onConfirm, _onCancel) = (null, null, null);
        // The fields are already null here, so a second call, even one from within End, stops at
        // the first line.
        placement.End();
        Frame.Object.SetActive(false);
        RestoreMap();
        Unregister();
        if (plan?.Check() != true) return;

        // The proposal needs a road tool that has been started, so Place comes after it. The new
        // start passes through EnterBuildState again, with the map already restored.
        StartRoadBuilding(null);
        plan.Place();
    }

    private void RestoreMap()
    {
        if (_tempDidGrayout) TerrainRenderer.Current?.IncludeGrayout();
        _tempDidGrayout = false;
        MarkRoads(isBuilding: false);
        PlacementController.Current?.IsActive = false;
        PlacementController.Current?.EndPlacement();
        CameraScript.Current?.ResetMasking();
        // Map, controller and camera are put back even when there are no overlays; only the steps
        // below need them.
        if (UIOverlayManager.Current is not { } overlays) return;

        overlays.ResumeInteraction();
        overlays.ClearSelection(updateSelection: true);
        overlays.RefreshAll();
    }
}
