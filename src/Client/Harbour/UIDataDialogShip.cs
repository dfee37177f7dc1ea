/*
 * Shows a ship's level, figures and cargo, and offers the one step that is open to it: an upgrade
 * for money and tokens, an upgrade of a premium type for notes, an early unlock of the next level,
 * or the unlock tree of its type. SetData fills everything and UpdateButtons picks the offer. The
 * actions check their conditions again and then ask the sandbox. Show and ReturnToSeaport swap
 * places with the seaport's panel.
 */
using Client.EntityDialogs;
using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Views;
using Client.Views.Harbour;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Harbour;

/// <summary>Upgrades a ship, and unlocks early what the player's level doesn't allow yet. It stands in for the seaport's panel.</summary>
public sealed partial class UIDataDialogShip : HarbourDialog<Ship>
{
    public SceneObject ParkedIcon = null!, GlowParentGo = null!;
    public UpgradeableDataField SpeedField = null!, CargoCapacityField = null!, PassengerCapacityField = null!;
    public UpgradeableDataField FuelCapacityField = null!, UnloadTimeField = null!;
    public VehicleCardCargo Cargos = null!;
    public UIWarehouseTooltipTarget CargoTooltipTarget = null!;
    public Button BackToSeaport = null!;

    /// <summary>Premium types are upgraded for notes.</summary>
    public UIIAPElement UpgradeButton2 = null!;

    /// <summary>While the type before this one is locked.</summary>
    public PricedButton LockedButton = null!;

    public override bool BlockDeselectIfVisible => false;

    private ShipData Data => DialogData.Data;
    private ShipInfo TypeInfo => Data.TypeInfo;
    private ShipLevelInfo? NextLevelInfo => Data.LevelInfo.NextLevel;
    /// <summary>
    /// Null for a company without a seaport, in which case the key back is hidden and closing just
    /// hides the dialog.
    /// </summary>
    private SeaportData? Port => Data.Sandbox.Seaports.FirstOrDefault();

    /// <summary>
    /// Premium types need no unlock, only a next level. For the others that next level itself must
    /// be unlocked.
    /// </summary>
    public bool CanUpgrade() => NextLevelInfo is { } next && (TypeInfo.IsPremium || TypeInfo.IsUnlocked(Player, next.Level));
    /// <summary>
    /// Asks about the present level, not the next one, so levels are unlocked in turn: a ship at
    /// level 3 can have 4 unlocked early only if 3 is unlocked for its type.
    /// </summary>
    public bool CanUnlockNextLevel() => NextLevelInfo is not null && TypeInfo.IsUnlocked(Player, Data.Level);

    public override void SetData(IOverlayData? data)
    {
        // Without data the dialog keeps what it showed before, since the properties used below
        // would have nothing to read.
        if (data is null)
        {
            Logger.LogError("SET EMPTY CONTENTS!! ");
            return;
        }

        base.SetData(data);
        TitleText.Text = TypeInfo.GetLocalizedName();
        // Purple for premium comes before the state of the ship, so a premium ship that is
        // available stays purple and only the anchor mark tells that it is.
        Stage.Show(Data.GetIcon(), TypeInfo.IsPremium ? Tone.Purple : Data.IsAvailable ? Tone.Gold : Tone.Blue);
        GlowParentGo.SetActive(TypeInfo.IsPremium);
        ParkedIcon.SetActive(Data.IsAvailable);
        SetLevelInfo(Data.LevelInfo);
        ShipCargo.Show(TypeInfo, Cargos, CargoTooltipTarget);
        UpdateButtons();
        UpdateFonts();
    }

    public override void Show()
    {
        // The panel is gone before the dialog appears, so the two are not seen together.
        if (UISeaportPanel.Current is { IsVisible: true } panel) panel.InstantHide();
        BackToSeaport.SetActive(Port is not null);
        base.Show();
    }

    public void DoUpgrade()
    {
        // The request also receives this method as a follow-up, wrapped by WhileStillShown. If
        // that is run later, it starts again from CanUpgrade, so a ship that has changed meanwhile
        // is checked anew. A false result leaves the dialog as it is.
        if (!CanUpgrade() || !Data.Sandbox.SendEvent.TryShipUpgrade(Data, WhileStillShown(DoUpgrade))) return;

        AnalyticsManager.ShipUpgradeLevel(TypeInfo.Type, Data.LevelInfo);
        // The seaport's panel lists may show this ship too, so it is refreshed if it exists, even
        // while hidden.
        UISeaportPanel.Current?.Refresh();
        Celebrate(UIAudioTypes.UpgradeShip);
    }

