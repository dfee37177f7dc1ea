/*
 * Offers wider roads, singly or in a batch, the unlocking of a level for notes, and the removal of
 * a road. SetContext dresses the dialog and SetData then fills it, in this order, because titles
 * and the removal key depend on the context. OfferSingle and OfferAll make an offer, DoUpgrade
 * takes its price, and Upgrade carries it out and draws the dialog anew. UpdateButtons decides
 * which key is seen. After an upgrade, _unlockIsOnCooldown and its routine can lock the unlock key
 * for a short while, and Hide ends that early.
 */
using Client.Interface.Controls;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Tutorial;
using Client.Views.Roads;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Sounds;
using static Simulation.Localization.LocalizationHelper;
using static Simulation.Localization.LocalizedTerms;

namespace Client.EntityDialogs;

/// <summary>Widens one road or all of them, or takes one away.</summary>
public sealed partial class UIDataDialogRoad : BatchUpgradeDialog<RoadSpline, Parameters.RoadLevelInfo>
{
    private const int UnlockCooldownSeconds = 2;

    public Image RoadLevelImage = null!;
    public Label RoadLevelText = null!;
    public UpgradeableDataField LaneField = null!, SpeedLimitField = null!, LengthField = null!;
    public Color IconImageNormalColor = Color.White, IconImageRemoveColor = Palette.TooDear;

    public ConfirmElement RemoveElement = null!;
    public SceneObject RemoveRouteCountGo = null!;
    public Label DeletedRoutesCountText = null!, SellValueText = null!;

    /// <summary>Stands in the place of what a removal brings.</summary>
    public SceneObject Note = null!;
    public Label NoteText = null!;

    private Routine? _setUnlockButtonTimer;
    private bool _unlockIsOnCooldown;

    public override List<Parameters.RoadLevelInfo> TypeLevels => Parameters.Current.RoadLevelInfos;

    protected override int Level => Road.Level;
    /// <summary>
    /// One above the lowest selectable road, but not beyond the last level. Roads at 1 and 3 give
    /// 2; with five levels and all roads at 5 it stays 5. Without any road DefaultIfEmpty puts in a
    /// 1, as Min would throw on an empty sequence.
    /// </summary>
    protected override int LowestTarget => Math.Min(TypeLevels.Count, SelectableRoads.Select(road => road.Level).DefaultIfEmpty(1).Min() + 1);
    protected override int HighestTarget => FindHighestTarget(TypeLevels, Player.UnlockedRoadLevel, level => level.UnlockPlayerLevel);

    private RoadData Road => DialogData.Data;
    /// <summary>
    /// The filter runs anew at each enumeration, so whoever needs a fixed set must copy it, as
    /// OfferAll does.
    /// </summary>
    private IEnumerable<RoadData> SelectableRoads => Road.Sandbox.Roads.Where(road => road.IsSelectable);

    /// <summary>
    /// Is called before SetData, so this body looks only at the context and not at the road, which
    /// may still be the previous one.
    /// </summary>
    public override void SetContext(Context context)
    {
        base.SetContext(context);
        var isRemoval = context == Context.Remove;
        BackgroundImage.Sprite = isRemoval ? YellowBackgroundSprite : BlueBackgroundSprite;
        RoadLevelImage.Color = isRemoval ? IconImageRemoveColor : IconImageNormalColor;
        RemoveElement.Toggle(isRemoval);
        RemoveRouteCountGo.SetActive(isRemoval);
        Note.SetActive(!isRemoval);
    }

