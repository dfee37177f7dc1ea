/*
 * Fills a shop card for one ship type and carries out the purchase or the unlocking that its keys
 * ask for. SetItemData binds a row and the keys, ShowBestOwned looks up the player's ships of the
 * type, and Refresh draws picture, price, figures and keys from them. Which key shows depends on
 * whether the type is unlocked, next in line or still locked, and on whether it's owned. All of
 * this reads Item, so the callbacks for frames and languages test it first.
 */
using Client.Garage;
using Client.Hud;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Harbour;

/// <summary>A type of ship in the shop: what it can do, and the one key that fits. A company has one ship of each type at most.</summary>
public sealed partial class UILoopListItemShipInfoItem : CarouselCard<UIShipInfo>
{
    public StagePicture Stage = null!;
    public Label CargoCapacityValueText = null!, PassengerCapacityValueText = null!, FuelEfficiencyValueText = null!;
    public Label MaximumSpeedValueText = null!, LoadSpeedValueText = null!;
    public FuelBar Fuel = null!;

    public Key PurchaseButton = null!;
    public SceneObject OwnedButton = null!;

    [NotAuthored] public Action? OnPurchase { get; set; }
    public ShipInfo TypeInfo => Item.Data;

    private static SandboxData Sandbox => SandboxData.Client!;
    private ShipLevelInfo FirstLevel => TypeInfo.LevelInfos[0];
    /// <summary>
    /// Without a seaport the capacity is null and the comparison false, so the ordinary description
    /// stays. With a capacity of 3 and 3 ships, a type that isn't owned shows the note about the
    /// seaport instead.
    /// </summary>
    private bool LacksDock => (IsUnlocked || IsNext) && Item.OwnedShipCount == 0 && Sandbox.ShipList.Count >= Item.Seaport?.ShipCapacity;
    /// <summary>
    /// A locked type whose predecessor is unlocked: the only state in which UpdateButtons offers
    /// the unlocking for notes.
    /// </summary>
    private bool IsNext => !IsUnlocked && Sandbox.Player!.IsPreviousTypeUnlocked(TypeInfo, out _);
    /// <summary>
    /// Premium types count as unlocked whatever the player's level.
    /// </summary>
    private bool IsUnlocked => TypeInfo.IsPremium || TypeInfo.IsUnlocked(Sandbox.Player!, FirstLevel.Level);

    public override void SetItemData(UIShipInfo item, int index)
    {
        (Item, item.Index) = (item, index);
        PurchaseButton2.SetAction(BuyShip);
        UnlockLevelElement.SetAction(UnlockNextLevel);
        ShowBestOwned();
    }

    /// <summary>The best last.</summary>
    public ShipData[] GetOwnedTypeShips() =>
    [
        .. Sandbox.ShipList.Where(ship => ship.TypeInfo.Type == TypeInfo.Type)
            .OrderBy(static ship => ship.Level).ThenBy(static ship => ship.CurrentFuel),
    ];

    public override void Refresh()
    {
        // Has to come first, because the picture, the fuel bar and the keys below go by the row's
        // ships.
        Item.OwnedShips = GetOwnedTypeShips();
        var owned = Item.OwnedShip;
        // A type that isn't owned shows the figures of its first level, the one whose price is on
        // the card.
        var level = owned?.LevelInfo ?? FirstLevel;

        Stage.Show(ShipData.GetLevelSprite(level.Level, TypeInfo), TypeInfo.IsPremium ? Tone.Purple : owned is null ? Tone.Blue : Tone.Gold);
        GlowParentGo.SetActive(TypeInfo.IsPremium);
        Fuel.SetActive(owned is not null);
        // The cast keeps the fraction: 30 of 40 gives 0.75, where a division of whole numbers
        // would give 0.
        if (owned is not null) Fuel.Show((float)owned.CurrentFuel / owned.MaxFuel, owned.GetFuelStatus());

        UnlockLevelShield.SetActive(!IsUnlocked);
        UnlockLevelText.Text = LocalizationHelper.FormatInt(FirstLevel.UnlockPlayerLevel);
        LevelLockTextProvider.Text = Term.Of("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", FirstLevel.UnlockPlayerLevel).Text;
        PriceStickerGo.SetActive(!IsUnlocked && owned is null);
        var price = InlinePictures.Space(LocalizationHelper.GetPriceWithIcon(FirstLevel.CurrencyPrice, FirstLevel.TokenPrice));
        PriceStickerText.Text = $"{Texts.Translate("General/COST_TEXT")} {price}";
        UpdateLevelInfo(level);
        ShipCargo.Show(TypeInfo, Cargos, CargoTooltipTarget);
        UpdateButtons(isOwned: Item.OwnedShipCount > 0);
    }