    public void UnlockNextLevel()
    {
        if (!CanUnlockNextLevel() || NextLevelInfo is not { } next) return;

        // The unlock is asked for the type and level, not for this one ship.
        if (Data.Sandbox.SendEvent.TryShipUnlock(new() { Type = TypeInfo.Type, Level = next.Level }))
        {
            AnalyticsManager.ShipUnlock(TypeInfo.Type, next.Level, next.UnlockHardCurrencyCost);
            AwaitUnlock();
        }
        UnlockLevelElement.ResetElement();
    }

    public void ShowUnlockTree()
    {
        UIShipUnlockDialog.Instance.SetContents(new UIShipInfo(TypeInfo));
        UIShipUnlockDialog.Instance.Show();
    }

    private void ReturnToSeaport()
    {
        // The keys call this while the dialog is shown, but the check lets it be called when it is
        // already hidden. Hiding comes before the panel opens.
        if (IsVisible) Hide();
        if (Port?.ClientScript is { } seaport) UISeaportPanel.Instance.Open(seaport);
    }

    /// <summary>
    /// Each line gives a reader and a writer, so figures of different types, such as knots and
    /// times, go through the same ShowLine and are compared across all levels of the type.
    /// </summary>
    private void SetLevelInfo(ShipLevelInfo level)
    {
        LevelText.Text = LocalizationHelper.FormatInt(level.Level);
        ShowLine(SpeedField, "General/SPEED_TEXT", static info => info.KnotsPerHour, WriteKnots);
        ShowLine(CargoCapacityField, "General/CARGO_TEXT", static info => info.CargoCapacity, LocalizationHelper.FormatInt);
        ShowLine(PassengerCapacityField, "General/PASSANGERS_TEXT", static info => info.PassengerCapacity, LocalizationHelper.FormatInt);
        ShowLine(FuelCapacityField, "General/SHIP_FUEL_MAXIMUM_TEXT", static info => info.FuelCapacity, LocalizationHelper.FormatInt);
        ShowLine(UnloadTimeField, "General/UNLOADING_TEXT", static info => info.LoadUnload, WriteTime);

        static string WriteTime(QelTimespan time) => time.ToStringLocalizedReadableLongWithFraction();
        static string WriteKnots(float knots) => Term.Of("General/ATTRIBUTE_NAME_KNOTS_PER_HOUR", knots).Text;

        void ShowLine<TValue>(UpgradeableDataField field, string name, Func<ShipLevelInfo, TValue> read, Func<TValue, string> write)
            where TValue : struct =>
            ShowAttribute(field, Texts.Translate(name), write(read(level)), (TypeInfo.LevelInfos, level), read, write);
    }

    private void UpdateButtons()
    {
        var next = NextLevelInfo;
        if (next is not null) ShowUpgradePrice(next.CurrencyPrice, next.TokenPrice);
        UpgradeButton.SetActive(CanUpgrade() && !TypeInfo.IsPremium);
        // Set at each update along with the cost. At the top level the cost falls back to default,
        // and CanUpgrade is false there, so the offer isn't made.
        UpgradeButton2.SetAction(DoUpgrade);
        UpgradeButton2.UpdateCost(next?.CurrencyPrice ?? default, next?.TokenPrice ?? default, CanUpgrade() && TypeInfo.IsPremium);

        // There is a next level, but it isn't unlocked. Premium types never get here, as a next
        // level is all they need.
        var waitsForLevel = next is not null && !CanUpgrade();
        // Example: the ship is at level 4 and 5 is still locked. If 4 is unlocked for the type,
        // the early unlock of 5 is offered. If 4 isn't either, only the locked key can appear, and
        // only while the previous type is locked.
        var offersUnlock = waitsForLevel && CanUnlockNextLevel();
        UpgradeTerms? terms = next is null ? null : new(next.CurrencyPrice, next.TokenPrice, next.UnlockPlayerLevel, next.UnlockHardCurrencyCost);
        ShowUnlock(offersUnlock, UnlockNextLevel, terms);
        // Unlike the unlock offer, this also appears when the present level is locked for the
        // type, but only in the normal context.
        LevelElement.SetActive(waitsForLevel && DialogContext == Context.Normal);
        MaxReachedButton.SetActive(next is null);

        // This key shares its place with the other offers, which come first.
        var isPreviousUnlocked = Player.IsPreviousTypeUnlocked(TypeInfo, out var previous);
        LockedButton.SetActive(!isPreviousUnlocked && waitsForLevel && !offersUnlock);
        // The previous type is read only when the lookup has found it locked, as there need not be
        // one otherwise.
        if (!isPreviousUnlocked) LockedButton.SetText(Term.Of("General/UNLOCK_PARAM_0", previous.GetLocalizedName()).Text);
    }
}
