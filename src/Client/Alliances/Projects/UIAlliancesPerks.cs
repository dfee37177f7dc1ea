/*
 * Lets the player look through the alliance's perks and their levels, and buy the next level.
 * SelectPerk picks a perk from the grid, and Redraw shows the grid and passes the level on display
 * to DisplayPerk. A confirmed purchase is sent and marked as pending; OnPerksChanged then hands
 * over to HandleAnswer. Changes of the alliance's currencies or project redraw the page as well,
 * since they can affect what it may buy.
 */
using Client.Alliances.Boosts;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Alliances.Perks;

namespace Client.Alliances.Projects;

/// <summary>The page on which the alliance buys what helps its members for good.</summary>
public sealed class UIAlliancesPerks : EffectPage
{
    /// <summary>
    /// The level on display, which may differ from the one the alliance owns. It is set and cleared
    /// together with SelectedPerk.
    /// </summary>
    private AlliancePerkLevelInfo? _displayedLevelInfo;

    [NotAuthored] public IAlliancePerk? SelectedPerk { get; private set; }

    public static UIAlliancesPerks Create(Spot parent)
    {
        var page = CreatePage(parent, new UIAlliancesPerks());
        page.Furnish(Tone.Teal);
        return page;
    }

    /// <summary>
    /// Opens at the level that the alliance owns, or at level 1 for a perk that it hasn't bought
    /// yet.
    /// </summary>
    public void SelectPerk(IAlliancePerk perk)
    {
        // A second click on the same perk keeps the level that the player has leafed to.
        if (perk == SelectedPerk) return;

        (SelectedPerk, _displayedLevelInfo) = (perk, perk.GetLevelInfo(Math.Max(1, perk.Level)));
        Redraw();
    }

    public void DisplayPerk(IAlliancePerk perk, AlliancePerkLevelInfo level)
    {
        _displayedLevelInfo = level;
        ShowLevel(perk.PerkBaseInfo.NameLocalization, level.Level, perk.GetSprite(), level.GetDescriptionTranslation(), level.Price);
        // Leafing calls this method again with the neighbour, which so becomes the level that
        // later redraws show.
        ShowNeighbours(level.PreviousLevel, level.NextLevel, neighbour => DisplayPerk(perk, neighbour));

        // The lock is checked first and rules out the rest. For a perk at level 2, level 3 can be
        // bought, level 4 is denied because 3 is missing, and levels 1 and 2 get neither.
        if (IsLocked(perk.PerkBaseInfo.UnlockLevel)) Deny(LockedHint);
        else if (level.Level == perk.Level + 1) OfferPurchase(level.Price);
        else if (level.Level > perk.Level) Deny("Alliance/PERK_ERROR_TOOLTIP_1");
    }

    public override void OnConfirmUnlock()
    {
        // Checked again at the click, as the currencies may have changed. Comparing with true also
        // covers having no alliance.
        if (_displayedLevelInfo is not { } level || AllianceData.Client?.CanPay(level.Price) != true) return;

        Send.AlliancePerkUpgrade(SelectedPerk!, level);
        IsPending = true;
    }

    public void OnPerksChanged() => HandleAnswer();

    protected override void OnCreated()
    {
        AllianceEventHandling.PerksChanged += OnPerksChanged;
        AllianceEventHandling.AllianceCurrenciesChanged += OnAllianceCurrenciesChanged;
        AllianceEventHandling.AllianceProjectProgressed += Redraw;
    }

    protected override void OnDestroyed()
    {
        AllianceEventHandling.PerksChanged -= OnPerksChanged;
        AllianceEventHandling.AllianceCurrenciesChanged -= OnAllianceCurrenciesChanged;
        AllianceEventHandling.AllianceProjectProgressed -= Redraw;
    }

    /// <summary>
    /// OnDisabled has cleared the selection, so SelectPerk doesn't take this for a repeated click
    /// and really draws the page.
    /// </summary>
    protected override void OnEnabled()
    {
        if (AllianceData.Client is { } alliance) SelectPerk(alliance.Perks[0]);
    }

    protected override void OnDisabled() => (SelectedPerk, _displayedLevelInfo) = (null, null);

    protected override void Redraw()
    {
        if (AllianceData.Client is not { } alliance || SelectedPerk is null) return;

        Grid.Show(alliance.Perks, (tile, perk) => tile.SetItemData(perk, () => SelectPerk(perk)));
        // The ! holds because SelectPerk sets the level along with the perk, and OnDisabled clears
        // both.
        DisplayPerk(SelectedPerk, _displayedLevelInfo!);
    }

    /// <summary>
    /// Adapts the event's signature. Whose payment it was makes no difference here.
    /// </summary>
    private void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount) => Redraw();
}
