using System.Runtime.InteropServices;

namespace Engine.Interface.Quads;

/// <summary>Everything that the interface shows in a frame, from back to front: four corners for each piece, clockwise from the lower left.</summary>
public sealed class DrawList
{
    private readonly List<DrawRun> _runs = [];
    private DrawnVertex[] _vertices = new DrawnVertex[4096];
    private int _count;

    public ReadOnlySpan<DrawnVertex> Vertices => _vertices.AsSpan(0, _count);
    public ReadOnlySpan<DrawRun> Runs => CollectionsMarshal.AsSpan(_runs);
    public int QuadCount => _count / 4;

    public void Clear()
    {
        _count = 0;
        _runs.Clear();
    }

    /// <param name="count">The number of corners.</param>
    /// <param name="isPlain">As in a <see cref="DrawRun"/>.</param>
    internal Span<DrawnVertex> Add(int count, bool isPlain)
    {
        if (_count + count > _vertices.Length) Array.Resize(ref _vertices, Math.Max(_count + count, _vertices.Length * 2));
        if (_runs.Count == 0 || _runs[^1].IsPlain != isPlain) _runs.Add(new(QuadCount, 0, isPlain));
        _count += count;
        Measure();
        return _vertices.AsSpan(_count - count, count);
    }

    /// <summary>Takes the last corners back.</summary>
    internal void CutOff(int count)
    {
        _count -= count;
        Measure();
    }

    private void Measure() => _runs[^1] = _runs[^1] with { Count = QuadCount - _runs[^1].First };
}
