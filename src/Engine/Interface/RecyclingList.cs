using Engine.Scenes;

namespace Engine.Interface;

/// <summary>
/// A list, or a grid, of any length that keeps objects only for the rows near its viewport, and uses them again for others.
/// Its owner gives it the item for a row when that comes near. All of it works while the list is inactive, so that a dialog is ready when it opens.
/// </summary>
public sealed partial class RecyclingList : Component
{
    public delegate ListItem? ItemGetter(RecyclingList list, int row);

    private readonly ListLines _lines = new();
    private readonly List<ListItem> _shown = [];
    private readonly List<ListItem> _spare = [];

    // items of the owner's own that are no longer asked for, or will be again in a moment
    private readonly List<ListItem> _guests = [];
    private ItemGetter? _getItem;
    private float _createDistance, _recycleDistance;
    private int _count;
    private bool _isUpdating, _isOutdated, _hears;

    // the line that keeps its place on the screen when others turn out to be longer than guessed
    private int _anchor = -1;

    public ScrollView Scroll = null!;
    public List<ListTemplate> Templates = [];
    public ListDirection Direction;

    /// <summary>More than one makes it a grid.</summary>
    public int PerLine = 1;

    /// <summary>Between the items of a line.</summary>
    public float SpacingAcross;

    public Insets Padding;

    public UiRect Content => Scroll.Content;
    public int Count => _count;

    /// <summary>Along the list.</summary>
    public float ViewportLength => Window.Size.Along(Axis);

    public IReadOnlyList<ListItem> Shown => _shown;

    private UiRect Window => Scroll.Viewport.IsAlive() ? Scroll.Viewport : Scroll.Object.Get<UiRect>()!;
    private Axis Across => Axis == Axis.Vertical ? Axis.Horizontal : Axis.Vertical;
    private int LineCount => (_count + PerLine - 1) / PerLine;

    /// <summary>Without those for which there was no item.</summary>
    private int RowCount => Math.Min(_count, _lines.Count * PerLine);

    private Edge StartEdge => Direction switch
    {
        ListDirection.Down => Edge.Top,
        ListDirection.Up => Edge.Bottom,
        ListDirection.Right => Edge.Left,
        _ => Edge.Right,
    };

    /// <summary>Seen from the first line.</summary>
    private float ViewportStart => Position - LeadingRoom;

    /// <summary>Before the first line. In a list that snaps, it lets the first row come to the middle.</summary>
    private float LeadingRoom => MathF.Max(
        StartEdge switch { Edge.Top => Padding.Top, Edge.Bottom => Padding.Bottom, Edge.Left => Padding.Left, _ => Padding.Right },
        Snaps && _lines.Count > 0 ? (ViewportLength - GetItemLength(0)) / 2 : 0);

    private float TrailingRoom => MathF.Max(
        StartEdge switch { Edge.Top => Padding.Bottom, Edge.Bottom => Padding.Top, Edge.Left => Padding.Right, _ => Padding.Left },
        Snaps && _lines.Count > 0 ? (ViewportLength + GetItemLength(_lines.Count - 1)) / 2 - _lines[^1] : 0);

    private Axis Axis => Direction is ListDirection.Down or ListDirection.Up ? Axis.Vertical : Axis.Horizontal;

    /// <summary>How far the viewport's start lies behind the content's.</summary>
    private float Position
    {
        get => Content.AnchoredPosition.Along(Axis) * Way;
        set => Content.AnchoredPosition = Content.AnchoredPosition.With(Axis, value * Way);
    }

    /// <summary>Contents of lists that run down or to the left move with growing coordinates when they are scrolled on.</summary>
    private int Way => Direction is ListDirection.Down or ListDirection.Left ? 1 : -1;

    /// <summary>Starts the list, or starts it anew with other settings.</summary>
    /// <param name="count">The number of rows, or a higher one.</param>
    /// <param name="getItem">Answers an item from <see cref="NewItem(int)"/>, one of its own, or none where no row is.</param>
    /// <param name="createDistance">How far beyond the viewport items are made.</param>
    /// <param name="recycleDistance">How far beyond it they are given up.</param>
    public void Init(int count, ItemGetter getItem, float createDistance = 100, float recycleDistance = 200)
    {
        (_getItem, _createDistance) = (getItem, createDistance);
        _recycleDistance = MathF.Max(createDistance, recycleDistance);
        Scroll.IsHorizontal = Axis == Axis.Horizontal;
        Scroll.IsVertical = Axis == Axis.Vertical;
        foreach (var template in Templates) template.Item.Object.SetActive(false);
        // whatever it showed before, the new owner binds anew
        Recycle(all: true);
        if (!_hears) Scroll.Scrolled.Add(_ => HandleScroll());
        _hears = true;
        FastenContent();
        if (Templates.Count > 0) _lines.Guess = GetLength(Templates[0].Item) + Templates[0].Spacing;
        _lines.Clear();
        SetCount(count, true);
    }

