using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>The meshes that lie on the graphics card. One that nobody has drawn for a while is let go, and comes back when it's drawn again.</summary>
internal sealed class MeshStore(GL gl)
{
    private const int FramesKept = 1200;

    private readonly Dictionary<Mesh, GpuMesh> _meshes = [];
    private readonly List<Mesh> _stale = [];
    private long _frame;

    public GpuMesh Get(Mesh mesh)
    {
        if (!_meshes.TryGetValue(mesh, out var known)) _meshes[mesh] = known = new GpuMesh(gl, mesh);
        known.LastUse = _frame;
        return known;
    }

    public void Clear()
    {
        foreach (var copy in _meshes.Values) copy.Dispose();
        _meshes.Clear();
    }

    /// <summary>Once a frame.</summary>
    public void Tidy()
    {
        if (++_frame % 200 != 0) return;
        foreach (var (mesh, copy) in _meshes)
            if (copy.LastUse < _frame - FramesKept) _stale.Add(mesh);
        foreach (var mesh in _stale)
        {
            _meshes[mesh].Dispose();
            _meshes.Remove(mesh);
        }
        _stale.Clear();
    }
}
