using Engine.Interface;

namespace Client.Spare;

/// <summary>A grid whose last line, if it isn't full, is aligned by itself.</summary>
public sealed class CenteredGridLayoutGroup : GridLayout
{
    protected override void ArrangeHorizontally() => SetCellsAlongAxis(Axis.Horizontal);
    protected override void ArrangeVertically() => SetCellsAlongAxis(Axis.Vertical);

    /// <summary>The first pass gives the cells their size; where they stand is known only in the second.</summary>
    private void SetCellsAlongAxis(Axis axis)
    {
        if (axis == Axis.Horizontal)
        {
            base.ArrangeHorizontally();
            return;
        }
        base.ArrangeVertically();
        AlignLastLine();
    }

    private void AlignLastLine()
    {
        var (columns, rows) = GetCellCounts();
        var perLine = StartAxis == Axis.Horizontal ? columns : rows;
        var inLastLine = Children.Length % perLine;
        var (cell, gap) = StartAxis == Axis.Horizontal ? (CellSize.X, Spacing.X) : (CellSize.Y, Spacing.Y);
        var isBackwards = StartCorner == GridCorner.LowerRight
            || StartCorner == (StartAxis == Axis.Horizontal ? GridCorner.UpperRight : GridCorner.LowerLeft);

        var start = GetStartOffset(StartAxis, inLastLine * (cell + gap) - gap);
        for (var i = 0; i < inLastLine; i++)
            Place(Children[Children.Length - inLastLine + i], StartAxis, start + (cell + gap) * (isBackwards ? inLastLine - 1 - i : i), cell);
    }
}
