/*
 * Lays children out in rows and columns of equal cells and reports the room they take. The work is
 * split over the base class's two passes: the horizontal one only sizes the cells, the vertical
 * one counts columns and rows and then places the children along both axes. GetWish and the
 * placing both count with Fitting and Lines. Setters go through Set, whose call to Changed makes
 * both passes run anew.
 */
namespace Engine.Interface;

/// <summary>Children in cells of one size. Derive from it to place them otherwise.</summary>
public class GridLayout : LayoutGroup
{
    // a width that cells fill exactly must not lose a column to rounding
    private const float Hair = 0.001f;

    public Vector2 CellSize { get; set => Set(ref field, value); } = new(100, 100);
    public Vector2 Spacing { get; set => Set(ref field, value); }

    /// <summary>Where the first cell lies.</summary>
    public GridCorner StartCorner { get; set => Set(ref field, value); }

    /// <summary>The way in which cells are filled first.</summary>
    public Axis StartAxis { get; set => Set(ref field, value); }

    public GridConstraint Constraint { get; set => Set(ref field, value); }

    /// <summary>Columns or rows, if the constraint names them.</summary>
    public int ConstraintCount { get; set => Set(ref field, Math.Max(1, value)); } = 2;

    /// <summary>
    /// A flexible grid's height follows from the columns that fit its present width, so widths must
    /// be settled before heights are asked for.
    /// </summary>
    public override SizeWish GetWish(Axis axis)
    {
        var count = Children.Length;
        if (axis == Axis.Vertical)
            return ForCells(Axis.Vertical, Constraint == GridConstraint.Flexible ? Lines(count, Fitting(Axis.Horizontal)) : GetCellCounts().Rows);

        // A flexible grid can shrink to one column but prefers a nearly square block: 10 children
        // ask for 4 columns, the root of 10 rounded up.
        var (least, most) = Constraint switch
        {
            GridConstraint.Columns => (ConstraintCount, ConstraintCount),
            GridConstraint.Rows => (Lines(count, ConstraintCount), Lines(count, ConstraintCount)),
            _ => (1, Maths.CeilToInt(MathF.Sqrt(count))),
        };
        return ForCells(Axis.Horizontal, most) with { Min = ForCells(Axis.Horizontal, least).Min };
    }

    protected sealed override void Arrange(Axis axis)
    {
        if (axis == Axis.Horizontal) ArrangeHorizontally();
        else ArrangeVertically();
    }

    /// <summary>The first pass only gives the cells their size: where they go depends on the grid's height as well.</summary>
    protected virtual void ArrangeHorizontally()
    {
        foreach (var child in Children)
        {
            // Place counts from the upper left corner, so the anchors must be there before the
            // second pass.
            child.AnchorMin = child.AnchorMax = Vector2.Up;
            child.SizeDelta = CellSize;
        }
    }

    protected virtual void ArrangeVertically()
    {
        var children = Children;
        var count = children.Length;
        if (count == 0) return;

        var (columns, rows) = GetCellCounts();
        var isAcross = StartAxis == Axis.Horizontal;
        var perLine = isAcross ? columns : rows;
        // Only cells in use count for the alignment. With 4 children, 3 columns and filling
        // downwards, there are 2 rows and just 2 columns are used. The clamp also tames the
        // int.MaxValue that Fitting may return.
        var usedColumns = Math.Clamp(columns, 1, isAcross ? count : Lines(count, perLine));
        var usedRows = Math.Clamp(rows, 1, isAcross ? Lines(count, perLine) : count);
        var step = CellSize + Spacing;
        var startX = GetStartOffset(Axis.Horizontal, usedColumns * step.X - Spacing.X);
        var startY = GetStartOffset(Axis.Vertical, usedRows * step.Y - Spacing.Y);
        for (var i = 0; i < count; i++)
        {
            var (column, row) = isAcross ? (i % perLine, i / perLine) : (i / perLine, i % perLine);
            // Mirroring within the used cells keeps indices from 0 up: of 3 columns, column 0
            // becomes 2.
            if (StartCorner is GridCorner.UpperRight or GridCorner.LowerRight) column = usedColumns - 1 - column;
            if (StartCorner is GridCorner.LowerLeft or GridCorner.LowerRight) row = usedRows - 1 - row;
            Place(children[i], Axis.Horizontal, startX + step.X * column, CellSize.X);
            Place(children[i], Axis.Vertical, startY + step.Y * row, CellSize.Y);
        }
    }

    protected (int Columns, int Rows) GetCellCounts()
    {
        var count = Children.Length;
        return Constraint switch
        {
            GridConstraint.Columns => (ConstraintCount, Lines(count, ConstraintCount)),
            GridConstraint.Rows => (Lines(count, ConstraintCount), ConstraintCount),
            _ => (Fitting(Axis.Horizontal), Fitting(Axis.Vertical)),
        };
    }

    private int Fitting(Axis axis)
    {
        // The last cell has no spacing after it, so one spacing is added to the room: 320 wide
        // with cells of 100 and gaps of 10 gives 330 / 110 = 3. A step of 0 or less would break
        // the division, so the count is then unlimited.
        float step = CellSize.Along(axis) + Spacing.Along(axis), room = Rect.Size.Along(axis) - Padding.Along(axis);
        return step <= 0 ? int.MaxValue : Math.Max(1, Maths.FloorToInt((room + Spacing.Along(axis) + Hair) / step));
    }

    /// <summary>
    /// Rounds up, and gives 1 for no children: 7 in lines of 3 make 3. The sum is a long because
    /// perLine can be int.MaxValue.
    /// </summary>
    private static int Lines(int count, int perLine) => Math.Max(1, (int)(((long)count + perLine - 1) / perLine));

    private SizeWish ForCells(Axis axis, int cells)
    {
        var length = Padding.Along(axis) + cells * (CellSize.Along(axis) + Spacing.Along(axis)) - Spacing.Along(axis);
        return new(length, length);
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Changed();
    }
}
