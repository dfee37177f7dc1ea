/*
 * Shows a gas station's level, output, storage and range, and lets the player upgrade, remove or
 * refill it. The context chooses the sheet: Refill and Move show the fuel keys, the others the
 * attributes. It must be set before the data, because SetData draws the radius by it. While the
 * refill sheet is open, OnFrame keeps reading the stock anew, so that bar and keys follow it. The
 * refill keys only pass an intent to DialogData, which takes care of the rest.
 */
using Client.Interface.Controls;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Views.Buildings;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Sounds;
using static Simulation.Localization.LocalizationHelper;
using static Simulation.Localization.LocalizedTerms;

namespace Client.EntityDialogs;

/// <summary>A gas station's dialog has a second sheet, on which the player fills it from his own fuel.</summary>
public sealed partial class UIDataDialogGasStation : BuildingDialog<GasStation, Parameters.GasStationLevelInfo>
{
    public Image GasStationLevelImage = null!;
    public Label GasStationLevelText = null!;

    public SceneObject GeneralElementsParent = null!;
    public UpgradeableDataField GenerationField = null!, AreaField = null!, CapacityField = null!;

    public SceneObject RefillElementsParent = null!;
    public Label RefillCurrentText = null!;
    public Slider RefillBar = null!;
    public PricedButton RefillPricedButton1 = null!, RefillPricedButton2 = null!, RefillPricedButton3 = null!, RefillPricedButton4 = null!;
    /// <summary>
    /// Both the text on a key and the amount it asks for come from these fields, so a change here
    /// alters the two together.
    /// </summary>
    public int RefillAmount1 = 1, RefillAmount2 = 5, RefillAmount3 = 10;

    /// <summary>
    /// Sets the pace at which OnFrame reads the stock again, so that texts aren't rebuilt in each
    /// frame.
    /// </summary>
    private Metronome _reading = new(1);

    public override List<Parameters.GasStationLevelInfo> TypeLevels => Parameters.Current.GasStationLevelInfos;

    protected override Parameters.GasStationLevelInfo LevelInfo => Station.LevelInfo;
    protected override int UnlockedLevel => Player.UnlockedGasStationLevel;
    protected override int RefundValue => Station.RefundValue;
    protected override string Description => Texts.Translate("General/GAS_STATION_DESC");

    private GasStationData Station => DialogData.Data;

    /// <summary>
    /// DrawRange needs the new station, so the base call that stores it has to come first.
    /// </summary>
    public override void SetData(IOverlayData? data)
    {
        base.SetData(data);
        DrawRange();
    }

    public void UpgradeGasStation() => Upgrade(Raise, UIAudioTypes.UpgradeGasStation);

    public void RemoveGasStation()
    {
        Send.GasStationRemove(Station);
        // Read before FinishRemoval, while the station still tells its level and refund.
        AnalyticsManager.GasStationRemove(Station.Level, RefundValue);
        FinishRemoval(UIAudioTypes.RemoveGasStation);
    }

    public void RefuelGasStationOption1() => DialogData.RefuelIntent(RefillAmount1);
    public void RefuelGasStationOption2() => DialogData.RefuelIntent(RefillAmount2);
    public void RefuelGasStationOption3() => DialogData.RefuelIntent(RefillAmount3);
    /// <summary>
    /// Names no amount, unlike the other three. Its key shows the whole free room instead.
    /// </summary>
    public void RefuelGasStationOption4() => DialogData.RefuelIntent();

    // Lorries drink from its tanks, which fill up by themselves.
    protected override void OnFrame()
    {
        base.OnFrame();
        // The metronome advances only while the refill sheet is shown, since the first condition
        // cuts off the second.
        if (RefillElementsParent.ActiveSelf && _reading.Advance()) SetRefillInfo(Station);
    }

    protected override UpgradeTerms GetTerms(Parameters.GasStationLevelInfo level) => new(level.Cost, level.UnlockPlayerLevel, level.UnlockHardCurrencyCost);
    protected override void SendUnlock(int level, int notes) => Send.GasStationUnlockLevel(level, notes);
    /// <summary>
    /// Draws the plain radius again, as DrawRange draws the upgrade radius in the Normal context.
    /// </summary>
    protected override void ReturnToSelection() => DialogData.DrawRadius();

    protected override string GetTopicText(Context context) => context switch
    {
        Context.Normal => General.UPGRADE_GAS_STATION_TEXT,
        Context.Remove => General.REMOVE_GAS_STATION_TEXT,
        Context.Refill => General.REFILL_GAS_STATION_TEXT,
        _ => General.GAS_STATION_NAME,
    };