    /// <param name="count">Rows past it disappear.</param>
    /// <param name="resetPosition">Back to the start; otherwise the position is kept as far as it still exists.</param>
    public void SetCount(int count, bool resetPosition = false)
    {
        if (_getItem is null) return;
        _count = Math.Max(0, count);
        _lines.SetCount(LineCount);
        if (resetPosition) MoveToStart();
        else Update(renews: false);
    }

    /// <summary>An item for the row that is being asked for: a used one if there is one.</summary>
    public ListItem? NewItem(int template = 0)
    {
        if (_getItem is null || template < 0 || template >= Templates.Count) return null;
        var at = _spare.FindLastIndex(item => item.Template == template && item.IsAlive());
        if (at >= 0)
        {
            var used = _spare[at];
            _spare.RemoveAt(at);
            return used;
        }
        var made = Templates[template].Item.Object.Copy(Content.Object).Get<ListItem>()!;
        (made.List, made.Template) = (this, template);
        return made;
    }

    public ListItem? NewItem(string template) => NewItem(Templates.FindIndex(known => known.Name == template));

    /// <summary>Asks for the item of every shown row again.</summary>
    public void Redraw() => Update(renews: true);

    /// <summary>None when the row isn't shown.</summary>
    public ListItem? GetItem(int row) => _shown.Find(item => item.Row == row);

    /// <summary>Brings a row to a distance from the viewport's start, or from the place where rows are snapped to.</summary>
    /// <returns>The row's item.</returns>
    public ListItem? MoveTo(int row, float offset = 0)
    {
        if (_getItem is null || RowCount == 0) return null;
        row = Math.Clamp(row, 0, RowCount - 1);
        Scroll.Stop();
        _snapTarget = -1;
        _anchor = row / PerLine;
        // rows that come into being on the way may be of another length than guessed
        for (var turn = 0; turn < 3; turn++)
        {
            var wanted = Snaps ? GetSnapPosition(row) - offset : LeadingRoom + _lines.GetStart(row / PerLine) - offset;
            var isThere = turn > 0 && MathF.Abs(Position - Limit(wanted)) < 0.01f;
            if (isThere) break;
            Position = Limit(wanted);
            Update(renews: false);
        }
        return GetItem(row);
    }

    public void MoveToStart()
    {
        if (_getItem is null) return;
        Scroll.Stop();
        (_snapTarget, _anchor) = (-1, 0);
        Position = 0;
        Update(renews: false);
    }

    public void Stop() => Scroll.Stop();

    /// <summary>Places everything anew after padding, spacing or the size of templates were changed.</summary>
    public void RefreshSpacing()
    {
        foreach (var item in _shown) item.Place = ListItem.Nowhere;
        Update(renews: false);
    }

    protected internal override void OnResized()
    {
        if (_getItem is not null) Update(renews: false);
    }

    internal void MeasureAgain(ListItem item)
    {
        if (!_isUpdating && _shown.Contains(item)) Update(renews: false);
    }

    private void HandleScroll()
    {
        (_anchor, _snapTarget, _isAtRest) = (-1, -1, false);
        Update(renews: false);
    }

    /// <summary>Gives up what is too far away, asks for what has come near, and puts all in their places.</summary>
    private void Update(bool renews)
    {
        if (_getItem is null) return;
        if (_isUpdating)
        {
            // an owner changes the list from inside his answer
            _isOutdated = true;
            return;
        }
        (_isUpdating, _isOutdated) = (true, false);
        try
        {
            MeasureShown();
            // rows that weren't there before may be now
            if (renews) _lines.SetCount(LineCount);
            SetContentLength();
            Recycle(renews);
            while (!TryCreate()) SetContentLength();
            HideUnused();
            SetContentLength();
            foreach (var item in _shown) Place(item);
        }
        finally { _isUpdating = false; }
        if (_isOutdated && !renews) Update(renews: true);
    }

    private void HideUnused()
    {
        foreach (var item in _spare)
            if (item.Object.ActiveSelf) item.Object.SetActive(false);
        foreach (var item in _guests)
            if (!_shown.Contains(item)) item.Object.SetActive(false);
        _guests.Clear();
    }

