using Engine.Interface.Quads;

namespace Engine.Interface;

/// <summary>The cursor of a text field and what is selected in it, behind its letters.</summary>
public sealed class FieldMarks : Graphic
{
    private readonly List<Rect> _marks = [];

    /// <summary>Canvas units from the upper left corner, y downwards. The list is copied.</summary>
    internal void Show(List<Rect> marks)
    {
        if (_marks.SequenceEqual(marks)) return;
        _marks.Clear();
        _marks.AddRange(marks);
        Redraw();
    }

    protected override bool Build(QuadMesh mesh, Vector2 size, float scale)
    {
        foreach (var mark in _marks)
            mesh.Add(UiBackend.Pictures.White, new(MathF.Round(mark.X * scale), size.Y - mark.YMax * scale, MathF.Max(1, MathF.Round(mark.Width * scale)), mark.Height * scale), Color.WithAlpha(1));
        return true;
    }
}