    public override void SetData(IOverlayData? data)
    {
        base.SetData(data);
        TitleText.Text = DialogContext switch
        {
            Context.Remove => General.REMOVE_ROAD_TEXT,
            Context.Normal => General.UPGRADE_ROAD_TEXT,
            _ => General.ROAD_NAME,
        };
        // Outside of a removal the element gets no deed at all.
        RemoveElement.SetElement(DialogContext == Context.Remove ? RemoveRoad : null, "General/TAP_TO_CONFIRM");
        // Counts only routes that have vehicles, so empty routes over this road don't appear in
        // the figure.
        DeletedRoutesCountText.Text = FormatInt(Road.Sandbox.Routes.Count(route => route.Vehicles.Count > 0 && route.IsUsingRoad(Road)));
        SellValueText.Text = FormatInt(Road.RefundValue);
        SetLevelInfos(Road.LevelInfo);
        UpdateUpgradeAllElements();
        // Comes last, when all labels have their texts.
        UpdateFonts();
    }

    public override void Hide(bool visualize)
    {
        base.Hide(visualize);
        // Must come before EndCooldown, which drops the reference to the routine. A countdown left
        // running would write into a dialog that is closed or shows another road.
        _setUnlockButtonTimer?.Stop();
        EndCooldown();
    }

    public bool CanUpgrade() => NextLevelInfo is { } next && IsUnlocked(next);
    /// <summary>
    /// Levels can be bought only one after the other: the current one has to be unlocked before the
    /// next is offered. If level 2 is unlocked and 3 is not, a road at 2 gets the offer for 3, but
    /// one at 3 gets none for 4.
    /// </summary>
    public bool CanUnlockNextLevel() => NextLevelInfo is not null && IsUnlocked(CurrentLevelInfo);

    public void DoUpgrade()
    {
        // The offer is kept in a local, so what is paid for is also what is carried out. If
        // DoUpgrade is called again as the continuation of the payment, it reads the offer and
        // checks CanUpgrade anew.
        var offer = CurrentUpgradeData;
        if (CanUpgrade() && Player.TryPayCoins(offer.Cost, WhileStillShown(DoUpgrade))) offer.UpgradeAction!(offer);
    }

    public void UnlockNextLevel()
    {
        // While an answer from the server is pending, a further click neither pays nor sends.
        if (NextLevelInfo is not { } target || IsPending) return;

        if (Player.TryPayNotes(target.UnlockHardCurrencyCost, ""))
        {
            UnlockLevelElement.IsPending = true;
            Road.Sandbox.SendEvent.RoadUnlock(target.Level);
            AnalyticsManager.RoadUnlock(target.Level, target.UnlockHardCurrencyCost);
            AudioManager.Current?.PlayOneShot(UIAudioTypes.PurchaseUnlockLevel);
        }
        // Runs whether or not the payment went through.
        UnlockLevelElement.ResetElement();
    }

    public void RemoveRoad()
    {
        if (!Road.IsRemovable) return;

        // Both are read before the removal is sent, so that analytics gets the figures of the road
        // as it was.
        var (length, refund) = (Road.LengthKm, Road.RefundValue);
        Road.Sandbox.SendEvent.RoadRemovalIntent(Road);
        AnalyticsManager.RoadDelete(length, refund);
        FinishRemoval(UIAudioTypes.RemoveRoad);
    }

    /// <summary>
    /// At the top level there is no next price and the cost is 0; UpdateButtons then shows no
    /// upgrade, as NextLevelInfo is null. The lambda reads Action1 only at the click, which matters
    /// because the callbacks are set after the data.
    /// </summary>
    protected override UpgradeData OfferSingle() =>
        new(Level + 1, Road.LevelInfo.NextLevel is null ? 0 : Road.UpgradeCoinCost, 1, offer => Upgrade(offer, Action1), [Road.ID]);

    protected override UpgradeData OfferAll(int target)
    {
        // Takes only roads below the target: of levels 1, 2 and 4 with target 3, the first two.
        // The list is fixed once, so cost, count and IDs speak of the same roads.
        var roads = SelectableRoads.Where(road => road.Level < target).ToList();
        // Each cost becomes a long before it is added, so the sum may go beyond the range of an
        // int.
        var cost = roads.Sum(road => (long)road.UpgradeCoinCostToLvl(target));
        return new(target, cost, roads.Count, offer => Upgrade(offer, Action2), roads.ConvertAll(road => road.ID));
    }

