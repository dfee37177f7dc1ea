using System.Runtime.InteropServices;
using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>The solid things that one view shows, by kind: each kind is drawn by one call for each degree of detail.</summary>
internal sealed class SolidList(GL gl, MeshStore meshes)
{
    private readonly List<Batch> _shown = [];
    private readonly List<Instance> _places = [];
    private readonly uint _instances = gl.GenBuffer();

    /// <summary>Drawn since the list was begun.</summary>
    public int Triangles { get; private set; }

    /// <summary>Something in it is still being made.</summary>
    public bool IsWaiting { get; private set; }

    public void Begin()
    {
        _shown.Clear();
        (Triangles, IsWaiting) = (0, false);
    }

    public void Add(Batch batch, in Instance place, int level)
    {
        if (batch.Add(place, level)) _shown.Add(batch);
    }

    public void Finish()
    {
        // small things first: what they hide of the ground costs no light
        _shown.Sort(static (a, b) => a.Radius.CompareTo(b.Radius));
        _places.Clear();
        foreach (var batch in _shown) batch.MoveTo(_places);
    }

    public void Send()
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _instances);
        gl.BufferData<Instance>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(_places), BufferUsageARB.StreamDraw);
    }

    /// <summary>Draws what has such a surface, with the program that is in use.</summary>
    public void Draw(Surface surface)
    {
        foreach (var batch in _shown)
            if (batch.Material.Surface == surface)
                for (int level = 0; level < Model.Levels; level++) Draw(batch, level);
    }

    private void Draw(Batch batch, int level)
    {
        if (batch.Places(level) is not { Count: > 0 } places) return;
        if (batch.Shape is Model { IsWaiting: true }) IsWaiting = true;
        if (batch.GetMesh(level) is not { } source)
        {
            IsWaiting = true;
            return;
        }
        var mesh = meshes.Get(source);
        mesh.Draw(_instances, places.First, places.Count);
        Triangles += mesh.Triangles * places.Count;
    }
}
