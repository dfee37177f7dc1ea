using System.Globalization;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Engine.Typing;

namespace Engine.Interface;

/// <summary>A line or more that the player writes. Writing goes on until something else is selected.</summary>
public sealed class TextField : Control, ITextInput, IDrag, IDragBegin
{
    private const float BlinkSeconds = 0.5f, CursorWidth = 2;

    private readonly List<Rect> _marks = [];
    private int _cursor, _anchor;
    private string _composing = "";
    private bool _isEditing;
    private double _cursorMoved;

    /// <summary>Shows what is written; it never reads tags.</summary>
    public Label Label = null!;

    /// <summary>Behind the label, in a rectangle like its own.</summary>
    [Optional] public FieldMarks? Marks;

    /// <summary>Shown while there's no text.</summary>
    [Optional] public Label? Hint;

    public bool IsMultiline;
    public bool IsReadOnly;

    /// <summary>In 16-bit units, so that some characters count twice; 0 for no limit.</summary>
    public int CharacterLimit;

    /// <summary>Only what was written, without what an input method is still composing.</summary>
    public string Text
    {
        get;
        set
        {
            value = Limit(value ?? "", 0);
            if (field == value) return;
            field = value;
            _cursor = _anchor = Math.Min(_cursor, value.Length);
            Show();
            TextChanged.Raise(value);
        }
    } = "";

    /// <summary>Whoever changed it.</summary>
    public Signal<string> TextChanged { get; } = new();

    /// <summary>The player has gone elsewhere, or is done. It comes before the click that was the reason.</summary>
    public Signal<string> EditEnded { get; } = new();

    /// <summary>Enter was pressed in a field of one line.</summary>
    public Signal<string> Submitted { get; } = new();

    /// <summary>The field that is being written in. The window shows an input method for it.</summary>
    public static TextField? Edited { get; private set; }

    /// <summary>Where the cursor stands, in pixels, for the window of an input method.</summary>
    public Rect CursorOnScreen
    {
        get
        {
            var cursor = Label.GetFrame(Label.Rect.Size).GetCursor(_cursor + _composing.Length);
            Vector2 corner = Label.Object.ToWorld(new(Label.Rect.Rect.XMin + cursor.X, Label.Rect.Rect.YMax - cursor.YMax, 0));
            return new(corner.X, corner.Y, CursorWidth, cursor.Height * (Label.Rect.Canvas?.ScaleFactor ?? 1));
        }
    }

    private int First => Math.Min(_cursor, _anchor);
    private int Last => Math.Max(_cursor, _anchor);

    /// <summary>Begins to write, as if it had been clicked.</summary>
    public void Edit() => Selection.Set(Object);

    public override void OnSelected()
    {
        base.OnSelected();
        Begin();
    }

