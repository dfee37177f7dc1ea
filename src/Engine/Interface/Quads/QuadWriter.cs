using System.Numerics;
using Vector2 = Engine.Values.Vector2;
using Vector3 = Engine.Values.Vector3;
using Vector4 = System.Numerics.Vector4;

namespace Engine.Interface.Quads;

/// <summary>Puts the meshes of graphics into the draw list: placed, cut at their masks, and seen through the canvas's camera if it has one.</summary>
internal sealed class QuadWriter
{
    private Matrix4x4 _view;
    private Vector2 _halfScreen;
    private bool _isSeenThroughCamera;
    private Vector3 _corner, _x, _y;
    private float _alpha;
    private bool _isPlain;

    public DrawList List { get; set; } = new();

    public void ShowFlat() => _isSeenThroughCamera = false;

    /// <param name="view">From the canvas's own space to what the camera projects.</param>
    /// <param name="screen">In pixels.</param>
    public void ShowThrough(in Matrix4x4 view, Vector2 screen) => (_isSeenThroughCamera, _view, _halfScreen) = (true, view, screen / 2);

    /// <param name="mesh">In pixels from a corner.</param>
    /// <param name="corner">Where that corner lies on the canvas.</param>
    /// <param name="x">One pixel of the mesh to the right.</param>
    /// <param name="y">One pixel of the mesh upwards.</param>
    /// <param name="clip">Nothing is drawn outside.</param>
    /// <param name="alpha">0 to 1.</param>
    public void Write(QuadMesh mesh, Vector3 corner, Vector3 x, Vector3 y, Rect clip, float alpha)
    {
        var bounds = GetBounds(mesh.Bounds, corner, x, y);
        if (!bounds.Overlaps(clip)) return;

        (_corner, _x, _y, _alpha, _isPlain) = (corner, x, y, alpha, mesh.IsPlain);
        var vertices = mesh.Vertices;
        if (bounds.XMin >= clip.XMin && bounds.XMax <= clip.XMax && bounds.YMin >= clip.YMin && bounds.YMax <= clip.YMax) SendAll(vertices);
        else
            for (var i = 0; i < vertices.Length; i += 4) SendPart(vertices.Slice(i, 4), clip);
    }

    /// <summary>An upright rectangle around a turned one.</summary>
    internal static Rect GetBounds(Rect rect, Vector2 corner, Vector2 x, Vector2 y)
    {
        Vector2 a = corner + x * rect.XMin + y * rect.YMin, width = x * rect.Width, height = y * rect.Height;
        return Rect.FromEdges(
            a.X + MathF.Min(0, width.X) + MathF.Min(0, height.X), a.Y + MathF.Min(0, width.Y) + MathF.Min(0, height.Y),
            a.X + MathF.Max(0, width.X) + MathF.Max(0, height.X), a.Y + MathF.Max(0, width.Y) + MathF.Max(0, height.Y));
    }

    private void SendAll(ReadOnlySpan<UiVertex> vertices)
    {
        var to = List.Add(vertices.Length, _isPlain);
        if (!_isSeenThroughCamera)
        {
            for (var i = 0; i < vertices.Length; i++) to[i] = Place(vertices[i]);
            return;
        }
        var kept = 0;
        for (var i = 0; i < vertices.Length; i += 4)
            if (TryProject(vertices.Slice(i, 4), to.Slice(kept, 4))) kept += 4;
        List.CutOff(vertices.Length - kept);
    }

    private void SendPart(ReadOnlySpan<UiVertex> piece, Rect clip)
    {
        Polygon polygon = new(stackalloc UiVertex[Polygon.MostCorners], stackalloc UiVertex[Polygon.MostCorners]);
        polygon.Set(piece);
        Cut(ref polygon, new(1, 0), clip.XMin);
        Cut(ref polygon, new(-1, 0), -clip.XMax);
        Cut(ref polygon, new(0, 1), clip.YMin);
        Cut(ref polygon, new(0, -1), -clip.YMax);

        Span<UiVertex> part = stackalloc UiVertex[4];
        for (var from = 1; polygon.TryGetPart(ref from, part);) SendAll(part);
    }

    /// <summary>Cuts away what lies beyond one side of the mask, in the mesh's own space.</summary>
    private void Cut(ref Polygon polygon, Vector2 inwards, float limit) =>
        polygon.Cut(new(Vector2.Dot(_x, inwards), Vector2.Dot(_y, inwards)), limit - Vector2.Dot(_corner, inwards));

    /// <summary>False for a piece that nobody can see.</summary>
    private bool TryProject(ReadOnlySpan<UiVertex> piece, Span<DrawnVertex> to)
    {
        // what lies behind the eye can't be projected
        const float nearest = 0.01f;
        float left = float.MaxValue, right = float.MinValue, bottom = float.MaxValue, top = float.MinValue;
        for (var i = 0; i < 4; i++)
        {
            var position = piece[i].Position;
            var at = _corner + _x * position.X + _y * position.Y;
            var seen = Vector4.Transform(new Vector4(at.X, at.Y, at.Z, 1), _view);
            if (seen.W < nearest) return false;
            float x = (seen.X / seen.W + 1) * _halfScreen.X, y = (seen.Y / seen.W + 1) * _halfScreen.Y;
            (left, right, bottom, top) = (MathF.Min(left, x), MathF.Max(right, x), MathF.Min(bottom, y), MathF.Max(top, y));
            to[i] = Place(piece[i]) with { X = x, Y = y, W = seen.W };
        }
        return right > 0 && top > 0 && left < _halfScreen.X * 2 && bottom < _halfScreen.Y * 2;
    }

    private DrawnVertex Place(in UiVertex vertex) => new()
    {
        X = _corner.X + _x.X * vertex.Position.X + _y.X * vertex.Position.Y,
        Y = _corner.Y + _x.Y * vertex.Position.X + _y.Y * vertex.Position.Y,
        W = 1,
        U = vertex.Texture.X,
        V = vertex.Texture.Y,
        Tint = Multiply(vertex.Color, _alpha),
        Page = vertex.Page,
        Grey = vertex.Grey,
        Paint = vertex.Paint,
    };

    private static Color32 Multiply(Color32 color, float alpha)
    {
        if (color.A == 255 && alpha >= 1) return color;
        var share = color.A / 255f * alpha;
        return new(Scale(color.R), Scale(color.G), Scale(color.B), (byte)(share * 255 + 0.5f));

        byte Scale(byte part) => (byte)(part * share + 0.5f);
    }
}
