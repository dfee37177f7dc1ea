/*
 * Fills a shop card from a row that holds a vehicle type, perhaps a route, and the idle vehicles
 * of that type. SetItemData binds the row, collects the vehicles and starts at the best one;
 * Refresh collects them again and redraws everything, and UpdateTexts redraws the parts that
 * depend on language. Most decisions rest on a few properties: whether there is a route, whether a
 * vehicle is at hand, whether the type can carry the cargo, and whether it is unlocked. As
 * vehicles are collected just for a route, a card without one acts as if the player owned none.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>A type of vehicle in the shop: what it can do, and the one key that fits: buy, add to the route, or unlock.</summary>
public sealed partial class UILoopListItemVehicleInfoItem : CarouselCard<UIVehicleInfo>
{
    public Image BackgroundImage = null!, IconImage = null!;
    public Sprite BlueBackgroundSprite = new("stage/blue"), YellowBackgroundSprite = new("stage/gold"), PremiumBackgroundSprite = new("stage/purple");
    public SceneObject SpeedLimitPerkParent = null!;
    public Label CapacityValueText = null!, FuelEfficiencyValueText = null!, MaximumSpeedValueText = null!, LoadSpeedValueText = null!;

    public Image CargoIcon = null!, CargoHighlightBg = null!;
    public Sprite CargoCompatibleSprite = new("solid/PackageVariantClosed/teal"), CargoIncompatibleSprite = new("solid/Cancel/red");

    public GenericTextProvider IncompatibleTextProvider = null!;

    public Button AddButton = null!;
    public Label AddButtonText = null!;
    public PricedButton PurchaseButton = null!;
    public SceneObject IncompatibleButton = null!, NonPurchaseableButton = null!;

    public SceneObject CycleButtonsParent = null!, FuelSceneObject = null!;
    public Button CycleForwardButton = null!, CycleBackwardButton = null!;
    public Slider FuelBarSlider = null!;
    public Label FuelBarText = null!;

    /// <summary>
    /// Set just for the one Refresh inside SetAddOnCooldown, where it keeps UpdateTexts from
    /// changing the keys.
    /// </summary>
    private bool _addOnCooldown;

    [NotAuthored] public Action<VehicleData?>? OnVehicleAdded { get; set; }
    public Parameters.VehicleInfo TypeInfo => Item.Data;

    private Parameters.VehicleLevelInfo FirstLevel => TypeInfo.LevelInfos[0];
    /// <summary>
    /// The level of the owned vehicle in view, or the type's first level when there is none.
    /// </summary>
    private Parameters.VehicleLevelInfo ShownLevel => Item.OwnedVehicle?.LevelInfo ?? FirstLevel;
    private string Variant => Item.OwnedVehicle?.Variant ?? "";
    private bool HasRoute => Item.Route is not null;
    private bool IsOwned => Item.OwnedVehicle is not null;
    /// <summary>
    /// False without a route too, so a caller that accepts a missing route has to test HasRoute as
    /// well.
    /// </summary>
    private bool CanTransport => Item.Route is { } route && TypeInfo.CanTransport(route.TransportableInfo);
    /// <summary>
    /// Premium types count as unlocked at once, whatever the player's level.
    /// </summary>
    private bool IsUnlocked => TypeInfo.IsPremium || TypeInfo.IsUnlocked(PlayerData.Client!, FirstLevel.Level);

    /// <summary>
    /// Gives -1 for an empty list. With three vehicles it gives 2, the best one, since the list is
    /// sorted with the best last.
    /// </summary>
    public static int GetLastIndex(UIVehicleInfo item) => item.OwnedVehicleCount - 1;

    public override void SetItemData(UIVehicleInfo item, int index)
    {
        // A countdown still running for the former row would otherwise write its seconds into this
        // one and refresh it.
        StopRoutines();
        (Item, item.Index) = (item, index);
        PurchaseButton2.SetAction(BuyOrAddVehicle);
        UnlockLevelElement.SetAction(UnlockNextLevel);

        item.OwnedVehicles = GetOwnedTypeVehicles(HasRoute);
        // The index depends on the vehicles assigned just above, so the two steps can't change
        // places.
        item.SubIndex = GetLastIndex(item);
        Refresh();
    }

    /// <summary>The idle ones, the best last.</summary>
    public VehicleData[] GetOwnedTypeVehicles(bool hasRoute)
    {
        // Without a route there is nothing to add a vehicle to, so the card offers a purchase even
        // if idle ones exist.
        if (!hasRoute) return [];
        var idle = SandboxData.Client!.VehicleList.Where(vehicle => vehicle.Route is null && vehicle.TypeInfo.Type == TypeInfo.Type);
        // Level counts before fuel: level 1 with 90, level 2 with 10 and level 2 with 40 stay in
        // that order, and the card opens on the last.
        return [.. idle.OrderBy(static vehicle => vehicle.Level).ThenBy(static vehicle => vehicle.Fuel)];
    }

    public override void Refresh()
    {
        // SubIndex is left as it is, so whoever takes a vehicle out of the list must move the
        // index before calling this.
        Item.OwnedVehicles = GetOwnedTypeVehicles(HasRoute);
        // Lifts the lock that the countdown or the tutorial pause put on the key.
        AddButton.Interactable = true;
        UnlockLevelShield.SetActive(!IsUnlocked);
        FuelSceneObject.SetActive(IsOwned);
        BackgroundImage.Sprite = TypeInfo.IsPremium ? PremiumBackgroundSprite : IsOwned ? YellowBackgroundSprite : BlueBackgroundSprite;
        GlowParentGo.SetActive(TypeInfo.IsPremium);
        SpeedLimitPerkParent.SetActive(TypeInfo.IgnoreSpeedLimit);
        CycleButtonsParent.SetActive(Item.OwnedVehicleCount > 0);
        UnlockLevelElement.IsPending = PurchaseButton2.IsPending = Item.IsPending;
        // The price is shown on locked types, except where an idle vehicle can be added to the
        // route and no price matters.
        PriceStickerGo.SetActive(!IsUnlocked && !(CanTransport && IsOwned));
        UpdateTexts();
    }

    public void UpdateTexts()
    {
        UpdateLevelInfo();
        // Without an owned vehicle the bar keeps its old value, which is not seen because Refresh
        // hides it.
        if (Item.OwnedVehicle is { } owned) UpdateFuelInfo(owned);
        UpdateCargoInfo();
        if (!_addOnCooldown) UpdateButtons();
        UpdateTooltips();

        UnlockLevelText.Text = LocalizationHelper.FormatInt(FirstLevel.UnlockPlayerLevel);
        // Premium types are priced in notes and the others in coins, each with its own sprite in
        // the text.
        var (money, price) = TypeInfo.IsPremium ? ("<sprite=0>", FirstLevel.CostNotes) : ("<sprite=1>", FirstLevel.CostCoins);
        PriceStickerText.Text = $"{Texts.Translate("General/COST_TEXT")} {money}\u00A0{LocalizationHelper.FormatInt(price)}";
    }

    protected override void OnLanguageChanged()
    {
        // The language can change before a row is bound, and the texts all need one.
        if (Item is not null) UpdateTexts();
    }

    private void UpdateLevelInfo()
    {
        var info = ShownLevel;
        // SubIndex counts from 0 and the text from 1, so index 1 of three vehicles gives 2 and 3
        // as parameters.
        var place = IsOwned ? $" {Term.Of("Utility/OUT_OF_PARAMS_01", Item.SubIndex + 1, Item.OwnedVehicleCount)}" : "";
        (NameText.Text, AboutText.Text) = (TypeInfo.GetLocalizedName(Variant) + place, TypeInfo.GetLocalizedDescription(Variant));
        IconImage.Sprite = VehicleData.GetLevelSprite(info.Level, TypeInfo, Variant);
        LevelNumberText.Text = LocalizationHelper.FormatInt(info.Level);

        var tank = QelTimespan.FromSeconds(info.MaxFuel).ToStringLocalizedReadableShortPartial();
        CapacityValueText.Text = Texts.Attribute("General/CAPACITY_TEXT", LocalizationHelper.FormatInt(info.MaxCargoCount));
        MaximumSpeedValueText.Text = Texts.Attribute("General/MAX_SPEED_TEXT", Term.Of("Utility/KM_PER_HOUR_PARAM_0", info.Speed).Text);
        FuelEfficiencyValueText.Text = Texts.Attribute("General/VEHICLE_FUEL_TEXT", tank);
        LoadSpeedValueText.Text = Texts.Attribute("General/LOADING_TEXT", info.LoadUnload.ToStringLocalizedReadableLongWithFraction());
    }

    private void UpdateFuelInfo(VehicleData vehicle) =>
        (FuelBarSlider.Value, FuelBarText.Text) = (vehicle.Fuel / vehicle.LevelInfo.MaxFuel, VehicleFigures.GetFuelText(vehicle));

    private void UpdateCargoInfo()
    {
        // Without a route no cargo is asked for, so nothing counts as incompatible.
        var isIncompatible = HasRoute && !CanTransport;
        CargoIcon.Sprite = isIncompatible ? CargoIncompatibleSprite : CargoCompatibleSprite;
        CargoHighlightBg.SetActive(isIncompatible);

        var icons = VehicleFigures.GetCargoIcons(TypeInfo);
        Cargos.SetCargoObjects(icons);
        CargoTooltipTarget.DataProvider = new()
        {
            Title = Texts.Translate("General/CARGO_TEXT"),
            Description = TypeInfo.GetLocalizedCargoInfo(Variant),
            Data = [.. icons],
            Constraint = GridConstraint.Columns,
        };
    }

    private void UpdateButtons()
    {
        // The conditions below exclude one another, so at most one key is visible. A type can
        // match none, such as a locked one that is not for sale and not owned, on a route whose
        // cargo it can't carry.
        var isForSale = !IsOwned && !TypeInfo.ExcludeFromShop;
        var isPurchasable = isForSale && IsUnlocked && (!HasRoute || CanTransport);
        // The price is set even for a hidden key. When the key shows, no vehicle is owned, so
        // ShownLevel is the first level.
        PurchaseButton.SetText(LocalizationHelper.FormatInt(ShownLevel.CostCoins));
        PurchaseButton.SetActive(isPurchasable && !TypeInfo.IsPremium);
        PurchaseButton2.UpdateCost(ShownLevel.CostNotes, isPurchasable && TypeInfo.IsPremium);

        AddButtonText.Text = Texts.Translate("General/ADD_TEXT");
        AddButton.SetActive(IsOwned && CanTransport);

        // Splits the locked types: the one whose predecessor is unlocked gets the unlock key, and
        // later ones get the sign with the level they need.
        var isNext = PlayerData.Client!.IsPreviousTypeUnlocked(TypeInfo, out _);
        UnlockLevelElement.UpdateCost(FirstLevel.UnlockHardCurrencyCost, isForSale && !IsUnlocked && isNext);
        LockedButton.SetActive(isForSale && !IsUnlocked && !isNext);
        LockedButton.SetText(Term.Of("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", ShownLevel.UnlockPlayerLevel).Text);

        // A locked type shows its unlock key or level instead, even if it couldn't carry the
        // cargo.
        IncompatibleButton.SetActive(HasRoute && IsUnlocked && !CanTransport);
        // Needs a route that the type could serve, as CanTransport is false without one.
        NonPurchaseableButton.SetActive(!IsOwned && CanTransport && TypeInfo.ExcludeFromShop);
    }

    private void UpdateTooltips()
    {
        IncompatibleTextProvider.Text = Term.Of("General/TOOLTIP_VEHICLE_INCOMPATIBLE_CARGO", TypeInfo.GetLocalizedName(Variant)).Text;
        LevelLockTextProvider.Text = Term.Of("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", FirstLevel.UnlockPlayerLevel).Text;
    }
}
