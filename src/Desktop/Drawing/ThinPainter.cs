using System.Runtime.InteropServices;
using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>Draws what is see-through, after all solid things and from back to front: first what lies on the ground, then pictures, then light.</summary>
internal sealed class ThinPainter(GL gl, WorldTextures textures)
{
    private static readonly int Scroll = Shading.IdOf("_Scroll");

    private record struct Piece(Batch Batch, Instance Place, int Order, float Back) : IComparable<Piece>
    {
        public readonly int CompareTo(Piece other) => Order != other.Order ? Order.CompareTo(other.Order) : Back.CompareTo(other.Back);
    }

    private readonly List<Piece> _pieces = [];
    private readonly List<Instance> _buffer = [];

    public Shader Shader { get; private set; } = null!;

    public void Prepare(string defines)
    {
        Shader?.Dispose();
        Shader = new Shader(gl, WorldShaders.Vertex, WorldShaders.Thin, defines + "#define THIN");
    }

    public void Begin() => _pieces.Clear();

    public void Add(Batch batch, in Instance place, float height, float depth)
    {
        var surface = batch.Material.Surface;
        // flat layers never write their depth: the order alone keeps the higher ones on top
        _pieces.Add(new(batch, place, batch.Material.Order * 10 + (int)surface, surface == Surface.Layer ? height : -depth));
    }

    /// <summary>Returns the number of triangles.</summary>
    public int Draw(MeshStore meshes, uint instances, float lamps)
    {
        if (_pieces.Count == 0) return 0;
        var pieces = CollectionsMarshal.AsSpan(_pieces);
        pieces.Sort();
        _buffer.Clear();
        foreach (ref readonly var piece in pieces) _buffer.Add(piece.Place);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instances);
        gl.BufferData<Instance>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(_buffer), BufferUsageARB.StreamDraw);

        gl.Disable(EnableCap.CullFace);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        gl.Enable(EnableCap.PolygonOffsetFill);
        gl.PolygonOffset(-1, -2); // over the ground on which they lie
        int triangles = 0;
        for (int first = 0, end; first < pieces.Length; first = end)
        {
            end = first + 1;
            while (end < pieces.Length && pieces[end].Batch == pieces[first].Batch) end++;
            triangles += Draw(pieces[first].Batch, meshes, instances, first, end - first, lamps);
        }
        gl.Disable(EnableCap.PolygonOffsetFill);
        gl.Enable(EnableCap.CullFace);
        return triangles;
    }

    private int Draw(Batch batch, MeshStore meshes, uint instances, int first, int count, float lamps)
    {
        if (batch.GetMesh(1) is not { } source || textures.Find(batch.Texture) is not { } texture) return 0;
        var surface = batch.Material.Surface;
        if (surface == Surface.Light && lamps <= 0) return 0;
        Shader.Set("glowing", surface == Surface.Layer ? 0f : 1f).Set("shine", surface == Surface.Light ? lamps : 1).Set("covering", surface == Surface.Light ? 0f : 1f).Set("scroll", batch.Material.Values.GetFloat(Scroll));
        gl.BindTexture(TextureTarget.Texture2D, texture);
        var mesh = meshes.Get(source);
        mesh.Draw(instances, first, count);
        return mesh.Triangles * count;
    }
}
