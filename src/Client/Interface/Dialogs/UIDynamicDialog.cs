using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Interface.Dialogs;

/// <summary>A message with one key to answer it. Behind it everything rests.</summary>
public sealed class UIDynamicDialog : Component
{
    private const float KeyHeight = 56, TextGap = 26;
    private const float PortraitSize = 200, PortraitOverhang = 46;

    /// <summary>The message with its shade over the rest of the screen.</summary>
    public SceneObject ParentSceneObject = null!;

    public DialogFrame Frame = null!;
    public Label Description = null!;
    public Key NormalButton = null!;

    private Action? _clicked;
    private bool _closeOnClick;

    public bool IsVisible => ParentSceneObject.ActiveSelf;

    /// <param name="title">In the head.</param>
    /// <param name="text">As long as it must be: the window grows with it.</param>
    /// <param name="buttonText">On the key.</param>
    /// <param name="action">What the key does.</param>
    /// <param name="isCloseable">The player may also leave it unanswered.</param>
    /// <param name="closeOnClick">The answer ends it.</param>
    public void Show(string title, string text, string buttonText, Action? action, bool isCloseable, bool closeOnClick)
    {
        (Frame.Title.Text, Description.Text, NormalButton.Text) = (title, text, buttonText);
        (_clicked, _closeOnClick) = (action, closeOnClick);
        Frame.CloseKey.Object.SetActive(isCloseable);
        Tweens.Kill(Frame.Object);
        ParentSceneObject.SetActive(true);
        var rect = Frame.Get<UiRect>()!;
        rect.SizeDelta = rect.SizeDelta with { Y = DialogFrame.HeadHeight + 2 * TextGap + Description.PreferredHeight + KeyHeight + 36 };
        Motion.Open(Frame);
    }

    public void Hide()
    {
        // Also when somebody ends all that moves: half a message is worse than none.
        if (IsVisible) Motion.Close(Frame).OnComplete(HideShade).OnKill(HideShade);
    }

    /// <param name="parent">The whole screen.</param>
    /// <param name="width">Of the window.</param>
    /// <param name="portrait">Somebody who says it, by name.</param>
    public static UIDynamicDialog Create(Spot parent, float width, string portrait = "")
    {
        var dialog = Part.Box(parent, "message").Filling().Object.Add<UIDynamicDialog>();
        var shade = Part.Picture(dialog, "white").Filling();
        (shade.KeepsAspect, shade.TakesHits, shade.Color) = (false, true, Palette.Ink.WithAlpha(0.25f));
        dialog.ParentSceneObject = shade.Object;

        var isSpoken = portrait.Length > 0;
        dialog.Frame = DialogFrame.Create(shade, "", "Message").At(Alignment.MiddleCenter, isSpoken ? PortraitOverhang : 0, 0, width, 320);
        dialog.Description = TextStyle.Body.WriteLines(dialog.Frame.Body, alignment: isSpoken ? Alignment.UpperLeft : Alignment.UpperCenter);
        dialog.Description.Filling(isSpoken ? PortraitSize - PortraitOverhang : 10, 10, 8, 0);
        (dialog.Description.FontSize, dialog.Description.Overflow) = (22, Overflow.Visible);
        dialog.NormalButton = Key.Create(dialog.Frame.Body, Tone.Green).At(isSpoken ? Alignment.LowerRight : Alignment.LowerCenter, 0, 4, 260, KeyHeight);
        dialog.NormalButton.Clicked.Bind(dialog.OnButtonClicked);
        dialog.Frame.CloseKey.Clicked.Bind(dialog.Hide);
        if (isSpoken) Part.Picture(dialog.Frame, $"thing/{portrait}").At(Alignment.LowerLeft, -PortraitOverhang, -14, PortraitSize, PortraitSize);
        shade.Object.SetActive(false);
        return dialog;
    }

    private void HideShade() => ParentSceneObject.SetActive(false);

    private void OnButtonClicked()
    {
        if (_closeOnClick) Hide();
        _clicked?.Invoke();
    }
}
