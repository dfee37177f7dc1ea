/*
 * Shows a town's level and experience, and plays each gain as a chain of bar fills. Refresh leads
 * to UpdateExperience, which compares the town with the last values seen and appends tweens to one
 * shared sequence. The tweens' callbacks move the level number, the shadow and the text along.
 * OnFrame announces a new level only once that sequence has finished and no veil is drawn.
 * SetOverlay must come first, since it sets the starting level.
 */
using Client.Hud.Prompts;
using Client.Overlays.Elements;
using Client.Placement;
using Client.Widgets;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>A town's level and its way to the next. What it gains fills the bar level by level.</summary>
public sealed class UIOverlaySubCityExperience : UIOverlaySubElement<UIOverlayCity>
{
    /// <summary>
    /// Each fill takes this long, however short its way.
    /// </summary>
    private const float SecondsPerLevel = 0.7f;

    // below the town's name: over the town hang its orders
    private static readonly Vector3 PromptPositionOffset = new(0, -90, 0);

    public Slider ExperienceSlider = null!;

    /// <summary>Runs ahead to where the bar is going.</summary>
    public Image ExperienceShadowImage = null!;
    public Image ExperienceForegroundImage = null!;
    public Label LevelText = null!, ExperienceValueText = null!;

    /// <summary>Counts all experience, not just that of this level.</summary>
    public bool ShowAbsoluteExperience;
    public Color NormalColor = Color.White, MaxedColor = Color.White;
    public ChildParticleEnabler ParticleEnabler = null!;

    /// <summary>
    /// The -1 in _lastExperience makes the first update run. _announcedLevel trails _lastLevel
    /// until the news has been told.
    /// </summary>
    private int _lastExperience = -1, _lastLevel = -1, _announcedLevel;
    private Sequence? _xpGainSequence;

    private static List<Parameters.CityLevelInfo> Levels => Parameters.Current.CityLevelInfos;
    private CityData City => Overlay.OverlayData.Data;

    public override void SetOverlay(UIOverlayCity overlay)
    {
        // Set before the update, so that levels already reached are neither played through nor
        // announced.
        _lastLevel = _announcedLevel = City.LevelInfo.Level;
        LevelText.Text = $"{_lastLevel}";
        UpdateExperience(animate: false);
        // Forced, because the flag may already be false while the systems still emit.
        ParticleEnabler.ForceEnabled(false);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) { }
    public override void Refresh() => UpdateExperience(animate: true);

    public override void UpdateVisibility(bool hasContext)
    {
        // the star stays on the plate, and so does its number
        IsVisible = ExperienceValueText.Enabled = hasContext && !PlacementController.IsBuildingRoad();
        SetVisibility(IsVisible);
    }

    public void UpdateExperience(bool animate)
    {
        var level = City.LevelInfo.Level;
        if (_lastExperience == City.Experience && _lastLevel == level) return;

        // A running sequence is extended, so gains that come in quick succession play one after
        // another.
        var gain = _xpGainSequence is { IsActive: true } running ? running : _xpGainSequence = StartGain();
        // From level 2 to level 4 at 0.3, the bar fills for 2, fills for 3, then goes to 0.3 for
        // 4: three fills, 2.1 seconds.
        for (var passed = _lastLevel; passed < level; passed++) gain.Append(FillAndRise(passed));
        gain.Append(Fill(level, City.GetRelativeXP()));
        (_lastExperience, _lastLevel) = (City.Experience, level);
        if (!animate) gain.Complete();
    }

    protected override void OnLanguageChanged() => ShowProgress(City.LevelInfo.Level);
    /// <summary>
    /// Its callbacks would otherwise touch labels that are gone.
    /// </summary>
    protected override void OnDestroyed() => _xpGainSequence?.Kill();

    /// <summary>A celebration of the company comes first, and so does the bar.</summary>
    protected override void OnFrame()
    {
        // Several levels gained in one run give one announcement.
        if (_announcedLevel < _lastLevel && _xpGainSequence is not { IsActive: true } && !Veil.IsDrawn) Announce();
    }

    private Sequence StartGain() => Tweens.Sequence().OnStart(() => ShowGaining(true)).OnComplete(() => ShowGaining(false));

    private void ShowGaining(bool isGaining) => ParticleEnabler.IsEmitting = ExperienceShadowImage.Enabled = isGaining;

    private Tween FillAndRise(int level) => Fill(level, 1).OnComplete(() =>
    {
        // Emptied first, since ShowProgress reads the slider to work out its text.
        ExperienceSlider.Value = ExperienceShadowImage.Fill = 0;
        ShowProgress(level + 1);
    });

    /// <summary>
    /// The shadow jumps to the goal when the fill starts, and the slider follows evenly. Setting
    /// the number at the start too keeps queued levels from showing early.
    /// </summary>
    private Tween Fill(int level, float share) => ExperienceSlider.ValueTo(share, SecondsPerLevel)
        .SetEase(Ease.Linear)
        .OnStart(() => (LevelText.Text, ExperienceShadowImage.Fill) = ($"{level}", share))
        .OnUpdate(() => ShowProgress(level));

    /// <summary>Only the last of several levels, below the town's name.</summary>
    private void Announce()
    {
        // it introduces itself when it grows for the first time
        var isFirstTime = _announcedLevel == 1;
        _announcedLevel = City.LevelInfo.Level;
        var news = Term.Of("General/PROMPT_CITY_LEVEL_UP_PARAMS_01", City.GetLocalizedName(), _announcedLevel);
        var introduction = isFirstTime ? $"\n<size=75%>{LocalizationHelper.Describe(City.LocalizationKey)}</size>" : "";
        MapNews.Tell(Object.ToWorld(PromptPositionOffset), news, introduction);
    }

    private void ShowProgress(int level)
    {
        // Level n sits at index n - 1, so the last level has no next entry to measure against.
        var isTop = level >= Levels.Count;
        ExperienceForegroundImage.Color = isTop ? MaxedColor : NormalColor;
        ExperienceValueText.Text = isTop ? Texts.Translate("General/MAX_TEXT") : GetProgressText(level);
    }

    private string GetProgressText(int level)
    {
        // With 100 required for this level and 300 for the next, a slider at 0.25 gives 50 of 200,
        // or 150 of 300 when absolute.
        float reached = Levels[level - 1].RequiredXP, span = Levels[level].RequiredXP - reached, before = ShowAbsoluteExperience ? reached : 0;
        var (have, need) = (before + span * ExperienceSlider.Value, before + span);
        return Term.Of("Utility/OUT_OF_PARAMS_01", LocalizationHelper.FormatFloat(have), LocalizationHelper.FormatFloat(need)).Text;
    }
}
