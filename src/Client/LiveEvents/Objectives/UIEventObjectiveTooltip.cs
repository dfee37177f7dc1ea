/*
 * Lays out the details of an objective in one column: title, grid of pictures, lines of text.
 * Create adds one hidden grid element and one hidden line element, which serve as patterns for
 * ShowEach. SetData then fills the three parts, and each of them is hidden when it has nothing to
 * show.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;

namespace Client.LiveEvents.Objectives;

/// <summary>A title, pictures that lead to where points can be earned, and lines on how many.</summary>
public sealed class UIEventObjectiveTooltip : UIPointedTooltip
{
    public GridLayout GridParent = null!;
    public ColumnLayout LineParent = null!;
    public UITooltipGridClickableElement GridElement = null!;
    public UITooltipLineElement LineElement = null!;
    public int MaxColumnCount = 6;

    public override bool HasKeys => true;

    /// <summary>
    /// The order in which the parts are added to the column is their order on the screen.
    /// </summary>
    public static UIEventObjectiveTooltip Create(Spot area)
    {
        var view = Create(area, new UIEventObjectiveTooltip(), out var column);
        view.TooltipText = UITooltipManager.AddText(column, TextStyle.Value);
        view.GridParent = AddGrid(column, 58);
        view.GridElement = UITooltipGridClickableElement.Create(view.GridParent).Hidden();
        view.LineParent = Part.Column(column, "lines", 4).StretchingChildren();
        view.LineElement = UITooltipLineElement.Create(view.LineParent).Hidden();
        return view;
    }

    public void SetData(string title, GridData[]? gridData, LineData[]? lineData)
    {
        WriteOrHide(TooltipText!, title);
        SetGrid(gridData);
        SetLines(lineData);
    }

    /// <summary>
    /// NotAvailable cells are dropped before counting, so they leave no gaps. Four remaining cells
    /// make four columns, nine make six columns and a second row; null counts as none.
    /// </summary>
    public void SetGrid(GridData[]? grid)
    {
        var cells = Array.FindAll(grid ?? [], static cell => cell.GridState != GridData.State.NotAvailable);
        GridParent.SetActive(cells.Length > 0);
        GridParent.ConstraintCount = Math.Min(cells.Length, MaxColumnCount);
        GridElement.ShowEach(cells, static (element, cell) => element.Set(cell.GridState, cell.GridSprite, cell.GridAction));
    }

    /// <summary>
    /// ShowEach runs even for null or an empty array, so that the lines of the objective before
    /// don't stay.
    /// </summary>
    public void SetLines(LineData[]? lines)
    {
        LineParent.SetActive(lines is { Length: > 0 });
        LineElement.ShowEach(lines ?? [], static (element, line) => element.Set(line.LineSprite, line.LineText));
    }

    public sealed class GridData
    {
        public State GridState;
        public Sprite? GridSprite;
        public Action? GridAction;

        /// <summary>
        /// Normal is drawn in full, NotActive half transparent, and NotAvailable is left out by
        /// SetGrid.
        /// </summary>
        public enum State { Normal, NotActive, NotAvailable }
    }

    public sealed class LineData
    {
        public Sprite? LineSprite;
        public string LineText = "";
    }
}
