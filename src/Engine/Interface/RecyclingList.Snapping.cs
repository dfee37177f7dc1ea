using Engine.Scenes;
using Engine.Time;

namespace Engine.Interface;

/// <content>A list that comes to rest with a row in the middle of its viewport.</content>
public sealed partial class RecyclingList
{
    // slower than this, a gliding list is caught by the nearest row
    private const float CatchSpeed = 400;

    private int _snapTarget = -1;
    private bool _isAtRest;

    public bool Snaps;

    /// <summary>The row nearest to the middle, or -1 before that is known.</summary>
    [NotAuthored] public int NearestRow { get; private set; } = -1;

    /// <summary>Another row is the nearest now. Not raised when the list moves to the row that already was.</summary>
    public Signal<ListItem> NearestChanged { get; } = new();

    /// <summary>The list has come to rest at a row.</summary>
    public Signal<ListItem> Snapped { get; } = new();

    public Signal DragBegan => Scroll.DragBegan;

    /// <summary>Glides until a row is in the middle.</summary>
    public void SnapTo(int row, bool atOnce = false)
    {
        if (_getItem is null || RowCount == 0) return;
        Scroll.Stop();
        _snapTarget = Math.Clamp(row, 0, RowCount - 1);
        _anchor = -1;
        if (atOnce) FinishSnap();
    }

    /// <summary>A row is still gliding to its place.</summary>
    public bool IsSnapping => _snapTarget >= 0;

    /// <summary>Ends a snap that is under way.</summary>
    public void FinishSnap()
    {
        if (_snapTarget < 0) return;
        var row = _snapTarget;
        MoveTo(row);
        RefreshSnapData();
        Rest(row);
    }

    /// <summary>Measures anew how far each shown item is from the middle.</summary>
    public void RefreshSnapData()
    {
        foreach (var item in _shown) item.SnapDistance = GetSnapPosition(item.Row) - Position;
    }

    /// <summary>Forgets the nearest row and a snap that is under way: the next frame finds out anew.</summary>
    public void ClearSnapData() => (_snapTarget, NearestRow, _isAtRest) = (-1, -1, false);

    protected internal override void OnAfterWorld()
    {
        if (_getItem is null || !Snaps) return;
        if (_snapTarget >= 0) GlideToTarget();
        // in a slow frame the wheel takes the list all the way at once, so what was nearest before says nothing
        FindNearest();
        if (Scroll.IsHeld || Scroll.Velocity.Length > CatchSpeed) _isAtRest = false;
        else if (_snapTarget < 0 && !_isAtRest && NearestRow >= 0) SnapTo(NearestRow);
        // a notch of the wheel leads to the next row
        if (_lines.Count > 0) Scroll.WheelStep = _lines[Math.Max(0, NearestRow) / PerLine];
    }

    private void GlideToTarget()
    {
        const float quickness = 12, hair = 0.5f;
        // the row may have gone on the way
        _snapTarget = Math.Min(_snapTarget, RowCount - 1);
        if (_snapTarget < 0) return;

        var way = GetSnapPosition(_snapTarget) - Position;
        if (MathF.Abs(way) < hair)
        {
            FinishSnap();
            return;
        }
        Position += way * (1 - MathF.Exp(-quickness * Clock.UnscaledDelta));
        Update(renews: false);
    }

    private void Rest(int row)
    {
        (_snapTarget, _isAtRest) = (-1, true);
        if (GetItem(row) is { } item) Snapped.Raise(item);
    }

    private void FindNearest()
    {
        RefreshSnapData();
        ListItem? nearest = null;
        foreach (var item in _shown)
            if (nearest is null || MathF.Abs(item.SnapDistance) < MathF.Abs(nearest.SnapDistance)) nearest = item;
        if (nearest is null || nearest.Row == NearestRow) return;
        NearestRow = nearest.Row;
        NearestChanged.Raise(nearest);
    }

    private float GetSnapPosition(int row) =>
        LeadingRoom + _lines.GetStart(row / PerLine) + GetItemLength(row / PerLine) / 2 - ViewportLength / 2;

    /// <summary>The length of a line without the gap behind it.</summary>
    private float GetItemLength(int line)
    {
        var item = _shown.Find(shown => shown.Row / PerLine == line);
        return item.IsAlive() ? GetLength(item) : _lines[line] - (Templates.Count > 0 ? Templates[0].Spacing : 0);
    }
}
