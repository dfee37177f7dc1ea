using Engine.Drawing;
using Engine.Scenes;
using Engine.Time;

namespace Client.Spare;

/// <summary>Lets a mesh of its own swell like water.</summary>
public sealed class WaterAnimation : Component
{
    private const float Swell = 0.25f; // metres up from the rest, and as much again

    private Vector3[] _vertices = [];

    public MeshRenderer Surface = null!;

    protected override void OnStart()
    {
        if (Surface.Mesh is { } mesh) _vertices = mesh.Vertices.ToArray();
    }

    protected override void OnFrame()
    {
        if (Surface.Mesh is not { } mesh || _vertices.Length == 0) return;
        var time = (float)Clock.Now;
        for (var i = 0; i < _vertices.Length; i++)
            _vertices[i].Y = (MathF.Sin(time + 2 * _vertices[i].X + 2 * _vertices[i].Z) + 1) * Swell;
        mesh.Vertices = _vertices;
        mesh.RecalculateNormals();
    }
}
