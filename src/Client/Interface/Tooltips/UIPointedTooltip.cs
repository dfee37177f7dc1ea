using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>A tooltip with an arrow towards its target.</summary>
public class UIPointedTooltip : UITooltip
{
    private UIPointer? _pointer;

    /// <summary>A view of any kind below the manager, closed. Its content goes into the column, and decides about its size.</summary>
    public static T Create<T>(Spot manager, T view, out ColumnLayout content) where T : UIPointedTooltip
    {
        var root = Part.Box(manager, "tooltip").Hidden();
        root.Object.Add<UiGroup>();
        content = UIPointer.CreatePlate(root);
        (content.Padding, content.Spacing) = (new(20, 20, 12, 14), 8);
        return root.Object.Add(view);
    }

    public void UpdatePointer() =>
        (_pointer ??= Get<UIPointer>()!).UpdatePointer(Pivot, MirrorHorizontal, MirrorVertical, RectTransform, TargetPosition);

    /// <summary>Adds square cells in the middle of the column.</summary>
    protected static GridLayout AddGrid(Spot column, float cellSize)
    {
        var grid = Part.Add<GridLayout>(column, "grid");
        (grid.CellSize, grid.Spacing) = (new(cellSize, cellSize), new(6, 6));
        (grid.Constraint, grid.ChildAlignment) = (GridConstraint.Columns, Alignment.MiddleCenter);
        return grid;
    }

    protected override void OnAfterWorld()
    {
        base.OnAfterWorld();
        if (Target.IsAlive()) UpdatePointer();
    }
}
