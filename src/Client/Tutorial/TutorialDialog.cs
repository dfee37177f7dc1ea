using Client.Sounds;
using Client.Tutorial.Modules;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Tutorial;

/// <summary>Somebody in a lower corner who says some lines, one after the other.</summary>
public sealed partial class TutorialDialog : Component
{
    private const float HintDelay = 2, LongestTimer = 0.1f;

    /// <summary>Takes a click anywhere while the lines wait for one.</summary>
    public Button HiddenFullScreenBtn = null!;
    [Optional] public SceneObject? TextHintObject;
    [Optional] public SceneObject? TextArrowObject;

    /// <summary>The plate under the words.</summary>
    public Button BackgroundButton = null!;
    public Image TextBackgroundImage = null!;
    public SceneObject Parent = null!;
    public Label TutorialTextObject = null!;
    public SceneObject CharacterParent = null!;
    public UiRect CharacterRectTransform = null!;
    public UiRect TextRectTransform = null!;
    public UiRect TextRectPanel = null!;
    public Button SkippableButton = null!;

    [Authored] private bool _showTextHint = true;
    private Routine? _activeDelayHintText;
    private Dialog.DialogSettings _dialogSettings = new();
    private DialogData[] _datas = [];
    private bool _isRightDialog;
    private int _viewedIndex;

    public bool IsAwaitingClick => Parent.ActiveSelf && HiddenFullScreenBtn.Object.ActiveSelf;

    /// <summary>Runs once, when it ends.</summary>
    [NotAuthored] public Action? OnEndDialog { get; set; }

    /// <summary>The three lists have an entry for each line; the texts are terms.</summary>
    public void ShowDialog(
        IReadOnlyList<string> texts, IReadOnlyList<Character> characters, IReadOnlyList<CharacterPose> poses, Dialog.DialogSettings settings,
        DialogParam param)
    {
        _datas = [.. texts.Select((text, line) => new DialogData(text, characters[line], poses[line]))];
        (_dialogSettings, _isRightDialog) = (settings, param.IsRight);
        TakePlace(param.Width);
        SetActiveTextHint(false);
        if (settings.RequireInput) ShowInputDialog();
        else ShowDialog();
    }

    public void ShowQelLibDialog(string text, Character character, CharacterPose pose, Dialog.DialogSettings settings, DialogParam param) =>
        ShowDialog([text], [character], [pose], settings, param);

    /// <summary>The last lines again, over a game that can be played. In the guided start they end with the stage.</summary>
    public void ShowDialog()
    {
        SetInteractivePanel(false);
        if (TutorialTrigger.IsActive) TutorialTrigger.AssignCallBackOnNextStageRemove(EndDialogue);
        Initialize();
    }

    /// <summary>The last lines again, each until a click.</summary>
    public void ShowInputDialog()
    {
        // the key that had the keyboard lies under the words now
        Selection.Clear();
        SetInteractivePanel(true);
        Initialize();
    }

    /// <summary>While it moves, a click only ends the movement.</summary>
    public void DialogTap()
    {
        if (_currentSequence is null || _datas.Length == 0) return;

        AudioManager.Current?.PlayOneShot(UIAudioTypes.TutorialDialog);
        if (_currentSequence.IsPlaying) _currentSequence.Complete();
        else if (++_viewedIndex < _datas.Length) ChangeText(_datas[_viewedIndex]);
        else EndDialogue();
    }

    public void EndDialogue()
    {
        if (_currentSequence is null || IsDestroyed) return;

        (var listener, OnEndDialog) = (OnEndDialog, null);
        // Before the listener, which may have the next lines said.
        AnimateHide();
        SetActiveTextHint(false);
        _activeDelayHintText?.Stop();
        _activeDelayHintText = null;
        listener?.Invoke();
    }

    public void SkipTutorial() => TutorialTrigger.SkipBundleTutorial();
    public void UpdateLanguageFonts() => LocalizationHelper.UpdateLanguageFont(TutorialTextObject);

    protected override void OnFrame()
    {
        // a window may open or close while somebody speaks
        if (Parent.ActiveSelf && IsBesideWindow != _isStrip) MoveOver();

        if (KeyboardFocus.IsClickAnywhere && KeyboardFocus.IsReachable(HiddenFullScreenBtn)) DialogTap();
    }

    protected override void OnEnabled() => UpdateLanguageFonts();

    protected override void OnLanguageChanged()
    {
        _currentSequence?.Complete();
        UpdateLanguageFonts();
    }

    private void SetInteractivePanel(bool isOn)
    {
        HiddenFullScreenBtn.SetActive(isOn);
        // as the plate moves, quick clicks would meet now the one, now the other
        TextBackgroundImage.TakesHits = !isOn;
        if (isOn) _activeDelayHintText ??= StartRoutine(ShowHintLater());
        TutorialTextObject.Text = "";
        var looks = ObjectParams.Current;
        TextBackgroundImage.Sprite = _isRightDialog ? looks.TutorialTextBackgroundSpriteRight : looks.TutorialTextBackgroundSpriteLeft;
    }

    private void Initialize()
    {
        _currentSequence?.Kill();
        BackgroundButton.Enabled = true;
        Parent.SetActive(true);
        SkippableButton.SetActive(TutorialTrigger.IsActive && TutorialTrigger.IsSkipped);
        _viewedIndex = 0;
        AnimateShow(_datas[0]);
        ChangeText(_datas[0]);
        if (_dialogSettings.TextAppearDuration is > 0 and < LongestTimer) StartRoutine(TapLater(_dialogSettings.TextAppearDuration));
    }

    /// <summary>The last line of an instruction stays until it has been followed.</summary>
    private void TapPlate()
    {
        if (_viewedIndex + 1 < _datas.Length) DialogTap();
    }

    private void SetActiveTextHint(bool isActive)
    {
        if (_showTextHint) TextHintObject?.SetActive(isActive);
        TextArrowObject?.SetActive(isActive);
    }

    private IEnumerator<Wait?> ShowHintLater()
    {
        yield return Wait.Seconds(HintDelay);
        SetActiveTextHint(_dialogSettings.RequireInput);
        _activeDelayHintText = null;
    }

    private IEnumerator<Wait?> TapLater(float seconds)
    {
        var ownState = TutorialExecutionManager.StateID + 1;
        for (var passed = 0f; passed < seconds; passed += Clock.Delta)
        {
            yield return Wait.EndOfFrame;
            if (TutorialExecutionManager.StateID <= ownState) continue;
            EndDialogue();
            yield break;
        }
        DialogTap();
    }

    public readonly record struct DialogData(string LocalizedText, Character Character, CharacterPose Pose);
}
