using Client.Cameras;
using Client.Flows;
using Client.Garage;
using Client.Hud.Prompts;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Services.Notifications;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Time;
using Engine.Tweening;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>
/// The tray in which vehicles are put on a route. It is open from the first pick on the map: with nothing to show at first,
/// with its head alone while one end is missing, and with its cards once there is a route.
/// </summary>
public sealed partial class UIRouteCreatorPanel : UIDialog<UIRouteCreatorPanel>
{
    private const float RiseSeconds = 0.18f;

    public static readonly Vector2 AvoidUIOverlapOffset = FreeView.BelowPlaceOverTray;

    /// <summary>
    /// In seconds. The shop stands beside the garage, so that many take two steps back where one is enough: the second one doesn't close the tray
    /// before they have seen it.
    /// </summary>
    private const float ArrivalTime = 1.5f;

    public UIRouteInfoElement RouteInfoElement = null!;
    public UITabController TabController = null!;

    /// <summary>Head and cards. The cards' place is below the edge of the screen while there is no route.</summary>
    public UiRect Tray = null!;

    private bool _hadNoVehicles, _isOutdated;

    private double _arrivesUntil;

    // its order has been delivered
    private RouteData? _finalizedRoute;

    static UIRouteCreatorPanel() => Statics.AtReload(static () => OnVehicleAdd = null);

    /// <summary>The guided start hears of each vehicle that is sent.</summary>
    public static Action? OnVehicleAdd { get; set; }

    /// <summary>The panel shows the vehicles on the route instead of those in the garage.</summary>
    public bool DisplayRoute { get; set; }

    /// <summary>None until both ends are picked.</summary>
    public RouteData? Route { get; private set; }

    /// <summary>Those on the way can carry all that the order lacks, wherever they load.</summary>
    public bool IsEnoughSent => Route?.Request is { RemainingCount: > 0 and var lacking } order
        && SandboxData.Client!.VehicleList.Where(vehicle => vehicle.Route?.Request == order).Sum(static vehicle => vehicle.LevelInfo.MaxCargoCount) >= lacking;

    /// <summary>The player is busy in a window over the tray.</summary>
    private bool IsCovered => BackButtonManager.Current?.Top is UIDialog top && top != this;

    /// <summary>The player has been away meanwhile.</summary>
    public static void ComeBackTo(RouteData route)
    {
        if (route.Request is not { IsCompleted: true } order) UIManager.Instance.CreateRoute(route.TransportableInfo, route.Source, route.Destination);
        else if (order.UnClaimed) FloatingNotices.Answer(Term.Of("Routes/DONE_MEANWHILE_PARAM_0", route.Destination.GetLocalizedName()));
    }

    public void SetData(RouteData route)
    {
        CloseCardExtras();
        Cards.Clear();
        (Route, _finalizedRoute, _hadNoVehicles) = (route, null, route.Vehicles.Count == 0);
    }

    public void ResetData()
    {
        FinishHide();
        CloseCardExtras();
        (Route, _hadNoVehicles) = (null, true);
        HideContent();
    }

    public override void Show(bool visualize = true)
    {
        FinishHide();
        RouteData.HandleRouteFinalized -= HandleRouteFinalized;
        RouteData.HandleRouteFinalized += HandleRouteFinalized;
        Frame.Content.SetActive(Route is not null);
        Frame.CloseKey!.SetActive(!TutorialTrigger.IsActive);
        if (Route is not null) ShowCards();
        PlaceTray();

        // The next pick must not make it slide in anew, with keys that don't work meanwhile.
        if (!IsVisible || IsShowingDialog) base.Show(visualize);
        else
        {
            InstantShow(visualize);
            OnShowExtra();
        }
    }

    public override void Hide(bool visualize = true) => Hide(onHide: null, visualize);

    /// <summary>The route is forgotten at once; what shows it stays to be seen while the tray slides out.</summary>
    public void Hide(Action? onHide, bool visualize = true)
    {
        FinishShow();
        var isNewRoute = _hadNoVehicles && Route is { Vehicles.Count: > 0, Request: not { IsCompleted: true } };
        CloseCardExtras();
        RouteInfoElement.CloseDestinationSource();
        (Route, DisplayRoute) = (null, false);
        // The guided start has its own words in that place.
        if (isNewRoute && !TutorialTrigger.IsActive) AnnounceRoute();

        RouteData.HandleRouteFinalized -= HandleRouteFinalized;
        onHide?.Invoke();
        base.Hide(visualize);
        Unregister();
    }

    public override void NavigateBack(bool visualize = true)
    {
        // Whoever closes all screens asks only once, and would leave the tray behind.
        if (visualize && TryStepBack()) return;

        Hide(static () => UIOverlayManager.Current?.ClearSelection(), visualize);
        UIManager.Current?.OnHideActions();
    }

    public override void Close()
    {
        _arrivesUntil = 0;
        if (!TutorialTrigger.IsActive) base.Close();
    }