    /// <summary>
    /// Runs after the base has dressed the dialog, so the yellow background for Move is the one
    /// that stays. Exactly one of the two sheets is active afterwards.
    /// </summary>
    protected override void UpdateContextElements()
    {
        base.UpdateContextElements();
        if (DialogContext == Context.Move) BackgroundImage.Sprite = YellowBackgroundSprite;
        var isRefill = DialogContext is Context.Refill or Context.Move;
        GeneralElementsParent.SetActive(!isRefill);
        RefillElementsParent.SetActive(isRefill);
    }

    protected override void UpdateTextContent()
    {
        base.UpdateTextContent();
        // Fills the refill sheet even while it is hidden, so it is up to date once it is shown.
        // When the station is gone there is no stock to read, and the old texts remain.
        if (DialogData.IsAlive()) SetRefillInfo(Station);
    }

    /// <summary>
    /// The sprite list starts at 0 and levels at 1, hence the index of level - 1.
    /// </summary>
    protected override void SetLevelInfos(Parameters.GasStationLevelInfo levelInfo)
    {
        (GasStationLevelImage.Sprite, GasStationLevelImage.Color) = (ObjectParams.Current.GasStationLevelInfos[levelInfo.Level - 1].Sprite, IconImageColor);
        GasStationLevelText.Text = FormatInt(levelInfo.Level);

        ShowAttribute(GenerationField, General.VEHICLE_FUEL_GENERATION_TEXT, FormatInt(levelInfo.FuelGeneration), level => level.FuelGeneration, PerHour);
        // The present figure comes from the station itself, while later levels give their bare
        // FuelStorage. WithPerk adds a possible perk bonus to these when they are written, so that
        // both figures can be compared.
        ShowAttribute(CapacityField, General.VEHICLE_FUEL_CAPACITY_TEXT, FormatInt(Station.GetStorageCap()), level => level.FuelStorage, WithPerk);
        ShowAttribute(AreaField, General.AREA_TEXT, InKilometres(levelInfo.RangeKm), level => level.RangeKm, InKilometres);
    }

    private static string PerHour(int fuel) => string.Format(Utility.OUT_OF_HOURS_PARAMS_0, FormatInt(fuel));
    private static string InKilometres(int range) => string.Format(General.KM_TEXT_PARAM_0, FormatInt(range));

    private static void SetRefillButton(PricedButton button, string text, bool fits)
    {
        button.SetText(text);
        button.Button.Interactable = fits;
    }

    private string WithPerk(int storage) => FormatInt(Station.GetStorageCapWithPossiblePerkBonus(storage));

    private void Raise(int price)
    {
        Send.GasStationUpgrade(Station);
        // Comes before TryLevelUp so that analytics gets the level from which the station is
        // raised.
        AnalyticsManager.GasStationUpgrade(Station.Level, price);
        Station.TryLevelUp();
    }

    /// <summary>
    /// Only the Normal context offers an upgrade, so only there the radius of the upgrade is drawn.
    /// </summary>
    private void DrawRange()
    {
        if (DialogContext == Context.Normal) DialogData.DrawUpgradeRadius();
        else DialogData.DrawRadius();
    }

    private void SetRefillInfo(GasStationData data)
    {
        var (stored, cap) = (data.GetStoredFuelCount(), data.GetStorageCap());
        RefillCurrentText.Text = string.Format(General.CURRENT_OUT_OF_PARAMS_01, stored, cap);
        // The cast stands before the division: 30 of 40 gives 0.75, where whole numbers would give
        // 0.
        RefillBar.Value = (float)stored / cap;
        SetRefillButtons(data);
    }

    private void SetRefillButtons(GasStationData data)
    {
        // it may hold more than it should, when a perk of the alliance is gone
        var room = Math.Max(0, data.GetStorageCap() - data.GetStoredFuelCount());
        // A fixed amount is offered only if it fits completely. With 33 stored of 40 the room is
        // 7: the keys for 1 and 5 work, the one for 10 doesn't.
        SetRefillButton(RefillPricedButton1, $"{RefillAmount1}", room >= RefillAmount1);
        SetRefillButton(RefillPricedButton2, $"{RefillAmount2}", room >= RefillAmount2);
        SetRefillButton(RefillPricedButton3, $"{RefillAmount3}", room >= RefillAmount3);
        // Shows the room itself and works as soon as there is any. With 45 stored of 40 the room
        // is 0, and all four keys are off.
        SetRefillButton(RefillPricedButton4, string.Format(General.FULL_WITH_COUNT_PARAMS_0, room), room > 0);
    }
}
