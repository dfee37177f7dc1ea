using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Gives the grid beside it square cells that share its width.</summary>
public sealed class DynamicGridCellSize : Component
{
    public bool Expand;

    /// <summary>The width of a cell, when they don't expand.</summary>
    public int TEST_Width;

    public GridLayout GridLayoutGroup => field ??= Get<GridLayout>()!;

    public int GetCellWidth()
    {
        if (!Expand) return TEST_Width;
        var grid = GridLayoutGroup;
        var columns = grid.ConstraintCount;
        var gaps = columns % 2 == 0 ? columns : columns - 1;
        return Maths.FloorToInt((grid.Rect.Width - gaps * grid.Spacing.X - grid.Padding.Along(Axis.Horizontal)) / columns);
    }

    public void SetCellSize(float width, float height) => GridLayoutGroup.CellSize = new(width, height);

    protected override void OnResized()
    {
        var width = GetCellWidth();
        SetCellSize(width, width);
    }
}
