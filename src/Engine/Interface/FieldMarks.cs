using Engine.Interface.Quads;

namespace Engine.Interface;

/// <summary>The cursor of a text field, or what is selected in it.</summary>
public sealed class FieldMarks : Graphic
{
    private readonly List<Rect> _marks = [];
    private bool _isCursor;

    public Color CursorColor = Color.Black;
    public Color SelectionColor = Color.Black.WithAlpha(0.3f);

    /// <param name="marks">Canvas units from the upper left corner, y downwards. The list is copied.</param>
    /// <param name="isCursor">Nothing is selected.</param>
    internal void Show(List<Rect> marks, bool isCursor)
    {
        if (_isCursor == isCursor && _marks.SequenceEqual(marks)) return;
        _isCursor = isCursor;
        _marks.Clear();
        _marks.AddRange(marks);
        Redraw();
    }

    protected override bool Build(QuadMesh mesh, Vector2 size, float scale)
    {
        foreach (var mark in _marks)
        {
            var width = MathF.Max(1, MathF.Round(mark.Width * scale));
            var at = new Rect(MathF.Round(mark.X * scale), size.Y - mark.YMax * scale, width, mark.Height * scale);
            mesh.Add(UiBackend.Pictures.White, at, _isCursor ? CursorColor : SelectionColor);
        }
        return true;
    }
}
