/*
 * Shows a bus stop's level, capacity and passenger rate, and lets the player upgrade or remove it.
 * The overrides hand the base dialog what is particular to bus stops: the level list, prices,
 * texts and the message that unlocks a level. Upgrade and removal send their message first, then
 * report to analytics, and only then change the stop or finish the dialog's work. All of it reads
 * the stop through DialogData, so SetData must have run before.
 */
using Client.Interface.Controls;
using Client.Overlays;
using Client.Routes;
using Client.Services.Analytics;
using Client.Views.Buildings;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Sounds;
using static Simulation.Localization.LocalizationHelper;
using static Simulation.Localization.LocalizedTerms;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogBusStop : BuildingDialog<BusStop, Parameters.BusStopLevelInfo>
{
    public Image BusStopLevelImage = null!;
    public Label BusStopLevelText = null!;
    public UpgradeableDataField CapacityField = null!, GeneratorField = null!;

    public override List<Parameters.BusStopLevelInfo> TypeLevels => Parameters.Current.BusStopLevelInfos;

    protected override Parameters.BusStopLevelInfo LevelInfo => Stop.LevelInfo;
    protected override int UnlockedLevel => Player.UnlockedBusStopLevel;
    protected override int RefundValue => Stop.RefundValue;
    protected override string Description => Texts.Translate("General/BUS_STOP_DESC");

    private BusStopData Stop => DialogData.Data;

    /// <summary>
    /// The base call comes first, as it stores the data that the other members read. The route
    /// panel may be absent, and then nothing more happens.
    /// </summary>
    public override void SetData(IOverlayData? data)
    {
        base.SetData(data);
        UIRouteCreatorPanel.Current?.RouteInfoElement.Show();
    }

    public void UpgradeBusStop() => Upgrade(Raise, UIAudioTypes.UpgradeBusStop);

    public void RemoveBusStop()
    {
        Send.BusStopRemove(Stop);
        // Level and refund are read from the stop here, before FinishRemoval ends the dialog's
        // work with it.
        AnalyticsManager.BusStopRemove(Stop.Level, RefundValue);
        FinishRemoval(UIAudioTypes.RemoveBusStop);
    }

    protected override UpgradeTerms GetTerms(Parameters.BusStopLevelInfo level) => new(level.Cost, level.UnlockPlayerLevel, level.UnlockHardCurrencyCost);
    protected override void SendUnlock(int level, int notes) => Send.BusStopUnlockLevel(level, notes);

    /// <summary>
    /// A context that bus stops give no wording of their own, such as Refill, falls back to the
    /// plain name.
    /// </summary>
    protected override string GetTopicText(Context context) => context switch
    {
        Context.Normal => General.UPGRADE_BUS_STOP_TEXT,
        Context.Remove => General.REMOVE_BUS_STOP_TEXT,
        _ => General.BUS_STOP_NAME,
    };

    /// <summary>
    /// Levels count from 1 and the sprite list from 0, so level 1 takes the entry at index 0.
    /// </summary>
    protected override void SetLevelInfos(Parameters.BusStopLevelInfo levelInfo)
    {
        (BusStopLevelImage.Sprite, BusStopLevelImage.Color) = (ObjectParams.Current.BusStopLevelInfos[levelInfo.Level - 1].Sprite, IconImageColor);
        BusStopLevelText.Text = FormatInt(levelInfo.Level);

        var rate = PerMinute(levelInfo.PassengerProductionRateInMinutes);
        ShowAttribute(CapacityField, General.PASSANGER_CAPACITY_TEXT, FormatInt(levelInfo.PassengerCap), level => level.PassengerCap, cap => FormatInt(cap));
        // The selector gives the bare rate and PerMinute words it, so a later level's rate reads
        // just like the present one.
        ShowAttribute(GeneratorField, General.GENERATION_TEXT, rate, level => level.PassengerProductionRateInMinutes, PerMinute);
    }

    private static string PerMinute(float passengers) => string.Format(General.OUT_OF_MINUTES_PARAMS_0, FormatFloat(passengers));

    private void Raise(int price)
    {
        Send.BusStopUpgrade(Stop);
        // Analytics gets the level from which the stop is raised, because TryLevelUp comes after
        // it: a step from 2 to 3 is reported as 2.
        AnalyticsManager.BusStopUpgrade(Stop.Level, price);
        Stop.TryLevelUp();
    }
}
