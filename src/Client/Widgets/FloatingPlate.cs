using Engine.Interface;

namespace Client.Widgets;

/// <summary>A <see cref="Menu"/> that floats beside something: as large as its content, with room around it and an arm for its arrow.</summary>
public static class FloatingPlate
{
    private const float ArrowLength = 17, GapToTarget = 8;

    /// <param name="root">An empty rectangle. It becomes the plate with the room around it.</param>
    /// <param name="arrow">The arrow, which points to the right from an arm that is fastened to the plate.</param>
    public static ColumnLayout Create(UiRect root, out UiRect arrow)
    {
        root.FittingWidth().FittingHeight().Object.Add(new ColumnLayout { Padding = new(ArrowLength + GapToTarget) });
        var menu = Menu.Create(root);
        menu.Get<LayoutElement>()!.Destroy();
        menu.Get<FitToContent>()!.Destroy();

        var arm = Part.Box(menu, "arm").At(Alignment.MiddleRight, 0, 0, 0, 0).Free();
        arrow = Part.Box(arm, "arrow").At(Alignment.MiddleLeft, 1.5f, 0, 0, 0);
        menu.Arrow.Object.SetParent(arrow.Object, keepWorld: false);
        menu.PointFrom(Edge.Right);
        return menu.Get<ColumnLayout>()!;
    }
}
