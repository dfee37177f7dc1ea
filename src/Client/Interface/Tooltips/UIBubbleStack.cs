/*
 * Fastens a trail of bubbles to one side or corner of its parent and turns it to fit. Whoever
 * places the tooltip sets Anchoring, and UpdateAnchoring moves the trail only if that value has
 * changed since its last call.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>A trail of bubbles from a tooltip's side or corner towards its target.</summary>
public sealed class UIBubbleStack : Component
{
    public UIAnchors Anchoring;
    public UiRect BubbleRect = null!;

    /// <summary>
    /// Null at first, so that the first call places the trail even for Top, the enum's zero value.
    /// </summary>
    private UIAnchors? _lastAnchors;

    public void UpdateAnchoring()
    {
        if (_lastAnchors == Anchoring) return;
        _lastAnchors = Anchoring;
        UpdateBubblePosition();
    }

    public void UpdateBubblePosition()
    {
        // A corner shares the turn of a side, as BottomRight turns by 90 like Right. The centre
        // values give null, which hides the trail.
        int? turn = Anchoring switch
        {
            UIAnchors.Bottom or UIAnchors.BottomLeft => 0,
            UIAnchors.Right or UIAnchors.BottomRight => 90,
            UIAnchors.Top or UIAnchors.TopRight => 180,
            UIAnchors.Left or UIAnchors.TopLeft => 270,
            _ => null,
        };
        BubbleRect.AnchorMin = BubbleRect.AnchorMax = UIHelpers.GetAnchoring(Anchoring).Pivot;
        (BubbleRect.AnchoredPosition, BubbleRect.Rotation) = (Vector2.Zero, Quaternion.Euler(0, 0, turn ?? 0));
        BubbleRect.Object.SetActive(turn is not null);
    }
}
