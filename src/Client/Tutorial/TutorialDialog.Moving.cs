/*
 * Animates the speaker and the plate as they arrive, change lines, change places and leave. Two
 * sequences share the work: _arrival slides both in, while _currentSequence holds the change of a
 * line or the departure. A _currentSequence that isn't null also tells DialogTap and EndDialogue
 * that there is a dialog to act on, so only Vanish clears it. The positions come from SetRest,
 * which has to run before AnimateShow.
 */
using Client.Tutorial.Modules;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;

namespace Client.Tutorial;

// How speaker and words come, change and go.
public sealed partial class TutorialDialog
{
    private const float HidePause = 0.05f;

    public Vector2 CharacterShowPos, CharacterHidePos, TextShowPos, TextHidePos;
    public Vector2 CharacterChangePunchScale = new(0.03f, 0.03f), TextChangePunchScale = new(0.015f, 0.04f);
    public float CharacterImageShowDuration = 0.22f, CharacterImageHideDuration = 0.1f, CharacterImageChangeDuration = 0.12f;
    public float TextBackgroundShowDuration = 0.22f, TextBackgroundHideDuration = 0.1f, TextBackgroundChangeDuration = 0.12f;
    public Ease CharacterImageShowEase = Ease.OutCubic, CharacterImageHideEase = Ease.InQuad, CharacterImageChangeEase = Ease.Linear;
    public Ease TextBackgroundShowEase = Ease.OutBack, TextBackgroundHideEase = Ease.InQuad, TextBackgroundChangeEase = Ease.Linear;

    /// <summary>There is one from the first line until it has gone.</summary>
    private Sequence? _currentSequence;
    /// <summary>
    /// Kept apart from _currentSequence, so that a tap which completes the change of a line leaves
    /// the slide alone.
    /// </summary>
    private Sequence? _arrival;
    private SceneObject? _characterTemplate;
    private Dialog.DialogWidth _width;
    private bool _isStrip;

    private static bool IsBesideWindow => Frame.Shown.Count > 0;

    private void AnimateShow(DialogData line)
    {
        // The portrait goes up at once, so the figure that slides in is already the right one.
        PutUpPortrait(line);
        _arrival?.Kill();
        _arrival = Tweens.Sequence()
            .Append(CharacterRectTransform.AnchorTo(CharacterShowPos, CharacterImageShowDuration).SetEase(CharacterImageShowEase))
            .Join(TextRectTransform.AnchorTo(TextShowPos, TextBackgroundShowDuration).SetEase(TextBackgroundShowEase));
    }

    /// <summary>
    /// The words change at once; the two punches follow one another and take 0.12 + 0.12 = 0.24
    /// seconds, during which a tap only completes them. Killed halfway, a punch would leave the
    /// objects out of scale, so both endings reset it.
    /// </summary>
    private void ChangeText(DialogData line)
    {
        TutorialTextObject.Say(line.LocalizedText);
        _currentSequence = Tweens.Sequence()
            .OnStart(() => PutUpPortrait(line))
            .Append(CharacterRectTransform.Object.PunchScale(CharacterChangePunchScale, CharacterImageChangeDuration).SetEase(CharacterImageChangeEase))
            .Append(TextRectTransform.Object.PunchScale(TextChangePunchScale, TextBackgroundChangeDuration).SetEase(TextBackgroundChangeEase))
            .OnComplete(ResetScales)
            .OnKill(ResetScales);
    }

    /// <summary>Lets the dialog vanish also when a reload kills all that moves: left there, it would take every click.</summary>
    private void AnimateHide()
    {
        // Killing a line's change resets the scales before the way out begins. The pause, the
        // plate and the figure follow in turn: 0.05 + 0.1 + 0.1 = 0.25 seconds until Vanish.
        _currentSequence?.Kill();
        _currentSequence = Tweens.Sequence()
            .AppendInterval(HidePause)
            .Append(TextRectTransform.AnchorTo(TextHidePos, TextBackgroundHideDuration).SetEase(TextBackgroundHideEase))
            .Append(CharacterRectTransform.AnchorTo(CharacterHidePos, CharacterImageHideDuration).SetEase(CharacterImageHideEase))
            .OnComplete(Vanish)
            .OnKill(Vanish);
    }

    private void MoveOver()
    {
        // Completing a departure runs Vanish, which switches Parent off, so a dialog on its way
        // out isn't brought back by the lines below.
        _currentSequence?.Complete();
        if (!Parent.ActiveSelf || _datas.Length == 0) return;

        TakePlace(_width);
        // The index is one past the end after the tap that closes the last line, so it is limited:
        // of three lines, 3 becomes 2.
        AnimateShow(_datas[Math.Min(_viewedIndex, _datas.Length - 1)]);
    }

    private void ResetScales() => CharacterRectTransform.Scale = TextRectTransform.Scale = Vector3.One;

    private void Vanish()
    {
        Parent.SetActive(false);
        (_currentSequence, TutorialTextObject.Text) = (null, "");
    }

    private void PutUpPortrait(DialogData line)
    {
        // This is the copy made for the line before, not the shared template. If no template is
        // found, the words appear without a figure.
        _characterTemplate?.Destroy();
        // in this pose the head is in the middle
        var pose = _isStrip ? CharacterPose.Default : line.Pose;
        _characterTemplate = TutorialDialogCharacter.GetTemplate(line.Character, pose)?.Copy(CharacterParent);
        if (_isStrip) _characterTemplate?.Get<UiRect>()!.At(Alignment.UpperCenter, 0, 2, HeadFigure, HeadFigure);
        _characterTemplate?.Get<TutorialDialogCharacter>()?.PreparePoses();
        // towards the words
        if (_isRightDialog && !_isStrip) _characterTemplate?.Get<TutorialDialogCharacter>()?.CharacterImage.Object.LocalScale = new(-1, 1, 1);
    }
}
