using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Time;
using Silk.NET.OpenGL;
using Shader = Desktop.Drawing.Shader;

namespace Desktop.Interface;

/// <summary>Shows all canvases over whatever has been drawn before, in one draw call unless some of them are greyed or shine.</summary>
public sealed unsafe class InterfaceRenderer
{
    private const string VertexCode = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 texturePlace;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec4 manner;
        uniform vec2 pixel;
        uniform float texel;
        out vec3 place;
        out vec4 colour;
        flat out vec2 change;
        void main() {
            place = vec3(texturePlace * texel, manner.x);
            colour = tint;
            change = vec2(manner.y / 255.0, manner.z);
            gl_Position = vec4((position.xy * pixel - 1.0) * position.z, 0.0, position.z);
        }
        """;

    // colours are premultiplied, so tints and brightness can simply be multiplied
    private const string FragmentCode = """
        in vec3 place;
        in vec4 colour;
        flat in vec2 change;
        uniform sampler2DArray pages;
        uniform float gleam;
        out vec4 result;
        #ifdef PLAIN
        void main() { result = texture(pages, place) * colour; }
        #else
        void main() {
            const vec3 brightness = vec3(0.3, 0.59, 0.11);
            vec4 seen = texture(pages, place);
            if (change.y == 1.0) seen.rgb = vec3(dot(seen.rgb, brightness));
            if (change.y == 2.0) seen.rgb = seen.aaa;
            if (change.y == 3.0) seen.rgb += seen.a * 0.45 * (1.0 - smoothstep(0.0, 26.0, abs(gl_FragCoord.x + gl_FragCoord.y * 0.5 - gleam)));
            seen *= colour;
            result = vec4(mix(seen.rgb, vec3(dot(seen.rgb, brightness)), change.x), seen.a);
        }
        #endif
        """;

    // pixels that a gleam runs in a second, and the way until the next one comes
    private const float GleamSpeed = 900, GleamWay = 3600;

    private readonly GL _gl;
    private readonly TexturePages _pages;
    private readonly Pictures _pictures;
    private readonly Shader _plain, _changing;
    private readonly DrawList _list = new();
    private readonly InterfacePainter _painter = new();
    private readonly uint _array, _buffer, _order;
    private int _ordered;

    /// <summary>Takes over text and pictures for the whole program.</summary>
    public InterfaceRenderer(GL gl)
    {
        (_gl, _pages) = (gl, new(gl));
        // Texts that are set already name their fonts by number.
        var faces = (UiBackend.Typesetter as Typesetter)?.Faces ?? new Typefaces();
        UiBackend.Typesetter = new Typesetter(faces);
        UiBackend.Pictures = _pictures = new(_pages, faces);

        _plain = new Shader(gl, VertexCode, FragmentCode, "#define PLAIN");
        _changing = new Shader(gl, VertexCode, FragmentCode);
        (_array, _buffer, _order) = (gl.GenVertexArray(), gl.GenBuffer(), gl.GenBuffer());
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _order);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        var size = (uint)sizeof(DrawnVertex);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, size, (void*)12);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)20);
        gl.VertexAttribPointer(3, 4, VertexAttribPointerType.UnsignedByte, false, size, (void*)24);
        for (uint i = 0; i < 4; i++) gl.EnableVertexAttribArray(i);
    }

    /// <summary>A picture that the last frame wanted to show is still being made.</summary>
    public bool IsWaiting => _pictures.IsWaiting;

    /// <param name="width">The width of the framebuffer in use, in pixels.</param>
    /// <param name="height">Its height.</param>
    public void Draw(int width, int height)
    {
        _pictures.IsWaiting = false;
        _painter.Draw(_list);
        Send(width, height);
    }

    /// <summary>Shows the list as it is. The same call again draws the same picture.</summary>
    internal void Send(int width, int height)
    {
        if (_list.QuadCount == 0) return;

        _pages.Bind();
        _gl.BindVertexArray(_array);
        Order(_list.QuadCount);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        _gl.BufferData(BufferTargetARB.ArrayBuffer, _list.Vertices, BufferUsageARB.StreamDraw);
        _gl.Viewport(0, 0, (uint)width, (uint)height);
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        foreach (var run in _list.Runs)
        {
            var shader = (run.IsPlain ? _plain : _changing).Use()
                .Set("pixel", new Vector2(2f / width, 2f / height)).Set("texel", 1f / TexturePages.Size).Set("pages", 0);
            if (!run.IsPlain) shader.Set("gleam", (float)(Clock.UnscaledNow * GleamSpeed % GleamWay));
            _gl.DrawElements(PrimitiveType.Triangles, (uint)run.Count * 6, DrawElementsType.UnsignedInt, (void*)(run.First * 6 * sizeof(uint)));
        }
    }

    /// <summary>Two triangles for each piece: the list is the same for all frames, as long as it's long enough.</summary>
    private void Order(int quads)
    {
        if (quads <= _ordered) return;
        _ordered = Math.Max(quads, _ordered * 2);
        var order = new uint[_ordered * 6];
        for (uint i = 0; i < order.Length; i++) order[i] = i / 6 * 4 + (i % 6) switch { 0 or 3 => 0u, 1 => 1, 2 or 4 => 2, _ => 3 };
        _gl.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, order, BufferUsageARB.StaticDraw);
    }
}