    public override void OnDeselected()
    {
        base.OnDeselected();
        if (!_isEditing) return;
        (_isEditing, _composing) = (false, "");
        if (Edited == this) Edited = null;
        _anchor = _cursor;
        Show();
        EditEnded.Raise(Text);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!_isEditing && Selection.Current == Object) Begin();
        _cursor = _anchor = FindCursor(e.Position);
        Show();
    }

    public void OnDragBegin(PointerEvent e) => OnDrag(e);

    public void OnDrag(PointerEvent e)
    {
        if (!_isEditing) return;
        _cursor = FindCursor(e.Position);
        Show();
    }

    public void OnText(string text)
    {
        if (!_isEditing || IsReadOnly) return;
        _composing = "";
        Insert(text);
    }

    public void OnComposing(string text)
    {
        if (!_isEditing || IsReadOnly || _composing == text) return;
        if (text.Length > 0 && First != Last) Insert("");
        _composing = text;
        Show();
    }

    public void OnKey(KeyPress press)
    {
        // while an input method composes, the keys are its own
        if (!_isEditing || _composing.Length > 0) return;
        if (press.Shortcut) UseClipboard(press.Key);
        else if (!TryMove(press)) Change(press);
    }

    protected internal override void OnFrame()
    {
        // it may have been clicked when it didn't work yet, as in a dialog that was still opening
        if (!_isEditing && Selection.Current == Object) Begin();
        if (_isEditing) ShowMarks();
    }

    private void Begin()
    {
        if (!IsInteractable) return;
        (_isEditing, Edited) = (true, this);
        if (IsFocused) (_anchor, _cursor) = (0, Text.Length);
        Show();
    }

    private void Change(KeyPress press)
    {
        switch (press.Key)
        {
            case KeyboardKey.Backspace or KeyboardKey.Delete when !IsReadOnly:
                if (First == Last) _anchor = press.Key == KeyboardKey.Backspace ? GetPrevious(_cursor) : GetNext(_cursor);
                Insert("");
                break;
            case KeyboardKey.Enter when IsMultiline:
                if (!IsReadOnly) Insert("\n");
                break;
            case KeyboardKey.Enter:
                Submitted.Raise(Text);
                Selection.Clear();
                break;
            case KeyboardKey.Escape:
                Selection.Clear();
                break;
        }
    }

    private bool TryMove(KeyPress press)
    {
        var target = press.Key switch
        {
            KeyboardKey.Left => First != Last && !press.Shift ? First : GetPrevious(_cursor),
            KeyboardKey.Right => First != Last && !press.Shift ? Last : GetNext(_cursor),
            KeyboardKey.Home => GetLineEnd(-1),
            KeyboardKey.End => GetLineEnd(1),
            KeyboardKey.Up when IsMultiline => GetNeighbourLine(-0.5f),
            KeyboardKey.Down when IsMultiline => GetNeighbourLine(1.5f),
            _ => -1,
        };
        if (target < 0) return false;
        _cursor = target;
        if (!press.Shift) _anchor = target;
        Show();
        return true;
    }

    private void UseClipboard(KeyboardKey key)
    {
        if (key == KeyboardKey.A) (_anchor, _cursor) = (0, Text.Length);
        if (key is KeyboardKey.C or KeyboardKey.X && First != Last) UiBackend.Clipboard.Text = Text[First..Last];
        if (key == KeyboardKey.X && First != Last && !IsReadOnly) Insert("");
        if (key == KeyboardKey.V && !IsReadOnly) Insert(UiBackend.Clipboard.Text);
        Show();
    }

    /// <summary>In place of what is selected.</summary>
    private void Insert(string text)
    {
        string before = Text[..First], after = Text[Last..];
        text = Limit(Clean(text), before.Length + after.Length);
        _cursor = _anchor = before.Length + text.Length;
        var cursor = _cursor;
        Text = before + text + after;
        // handlers of the change may have set another text
        _cursor = _anchor = Math.Min(cursor, Text.Length);
        Show();
    }

    /// <summary>What stood on lines of its own, or in columns, stays apart. The end of a copied line is no part of it.</summary>
    private string Clean(string text)
    {
        text = text.ReplaceLineEndings("\n").Replace('\t', ' ');
        if (!IsMultiline) text = text.Trim('\n').Replace('\n', ' ');
        return string.Concat(text.Where(static c => c == '\n' || !char.IsControl(c)));
    }

    private string Limit(string text, int taken)
    {
        if (CharacterLimit <= 0 || text.Length + taken <= CharacterLimit) return text;
        var length = Math.Max(0, CharacterLimit - taken);
        // never half of a character
        if (length > 0 && char.IsHighSurrogate(text[length - 1])) length--;
        return text[..length];
    }

    private int GetPrevious(int at)
    {
        var starts = StringInfo.ParseCombiningCharacters(Text);
        for (var i = starts.Length - 1; i >= 0; i--)
            if (starts[i] < at) return starts[i];
        return 0;
    }

    private int GetNext(int at) => at >= Text.Length ? Text.Length : at + StringInfo.GetNextTextElementLength(Text, at);

    private int GetLineEnd(int way)
    {
        if (way < 0) return _cursor == 0 ? 0 : Text.LastIndexOf('\n', _cursor - 1) + 1;
        var end = Text.IndexOf('\n', _cursor);
        return end < 0 ? Text.Length : end;
    }

    /// <param name="lines">How many line heights below the cursor's upper edge.</param>
    private int GetNeighbourLine(float lines)
    {
        var frame = Label.GetFrame(Label.Rect.Size);
        var cursor = frame.GetCursor(_cursor);
        return cursor.Y + cursor.Height * lines < 0 ? 0 : Math.Min(Text.Length, frame.FindCursor(new(cursor.X, cursor.Y + cursor.Height * lines)));
    }

    private int FindCursor(Vector2 pixel)
    {
        if (!Label.Rect.TryGetPlanePoint(pixel, out var point)) return _cursor;
        Vector2 own = Label.Object.ToLocal(point);
        var rect = Label.Rect.Rect;
        return Math.Min(Text.Length, Label.GetFrame(rect.Size).FindCursor(new(own.X - rect.XMin, rect.YMax - own.Y)));
    }

    private void Show()
    {
        _cursorMoved = Clock.UnscaledNow;
        if (!Label.IsAlive()) return;
        Label.ReadsTags = false;
        Label.Text = _composing.Length == 0 ? Text : Text.Insert(_cursor, _composing);
        if (Hint.IsAlive()) Hint.Object.SetActive(Label.Text.Length == 0);
        KeepCursorInView();
        ShowMarks();
    }

    /// <summary>A text longer than its field slides along under the cursor.</summary>
    private void KeepCursorInView()
    {
        if (Label.Rect.Parent is not { } window || Label.Wraps) return;
        var cursor = Label.GetFrame(Label.Rect.Size).GetCursor(_cursor + _composing.Length);
        var shift = Label.Rect.AnchoredPosition.X;
        if (!_isEditing || Label.PreferredWidth + CursorWidth <= window.Width) shift = 0;
        else shift = Math.Clamp(shift, CursorWidth - cursor.X, MathF.Max(CursorWidth - cursor.X, window.Width - CursorWidth - cursor.X));
        if (Label.Alignment.Share(Axis.Horizontal) != 0) return;

        shift = MathF.Min(0, shift);
        Label.Rect.AnchoredPosition = Label.Rect.AnchoredPosition with { X = shift };
        if (Marks.IsAlive()) Marks.Rect.AnchoredPosition = Marks.Rect.AnchoredPosition with { X = shift };
    }

    private void ShowMarks()
    {
        if (!Marks.IsAlive()) return;
        _marks.Clear();
        var frame = Label.GetFrame(Label.Rect.Size);
        if (_isEditing && First != Last) frame.AddRange(First, Last, _marks);
        var isLit = (Clock.UnscaledNow - _cursorMoved) % (2 * BlinkSeconds) < BlinkSeconds;
        if (_isEditing && First == Last && isLit) _marks.Add(frame.GetCursor(_cursor + _composing.Length) with { Width = CursorWidth });
        Marks.Show(_marks, First == Last);
    }
}