    public void BuyShip()
    {
        // Ownership is read from the company's list and not from the row, so a row that is out of
        // date can't lead to a second ship of the type.
        if (!IsFocused || GetOwnedTypeShips().Length > 0) return;

        // Null means that there was no purchase, so nothing is recorded, played or reported to
        // OnPurchase.
        if (Sandbox.SendEvent.TryShipPurchase(TypeInfo, IfStillShown(BuyShip)) is null) return;

        AnalyticsManager.ShipPurchase(TypeInfo.Type, FirstLevel);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ShipPurchase);
        ResourceUIHandler.Current?.Refresh();
        OnPurchase?.Invoke();
        // this ship may have taken the last dock from those on the other cards
        Get<ListItem>()!.List!.Redraw();
    }

    public void UnlockNextLevel()
    {
        var first = FirstLevel;
        // The payment stands last in the condition, so a card out of focus returns before any
        // notes are spent. Past this line they are paid, and the unlocking has to follow.
        if (!IsFocused || !Sandbox.Player!.TryPayNotes(first.UnlockHardCurrencyCost, "")) return;

        Key.PassOverUntilCalm();
        // SetFocusedCard goes back to this type when the player owns all those listed.
        Sandbox.SendEvent.SetLastUnlockedShipType(TypeInfo.Type);
        Sandbox.SendEvent.ShipUnlock(new() { Type = TypeInfo.Type, Level = first.Level });
        AnalyticsManager.ShipUnlock(TypeInfo.Type, first.Level, first.UnlockHardCurrencyCost);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.PurchaseUnlockLevel);
        UIShipUnlockDialog.Current?.SetPending();
        UIShipSelectorPanel.Current?.SetPending();
    }

    public override void ShowUnlockTree()
    {
        UIShipUnlockDialog.Instance.SetContents(Item);
        UIShipUnlockDialog.Instance.Show();
    }

    // Coins come in all the time.
    protected override void OnFrame() =>
        PurchaseButton.IsTooDear = Item is not null && PlayerData.Client?.CouldPayCompound(FirstLevel.CurrencyPrice, FirstLevel.TokenPrice) == false;

    protected override void OnLanguageChanged()
    {
        // The language can change before the card has been given a row.
        if (Item is not null) Refresh();
    }

    private void ShowBestOwned()
    {
        Item.OwnedShips = GetOwnedTypeShips();
        // The list is sorted with the best last, so its index is the count less one: 1 for two
        // ships, and -1 for none.
        Item.SubIndex = Item.OwnedShipCount - 1;
        Refresh();
    }

    private void UpdateLevelInfo(ShipLevelInfo level)
    {
        // SubIndex counts from 0 and the text from 1, so a single ship reads as 1 out of 1.
        var place = Item.OwnedShip is not null ? $" {Term.Of("Utility/OUT_OF_PARAMS_01", Item.SubIndex + 1, Item.OwnedShipCount)}" : "";
        var about = LacksDock ? Texts.Translate("Harbour/SEAPORT_NOTE") : TypeInfo.GetLocalizedDesc();
        (NameText.Text, AboutText.Text) = (TypeInfo.GetLocalizedName() + place, about);
        LevelNumberText.Text = LocalizationHelper.FormatInt(level.Level);
        CargoCapacityValueText.Text = Texts.Attribute("General/CARGO_TEXT", LocalizationHelper.FormatInt(level.CargoCapacity));
        PassengerCapacityValueText.Text = Texts.Attribute("General/PASSANGERS_TEXT", LocalizationHelper.FormatInt(level.PassengerCapacity));
        MaximumSpeedValueText.Text = Texts.Attribute("General/SPEED_TEXT", Term.Of("General/ATTRIBUTE_NAME_KNOTS", level.KnotsPerHour).Text);
        FuelEfficiencyValueText.Text = Texts.Attribute("General/SHIP_FUEL_MAXIMUM_TEXT", LocalizationHelper.FormatInt(level.FuelCapacity));
        LoadSpeedValueText.Text = Texts.Attribute("General/UNLOADING_TEXT", level.LoadUnload.ToStringLocalizedReadableShortPartial());
    }

    private void UpdateButtons(bool isOwned)
    {
        // Premium types use PurchaseButton2 and the others PurchaseButton, so at most one of the
        // two shows, and neither once the ship is owned.
        var isBuyable = IsUnlocked && !isOwned;
        PurchaseButton.Text = InlinePictures.Space(LocalizationHelper.GetBuyButtonText(FirstLevel));
        PurchaseButton.SetActive(isBuyable && !TypeInfo.IsPremium);
        PurchaseButton2.UpdateCost(FirstLevel.CurrencyPrice, FirstLevel.TokenPrice, isBuyable && TypeInfo.IsPremium);

        UnlockLevelElement.UpdateCost(FirstLevel.UnlockHardCurrencyCost, IsNext);
        UnlockLevelElement.IsPending = PurchaseButton2.IsPending = Item.IsPending;

        // a ship that was a gift may be owned before its type is unlocked
        LockedButton.SetActive(!IsNext && !IsUnlocked);
        // Refresh sets this text before it calls UpdateButtons; in the other order the key would
        // show the text of the row before.
        LockedButton.SetText(LevelLockTextProvider.Text);
        OwnedButton.SetActive(isOwned && IsUnlocked);
    }
}
