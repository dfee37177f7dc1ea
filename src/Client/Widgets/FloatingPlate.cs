using Engine.Interface;

namespace Client.Widgets;

/// <summary>The plate of tooltips and menus: as large as its content, with an arrow that can be turned to any side.</summary>
public static class FloatingPlate
{
    private const float ArrowWidth = 36, ArrowHeight = 20, ArrowLength = 17, GapToTarget = 8;

    /// <param name="root">An empty rectangle. It becomes the plate with room around it for the arrow.</param>
    /// <param name="arrow">It points to the right, from an arm that is fastened to the plate.</param>
    public static ColumnLayout Create(UiRect root, out UiRect arrow)
    {
        root.FittingWidth().FittingHeight().Object.Add(new ColumnLayout { Padding = new(ArrowLength + GapToTarget) });
        var plate = Part.Column(root, "plate", 8, Alignment.MiddleCenter);
        plate.Padding = new(20, 20, 12, 14);
        Part.Ground(plate, "plate/tooltip").TakesHits = true;

        var arm = Part.Box(plate, "arm").At(Alignment.MiddleRight, 0, 0, 0, 0).Free();
        arrow = Part.Box(arm, "arrow").At(Alignment.MiddleLeft, 0, 0, ArrowLength, ArrowWidth);
        // the picture points downwards, and covers the plate's edge
        var picture = Part.Picture(arrow, "arrow").At(Alignment.MiddleCenter, (ArrowLength - ArrowHeight) / 2, 0, ArrowWidth, ArrowHeight);
        picture.Rect.Rotation = Quaternion.Euler(0, 0, 90);
        return plate;
    }
}
