using Client.Hud;
using Client.Interface.Tooltips;
using Client.Startup;
using Engine.Interface;
using Engine.Pointing;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>The list of all routes, beside the map.</summary>
public sealed partial class UIRoutesPanel : ManagerPanel<UIRoutesPanel>
{
    public UILoopListViewRoute LoopList = null!;

    private bool _isOutdated;

    /// <summary>Rows keep their places under the pointer, or the next click would meet another route.</summary>
    private bool KeepsRows => LoopList.LoopListView.Get<UiRect>()!.Contains(Pointer.Position);

    public void Init() => LoopList.Init();

    /// <summary>The routes that need the player's help.</summary>
    public int GetBadgeCount() => LoopList.Data.GetBadgeCount();

    public override void Show(bool visualize = true) => Show(visualize, resetPos: true);

    public void Show(bool visualize, bool resetPos)
    {
        if (Tweener!.IsTweening || IsShowingDialog) return;

        base.Show(visualize);
        UITooltipManager.Hide();
        if (resetPos) LoopList.LoopListView.MoveToStart();
    }

    public void HandleRouteFinalized(List<RouteData> routes) => Outdate();

    /// <summary>Routes have changed. The rows follow as soon as the pointer isn't over them.</summary>
    public void Outdate()
    {
        _isOutdated = true;
        RefreshContents();
    }

    /// <param name="force">Also while it is closed.</param>
    public void Refresh(bool force = false)
    {
        if (!IsVisible && !force || !LoopList.IsInitialized) return;

        _isOutdated = false;
        LoopList.Refresh();
    }

    /// <inheritdoc cref="Refresh"/>
    public void RefreshContents(bool force = false)
    {
        if (IsVisible || force) LoopList.RefreshContents();
    }

    public void UpdateOnReroll() => Refresh(force: true);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_isOutdated && IsVisible && !KeepsRows) Refresh();
    }

    protected override void OnShowStart(bool visualize)
    {
        base.OnShowStart(visualize);
        RouteData.HandleRouteFinalized -= HandleRouteFinalized;
        RouteData.HandleRouteFinalized += HandleRouteFinalized;
        Refresh();
    }

    protected override void OnHideEnd(bool visualize)
    {
        base.OnHideEnd(visualize);
        RouteData.HandleRouteFinalized -= HandleRouteFinalized;
    }

    [WorldReady(LoadStep.Routes)]
    private static void Prepare() => Current?.Init();
}
