using Client.Flows;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.Interface.Tooltips;
using Client.Routes;
using Client.Startup;
using Engine.Interface;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>The vehicle shop, beside the garage or over a route.</summary>
public sealed partial class UIVehicleSelectorPanel : UIDialog<UIVehicleSelectorPanel>
{
    public RectMask Mask = null!;
    public ScrollView ScrollRect = null!;
    public UILoopListViewVehicleSelector LoopList = null!;

    private Action? _onHide;

    /// <summary>Runs each time that it opens.</summary>
    public Action? OnShowSelector { get; set; }

    /// <summary>Runs each time that it closes, unless it does so at once.</summary>
    public Action? OnHideSelector { get; set; }

    /// <summary>During the guided start the shop has only this type.</summary>
    public string SearchVehicleType { get; set; } = "";
    public bool IgnoreCloseByOutsideClick { get; set; }

    public override ref GameState GameState
    {
        get
        {
            GameUIState.GrayoutWorld = IsOverRoute;
            GameUIState.HUDPosition = IsOverRoute ? HUDDisplayInfo.State.Compact : HUDDisplayInfo.State.ShownAlt;
            return ref GameUIState;
        }
    }

    private static bool IsOverRoute => UIRouteCreatorPanel.Current?.Route is not null;

    public static void HandleRouteFinalized(List<RouteData> routes)
    {
        if (Current is { IsVisible: true } shop && routes.Count > 0) shop.LoopList.RefocusLast();
    }

    public void Init() => LoopList.Init();

    /// <param name="relativeSize">How much of the window's width it takes, from the left.</param>
    /// <param name="onShow">Runs at once.</param>
    /// <param name="onHide">Runs when this showing ends.</param>
    /// <param name="useMask">Cuts off the cards at its edge.</param>
    public void Show(float relativeSize, Action? onShow, Action? onHide, bool useMask)
    {
        var rect = ParentSceneObject.Get<UiRect>()!;
        (rect.AnchorMax, rect.AnchoredPosition, rect.SizeDelta) = (new(relativeSize, 1), Vector2.Zero, new(8, 0));
        (Mask.Enabled, _onHide) = (useMask, onHide);
        Show();

        onShow?.Invoke();
        UITooltipManager.Hide();
        OnShowSelector?.Invoke();
    }

    public override void Hide(bool visualize = true)
    {
        base.Hide(visualize);
        _onHide?.Invoke();
        OnHideSelector?.Invoke();
    }

    public override void InstantHide(bool visualize = true)
    {
        base.InstantHide(visualize);
        _onHide?.Invoke();
    }

    public override void NavigateBack(bool visualize = true)
    {
        if (IgnoreCloseByOutsideClick) return;

        if (IsOverRoute) UIRouteCreatorPanel.Instance.NavigateBack(visualize);
        // who is here only to buy a vehicle for a route goes back to that in one step
        else if (visualize && UIGaragePanel.Current is { } garage && BackButtonManager.Instance.LeadsBack(garage)) garage.NavigateBack();
        else Hide();
    }

    public void SetActiveScrollRect(bool isActive) => ScrollRect.Enabled = isActive;

    public void SetPending() => LoopList.SetPending(redraw: IsVisible);
    public void ReleasePending() => LoopList.ReleasePending(redraw: IsVisible);

    protected override void OnShowStart(bool visualize)
    {
        base.OnShowStart(visualize);
        RouteData.HandleRouteFinalized -= HandleRouteFinalized;
        RouteData.HandleRouteFinalized += HandleRouteFinalized;
    }

    protected override void OnHideEnd(bool visualize)
    {
        RouteData.HandleRouteFinalized -= HandleRouteFinalized;
        base.OnHideEnd(visualize);
    }

    [WorldReady(LoadStep.VehicleSelector)]
    private static void Prepare() => Current?.Init();
}
