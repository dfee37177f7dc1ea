namespace Engine.Interface.Quads;

/// <summary>Everything that the interface shows in a frame, from back to front: four corners for each piece, clockwise from the lower left.</summary>
public sealed class DrawList
{
    private DrawnVertex[] _vertices = new DrawnVertex[4096];
    private int _count;

    public ReadOnlySpan<DrawnVertex> Vertices => _vertices.AsSpan(0, _count);
    public int QuadCount => _count / 4;

    public void Clear() => _count = 0;

    internal Span<DrawnVertex> Add(int count)
    {
        if (_count + count > _vertices.Length) Array.Resize(ref _vertices, Math.Max(_count + count, _vertices.Length * 2));
        _count += count;
        return _vertices.AsSpan(_count - count, count);
    }

    /// <summary>Takes the last ones back.</summary>
    internal void CutOff(int count) => _count -= count;
}
