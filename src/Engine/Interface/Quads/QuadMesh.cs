namespace Engine.Interface.Quads;

/// <summary>The four-cornered pieces that a graphic draws. Their corners go round clockwise, from the lower left.</summary>
public sealed class QuadMesh
{
    private UiVertex[] _vertices = [];
    private int _count;

    /// <summary>Four for each piece. They may be changed in place.</summary>
    public Span<UiVertex> Vertices => _vertices.AsSpan(0, _count);

    public bool IsEmpty => _count == 0;

    /// <summary>Around all pieces.</summary>
    internal Rect Bounds { get; private set; }

    /// <summary>Nothing is done with its colours but tinting them.</summary>
    internal bool IsPlain { get; private set; }

    public void Clear() => _count = 0;

    /// <summary>A picture stretched over a rectangle. It reaches beyond it if it has an overhang, and keeps its borders.</summary>
    public void Add(in Patch patch, Rect at, Color32 color, Paint paint = Paint.Tinted)
    {
        if (patch.IsEmpty) return;
        Span<(float At, float Texture)> x = stackalloc (float, float)[4], y = stackalloc (float, float)[4];
        var over = patch.Overhang;
        var columns = Cut(x, at.XMin - over.Left, at.XMax + over.Right, patch.U, patch.Width, patch.Border.Left, patch.Border.Right);
        // textures run downwards
        var rows = Cut(y, at.YMax + over.Top, at.YMin - over.Bottom, patch.V, patch.Height, patch.Border.Top, patch.Border.Bottom);
        for (var row = 1; row < rows; row++)
            for (var column = 1; column < columns; column++)
                AddPiece(
                    new(x[column - 1].At, y[row].At), new(x[column].At, y[row - 1].At),
                    new(x[column - 1].Texture, y[row].Texture), new(x[column].Texture, y[row - 1].Texture), color, (byte)patch.Page, paint);
    }

    /// <summary>One upright piece, from its lower left corner to its upper right one.</summary>
    public void AddPiece(Vector2 from, Vector2 to, Vector2 textureFrom, Vector2 textureTo, Color32 color, byte page = 0, Paint paint = Paint.Tinted)
    {
        var corners = AddPiece();
        corners.Fill(new UiVertex { Color = color, Page = page, Paint = paint });
        (corners[0].Position, corners[0].Texture) = (from, textureFrom);
        (corners[1].Position, corners[1].Texture) = (new(from.X, to.Y), new(textureFrom.X, textureTo.Y));
        (corners[2].Position, corners[2].Texture) = (to, textureTo);
        (corners[3].Position, corners[3].Texture) = (new(to.X, from.Y), new(textureTo.X, textureFrom.Y));
    }

    /// <summary>Room for one piece; its four corners have still to be filled in.</summary>
    public Span<UiVertex> AddPiece()
    {
        if (_count + 4 > _vertices.Length) Array.Resize(ref _vertices, Math.Max(4, _vertices.Length * 2));
        _count += 4;
        return _vertices.AsSpan(_count - 4, 4);
    }

    internal void Measure()
    {
        if (_count == 0) return;
        Vector2 min = _vertices[0].Position, max = min;
        IsPlain = true;
        foreach (ref readonly var vertex in Vertices)
        {
            IsPlain &= vertex is { Grey: 0, Paint: Paint.Tinted };
            min = new(MathF.Min(min.X, vertex.Position.X), MathF.Min(min.Y, vertex.Position.Y));
            max = new(MathF.Max(max.X, vertex.Position.X), MathF.Max(max.Y, vertex.Position.Y));
        }
        Bounds = Rect.FromEdges(min.X, min.Y, max.X, max.Y);
    }

    /// <summary>Divides one direction into the parts that keep their size and the one that is stretched. Borders that don't fit shrink together.</summary>
    private static int Cut(Span<(float At, float Texture)> cuts, float from, float to, float texture, float length, float borderBefore, float borderAfter)
    {
        var room = MathF.Abs(to - from);
        cuts[0] = (from, texture);
        if (borderBefore + borderAfter <= 0 || room == length)
        {
            cuts[1] = (to, texture + length);
            return 2;
        }
        var shrink = MathF.Min(1, room / (borderBefore + borderAfter));
        var way = MathF.Sign(to - from) * shrink;
        cuts[1] = (from + way * borderBefore, texture + borderBefore);
        cuts[2] = (to - way * borderAfter, texture + length - borderAfter);
        cuts[3] = (to, texture + length);
        return 4;
    }
}
