using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Lists;

/// <summary>
/// A list of any length for screens that only show things: <c>Goals.Show(goals, (row, goal) => row.Show(goal))</c>.
/// Rows are used again, so what fills one sets all of it. They are filled anew when the language changes.
/// </summary>
/// <typeparam name="TRow">The component of a row.</typeparam>
public sealed class RowList<TRow> : Component where TRow : Component
{
    public RecyclingList List = null!;

    /// <summary>Shown instead of rows while there are none.</summary>
    [Optional] public SceneObject? Empty;

    private Action<TRow, int>? _bind;

    public int Count => List.Count;

    /// <summary>Those that exist just now: the ones near the window.</summary>
    public IEnumerable<TRow> Rows => List.Shown.Select(static item => item.Get<TRow>()!);

    /// <summary>Rows below each other, as wide as the list.</summary>
    /// <param name="parent">Where it goes.</param>
    /// <param name="createRow">Builds the row that all are copies of, with its height.</param>
    /// <param name="spacing">Between two rows.</param>
    /// <param name="direction">Down, or up from the lower edge.</param>
    public static RowList<TRow> Create(Spot parent, Func<Spot, TRow> createRow, float spacing = 10, ListDirection direction = ListDirection.Down)
    {
        var rows = Build(parent, createRow, spacing, direction);
        var (row, room) = (rows.List.Templates[0].Item, rows.List.Padding);
        row.Across(Edge.Top, 0, row.Rect.Height, room.Left, room.Right);
        return rows;
    }

    /// <summary>Cards side by side, with arrow keys when not all are in view.</summary>
    /// <param name="parent">Where it goes.</param>
    /// <param name="createCard">Builds the card that all are copies of, with its size.</param>
    /// <param name="spacing">Between two cards.</param>
    /// <param name="lines">So many stand above each other.</param>
    public static RowList<TRow> CreateSideways(Spot parent, Func<Spot, TRow> createCard, float spacing = 16, int lines = 1)
    {
        var cards = Build(parent, createCard, spacing, ListDirection.Right);
        (cards.List.PerLine, cards.List.SpacingAcross) = (lines, spacing);
        cards.List.Templates[0].Item.At(Alignment.MiddleLeft);
        return cards;
    }

    /// <summary>Cells of their own size, a line after the other.</summary>
    public static RowList<TRow> CreateGrid(Spot parent, Func<Spot, TRow> createCell, int columns, float spacing = 16)
    {
        var cells = Build(parent, createCell, spacing, ListDirection.Down);
        (cells.List.PerLine, cells.List.SpacingAcross) = (columns, spacing);
        return cells;
    }

    /// <summary>Adds a sentence on how to fill the list, for when it is empty.</summary>
    public RowList<TRow> SayingWhenEmpty(Term sentence)
    {
        Empty = Widgets.Empty.Create(this, sentence).Object;
        return this;
    }

    /// <param name="items">As they are now; later changes need another call.</param>
    /// <param name="bind">Fills a row, whenever one comes near the window.</param>
    /// <param name="fromStart">Otherwise the list stays where the player scrolled it.</param>
    public void Show<TItem>(IEnumerable<TItem> items, Action<TRow, TItem> bind, bool fromStart = false) =>
        Show(items, (row, item, _) => bind(row, item), fromStart);

    /// <summary>The same for rows that want to know their index.</summary>
    public void Show<TItem>(IEnumerable<TItem> items, Action<TRow, TItem, int> bind, bool fromStart = false)
    {
        TItem[] shown = [.. items];
        var isFirst = _bind is null;
        _bind = (row, index) => bind(row, shown[index], index);
        Empty?.SetActive(shown.Length == 0);
        if (isFirst || fromStart)
        {
            List.Init(shown.Length, GetItem);
            return;
        }
        List.SetCount(shown.Length);
        List.Redraw();
    }

    /// <summary>Fills the rows again with the same items, for clocks and counts.</summary>
    public void Refresh() => List.Redraw();

    public TRow? ScrollTo(int index) => List.MoveTo(index, List.Padding.Top)?.Get<TRow>();

    protected override void OnLanguageChanged() => Refresh();

    private static RowList<TRow> Build(Spot parent, Func<Spot, TRow> createRow, float spacing, ListDirection direction)
    {
        var list = ListFrame.Create(parent, direction, spacing, createRow);
        return list.Object.Add(new RowList<TRow> { List = list });
    }

    private ListItem GetItem(RecyclingList list, int index)
    {
        var item = list.NewItem()!;
        _bind!(item.Get<TRow>()!, index);
        return item;
    }
}
