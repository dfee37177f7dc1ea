/*
 * Places an arrow at the side of the target that its anchor names and turns it to suit. The base
 * class follows the target and calls Arrange, which derives the point, the pivot and the angle
 * from that one anchor. The static angle table also serves TutorialHand for the sides that it
 * doesn't override.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Scenes;

namespace Client.Tutorial.Pointers;

/// <summary>Stands beside its target and points at it.</summary>
[StepOrder(1000)]
public sealed class TutorialArrow : TutorialPointer
{
    public static TutorialArrow? Instance => TutorialPointerManager.Current?.Arrow;

    public static TutorialArrow Create(Spot parent) => Build(parent, new TutorialArrow(), "solid/ArrowDownBold/gold", 96, new(0.5f, 0.1f));

    /// <summary>The point of the target's edge, as a share of its size.</summary>
    public static Vector2 GetAnchor(UIPivot anchor) => new(
        anchor switch { UIPivot.Left or UIPivot.TopLeft or UIPivot.BottomLeft => 0, UIPivot.Right or UIPivot.TopRight or UIPivot.BottomRight => 1, _ => 0.5f },
        anchor switch { UIPivot.Bottom or UIPivot.BottomLeft or UIPivot.BottomRight => 0, UIPivot.Top or UIPivot.TopLeft or UIPivot.TopRight => 1, _ => 0.5f });

    public static float GetRotation(UIPivot anchor) => anchor switch
    {
        UIPivot.TopRight => -45,
        UIPivot.Right => -90,
        UIPivot.BottomRight => -135,
        UIPivot.Bottom => -180,
        UIPivot.BottomLeft => -225,
        UIPivot.Left => -270,
        UIPivot.TopLeft => -315,
        _ => 0,
    };

    public void HideSpecific(TutorialElement element)
    {
        // A caller whose element has been replaced in the meantime doesn't hide the arrow of the
        // new one.
        if (Element == element) Hide();
    }

    /// <summary>
    /// For Right the point is (1, 0.5), the pivot is that of Left, (0, 0.5), and the angle is -90,
    /// so the arrow's box begins where the target ends. An element's own offset wins unless it is
    /// zero or IgnoreOffset is set.
    /// </summary>
    protected override void Arrange(UIPivot anchor) =>
        Arrange(GetAnchor(anchor), GetAnchor(GetMirror(anchor)), GetRotation(anchor), IgnoreOffset || ElementOffset == Vector2.Zero ? Offset : ElementOffset);
}