    protected override (string Headline, string Count) Describe(UpgradeData offer) =>
        (string.Format(General.TASK_UPGRADE_ROAD_PARAM_0, offer.Level), LocalizationHelper.FormatAttribute(General.OBJECTIVE_TARGET_ROADS_TEXT, $"{offer.Count}"));

    /// <summary>
    /// An upgrade comes before an unlock, and the unlock is offered only when the upgrade isn't
    /// possible. In a removal all these keys are hidden.
    /// </summary>
    protected override void UpdateButtons()
    {
        var (next, isNormal, canUpgrade) = (NextLevelInfo, DialogContext == Context.Normal, CanUpgrade());
        var offersUnlock = !canUpgrade && CanUnlockNextLevel();
        ShowUpgradeOffer(canUpgrade && isNormal, CurrentUpgradeData);

        var terms = next is null ? (UpgradeTerms?)null : new(CurrentUpgradeData.Cost, next.UnlockPlayerLevel, next.UnlockHardCurrencyCost);
        // ShowUnlock writes the price into the same label, so the running countdown is saved first
        // and put back afterwards.
        var countdown = UnlockLevelElement.CostText.Text;
        ShowUnlock(offersUnlock && isNormal, UnlockNextLevel, terms);
        if (_unlockIsOnCooldown) ShowCountdown(countdown);

        LevelElement.SetActive(next is not null && !canUpgrade && isNormal);
        MaxReachedButton.SetActive(next is null && DialogContext != Context.Remove);
        ViewUpgradeAllButton.Object.SetActive(IsSingle && isNormal && (canUpgrade || offersUnlock));
    }

    /// <summary>
    /// A level is open either because it was unlocked or because the player's own level suffices.
    /// </summary>
    private static bool IsUnlocked(Parameters.RoadLevelInfo level) =>
        Player.UnlockedRoadLevel >= level.Level || Player.LevelInfo.Level >= level.UnlockPlayerLevel;

    /// <summary>
    /// With lanes at 1 this gives 4, with 2 it gives 6.
    /// </summary>
    private static int CountLanes(Parameters.RoadLevelInfo level) => level.lanes * 2 + 2;
    private static string InKilometresAnHour<TSpeed>(TSpeed speed) => Texts.Format("Utility/KM_PER_HOUR_PARAM_0", speed);

    /// <summary>
    /// Sprite, name, lanes and speed limit follow the given level; the length and the sentence on
    /// the fastest vehicle come from the road itself.
    /// </summary>
    private void SetLevelInfos(Parameters.RoadLevelInfo level)
    {
        RoadLevelImage.Sprite = ObjectParams.Current.RoadLevelInfos[level.Level - 1].Sprite;
        RoadLevelText.Text = FormatInt(level.Level);
        var name = $"Parameters/ROAD_LEVEL_{level.Level}_NAME";
        var about = FormatAttribute(Texts.Translate(name), LocalizationHelper.Describe(name));

        var (lanes, speed) = (Texts.Translate("EntityDialogs/LANES"), Texts.Translate("EntityDialogs/SPEED_LIMIT"));
        ShowAttribute(LaneField, lanes, FormatInt(CountLanes(level)), (TypeLevels, level), CountLanes, count => FormatInt(count));
        ShowAttribute(SpeedLimitField, speed, InKilometresAnHour(level.maxSpeed), (TypeLevels, level), other => other.maxSpeed, InKilometresAnHour);
        var length = string.Format(General.KM_TEXT_PARAM_0, Road.LengthKm);
        NoteText.Text = DescribeFastest() is { Length: > 0 } fastest ? $"{about}\n{fastest}" : about;
        // Length doesn't depend on the level, so there is no next value and no highlight.
        LengthField.Set(FormatAttribute(Texts.Translate("EntityDialogs/LENGTH"), length), "", isNotMaxed: false, isHighlightOn: false);
    }

