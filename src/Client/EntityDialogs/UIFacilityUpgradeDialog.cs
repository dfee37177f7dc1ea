/*
 * Shows one facility with its values, the ladder of its levels and the offers to upgrade it. Open
 * binds the facility and draws it through Refresh(data); Refresh() draws the same one again until
 * hiding lets go of it. A tapped offer is paid first and then sent as an event, and the new state
 * is read from the facility at the next refresh. Buying the end of the work locks both offers
 * until StopPending. While work is running, a repeating call of UpdateTimer keeps time and price
 * up to date.
 */
using Client.EntityDialogs.FacilityLevels;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Sounds;
using static Simulation.Localization.LocalizationHelper;

namespace Client.EntityDialogs;

/// <summary>The levels of a factory. Coins start the work on the next one; notes end it at once.</summary>
public sealed partial class UIFacilityUpgradeDialog : UIDialog<UIFacilityUpgradeDialog>
{
    /// <summary>The ladder opens at the present level and glides on to the next ones.</summary>
    private const float FocusVelocity = -400;

    /// <summary>
    /// These controls are null until Create has built them, so the dialog must come from there.
    /// </summary>
    public Label Title = null!, AboutText = null!, UpgradeToLevelText = null!, LevelValue = null!;
    public Image FacilityIcon = null!;
    public DataField DataField1 = null!, DataField2 = null!, DataField3 = null!, DataField4 = null!, DataField5 = null!;

    /// <summary>The routes that an upgrade ends.</summary>
    public DataField EndingRoutes = null!;
    public UIIAPElement InstaCompleteElement = null!;
    public ValueConfirmElement InvestSoftCurrencyButton = null!;
    public SceneObject UpgradeDoneParent = null!;
    public WorkTimer Timer = null!;

    /// <summary>The first rung, and the pattern of the others.</summary>
    public FacilityUpgradeElement FacilityUpgradeElement = null!;

    public ScrollView LevelScroll = null!;
    public UiRect LevelFill = null!;

    /// <summary>
    /// The index is the place on the ladder, from the bottom up. Rungs are kept for the next
    /// facility and hidden when it has fewer levels.
    /// </summary>
    private readonly List<FacilityUpgradeElement> _facilityUpgradeElements = [];
    private readonly UILoopListDataFacilityUpgrade _levels = new();
    /// <summary>
    /// Set by Refresh(data) and null again as soon as hiding starts.
    /// </summary>
    private FacilityData? _facilityData;
    private Repeating? _ticking;

    /// <summary>Raises the level to the first later one whose changes pass the check, if there is one.</summary>
    public static bool TryGetNextChange(Dictionary<int, FacilityUpgradeChangeLog> logs, Func<FacilityUpgradeChangeLog, bool> check, ref int level)
    {
        // Entries are tried in the order in which the dictionary yields them, so the nearest later
        // level is found only if that order ascends. From level 2, with 2, 3 and 5 logged and only
        // 5 passing, level becomes 5. Without a match it keeps its value.
        foreach (var (later, log) in logs)
        {
            if (later <= level || !check(log)) continue;

            level = later;
            return true;
        }

        return false;
    }

    /// <summary>
    /// Nothing runs until the routine is started. With 0 frames, act runs at its first step.
    /// </summary>
    public static IEnumerator<Wait?> DelayExecution(Action act, int frames)
    {
        for (var i = 0; i < frames; i++) yield return Wait.EndOfFrame;
        act();
    }

    /// <summary>
    /// The routine may start before Show because it waits until the dialog is visible.
    /// </summary>
    public void Open(FacilityData data)
    {
        Refresh(data);
        StartRoutine(FocusLevelSliderView(data));
        Show();
    }

    /// <summary>
    /// May be called at any time: without a visible dialog and a bound facility it does nothing.
    /// </summary>
    public void Refresh()
    {
        if (IsVisible && _facilityData is not null) Refresh(_facilityData);
    }

    public void Refresh(FacilityData data)
    {
        _facilityData = data;
        var level = data.Level;
        // The top level is taken to be one more than the number of change logs. With 4 logs, level
        // 4 still has a next one and level 5 has none.
        var hasNext = level <= data.GetUpgradeChangeLog().Count;

        (Title.Text, AboutText.Text) = (data.GetLocalizedName(), GetLocalizedDesc(data.TypeInfo));
        UpgradeToLevelText.Text = string.Format(LocalizedTerms.General.FACILITY_UPGRADE_TEXT, hasNext ? level + 1 : level);
        UpgradeToLevelText.SetActive(hasNext);
        // LevelInfos counts from 0, so level 1 is at index 0. A type that isn't found leaves the
        // picture empty.
        FacilityIcon.Sprite = ObjectParams.Current.FacilityInfos.Find(info => info.Type == data.TypeInfo.Type)?.LevelInfos[level - 1].Sprite;
        LevelValue.Text = FormatInt(level);
        ShowAttributes(data);
        ShowEndingRoutes(data, hasNext);
        ShowLevels(data);

        UpgradeDoneParent.SetActive(!hasNext);
        Timer.SetActive(hasNext);
        // Coins are offered only for an upgrade with a price, and not while the facility is still
        // being built; notes are offered in both cases.
        InvestSoftCurrencyButton.Toggle(hasNext && data.UpgradeStatus is { RequiredCost: not 0, IsPlacement: false });
        InstaCompleteElement.Toggle(hasNext);
        if (hasNext) ShowOffers(data);
        else _ticking?.Cancel();
        // Comes after all texts are set, and includes hidden labels, which may be shown later
        // without another refresh.
        foreach (var label in ParentSceneObject.GetBelow<Label>(evenInactive: true)) UpdateLanguageFont(label);
    }

