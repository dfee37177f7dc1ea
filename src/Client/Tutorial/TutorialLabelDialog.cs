using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>One line that says what to do now. It goes with its step.</summary>
public sealed class TutorialLabelDialog : Component
{
    private const float FromEdge = 100, Height = 64;

    public SceneObject Parent = null!;
    public UiRect LabelRect = null!;
    public Label ContentTextObject = null!;

    public static TutorialLabelDialog Create(Spot parent)
    {
        var holder = Part.Box(parent, "instruction").Filling();
        var row = Part.Row(holder, "Parent", 14, Alignment.MiddleCenter).At(Alignment.UpperCenter, 0, FromEdge, 0, Height).Padded(30, 0).FittingWidth();
        Part.Ground(row, "plate/label");
        var text = (TextStyle.Counter with { Size = 26 }).Write(row, alignment: Alignment.MiddleCenter);
        return holder.Object.Add(new TutorialLabelDialog { Parent = row.Hidden().Object, LabelRect = row.Get<UiRect>()!, ContentTextObject = text });
    }

    public void Place(bool isTop)
    {
        LabelRect.AnchorMin = LabelRect.AnchorMax = LabelRect.Pivot = new(0.5f, isTop ? 1 : 0);
        LabelRect.AnchoredPosition = LabelRect.AnchoredPosition with { Y = isTop ? -FromEdge : FromEdge };
    }

    public void SetData(string contentKey)
    {
        TutorialTrigger.AssignCallBackOnNextStageRemove(Hide);
        ContentTextObject.Say(contentKey);
    }

    public void Show() => Parent.SetActive(true);
    public void Hide() => Parent.SetActive(false);
}
