using Engine.Application;
using Engine.Interface;
using Engine.Logs;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Localization;

namespace Client.Startup;

/// <summary>The first thing that the player sees: a picture of the country, how far loading has come, and what one should know about lorries.</summary>
public sealed partial class UILoadingScreen : Component
{
    public const float CheckFrequency = 0.5f;
    public const float UpdateFreqSec = 5;

    public SceneObject ParentGo = null!;
    public ProgressbarScript Progressbar = null!;
    public Label LoadingTipText = null!;
    public Label PlayerIDText = null!;
    public Label VersionText = null!;
    public Label ProgressDescText = null!;
    public Image BackgroundImage = null!;
    public UiGroup CanvasGroup = null!;
    public float TextAnimationDuration = 0.25f;
    public float FadeDuration = 0.5f;

    private Tween? _descSequence, _tipSequence;
    private float _lastCheck = float.NegativeInfinity;
    private float _updateTimer = UpdateFreqSec;
    private IReadOnlyList<string> _tips = [];

    public bool IsActive => ParentGo.ActiveInHierarchy;

    public void Show()
    {
        Tweens.Kill(CanvasGroup);
        AssetManager.Instance.Resource.GetSprite(ResourceSprites.GameIllustration, picture =>
        {
            CanvasGroup.Alpha = 1;
            BackgroundImage.Sprite = picture;
            ParentGo.SetActive(true);
            UpdateFonts();
        }, reason => Log.Error(reason, this));
    }

    public void Hide() => CanvasGroup.FadeTo(0, FadeDuration);

    public void ToggleLoadingBar(bool state) => Progressbar.Object.SetActive(state);

    /// <summary>Steps that follow too quickly go by without a word.</summary>
    public void UpdateDescription(string? text)
    {
        var now = (float)Clock.Realtime;
        if (!IsActive || now - _lastCheck <= CheckFrequency) return;

        _lastCheck = now;
        _descSequence = ChangeText(ProgressDescText, text, _descSequence);
    }

    public void ShowPlayer(string? playerID) => PlayerIDText.Text = playerID ?? "";

    protected override void OnStart() => _tips = Texts.TermsOf("Tips");

    protected override void OnFrame()
    {
        if (!IsActive) return;

        // Until loading is over it goes on taking clicks, or on a slow machine the map would have them long before the first lesson.
        if (CanvasGroup.Alpha == 0 && GameLoader.State != GameLoader.LoadingState.LoadingData)
        {
            BackgroundImage.Sprite = null;
            ParentGo.SetActive(false);
            return;
        }

        _updateTimer -= Clock.Delta;
        if (_updateTimer > 0 || _tips.Count == 0) return;

        _updateTimer = UpdateFreqSec;
        _tipSequence = ChangeText(LoadingTipText, Texts.Translate(_tips[Dice.Shared.Range(0, _tips.Count)]), _tipSequence);
    }

    /// <summary>Nobody sees the world meanwhile, so it need not be drawn. Only the last step lets it, which asks for the first view's models.</summary>
    protected override void OnAfterWorld()
    {
        if (IsActive) Display.Covered = CanvasGroup.Alpha < 1 || Progressbar.LevelSlider.Value >= 1 ? default : new(0, 0, Screen.Size.X, Screen.Size.Y);
    }

    protected override void OnEnabled()
    {
        Texts.Changed += UpdateFonts;
        UpdateFonts();
    }

    protected override void OnDisabled() => Texts.Changed -= UpdateFonts;

    private void UpdateFonts()
    {
        LocalizationHelper.UpdateLanguageFont(LoadingTipText);
        LocalizationHelper.UpdateLanguageFont(ProgressDescText);
    }

    /// <summary>The old text fades, the new one comes.</summary>
    private Tween? ChangeText(Label label, string? text, Tween? running)
    {
        if (text is null) return running;

        running?.Complete();
        return Tweens.Sequence()
            .Append(label.FadeTo(0, TextAnimationDuration))
            .AppendCallback(() => label.Text = text)
            .Append(label.FadeTo(1, TextAnimationDuration));
    }
}