    public void SetDisplayRoute(bool doDisplay)
    {
        CloseCardExtras();
        DisplayRoute = doDisplay;
        TabController.ActivateTab(doDisplay ? 1 : 0);
        Redraw();
        if (!doDisplay) CameraScript.Current?.StopFollowVehicle();
    }

    public void TapShopButton()
    {
        if (UIGaragePanel.Current is not { } garage || Route is not { } route) return;

        BackButtonManager.Bookmark(this, () =>
        {
            ComeBackTo(route);
            _arrivesUntil = Clock.UnscaledNow + ArrivalTime;
        });
        NavigateBack(visualize: false);
        garage.ShowShop(route.TransportableInfo);
    }

    public void FocusCameraToSourceFacility(CameraEffect effect)
    {
        if (Route is { } route) PlayerView.Current?.VisitSource(route.Source.Position, route.Destination.Position, effect);
    }

    public void FocusCameraToDestinationFacility(CameraEffect effect)
    {
        if (Route is null) return;

        effect.Target = Route.Destination.Position;
        PlayerView.Current?.Visit(effect);
    }

    public void HandleRouteFinalized(List<RouteData> routes)
    {
        // the vehicles of another route are free now
        Outdate();
        if (Route is null || !routes.Contains(Route)) return;

        _finalizedRoute = Route;
        if (!IsCovered) CloseFinalized();
    }

    /// <summary>Vehicles or routes have changed. The cards follow as soon as the player has none in his hand.</summary>
    public void Outdate() => _isOutdated = Route is not null;

    protected override void OnDialogCreated()
    {
        InitLists();
        TutorialTrigger.Raycasters.Add(Get<HitReceiver>()!);
    }

    protected override void OnDestroyed() => RouteData.HandleRouteFinalized -= HandleRouteFinalized;

    protected override void OnHideEnd(bool visualize)
    {
        HideContent();
        base.OnHideEnd(visualize);
    }

    protected override void OnFrame()
    {
        if (Route is not null && Route == _finalizedRoute)
        {
            if (!IsCovered) CloseFinalized();
            return;
        }

        // the guided start has switched some cards off, which drawing them anew would undo
        if (Route is null || CardInHand is not null || TutorialTrigger.IsActive) return;

        CloseUpCards();
        CloseLeftList();
        if (!_isOutdated) return;

        var isOrderGone = Route is { Destination: CityData, Request: null };
        if (isOrderGone || !SandboxData.Client!.Routes.Contains(Route)) UIManager.Instance.ClearSelectionAndContext();
        Redraw();
        RouteInfoElement.Refresh();
    }

    protected override void OnLanguageChanged()
    {
        Outdate();
        if (!TutorialTrigger.IsActive || Route is null) return;

        Redraw();
        RouteInfoElement.Refresh();
        if (_forcedType is not null) ForceOnVehicleType(_forcedType);
    }

    /// <summary>
    /// Closes the first thing that is open in the tray or beside its route. The first step just after the shop closes nothing: see <see cref="ArrivalTime"/>.
    /// </summary>
    /// <returns>False if only the tray itself is left.</returns>
    private bool TryStepBack()
    {
        if (Clock.UnscaledNow < _arrivesUntil) _arrivesUntil = 0;
        else if (RouteInfoElement.IsPickerOpen) RouteInfoElement.CloseDestinationSource();
        else if (IsAvailableListOpen) HideAvailableVehicles();
        else if (ContextMenu.IsVisible) ContextMenu.HideAndClear();
        else return Route is not null && UIOverlayManager.Current?.ClosePrices() == true;
        return true;
    }

    private static void CloseFinalized()
    {
        // if it wasn't the player's click, he may be aiming at something
        if (!CurrentClick.Exists) Instance.OnHide += static _ => PlayerView.Current?.ReturnWhenCalm();
        UITooltipManager.Hide();
        UIOverlayManager.Current?.HideDialog();
        BackButtonManager.SetDefaultState();
        CameraScript.Current?.DisableDragging = false;
    }

    private void FinishHide()
    {
        if (!IsShowingDialog) Tweener?.EndTween();
    }

    private void HideContent()
    {
        Frame.Content.SetActive(false);
        RouteInfoElement.Clear();
    }

    private void PlaceTray()
    {
        Vector2 place = new(0, Route is null ? HeadOnlyY : Frame.Gap);
        Tweens.Kill(Tray);
        if (IsVisible && Route is not null) Tray.AnchorTo(place, RiseSeconds).SetEase(Ease.OutSine).SetUnscaled().SetTarget(Tray);
        else Tray.AnchoredPosition = place;
    }

    private void AnnounceRoute()
    {
        // lower down it would hang over orders
        UIPromptManager.Current?.Announce(Texts.Translate("General/ROUTE_CREATED_GENERIC"), showSeconds: 2, fadeSeconds: 0.2f);
        _hadNoVehicles = false;
    }
}