    private void Recycle(bool all)
    {
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            var item = _shown[i];
            var isNear = item.IsAlive() && item.Row < RowCount && IsNear(item.Row / PerLine, _recycleDistance);
            if (isNear && !all) continue;
            _shown.RemoveAt(i);
            if (!item.IsAlive()) continue;
            (item.Template >= 0 ? _spare : _guests).Add(item);
        }
    }

    /// <summary>False when the viewport turned out to lie behind the last row there is: it has to be moved back, and tried again.</summary>
    private bool TryCreate()
    {
        for (var line = _lines.Find(ViewportStart - _createDistance); line < _lines.Count && IsNear(line, _createDistance); line++)
        {
            if (CreateLine(line)) continue;
            _lines.SetCount(line);
            // some that lay behind it may still be shown
            Recycle(all: false);
            return _shown.Count > 0 || line == 0;
        }
        return true;
    }

    private bool CreateLine(int line)
    {
        var isThere = false;
        for (var row = line * PerLine; row < Math.Min(_count, (line + 1) * PerLine); row++)
        {
            if (GetItem(row) is null) Show(row);
            isThere |= GetItem(row) is not null;
        }
        if (isThere) Measure(line);
        return isThere;
    }

    private void Show(int row)
    {
        // a row gets its own item again, or the next click on it would meet another thing
        if (_spare.FindLast(item => item.Row == row) is { } own && _spare.Remove(own)) _spare.Add(own);
        var item = _getItem!(this, row);
        if (!item.IsAlive()) return;
        // an item of the owner's own may have been shown for another row
        _shown.Remove(item);
        (item.List, item.Row) = (this, row);
        if (item.Object.Parent != Content.Object) item.Object.SetParent(Content.Object, false);
        item.Object.SetActive(true);
        var at = _shown.FindIndex(other => other.Row > row);
        _shown.Insert(at < 0 ? _shown.Count : at, item);
    }

    private void MeasureShown()
    {
        for (var i = 0; i < _shown.Count; i++)
            if (_shown[i].IsAlive() && _shown[i].Row / PerLine < _lines.Count) Measure(_shown[i].Row / PerLine);
    }

    /// <summary>A line is as long as its longest item. The one that the player looks at doesn't move when one before it changes.</summary>
    private void Measure(int line)
    {
        float length = 0;
        foreach (var item in _shown)
            if (item.Row / PerLine == line && item.IsAlive()) length = MathF.Max(length, GetLength(item) + GetSpacing(item));
        var change = length - _lines[line];
        if (change == 0) return;
        var anchor = _anchor >= 0 ? _anchor : _lines.Find(ViewportStart);
        _lines[line] = length;
        if (line < anchor) Scroll.Shift(Vector2.Zero.With(Axis, change * Way));
    }

    private void Place(ListItem item)
    {
        var line = item.Row / PerLine;
        var along = LeadingRoom + _lines.GetStart(line);
        var length = GetLength(item);
        var across = PerLine > 1 ? item.Row % PerLine * (item.Rect.Size.Along(Across) + SpacingAcross) + Padding.Before(Across) : 0;
        var place = new Vector3(along, across, length);
        if (item.Place.Equals(place)) return;
        item.Place = place;
        item.Rect.SetInset(StartEdge, along, length);
        if (PerLine > 1) item.Rect.SetInset(Axis == Axis.Vertical ? Edge.Left : Edge.Top, across, item.Rect.Size.Along(Across));
    }

    /// <summary>The content is never shorter than the viewport, and the viewport never behind its end.</summary>
    private void SetContentLength()
    {
        var length = MathF.Max(ViewportLength, LeadingRoom + _lines.Total + TrailingRoom);
        if (Content.Size.Along(Axis) != length) Content.SetSize(Axis, length);
        if (!Scroll.IsDragged && Position != Limit(Position) && Scroll.Velocity == Vector2.Zero) Position = Limit(Position);
    }

    private void FastenContent()
    {
        var side = Direction is ListDirection.Down or ListDirection.Left ? 1 : 0;
        Content.AnchorMin = Content.AnchorMin.With(Axis, side);
        Content.AnchorMax = Content.AnchorMax.With(Axis, side);
        Content.Pivot = Content.Pivot.With(Axis, side);
        Position = 0;
    }

    private float Limit(float position) => Math.Clamp(position, 0, MathF.Max(0, Content.Size.Along(Axis) - ViewportLength));

    private bool IsNear(int line, float distance) =>
        _lines.GetStart(line + 1) >= ViewportStart - distance && _lines.GetStart(line) <= ViewportStart + ViewportLength + distance;

    private float GetLength(ListItem item) => item.Rect.Size.Along(Axis);

    private float GetSpacing(ListItem item) => item.Template >= 0 ? Templates[item.Template].Spacing : Templates.Count > 0 ? Templates[0].Spacing : 0;
}
