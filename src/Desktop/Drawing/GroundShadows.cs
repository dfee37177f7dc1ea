using System.Runtime.InteropServices;
using Art.Modelling;
using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>Shadows of what travels: outlines pushed onto the ground, drawn anew each frame.</summary>
internal sealed unsafe class GroundShadows
{
    private const float Above = 0.02f; // metres over the ground that carries the traveller

    private readonly GL _gl;
    private readonly Shader _shader;
    private readonly uint _array, _buffer;
    private readonly List<Vector3> _corners = [];
    private readonly Outermost _outermost = new();

    public GroundShadows(GL gl, string defines)
    {
        _gl = gl;
        _shader = new Shader(gl, WorldShaders.GroundShadowVertex, WorldShaders.GroundShadowFragment, defines);
        (_array, _buffer) = (gl.GenVertexArray(), gl.GenBuffer());
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, 12, (void*)0);
        gl.EnableVertexAttribArray(0);
    }

    /// <summary>The model's outermost corners pushed along the sunlight onto the ground, and the outline around them.</summary>
    public void Add(Model model, in Matrix4x4 at, Vector3 sun)
    {
        var outermost = _outermost.Of(model);
        if (outermost.IsEmpty) return;

        Span<Vector2> corners = stackalloc Vector2[outermost.Length], outline = stackalloc Vector2[2 * outermost.Length + 1];
        float ground = at.M42 + Above;
        for (int i = 0; i < corners.Length; i++)
        {
            var p = Vector3.Transform(outermost[i], at);
            p -= sun * (MathF.Max(0, p.Y - ground) / MathF.Max(0.2f, sun.Y));
            corners[i] = new(p.X, p.Z);
        }
        int n = Polygon.Hull(corners, outline);
        for (int i = 2; i < n; i++)
        {
            _corners.Add(new(outline[0].X, ground, outline[0].Y));
            _corners.Add(new(outline[i - 1].X, ground, outline[i - 1].Y));
            _corners.Add(new(outline[i].X, ground, outline[i].Y));
        }
    }

    public void Begin() => _corners.Clear();

    public void Draw(in Matrix4x4 view, in Matrix4x4 sunView, in Daylight light, float strength)
    {
        if (_corners.Count == 0) return;
        _gl.BindVertexArray(_array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        _gl.BufferData<Vector3>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(_corners), BufferUsageARB.StreamDraw);

        // what level ground keeps of its colour where the sun doesn't reach it
        Vector3 shade = light.Shade, lit = light.Lit;
        var kept = Vector3.Lerp(Vector3.One, shade / Vector3.Lerp(shade, lit, MathF.Min(1, light.Sun.Y * 1.25f)), strength);
        _shader.Use().Set("view", view).Set("sunView", sunView).Set("shadowMap", 1).Set("strength", 1f).Set("kept", kept);
        _gl.Disable(EnableCap.CullFace);
        _gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.Zero);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, (uint)_corners.Count);
        _gl.Enable(EnableCap.CullFace);
    }

    public void Dispose()
    {
        _shader.Dispose();
        _gl.DeleteVertexArray(_array);
        _gl.DeleteBuffer(_buffer);
    }
}
