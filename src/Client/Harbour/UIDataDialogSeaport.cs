/*
 * Shows a seaport's level with its docks, trade deals and token limit, and offers either the next
 * upgrade or its early unlock. SetData runs whenever the data changes and decides through
 * CanUpgrade which offer appears. Upgrade and UnlockNextLevel check again when pressed, send their
 * request through the sandbox, and report and respond only if it was accepted.
 */
using Client.EntityDialogs;
using Client.Interface.Controls;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Views.Harbour;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Harbour;

/// <summary>Upgrades the seaport, and unlocks early the level that the player's doesn't allow yet.</summary>
public sealed partial class UIDataDialogSeaport : HarbourDialog<Seaport>
{
    public UpgradeableDataField ShipCapacityField = null!, TradeDealsField = null!, MaximumVoyageTokensField = null!;

    private static List<SeaportLevelInfo> TypeLevels => Parameters.Current.SeaportInfo.LevelInfos;
    private SeaportData Data => DialogData.Data;

    public static string GetTopicText(Context context) => context == Context.Normal ? "General/UPGRADE_SEAPORT_TEXT" : "General/SEAPORT_NAME";

    /// <summary>
    /// Either way is enough. If level 4 asks for player level 20, a player at 15 can still upgrade
    /// once seaport level 4 has been unlocked early. Null stands for the top level and gives false.
    /// </summary>
    public static bool CanUpgrade(SeaportLevelInfo? nextLevel) =>
        nextLevel is not null && (Player.UnlockedSeaportLevel >= nextLevel.Level || Player.LevelInfo.Level >= nextLevel.UnlockPlayerLevel);

    public override void SetContext(Context context)
    {
        base.SetContext(context);
        TitleText.Say(GetTopicText(context));
    }

    public override void SetData(IOverlayData? data)
    {
        // Comes first, since Data reads the DialogData that the lines below rely on.
        base.SetData(data);
        SetLevelInfos(Data.LevelInfo);
        SetButtons(Data.LevelInfo.NextLevel);
        UpdateFonts();
    }

    public void Upgrade()
    {
        // The request stands last in the condition because it acts: it is sent only when there is
        // a next level and the player may have it. The next level is read beforehand, so the
        // prices reported below are those of the level bought.
        if (Data.LevelInfo.NextLevel is not { } next || !CanUpgrade(next) || !Data.Sandbox.SendEvent.TrySeaportUpgrade(Data)) return;

        AnalyticsManager.SeaportUpgrade(Data.Level, next.CurrencyPrice, next.TokenPrice);
        Celebrate(UIAudioTypes.UpgradeSeaport);
    }

    public void UnlockNextLevel()
    {
        // A pending unlock blocks a second request for the same level.
        if (Data.LevelInfo.NextLevel is not { } next || IsPending) return;

        if (Data.Sandbox.SendEvent.TrySeaportUnlock(new() { Level = next.Level }))
        {
            AnalyticsManager.SeaportUnlock(next.Level, next.UnlockHardCurrencyCost);
            AwaitUnlock();
        }
        // Reached whether or not the request was accepted.
        UnlockLevelElement.ResetElement();
    }

    private void SetLevelInfos(SeaportLevelInfo level)
    {
        // Levels count from 1 and the list from 0, so level 3 takes the picture at index 2.
        Stage.Picture.Sprite = ObjectParams.Current.SeaportInfo1.LevelInfos[level.Level - 1].Sprite;
        LevelText.Text = LocalizationHelper.FormatInt(level.Level);
        ShowLine(ShipCapacityField, "General/SEAPORT_DOCKS_TEXT", static info => info.Docks);
        ShowLine(TradeDealsField, "General/SEAPORT_TRADE_DEAL_CAPACITY_TEXT", static info => info.TradeDealSlots);
        ShowLine(MaximumVoyageTokensField, "General/SEAPORT_TOKEN_LIMIT_TEXT", static info => info.PlayerVoyageTokensMaximum);

        // One reader serves both the present number and the comparison with the other levels, so
        // the two can't come from different figures.
        void ShowLine(UpgradeableDataField field, string name, Func<SeaportLevelInfo, int> read) => ShowAttribute(
            field, Texts.Translate(name), LocalizationHelper.FormatInt(read(level)), (TypeLevels, level), read, LocalizationHelper.FormatInt);
    }

    private void SetButtons(SeaportLevelInfo? next)
    {
        // In the normal context with a next level, exactly one of upgrade and unlock is shown, as
        // their conditions are opposites. At the top level neither is, and MaxReachedButton takes
        // over.
        var isOffered = DialogContext == Context.Normal && next is not null;
        if (next is not null) ShowUpgradePrice(next.CurrencyPrice, next.TokenPrice);
        UpgradeButton.SetActive(isOffered && CanUpgrade(next));
        UpgradeTerms? terms = next is null ? null : new(next.CurrencyPrice, next.TokenPrice, next.UnlockPlayerLevel, next.UnlockHardCurrencyCost);
        ShowUnlock(isOffered && !CanUpgrade(next), UnlockNextLevel, terms);
        MaxReachedButton.SetActive(next is null);
    }
}
