/*
 * SetAndShow takes over all values of a request and starts one sequence: ClampContents fits the
 * box to the words, the text drifts in, waits, drifts on and fades, and OnEnd hides the view for
 * its next use. The box holds the place while only the container inside it drifts, so neither
 * movement disturbs the other.
 */
using Client.Interface.Tooltips;
using Engine.Interface;
using Engine.Tweening;

namespace Client.Hud.Prompts;

/// <summary>A few words that float over the game, on a dark ground if they need one.</summary>
public sealed partial class UITextPrompt : UIPrompt
{
    public Label Text = null!;
    public Image BgImage = null!;
    public float BgMaxAlpha = 0.66f;

    public UiRect Self => field ??= Get<UiRect>()!;
    public UiRect Parent => field ??= Self.Parent!;

    public override void SetAndShow(
        Vector3 position, string text, bool isWorld, bool updatePos, MoveDirection direction, float showDuration, float fadeDuration,
        Vector2 moveAmount, float fontSize, int hashID, bool useBackground)
    {
        // Has to come first: completing the last run calls OnEnd, which would hide the view again
        // if it came after SetActive.
        ForceEnd();
        (Position, WorldOrigin, UpdatePosition, HashID) = (position, isWorld, updatePos, hashID);
        (Direction, ShowDuration, FadeDuration, MoveAmount) = (direction, showDuration, fadeDuration, moveAmount);
        Object.SetActive(true);
        BgImage.Enabled = useBackground;
        if (!UpdatePosition) Object.Position = Position;
        (Text.FontSize, Text.Text) = (fontSize, text);
        Text.EdgeWidth = MathF.Max(2, fontSize / 12);

        // The prompt may be drawn once before the sequence begins.
        OnShowStart();
        MySequence = Tweens.Sequence().AppendCallback(ClampContents).OnComplete(OnEnd);
        AppendFade(MySequence, Vector2.Zero, alpha: 1);
        // Duration already includes both fades, so with 1 second to show and fades of 0.2 the text
        // rests for 1.4 and is there for 1.8 in all.
        MySequence.AppendInterval(Duration);
        AppendFade(MySequence, GetEndPosition(), alpha: 0);
    }

    /// <summary>As large as its words, and moved inside the window.</summary>
    public void ClampContents()
    {
        Self.Width = Text.PreferredWidth;
        Self.Height = Text.PreferredHeight;
        Self.LocalPosition = UIHelpers.ClampToParent(Parent, Self);
    }

    protected override void OnShowStart() => (Text.Alpha, BgImage.Alpha, Container.AnchoredPosition) = (0, 0, GetStartPosition());

    private void AppendFade(Sequence sequence, Vector2 offset, float alpha)
    {
        sequence.Append(Text.FadeTo(alpha, FadeDuration)).Join(Container.AnchorTo(offset, FadeDuration));
        // The ground ends at BgMaxAlpha, not 1, and keeps the text's pace because it is joined to
        // the same step.
        if (BgImage.Enabled) sequence.Join(BgImage.FadeTo(alpha * BgMaxAlpha, FadeDuration));
    }
}
