using System.Runtime.InteropServices;
using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>A mesh on the graphics card, drawn many times by one call. It follows the changes of its source.</summary>
internal sealed unsafe class GpuMesh : IDisposable
{
    [StructLayout(LayoutKind.Sequential)]
    private record struct Vertex(Vector3 Position, uint Normal, uint Colour);

    private const uint Up = 127 << 8;

    [ThreadStatic] private static Vertex[]? _scratch;

    private readonly GL _gl;
    private readonly Mesh _source;
    private readonly uint _array, _corners, _texture, _order;
    private int _cornerVersion = -1, _triangleVersion = -1, _indices;

    public GpuMesh(GL gl, Mesh source)
    {
        (_gl, _source) = (gl, source);
        (_array, _corners, _texture, _order) = (gl.GenVertexArray(), gl.GenBuffer(), gl.GenBuffer(), gl.GenBuffer());
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _order);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _corners);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, 20, (void*)0);
        gl.VertexAttribPointer(1, 4, VertexAttribPointerType.Byte, true, 20, (void*)12);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, 20, (void*)16);
        for (uint i = 0; i < 3; i++) gl.EnableVertexAttribArray(i);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _texture);
        gl.VertexAttribPointer(3, 2, VertexAttribPointerType.Float, false, 8, (void*)0);
        for (uint i = 4; i < 9; i++)
        {
            gl.EnableVertexAttribArray(i);
            gl.VertexAttribDivisor(i, 1);
        }
    }

    public int Triangles => _indices / 3;

    /// <summary>The frame in which it was drawn last.</summary>
    public long LastUse { get; set; }

    /// <summary>Draws the copies that lie in the buffer from first on.</summary>
    public void Draw(uint instances, int first, int count)
    {
        _gl.BindVertexArray(_array);
        if (_cornerVersion != _source.CornerVersion) SendCorners();
        if (_triangleVersion != _source.TriangleVersion) SendTriangles();
        if (_indices == 0) return;

        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, instances);
        var from = (byte*)(first * sizeof(Instance));
        for (uint i = 0; i < 3; i++) _gl.VertexAttribPointer(4 + i, 4, VertexAttribPointerType.Float, false, (uint)sizeof(Instance), from + i * 16);
        _gl.VertexAttribPointer(7, 4, VertexAttribPointerType.UnsignedByte, true, (uint)sizeof(Instance), from + 48);
        _gl.VertexAttribPointer(8, 4, VertexAttribPointerType.UnsignedByte, true, (uint)sizeof(Instance), from + 52);
        _gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)_indices, DrawElementsType.UnsignedInt, null, (uint)count);
    }

    public void Dispose()
    {
        _gl.DeleteVertexArray(_array);
        foreach (var buffer in (ReadOnlySpan<uint>)[_corners, _texture, _order]) _gl.DeleteBuffer(buffer);
    }

    private void SendCorners()
    {
        _cornerVersion = _source.CornerVersion;
        var places = _source.Vertices;
        var normals = _source.Normals;
        var colours = _source.Colors;
        var texture = _source.TextureCoordinates;
        if (_scratch is null || _scratch.Length < places.Length) _scratch = new Vertex[Math.Max(1024, places.Length * 2)];
        for (int i = 0; i < places.Length; i++)
            _scratch[i] = new(places[i], i < normals.Length ? Pack(normals[i]) : Up, i < colours.Length ? Instance.Pack(colours[i]) : uint.MaxValue);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _corners);
        _gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, _scratch.AsSpan(0, places.Length), BufferUsageARB.StaticDraw);

        // most have no texture and need none of its memory
        if (texture.Length < places.Length) _gl.DisableVertexAttribArray(3);
        else
        {
            _gl.EnableVertexAttribArray(3);
            _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _texture);
            _gl.BufferData(BufferTargetARB.ArrayBuffer, texture, BufferUsageARB.StaticDraw);
        }
    }

    private void SendTriangles()
    {
        _triangleVersion = _source.TriangleVersion;
        _indices = _source.Triangles.Length;
        _gl.BufferData(BufferTargetARB.ElementArrayBuffer, _source.Triangles, BufferUsageARB.StaticDraw);
    }

    private static uint Pack(Engine.Values.Vector3 normal)
    {
        return Byte(normal.X) | Byte(normal.Y) << 8 | Byte(normal.Z) << 16;

        static uint Byte(float f) => (byte)(int)MathF.Round(f * 127);
    }
}
