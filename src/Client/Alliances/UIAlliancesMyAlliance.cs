/*
 * Keeps the page of the player's alliance in step with the client's alliance data. OnEnabled shows
 * everything anew, and between openings and closings the alliance events refresh what they
 * concern. SetData gathers the movements of both bars and the ticks in one sequence, and stops the
 * one before it so that two sequences don't drive the same slider. The values shown last are kept
 * in fields and are the starting points of the next movement.
 */
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Alliances;

/// <summary>The player's own alliance at a glance. Its bars move from what they showed last to what is true now.</summary>
public sealed partial class UIAlliancesMyAlliance : AlliancePage
{
    private const float BarSeconds = 0.4f, CheckmarkSeconds = 0.15f;

    public AllianceCard Card = null!;
    public AllianceFacts Facts = null!;
    public Key EditButton = null!;
    public Slider LevelSlider = null!;
    public Label LevelProgressText = null!;
    public SupplyAmounts Supplies = null!;
    public UILoopListItemAllianceActiveBooster ActiveBoosterView = null!;
    public MilestoneTrack ProjectTrack = null!;

    /// <summary>
    /// Zero at first, so the level bar grows from empty when the page is first shown, unless the
    /// highest level is reached.
    /// </summary>
    private int _previousAllianceXp;
    /// <summary>
    /// Holds the share that the bar was sent to, not where it stood. A movement stopped midway is
    /// therefore not resumed: the next one starts from its goal.
    /// </summary>
    private float _previousProjectSliderValue;
    private Sequence? _tweenSequence;

    public void SetData(AllianceData data)
    {
        _tweenSequence?.Kill();
        _tweenSequence = Tweens.Sequence();
        var info = new AllianceInfo(data);
        Card.Show(info);
        Facts.Show(info);
        Supplies.Show(data.Currencies);
        ShowLevel(data, _tweenSequence);
        ShowProject(data.Project, _tweenSequence);
    }

    /// <summary>
    /// Without an alliance, Show receives null instead of amounts.
    /// </summary>
    public void RefreshCurrencies() => Supplies.Show(AllianceData.Client?.Currencies);

    /// <summary>A place for each kind, the running ones first.</summary>
    public void RefreshActiveBoosters()
    {
        if (AllianceData.Client?.Boosters is not { } boosters) return;

        var running = boosters.GetActiveBoosters();
        // ElementAtOrDefault gives null past the end of the running boosters, and SetItemData
        // takes null as an empty place. With 5 boosters of which 2 run, indexes 0 and 1 get a
        // booster and 2 to 4 get null.
        ActiveBoosterView.ShowEach(Enumerable.Range(0, boosters.Count), (item, index) => item.SetItemData(running.ElementAtOrDefault(index)));
    }

    public void OnAllianceInfoChanged()
    {
        // A hidden page can skip the event, because OnEnabled reads the current data when it is
        // shown again.
        if (!IsActiveAndEnabled || AllianceData.Client is not { } alliance) return;

        SetData(alliance);
        RefreshEditButton();
    }

    public void OnProjectProgressed()
    {
        if (!IsActiveAndEnabled) return;

        OnAllianceInfoChanged();
        // An open menu was filled before this progress, so it is closed rather than left with
        // older contents.
        ContextMenu.Hide();
    }

    protected override void OnCreated()
    {
        // The handlers stay subscribed while the page is hidden. Each one added here needs its
        // counterpart in OnDestroyed, or the event would go on calling a destroyed page.
        AllianceEventHandling.AllianceCurrenciesChanged += OnCurrenciesChanged;
        AllianceEventHandling.BoostersChanged += OnBoostersChanged;
        AllianceEventHandling.PerksChanged += RefreshCurrencies;
        AllianceEventHandling.AllianceInfoChanged += OnAllianceInfoChanged;
        AllianceEventHandling.AllianceMemberInfoChanged += RefreshEditButton;
        AllianceEventHandling.AllianceProjectProgressed += OnProjectProgressed;
        // The foreach declares a new index in each round, so every tile keeps its own tier number
        // for ShowTier.
        foreach (var (index, milestone) in ProjectTrack.Milestones.Index()) milestone.Tile!.Get<Button>()!.Clicked.Add(() => ShowTier(index));
    }

    protected override void OnDestroyed()
    {
        AllianceEventHandling.AllianceCurrenciesChanged -= OnCurrenciesChanged;
        AllianceEventHandling.BoostersChanged -= OnBoostersChanged;
        AllianceEventHandling.PerksChanged -= RefreshCurrencies;
        AllianceEventHandling.AllianceInfoChanged -= OnAllianceInfoChanged;
        AllianceEventHandling.AllianceMemberInfoChanged -= RefreshEditButton;
        AllianceEventHandling.AllianceProjectProgressed -= OnProjectProgressed;
    }

