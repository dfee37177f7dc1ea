using System.Runtime.InteropServices;
using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>Draws what is see-through, after all solid things and from back to front: first what lies on the ground, then pictures, then light.</summary>
internal sealed class ThinPainter(GL gl, MeshStore meshes)
{
    /// <summary>How much of what lies behind gives way to light: lamps stay warm over a blue sea.</summary>
    private const float Haze = 0.75f;

    private static readonly int Scroll = Shading.IdOf("_Scroll");

    private record struct Piece(Batch Batch, Instance Place, int Order, float Back) : IComparable<Piece>
    {
        public readonly int CompareTo(Piece other) => Order != other.Order ? Order.CompareTo(other.Order) : Back.CompareTo(other.Back);
    }

    private readonly WorldTextures _textures = new(gl);
    private readonly List<Piece> _pieces = [];
    private readonly List<Instance> _places = [];
    private readonly uint _instances = gl.GenBuffer();
    private int _ground;

    public Shader Shader { get; private set; } = null!;

    /// <summary>In the last picture.</summary>
    public int Triangles { get; private set; }

    /// <summary>A texture is still being made.</summary>
    public bool IsWaiting { get; private set; }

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
        _pieces.Add(new(batch, place, batch.Material.Order * 10 + (int)surface, surface switch
        {
            Surface.Layer => height,
            Surface.Light => batch.GetHashCode(), // adds up in any order, so that each kind is drawn by one call
            _ => -depth,
        }));
    }

    /// <summary>All that there is in this picture.</summary>
    public void Finish()
    {
        (Triangles, IsWaiting) = (0, false);
        var pieces = CollectionsMarshal.AsSpan(_pieces);
        pieces.Sort();
        _ground = 0;
        while (_ground < pieces.Length && pieces[_ground].Order < 0) _ground++;
        Send(pieces);
    }

    /// <summary>Draws the things that belong to the ground, with the program in use. Shadows fall on them.</summary>
    public void DrawGround() => Draw(0, _ground, 0);

    /// <summary>The rest.</summary>
    public void Draw(float lamps) => Draw(_ground, _pieces.Count, lamps);

    private void Draw(int from, int to, float lamps)
    {
        if (from == to) return;
        var pieces = CollectionsMarshal.AsSpan(_pieces);
        gl.Disable(EnableCap.CullFace);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        gl.Enable(EnableCap.PolygonOffsetFill);
        gl.PolygonOffset(-1, -2); // over the ground on which they lie
        for (int first = from, end; first < to; first = end)
        {
            end = first + 1;
            while (end < to && pieces[end].Batch == pieces[first].Batch) end++;
            Draw(pieces[first].Batch, first, end - first, lamps);
        }
        gl.Disable(EnableCap.PolygonOffsetFill);
        gl.Enable(EnableCap.CullFace);
    }

    private void Send(Span<Piece> pieces)
    {
        _places.Clear();
        foreach (ref readonly var piece in pieces) _places.Add(piece.Place);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _instances);
        gl.BufferData<Instance>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(_places), BufferUsageARB.StreamDraw);
    }

    private void Draw(Batch batch, int first, int count, float lamps)
    {
        var material = batch.Material;
        bool isLight = material.Surface == Surface.Light;
        if (isLight && lamps <= 0) return;
        if (batch.GetMesh(1) is not { } source || _textures.Find(batch.Texture) is not { } texture)
        {
            IsWaiting = true;
            return;
        }
        Shader.Set("glowing", material.Surface == Surface.Layer ? 0f : 1f).Set("shine", isLight ? lamps : 1)
            .Set("covering", isLight ? Haze * lamps : 1).Set("scroll", material.Values.GetFloat(Scroll));
        gl.BindTexture(TextureTarget.Texture2D, texture);
        var mesh = meshes.Get(source);
        mesh.Draw(_instances, first, count);
        Triangles += mesh.Triangles * count;
    }
}
