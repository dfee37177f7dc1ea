/*
 * Shows the alliance's boosters as tiles and one level of the selected booster on the card, where
 * it can be bought or started. SelectBooster sets the selection and its level together, and Redraw
 * paints the page from both. Events about boosters, supplies and project progress cause a redraw,
 * and a routine checks once a second for boosters that have run out. OnConfirmUnlock sends an
 * upgrade and leaves the page pending until BoostersChanged arrives.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Alliances.Boosts;

/// <summary>The page on which boosters are unlocked, upgraded and started.</summary>
public sealed class UIAlliancesBoosters : EffectPage
{
    public Key InfoButton = null!;
    public SceneObject BoosterActiveObject = null!;
    public Label BoosterActiveForText = null!;

    private AllianceBoosterLevelInfo? _displayedLevelInfo;
    private int _shownActiveCount;

    [NotAuthored] public IAllianceBooster? SelectedBooster { get; private set; }

    public static UIAlliancesBoosters Create(Spot parent)
    {
        var page = CreatePage(parent, new UIAlliancesBoosters());
        var card = page.Furnish(Tone.Blue);
        page.InfoButton = Key.CreateSquare(card, Tone.Blue, "Help").At(Alignment.UpperRight, 20, 18, 46, 46).Calling(page.ShowInformation);

        // Lies in the same place as the action key, so DisplayBooster shows just one of the two.
        var running = Part.Plate(card, "done").Across(Edge.Bottom, 18, 62, 18, 18).Hidden();
        page.BoosterActiveObject = running.Object;
        page.BoosterActiveForText = TextStyle.Heading.Write(running, alignment: Alignment.MiddleCenter).Filling(12, 12);
        return page;
    }

    public void SelectBooster(IAllianceBooster booster)
    {
        // Selecting the same booster again keeps the level to which the player has browsed.
        if (booster == SelectedBooster) return;

        (SelectedBooster, _displayedLevelInfo) = (booster, booster.GetLevelInfo(Math.Max(1, booster.Level)));
        Redraw();
    }

    public void DisplayBooster(IAllianceBooster booster, AllianceBoosterLevelInfo level)
    {
        // Kept so that a redraw returns to the level browsed to, and so that OnConfirmUnlock buys
        // that one.
        _displayedLevelInfo = level;
        var kind = booster.BoosterBaseInfo;
        ShowLevel(kind.NameLocalization, level.Level, booster.GetSprite(), level.GetDescriptionTranslation(), level.PriceUpgrade);
        ShowNeighbours(level.PreviousLevel, level.NextLevel, neighbour => DisplayBooster(booster, neighbour));

        // A booster at level 2 owns levels 1 and 2, and level 3 is the next to buy.
        var isOwned = booster.Level >= level.Level;
        var isRunning = isOwned && booster.IsActive;
        Cost.SetActive(!isOwned);
        ActionButton.SetActive(!isRunning);
        BoosterActiveObject.SetActive(isRunning);
        Stage.Tone = isRunning ? Tone.Green : Tone.Blue;
        if (isRunning) WriteTimeLeft(booster);
        if (level.Level == 1 && !IsLocked(kind.UnlockLevel)) ActionHeaderText.Text = "";

        // The first case that fits wins, so the order ranks the reasons: alliance level,
        // ownership, a skipped level, a running booster, and last the role and the price. With a
        // booster at level 1, level 3 is denied because 3 > 2, while level 2 can be bought once
        // the booster no longer runs.
        if (IsLocked(kind.UnlockLevel)) Deny(LockedHint);
        else if (isOwned) OfferActivation(booster, level);
        else if (level.Level > booster.Level + 1) Deny("Alliance/BOOSTER_ERROR_TOOLTIP_3");
        else if (booster.IsActive) Deny("Alliance/BOOSTER_ERROR_TOOLTIP_1");
        else OfferPurchase(level.PriceUpgrade);
    }

    public override void OnConfirmUnlock()
    {
        // Tested again, because the supplies may have changed while the confirmation was open.
        if (_displayedLevelInfo is not { } level || AllianceData.Client?.CanPay(level.PriceUpgrade) != true) return;

        Send.AllianceBoosterUpgrade(SelectedBooster!, level);
        IsPending = true;
    }

    public void OnBoostersChanged() => HandleAnswer();

    protected override void OnCreated()
    {
        // The events are heard while the page is hidden too. Redraw then returns early, as
        // OnDisabled has cleared the selection, but an answer still ends the pending state.
        AllianceEventHandling.BoostersChanged += OnBoostersChanged;
        AllianceEventHandling.AllianceCurrenciesChanged += OnAllianceCurrenciesChanged;
        AllianceEventHandling.AllianceProjectProgressed += Redraw;
    }

    protected override void OnDestroyed()
    {
        AllianceEventHandling.BoostersChanged -= OnBoostersChanged;
        AllianceEventHandling.AllianceCurrenciesChanged -= OnAllianceCurrenciesChanged;
        AllianceEventHandling.AllianceProjectProgressed -= Redraw;
    }

    protected override void OnEnabled()
    {
        if (AllianceData.Client is not { } alliance) return;

        SelectBooster(alliance.Boosters[0]);
        StartRoutine(UpdateTimer());
    }

    /// <summary>
    /// Without this, SelectBooster would take the first booster for unchanged at the next opening
    /// and not redraw.
    /// </summary>
    protected override void OnDisabled() => (SelectedBooster, _displayedLevelInfo) = (null, null);

    protected override void Redraw()
    {
        if (AllianceData.Client is not { } alliance || SelectedBooster is null) return;

        // UpdateTimer compares with this count to notice that a booster has started or run out.
        _shownActiveCount = alliance.Boosters.GetActiveBoosters().Count;
        Grid.Show(alliance.Boosters, (tile, booster) => tile.SetItemData(booster, () => SelectBooster(booster)));
        DisplayBooster(SelectedBooster, _displayedLevelInfo!);
    }

    private void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount) => Redraw();

    private void OfferActivation(IAllianceBooster booster, AllianceBoosterLevelInfo level)
    {
        (ActionHeaderText.Text, ActionButton.Text) = ("", Texts.Translate("General/ACTIVATE_TEXT"));
        // ShowLevel has left the key without an action, and it stays so for a level below the
        // booster's own, since a booster is started only at its current level.
        if (booster.IsActive || level.Level != booster.Level) return;

        if (MayUseSupplies) SetAction(() => Dialog.Show(Dialog.BoosterActivation.SetData(booster, level)));
        else Deny(RoleHint);
    }

    /// <summary>Nothing tells when a booster has run out.</summary>
    private IEnumerator<Wait?> UpdateTimer()
    {
        // Ends by itself when the client no longer has an alliance; OnEnabled starts it anew.
        while (AllianceData.Client is { } alliance)
        {
            // When a booster runs out, the count drops, say from 2 to 1, and the full redraw
            // brings its key back. In the other seconds writing the time is enough.
            if (alliance.Boosters.GetActiveBoosters().Count != _shownActiveCount) Redraw();
            else if (SelectedBooster is { IsActive: true } booster) WriteTimeLeft(booster);
            yield return Wait.Seconds(1);
        }
    }

    private void WriteTimeLeft(IAllianceBooster booster)
    {
        var left = booster.End - Timekeeper.CurrentPhysicsStamp;
        BoosterActiveForText.Text = Term.Of("Alliance/ACTIVE_FOR_PARAMS_0", left.ToStringLocalizedReadableShortPartial()).Text;
    }

    private void ShowInformation() => Explain(
        InfoButton,
        $"{Texts.Translate("Alliance/BOOSTER_INFO_TOOLTIP_1")}\n\n{Texts.Translate("Alliance/BOOSTER_INFO_TOOLTIP_2")}",
        UIPivot.Left);
}