    protected override void OnEnabled()
    {
        if (AllianceData.Client is not { } alliance) return;

        Logger.Log("UIAlliancesMyAlliance - My alliance window opened.");
        SetData(alliance);
        RefreshActiveBoosters();
        RefreshEditButton();
        TutorialTrigger.ViewShown("AlliancesMyAllianceView");
    }

    protected override void OnDisabled() => _tweenSequence?.Kill();

    private static Tween Slide(Slider bar, float to) =>
        Tweens.To(bar, static bar => bar.Value, static (bar, value) => bar.Value = value, to, BarSeconds).SetEase(Ease.OutQuad);

    private static Tween FadeIn(Image tick) =>
        Tweens.To(tick, static tick => tick.Alpha, static (tick, alpha) => tick.Alpha = alpha, 1f, CheckmarkSeconds);

    private static void OpenBonuses(AlliancePage view, UIAudioTypes sound)
    {
        Panel.OpenTab(view);
        Panel.ChangeMode(UIAlliancesPanel.Modes.AllianceBonuses);
        Play(sound);
    }

    private void ShowLevel(AllianceData data, Sequence sequence)
    {
        var next = data.LevelInfo.NextLevel;
        LevelProgressText.Say(next is null
            ? "UI/MAX_REACHED_TEXT"
            : $"{LocalizationHelper.FormatInt(data.Experience)}/{LocalizationHelper.FormatInt(next.ExperienceRequirement)}");
        // The old experience is measured against the present requirement. Going from 900 to 1200
        // with 2000 required, the bar runs from 0.45 to 0.6. Without a next level both shares are
        // 1 and the bar stays full.
        LevelSlider.Value = GetShare(_previousAllianceXp);
        sequence.Join(Slide(LevelSlider, GetShare(data.Experience)));
        _previousAllianceXp = data.Experience;

        float GetShare(int experience) => next is null ? 1 : (float)experience / next.ExperienceRequirement;
    }

    /// <summary>The bar walks from tier to tier, and each tick appears as the bar arrives.</summary>
    private void ShowProject(AllianceProjectData project, Sequence sequence)
    {
        var (tiers, reached) = (project.Scale.Tiers, project.TiersReached);
        // Set at once, because a stopped sequence may have left the bar anywhere between two
        // values.
        var shownBefore = ProjectTrack.Bar.Value = _previousProjectSliderValue;
        foreach (var (index, milestone) in ProjectTrack.Milestones.Index())
        {
            milestone.State = index < reached ? RewardState.Taken : RewardState.ToCome;
            // The sign of a reached tier starts invisible, so that FadeIn has something to bring
            // in.
            milestone.Knot.Sign.Alpha = index < reached ? 0 : 1;
            if (index >= reached) continue;

            var share = (index + 1f) / tiers.Count;
            // A tier that the bar had already passed gets its tick but no slide. With 4 tiers, 2
            // reached and 0.3 shown before, the first share of 0.25 is skipped and the second
            // slides the bar to 0.5.
            if (share > shownBefore) sequence.Join(Slide(ProjectTrack.Bar, share));
            sequence.Append(FadeIn(milestone.Knot.Sign));
        }

        // Each tier takes an equal part of the bar, whatever points it needs. With 4 tiers, 2
        // reached and half of the third done, this is (2 + 0.5) / 4 = 0.625.
        _previousProjectSliderValue = (reached + GetShareOfNextTier(project)) / tiers.Count;
        sequence.Join(Slide(ProjectTrack.Bar, _previousProjectSliderValue));
    }

    private static float GetShareOfNextTier(AllianceProjectData project)
    {
        var (tiers, reached) = (project.Scale.Tiers, project.TiersReached);
        // With all tiers reached there is no tiers[reached] to read, and adding 0 makes the bar
        // exactly full.
        if (reached == tiers.Count) return 0;

        // Points count from the tier before. With requirements of 100 and 300, one tier reached
        // and 150 points, the share is 50 / 200 = 0.25.
        var before = reached == 0 ? 0 : tiers[reached - 1].PointRequirement;
        return (float)(project.Points - before) / (tiers[reached].PointRequirement - before);
    }

    private void ShowTier(int index) =>
        ContextMenu.Show(new() { Index = index, Target = ProjectTrack.Milestones[index].Tile!.Get<UiRect>(), ShowProjectAllianceRewards = true });

    /// <summary>
    /// Comparing with true also hides the key when OwnSeat is null.
    /// </summary>
    private void RefreshEditButton() => EditButton.SetActive(OwnSeat?.Holds(Rules.AlliancePermissions.AdjustSettings) == true);

    /// <summary>
    /// The arguments are not needed, since the new totals are read from the client's alliance data.
    /// </summary>
    private void OnCurrenciesChanged(string donor, AlliancePriceTriple amount) => RefreshCurrencies();

    private void OnBoostersChanged()
    {
        RefreshCurrencies();
        RefreshActiveBoosters();
    }
}
