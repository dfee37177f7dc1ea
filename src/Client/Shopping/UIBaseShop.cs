using Client.Hud;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Shopping.Cards;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>A dialog of cards, of which one type shows at a time.</summary>
public abstract partial class UIBaseShop : UIDialog<UIGameShop>
{
    public static readonly GameCardDataComparer ValueAndTypeComparer = new();

    public UILoopListViewCards LoopList = null!;
    public CardType DefaultType = CardType.HC;

    public CardType SelectedType { get; private set; }
    public override bool AllowBackNavigation => Tweener is not { IsTweening: true };

    /// <summary>Some goals are met by a look at a tab.</summary>
    public static bool ConvertToAction(CardType type, out GoalSystem.HardCoded.Actions action)
    {
        action = (GoalSystem.HardCoded.Actions)(type + 1);
        return type is >= CardType.SC and <= CardType.Boost;
    }

    public void Init(bool force = false)
    {
        if (force) LoopList.ResetInit();
        LoopList.Init();
    }

    public virtual void SetSelectedType(CardType type)
    {
        SelectedType = type;
        GameUIState.VisibleUI = type == CardType.Token ? HUDFlags.TopPanelWithTokens : HUDFlags.TopPanel;
        if (ConvertToAction(type, out var action)) SandboxData.Client?.SendEvent.GoalInvokeTaskAction(action);

        // A shop that opens tells the HUD by its state. One that refuses to must leave it alone.
        if (IsVisible) ResourceUIHandler.Current?.ToShowHUD(GameUIState.VisibleUI, true);
        LoopList.SetCategory(type);
    }

    public virtual void NavigateTo(CardType type)
    {
        SetSelectedType(type);
        if (!IsVisible) Show();
    }

    public void NavigateToShop() => NavigateTo(DefaultType);

    public override void NavigateBack(bool visualize = true)
    {
        if (visualize) Hide();
        else InstantHide(visualize);
    }

    /// <summary>The click was for the shop, whatever tooltip or question is open in it.</summary>
    public override void Close()
    {
        UITooltipManager.Hide();
        base.Close();
    }

    /// <summary>Not under a tooltip that a click has opened: that closes first.</summary>
    public override void Hide(bool visualize = true)
    {
        if (UITooltipManager.Current is not { IsOpenByClick: true }) base.Hide(visualize);
    }

    /// <summary>Finds and orders the tab's cards anew.</summary>
    public virtual void Refresh()
    {
        if (IsVisible) LoopList.Refresh();
    }

    public void RefreshVisible()
    {
        if (IsVisible) LoopList.RefreshVisible();
    }

    public void SetPending(string productId) => Mark(rows => rows.SetPending(productId, true));
    public void SetPending(CardPrice price) => Mark(rows => rows.SetPending(price, true));
    public void SetPending(CardType type) => Mark(rows => rows.SetPending(type, true));
    public void ReleasePending(string productId) => Mark(rows => rows.SetPending(productId, false));
    public void ReleasePending(CardPrice price) => Mark(rows => rows.SetPending(price, false));
    public void ReleasePending(CardType type) => Mark(rows => rows.SetPending(type, false));

    protected override void OnHideStart()
    {
        UITooltipManager.Hide();
        base.OnHideStart();
    }

    private void Mark(Action<UILoopListDataCards> change)
    {
        change(LoopList.DataSource);
        RefreshVisible();
    }
}
