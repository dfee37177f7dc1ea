using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>Shadows of all that stands. They are drawn anew only when one of these things, the sun or the view has changed.</summary>
internal sealed class StandingShadows(GL gl, MeshStore meshes, int size)
{
    private const float Finest = 20; // pixels a metre: shadows need no more detail

    private readonly ShadowMap _map = new(gl, size);
    private readonly Shader _depth = new(gl, WorldShaders.DepthVertex, WorldShaders.DepthFragment);
    private readonly SolidList _casters = new(gl, meshes);
    private readonly CameraView _sun = new();
    private bool _isStale = true;
    private int _count;

    /// <summary>From the world to the sun's picture.</summary>
    public Matrix4x4 Matrix => _map.Matrix;

    /// <param name="count">The number of all things that cast one.</param>
    /// <param name="hasChange">One of them has moved or looks different.</param>
    public void Note(int count, bool hasChange)
    {
        if (hasChange || count != _count) _isStale = true;
        _count = count;
    }

    public void Cast(CameraView view, Vector3 sun)
    {
        Span<Vector3> ground = stackalloc Vector3[8];
        view.GroundCorners(ground);
        if (!_map.Cover(sun, ground, _isStale)) return;
        _isStale = false;

        float detail = MathF.Min(Finest, view.PixelsPerMetre(Vector3.Distance(view.Camera!.Object.Position, (ground[0] + ground[6]) / 2)));
        _sun.Look(_map.Matrix);
        _casters.Begin();
        foreach (var renderer in Renderer.All)
        {
            if (renderer.Drawn is not RenderItem { IsStandingCaster: true, Batch: { } batch } item) continue;
            if (_sun.Sees(item.Middle, item.Radius, out _)) _casters.Add(batch, item.Instance, batch.LevelFor(detail));
        }
        _casters.Finish();
        _casters.Send();
        _depth.Use().Set("view", _map.Matrix);
        gl.Disable(EnableCap.CullFace);
        _casters.Draw(Surface.Solid);
        gl.Enable(EnableCap.CullFace);
    }

    public void Bind(int unit) => _map.Bind(unit);

    public void Dispose()
    {
        _map.Dispose();
        _depth.Dispose();
    }
}
