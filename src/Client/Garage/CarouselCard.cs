using Client.Diagnostics.Checks;
using Client.Interface.Controls;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Garage;

/// <summary>A card of a shop's carousel. Only the one in front acts; a click on another brings that to the front.</summary>
public abstract partial class CarouselCard<TRow> : UILoopListItem<TRow> where TRow : CarouselRow
{
    public UiGroup CanvasGroup = null!;
    public UiRect ParentRectTransform = null!;
    public Button ElementButton = null!;

    /// <summary>Covers the card while it isn't in front.</summary>
    public Button FocusButton = null!;
    public Button CloseButton = null!;
    public UILoopListVehicleSelectorButtonHolder ButtonHolder = null!;

    public Label NameText = null!, AboutText = null!, LevelNumberText = null!;
    public VehicleCardCargo Cargos = null!;
    public UIWarehouseTooltipTarget CargoTooltipTarget = null!;

    /// <summary>Only behind what costs notes.</summary>
    public SceneObject GlowParentGo = null!;

    /// <summary>While the type is locked: from which level on it isn't.</summary>
    public SceneObject UnlockLevelShield = null!;
    public Label UnlockLevelText = null!;
    public GenericTextProvider LevelLockTextProvider = null!;

    /// <summary>While the key asks for notes to unlock the type: what the thing itself costs then.</summary>
    public SceneObject PriceStickerGo = null!;
    public Label PriceStickerText = null!;

    /// <summary>The key of things that cost notes.</summary>
    public UIIAPElement PurchaseButton2 = null!;
    public UIIAPElementVehicleShop UnlockLevelElement = null!;

    /// <summary>While the type before this one is locked.</summary>
    public PricedButton LockedButton = null!;

    [NotAuthored] public Action? OnHide { get; set; }
    [NotAuthored] public bool IsFocused { get; private set; }

    /// <summary>None until the list has given it a row.</summary>
    [NotAuthored] protected TRow Item { get; set; } = null!;

    public override void InitItem(TRow item) { }
    public abstract void Refresh();

    /// <summary>Offers to unlock the type with all that come before it.</summary>
    public abstract void ShowUnlockTree();

    /// <summary>Through the player's own of the type, and the type itself between the last and the first.</summary>
    public void CycleForward() => Cycle(Item.SubIndex < Item.OwnedCount - 1 ? Item.SubIndex + 1 : -1);
    public void CycleBackwards() => Cycle(Item.SubIndex < 0 ? Item.OwnedCount - 1 : Item.SubIndex - 1);

    public void Focus() => SetFocus(true);
    public void UnFocus() => SetFocus(false);

    public void Animate(float scale, float alpha)
    {
        CanvasGroup.Alpha = alpha;
        if (ParentRectTransform.Object.LocalScale.X != scale) ParentRectTransform.Object.LocalScale = Vector3.One * scale;
    }

    public void SnapTo()
    {
        if (!TutorialTrigger.IsActive && Get<ListItem>() is { List: { } list } item) list.SnapTo(item.Row);
    }

    public void OnCloseTapped() => OnHide?.Invoke();

    /// <summary>Missing money may be bought first. By then the card may show another row, which nobody has asked for.</summary>
    protected Action IfStillShown(Action action)
    {
        var asked = (Item, Item.SubIndex);
        return () =>
        {
            if (asked == (Item, Item.SubIndex)) action();
        };
    }

    private void Cycle(int subIndex)
    {
        if (!IsFocused) return;

        Item.SubIndex = subIndex;
        AudioManager.Current?.PlayOneShot(UIAudioTypes.SequenceFlipCard);
        Refresh();
    }

    private void SetFocus(bool isFocused)
    {
        IsFocused = isFocused;
        FocusButton.SetActive(!isFocused);
        Object.GetOrAdd<MeantSo>().Flaws = isFocused ? default : Flaw.CoveredControl | Flaw.OutsideWindow;
        CloseButton.SetActive(isFocused);
    }
}
