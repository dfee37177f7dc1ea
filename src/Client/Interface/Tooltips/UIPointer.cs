using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>The arrow of a floating plate, on the side towards its target.</summary>
public sealed class UIPointer : Component
{
    // the arrow keeps clear of the plate's round corners
    private const float CornerRoom = 32;

    /// <summary>The arm that is fastened to a side of the plate, and turned.</summary>
    public UiRect PointerParent = null!;

    /// <summary>Points to the right while the arm isn't turned.</summary>
    public UiRect Pointer = null!;

    /// <summary>Makes an empty rectangle a plate with an arrow, as large as what is put into the column.</summary>
    public static ColumnLayout CreatePlate(UiRect root)
    {
        var plate = FloatingPlate.Create(root, out var arrow);
        root.Object.Add(new UIPointer { PointerParent = arrow.Parent!, Pointer = arrow });
        return plate;
    }

    public void UpdatePointer(UIPivot pivot, bool mirrorH, bool mirrorV, UiRect content, Vector2 targetPosition)
    {
        var side = UIHelpers.GetMirror(pivot, mirrorH, mirrorV);
        var isEdge = side is UIPivot.Top or UIPivot.Right or UIPivot.Bottom or UIPivot.Left;
        PointerParent.Object.SetActive(isEdge);
        if (!isEdge) return;

        var reach = Vector2.Max(Vector2.Zero, PointerParent.Parent!.Size / 2 - Vector2.One * CornerRoom);
        var way = Vector2.Max(-reach, Vector2.Min(reach, content.ToLocalWay(targetPosition - (Vector2)content.Object.Position)));
        var (turn, place) = side switch
        {
            UIPivot.Top => (-90, new Vector2(way.X, 0)),
            UIPivot.Right => (180, new Vector2(0, way.Y)),
            UIPivot.Bottom => (90, new Vector2(way.X, 0)),
            _ => (0, new Vector2(0, way.Y)),
        };
        PointerParent.AnchorMin = PointerParent.AnchorMax = PointerParent.Pivot = UIHelpers.GetAnchor(UIHelpers.GetMirror(side));
        (PointerParent.Rotation, PointerParent.AnchoredPosition) = (Quaternion.Euler(0, 0, turn), place);
        Pointer.SetPivot(PivotPresets.MiddleLeft);
    }
}