    /// <summary>
    /// Needs a bound facility. ShowOffers calls it after Refresh has set one, and OnHideStart
    /// cancels the repetition before it clears the field.
    /// </summary>
    public void UpdateTimer()
    {
        var (data, status) = (_facilityData!, _facilityData!.UpgradeStatus);
        // Building leads to level 1, an upgrade to the level after the present one.
        var whole = data.TypeInfo.GetUpgradeTimeInfo(status.IsPlacement ? 1 : data.Level + 1).TimeToUpgrade;
        // Before the work begins, the whole time remains, so the bar below stands at 0.
        var remaining = data.IsUpgrading ? status.UpgradeTimestamp - Timekeeper.CurrentPhysicsStamp : whole;
        var isOver = data.IsUpgrading && data.GetIsUpgradeComplete();

        // The bar shows the share that is done: with 60,000 ms in all and 15,000 left, 1 - 0.25 =
        // 0.75. The lower bound of 1 avoids a division by zero for work that takes no time.
        if (isOver) Timer.Show(1, LocalizedTerms.General.COMPLETED_TEXT);
        else Timer.Show(1 - (float)remaining.Milliseconds / Math.Max(1, whole.Milliseconds), remaining.ToStringLocalizedReadable());
        InstaCompleteElement.UpdateCost(GetInstantPrice(data), !isOver);
    }