    /// <summary>A limit that no lorry reaches makes none faster; open roads do, also above the limit.</summary>
    private string DescribeFastest()
    {
        var vehicles = Road.Sandbox.VehicleList;
        // Max would throw on an empty list. The empty answer makes the caller leave out the second
        // line of the note.
        if (vehicles.Count == 0) return "";
        if (!Road.HasBoostActive) return Texts.Format("EntityDialogs/FASTEST_VEHICLE", InKilometresAnHour(vehicles.Max(static vehicle => vehicle.LevelInfo.Speed)));

        // The limit is applied to each vehicle before the fastest is chosen, and the booster after
        // that. With a limit of 60, a multiplier of 1.5 and vehicles of 50 and 80 the result is
        // 90; if the faster one ignores the limit, it is 120.
        var speed = vehicles.Max(vehicle => vehicle.TypeInfo.IgnoreSpeedLimit ? vehicle.LevelInfo.Speed : MathF.Min(vehicle.LevelInfo.Speed, Road.LevelInfo.maxSpeed));
        return Texts.Format(
            "EntityDialogs/FASTEST_WHILE_BOOSTED_PARAMS_01", InKilometresAnHour(MathF.Round(speed * Parameters.Current.RoadSpeedBoosterSpeedMultiplier)),
            Road.RemainingBoostInterval.ToStringLocalizedReadableShortPartial());
    }

    private void Upgrade(UpgradeData offer, Action? afterwards)
    {
        RoadData.UpgradeRoads(offer.IDs, offer.Level, Price.NewCoinPrice(offer.Cost));
        // Moves a batch on to the next step, so that the following offer isn't for the level just
        // reached.
        if (!IsSingle) UpgradeTargetLevel = offer.Level + 1;
        ShowUpgrade(offer.Level);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.UpgradeRoad);

        // A price in notes takes the place of the key that was just clicked. Whoever clicks on must not pay it by mistake.
        var comesUnlock = TypeLevels.ElementAtOrDefault(offer.Level)?.UnlockPlayerLevel > Player.LevelInfo.Level;
        // Index offer.Level holds the level after the one just reached: after a rise to 3, index 3
        // is level 4. Beyond the last level the comparison with null is false and no cooldown
        // starts. The flag must be set before Refresh, so that the unlock key is already locked
        // when it appears.
        _unlockIsOnCooldown = comesUnlock && !GameInputManager.IgnoreAdditionalButtonsAbility;
        Refresh();
        // An older countdown would otherwise go on beside the new one and release the key too
        // early.
        _setUnlockButtonTimer?.Stop();
        if (_unlockIsOnCooldown) _setUnlockButtonTimer = StartRoutine(CoolDown());
        afterwards?.Invoke();
    }

    /// <summary>
    /// Shows 2, then 1, with a second's wait after each.
    /// </summary>
    private IEnumerator<Wait?> CoolDown()
    {
        for (var seconds = UnlockCooldownSeconds; seconds > 0; seconds--)
        {
            ShowCountdown(QelTimespan.FromSeconds(seconds).ToStringLocalizedReadable());
            yield return Wait.Seconds(1);
        }
        // The flag has to fall before Refresh, or UpdateButtons would put the countdown back in
        // place of the price.
        EndCooldown();
        Refresh();
    }

    private void ShowCountdown(string time)
    {
        SetUnlockUsable(false);
        UnlockLevelElement.CostText.Text = time;
    }

    /// <summary>
    /// Doesn't stop the routine itself, as it is also called from within it at its end. Hide
    /// therefore stops it beforehand.
    /// </summary>
    private void EndCooldown()
    {
        (_unlockIsOnCooldown, _setUnlockButtonTimer) = (false, null);
        SetUnlockUsable(true);
    }

    /// <summary>
    /// Label and sign go while the key is locked, so that only the time in CostText is left on it.
    /// </summary>
    private void SetUnlockUsable(bool isUsable)
    {
        UnlockLevelElement.Button.Interactable = isUsable;
        UnlockLevelElement.LabelText.SetActive(isUsable);
        UnlockLevelElement.Key.Sign.SetActive(isUsable);
    }
}
