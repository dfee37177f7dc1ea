using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Gives the grid beside it square cells, and other columns on a wide screen (A) than on a narrow one (B).</summary>
public sealed class GridLayoutController : Component
{
    /// <summary>The cells share its width.</summary>
    public UiRect ViewPort = null!;

    /// <summary>Its shape decides.</summary>
    public UiRect TopParent = null!;

    public int ColumnCountA = 1, ColumnCountB = 1;

    /// <summary>Taken off each cell's side.</summary>
    public int OffsetA, OffsetB;

    public float LayoutChangeRatio = 1.34f;

    public GridLayout GridLayout => field ??= Get<GridLayout>()!;

    public void SetupLayout()
    {
        var (columns, offset) = TopParent.Width / TopParent.Height > LayoutChangeRatio ? (ColumnCountA, OffsetA) : (ColumnCountB, OffsetB);
        GridLayout.ConstraintCount = columns;
        GridLayout.CellSize = Vector2.One * (ViewPort.Width / columns - offset);
        UiLayout.Rebuild(GridLayout.Rect);
    }

    protected override void OnEnabled() => SetupLayout();
    protected override void OnResized() => SetupLayout();
}
