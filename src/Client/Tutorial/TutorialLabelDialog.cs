using Client.Hud;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>One line that says what to do now. It goes with its step.</summary>
public sealed class TutorialLabelDialog : Component
{
    private const float FromEdge = 100, Height = 64, FontSize = 26, Sides = 60;

    public SceneObject Parent = null!;
    public UiRect LabelRect = null!;
    public Label ContentTextObject = null!;

    private bool _isBesideCounters;

    public static TutorialLabelDialog Create(Spot parent)
    {
        var holder = Part.Box(parent, "instruction").Filling();
        var row = Part.Row(holder, "Parent", 14, Alignment.MiddleCenter).At(Alignment.UpperCenter, 0, FromEdge, 0, Height).Padded(30, 0).FittingWidth();
        Part.Ground(row, "plate/label");
        var text = (TextStyle.Counter with { Size = FontSize }).Write(row, alignment: Alignment.MiddleCenter);
        return holder.Object.Add(new TutorialLabelDialog { Parent = row.Hidden().Object, LabelRect = row.Get<UiRect>()!, ContentTextObject = text });
    }

    public void Place(bool isTop)
    {
        LabelRect.AnchorMin = LabelRect.AnchorMax = LabelRect.Pivot = new(0.5f, isTop ? 1 : 0);
        LabelRect.AnchoredPosition = new(0, isTop ? -FromEdge : FromEdge);
        (_isBesideCounters, ContentTextObject.FontSize) = (false, FontSize);
    }

    public void SetData(string contentKey)
    {
        TutorialTrigger.AssignCallBackOnNextStageRemove(Hide);
        ContentTextObject.Say(contentKey);
    }

    public void Show()
    {
        Parent.SetActive(true);
        KeepClear();
    }

    public void Hide() => Parent.SetActive(false);

    // after the windows, which may open later than it
    protected override void OnFrame()
    {
        if (Parent.ActiveSelf) KeepClear();
    }

    /// <summary>A wide window has its head where the line stands otherwise.</summary>
    private void KeepClear()
    {
        if (LabelRect.Pivot.Y == 0) return;

        var isCovering = Frame.Shown.Any(static frame => frame.Kind == FrameKind.Wide);
        if (isCovering == _isBesideCounters) return;

        _isBesideCounters = isCovering;
        var room = HeadRoom.Find();
        ContentTextObject.FontSize = FontSize;
        if (isCovering) ContentTextObject.FontSize *= MathF.Min(1, (room.Width - Sides) / ContentTextObject.PreferredWidth);
        LabelRect.AnchoredPosition = isCovering ? GetPlace(room) : new(0, -FromEdge);
    }

    private Vector2 GetPlace(HeadRoom room)
    {
        var parent = LabelRect.Parent!;
        var middle = parent.Object.ToLocal(new(room.Middle.X, room.Middle.Y, 0));
        return new(middle.X - parent.Rect.Center.X, middle.Y + Height / 2 - parent.Rect.Y - parent.Rect.Height);
    }
}