    public void OnInvestTapped(FacilityData data, int cost)
    {
        // After missing coins were bought, the work may have begun some other way.
        if (data.IsUpgrading) return;

        var price = Price.NewCoinPrice(cost);
        // The callback runs the whole method again, so the check above is repeated, while the cost
        // stays that of the first tap.
        if (!PlayerData.Client!.TryPayPrice(price, () => OnInvestTapped(data, cost))) return;

        Key.PassOverUntilCalm();
        data.Sandbox.SendEvent.FacilityUpgradeInvestment(data, cost);
        AnalyticsManager.FacilityUpgrade(data.TypeName, data.Level, price);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.SpendCoins);
    }

    public void OnInstantPurchaseTapped(FacilityData data, int cost)
    {
        // The end may have been paid for on the map already.
        if (data.UpgradeStatus.IsPending) return;

        var price = Price.NewNotePrice(cost);
        // The empty callback means that nothing is bought later on its own. Another tap is needed,
        // and that works out the price anew.
        if (!PlayerData.Client!.TryPayPrice(price, static () => { })) return;

        Key.PassOverUntilCalm();
        // Locked before the event goes out, so that an answer can't be overtaken by the lock.
        SetPending(true);
        if (data.UpgradeStatus.IsPlacement) data.Sandbox.SendEvent.FacilityBuildCompleted(data, cost);
        else data.Sandbox.SendEvent.FacilityUpgradeComplete(data, cost);
        AnalyticsManager.FacilityUpgrade(data.TypeName, data.Level, price);
    }

    /// <summary>The server has ended the work on a factory.</summary>
    public void StopPending()
    {
        // The lock is lifted even when the dialog is hidden; only the refresh depends on its being
        // visible.
        SetPending(false);
        Refresh();
    }

    protected override void OnHideStart()
    {
        _ticking?.Cancel();
        _facilityData = null;
        base.OnHideStart();
    }

    protected override void OnLanguageChanged() => Refresh();

    /// <summary>
    /// Notes can also pay for an upgrade that hasn't begun, and that price comes from another
    /// method than the one for running work.
    /// </summary>
    private static int GetInstantPrice(FacilityData data) =>
        data.IsUpgrading ? data.GetUpgradeTimerInstantCompletePrice() : data.GetUpgradeInstantCompletePrice();

    private void SetPending(bool isPending)
    {
        InstaCompleteElement.IsPending = isPending;
        InvestSoftCurrencyButton.Get<Button>()!.Interactable = !isPending;
    }

    private void ShowAttributes(FacilityData data)
    {
        var (looks, level) = (ObjectParams.Current, data.Level);
        var speed = Texts.Format("Utility/TIMES_VALUE_PARAM_0", data.GetLoadingSpeedMultiplier(level));
        var (capacity, platforms) = (FormatInt(data.GetStorageCapacity(level, addPerkBonus: true)), FormatInt(data.GetPlatforms(level)));
        var percent = data.GetAutoSupplyDiscount(level);
        // A discount of 0 is written as a dash, not as a percentage.
        var discount = percent > 0 ? string.Format(LocalizedTerms.Utility.MINUS_PERCENTAGE_VALUE_PARAM_0, percent) : "–";

        DataField1.Set(looks.AttributeIconLoadSpeed, looks.AttributeLocalizationKeyLoadSpeed, speed, "General/TOOLTIP_ATTRIBUTE_LOAD_SPEED");
        DataField2.Set(looks.AttributeIconCapacity, looks.AttributeLocalizationKeyCapacity, capacity, "General/TOOLTIP_ATTRIBUTE_CAPACITY");
        DataField3.Set(
            looks.AttributeIconAdditionalPlatform, looks.AttributeLocalizationKeyAdditionalPlatform, platforms, "General/TOOLTIP_ATTRIBUTE_PLATFORMS");
        DataField4.Set(
            looks.AttributeIconAutoSupplyDiscount, looks.AttributeLocalizationKeyAutoSupplyDiscount, discount, "General/TOOLTIP_ATTRIBUTE_AUTO-SUPPLY");
        DataField5.SetMovable(
            looks.AttributeIconMovable, looks.AttributeLocalizationKeyMovable, data.GetMovableWithCoins(level), "General/TOOLTIP_ATTRIBUTE_MOVABLE");

        // Farms and mines store no ingredients. Every second line has a ground.
        var isFactory = data.TypeInfo.Category == Parameters.FacilityCategory.Factory;
        DataField2.SetActive(isFactory);
        DataField4.SetActive(isFactory);
        DataField1.HighlightBackground(false);
        // A factory shows all five lines, and the third stays plain. Elsewhere only 1, 3 and 5
        // remain, so the third becomes the second visible one and gets the ground.
        DataField3.HighlightBackground(!isFactory);
        DataField5.HighlightBackground(false);
    }

    private void ShowEndingRoutes(FacilityData data, bool hasNext)
    {
        // A route counts once even if it both starts and ends here, and not at all without
        // vehicles.
        var count = data.Sandbox.Routes.Count(route => route.Vehicles.Count > 0 && (route.Source == data || route.Destination == data));
        EndingRoutes.Set(new("solid/Routes/red"), "EntityDialogs/ROUTES_THAT_END", FormatInt(count), "EntityDialogs/ROUTES_THAT_END_NOTE");
        EndingRoutes.SetActive(hasNext && count > 0);
    }

    private void ShowLevels(FacilityData data)
    {
        _levels.SetData(data);
        var rows = _levels.TotalItemCount;
        if (_facilityUpgradeElements.Count == 0) _facilityUpgradeElements.Add(FacilityUpgradeElement);
        // There are rows + 1 rungs, as place 0 is the first one. The second condition goes on to
        // leftovers of an earlier facility: with 3 rows and 6 rungs, 0 to 3 are filled, 4 and 5
        // hidden.
        for (var place = 0; place <= rows || place < _facilityUpgradeElements.Count; place++)
        {
            var element = SceneObjectHelper.CreateOrGetObject(_facilityUpgradeElements, FacilityUpgradeElement, LevelScroll.Content.Object, place);
            // The highest stands on top.
            element.Object.SiblingIndex = 0;
            if (place == 0) element.SetFirstElement(data.Level);
            else if (place <= rows) element.Set(_levels.GetItemDataByIndex(place - 1)!);
            else element.SetActive(false);
        }
        // The fill ends at the share of rungs reached: level 2 with 4 rows gives 2 / 5 = 0.4.
        LevelFill.AnchorMax = new(1, (float)data.Level / (rows + 1));
    }

    private void ShowOffers(FacilityData data)
    {
        var coins = data.UpgradeStatus.RequiredCost;
        // The coin price is fixed at this refresh, unlike the price in notes, which is read again
        // at the tap.
        InvestSoftCurrencyButton.SetElement(() => OnInvestTapped(data, coins), coins);
        // The price falls while the dialog is open.
        InstaCompleteElement.SetElement(() => OnInstantPurchaseTapped(data, GetInstantPrice(data)), GetInstantPrice(data));
        UpdateTimer();

        // Refresh may come often during the work, so a repetition that is still scheduled is kept
        // and not doubled.
        if (!data.IsUpgrading) _ticking?.Cancel();
        else if (_ticking is not { IsScheduled: true }) _ticking = Repeat(UpdateTimer, 1, 1);
    }

    private IEnumerator<Wait?> FocusLevelSliderView(FacilityData data)
    {
        // Heights are read only once the dialog is visible and one step later, to let the rungs
        // that Refresh has set up take their places.
        yield return Wait.Until(() => IsVisible);
        yield return null;
        var content = LevelScroll.Content;
        var overflow = content.Height - LevelScroll.Get<UiRect>()!.Height;
        // The number of rungs above the present one: with 4 logs and level 2, 4 + 1 - 2 = 3. The
        // content is moved by that many rung heights, but never beyond its overflow.
        var above = data.GetUpgradeChangeLog().Count + 1 - data.Level;
        if (overflow > 0) content.AnchoredPosition = content.AnchoredPosition with { Y = Math.Clamp(FacilityUpgradeElement.Height * above, 0, overflow) };
        LevelScroll.Velocity = new(0, FocusVelocity);
    }
}
