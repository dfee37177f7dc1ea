using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Tutorial;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Simulation.Harbour;

namespace Client.Harbour;

/// <summary>The ship shop. It takes the place of the seaport's panel, and its keys lead back there.</summary>
public sealed partial class UIShipSelectorPanel : UIDialog<UIShipSelectorPanel>
{
    public UILoopListViewShipSelector LoopList = null!;
    public ScrollView ScrollRect = null!;
    public Button BackToSeaport = null!;

    /// <summary>Runs each time that it closes, unless it does so at once.</summary>
    public Action? OnHideSelector { get; set; }

    /// <summary>During the guided start the shop has only this type.</summary>
    public string SearchShipType { get; set; } = "";

    public void Show(SeaportData? seaport, Action? onPurchase)
    {
        LoopList.Init();
        LoopList.Set(seaport, setFilter: false, onPurchase, ReturnToSeaport);
        Show();
        LoopList.SetFocusedCard();

        if (UISeaportPanel.Current is { IsVisible: true } panel) panel.InstantHide();
        BackToSeaport.SetActive(seaport is not null && !TutorialTrigger.IsActive);
        UITooltipManager.Hide();
    }

    public override void Hide(bool visualize = true)
    {
        base.Hide(visualize);
        OnHideSelector?.Invoke();
    }

    public void ReturnToSeaport()
    {
        Hide();
        if (LoopList.DataSource.Seaport?.ClientScript is { } seaport) UISeaportPanel.Instance.Open(seaport);
    }

    public void SetActiveScrollRect(bool isActive) => ScrollRect.Enabled = isActive;

    public void SetPending() => LoopList.SetPending(redraw: IsVisible);
    public void ReleasePending() => LoopList.ReleasePending(redraw: IsVisible);
}
