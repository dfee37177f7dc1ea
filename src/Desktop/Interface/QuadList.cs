using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using Shader = Desktop.Drawing.Shader;

namespace Desktop.Interface;

/// <summary>
/// The interface of one frame as a list of textured rectangles, in pixels from the lower left. It's built anew each frame, which costs less than keeping it.
/// Clipping cuts the rectangles here, so that lists and windows never need a draw call of their own.
/// </summary>
public sealed unsafe class QuadList
{
    [StructLayout(LayoutKind.Sequential)]
    private record struct Vertex(float X, float Y, float U, float V, uint Colour);

    private const string VertexCode = """
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 texturePlace;
        layout(location = 2) in vec4 tint;
        uniform vec2 pixel;
        out vec2 place;
        out vec4 colour;
        void main() { place = texturePlace; colour = tint; gl_Position = vec4(position * pixel - 1.0, 0.0, 1.0); }
        """;

    private const string FragmentCode = """
        in vec2 place;
        in vec4 colour;
        uniform sampler2D page;
        out vec4 result;
        void main() { result = texture(page, place) * colour; }
        """;

    private readonly GL _gl;
    private readonly TexturePage _page;
    private readonly Shader _shader;
    private readonly uint _array, _buffer, _order;
    private readonly Stack<(float, float, float, float)> _clips = new();
    private Vertex[] _vertices = new Vertex[16384];
    private int _count, _ordered;
    private float _left, _bottom, _right, _top;
    private (float Scale, float X, float Y, float Alpha) _view = (1, 0, 0, 1);

    public int Quads => _count / 4;

    public QuadList(GL gl, TexturePage page)
    {
        (_gl, _page) = (gl, page);
        _shader = new Shader(gl, VertexCode, FragmentCode);
        (_array, _buffer, _order) = (gl.GenVertexArray(), gl.GenBuffer(), gl.GenBuffer());
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _order);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        gl.VertexAttribPointer(0, 2, VertexAttribPointerType.Float, false, 20, (void*)0);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, 20, (void*)8);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, 20, (void*)16);
        for (uint i = 0; i < 3; i++) gl.EnableVertexAttribArray(i);
    }

    /// <summary>Builds and draws a frame. If the page had to start anew meanwhile, the frame is built a second time.</summary>
    public void Frame(int width, int height, Action build, Action beforeDrawing)
    {
        for (int turn = 0, generation = -1; turn < 3 && generation != _page.Generation; turn++)
        {
            generation = _page.Generation;
            _count = 0;
            _clips.Clear();
            (_left, _bottom, _right, _top) = (0, 0, width, height);
            build();
        }
        beforeDrawing();
        Send(width, height);
    }

    /// <summary>A part of the page, stretched to a size; tint white shows it as it is.</summary>
    public void Add(Region r, float x, float y, float width, float height, uint rgb = 0xFFFFFF, float alpha = 1) =>
        Add(x, y, width, height, r.X, r.Y, r.Width, r.Height, Tint(rgb, alpha), Tint(rgb, alpha));

    /// <summary>A region at its own size, placed by its anchor.</summary>
    public void Add(Region r, float x, float y, uint rgb = 0xFFFFFF, float alpha = 1) => Add(r, x + r.Left, y - r.Top - r.Height, r.Width, r.Height, rgb, alpha);

    /// <summary>A region whose middle column stretches: both ends keep their shape.</summary>
    public void AddWide(Region r, float x, float y, float width, uint rgb = 0xFFFFFF, float alpha = 1)
    {
        int end = (r.Width - 1) / 2;
        uint tint = Tint(rgb, alpha);
        Add(x, y, end, r.Height, r.X, r.Y, end, r.Height, tint, tint);
        Add(x + end, y, width - 2 * end, r.Height, r.X + end + 0.5f, r.Y, 0, r.Height, tint, tint);
        Add(x + width - end, y, end, r.Height, r.X + r.Width - end, r.Y, end, r.Height, tint, tint);
    }

    /// <summary>A plain rectangle that fades from above to below.</summary>
    public void Fade(float x, float y, float width, float height, uint top, float alphaTop, uint bottom, float alphaBottom) =>
        Add(x, y, width, height, TexturePage.White, TexturePage.White, 0, 0, Tint(top, alphaTop), Tint(bottom, alphaBottom));

    /// <summary>Shows only what lies inside, until Unclip.</summary>
    public void Clip(float x, float y, float width, float height)
    {
        _clips.Push((_left, _bottom, _right, _top));
        (_left, _bottom) = (MathF.Max(_left, x), MathF.Max(_bottom, y));
        (_right, _top) = (MathF.Min(_right, x + width), MathF.Min(_top, y + height));
    }

    public void Unclip() => (_left, _bottom, _right, _top) = _clips.Pop();

    /// <summary>What follows grows from a point and shows through: a panel on its way in or out. Without values all is as usual again.</summary>
    public void View(float scale = 1, float x = 0, float y = 0, float alpha = 1) => _view = (scale, x - x * scale, y - y * scale, alpha);

    private void Add(float x, float y, float width, float height, float u, float v, float uWidth, float vHeight, uint top, uint bottom)
    {
        if (_view.Scale != 1) (x, y, width, height) = (x * _view.Scale + _view.X, y * _view.Scale + _view.Y, width * _view.Scale, height * _view.Scale);
        float right = x + width, above = y + height;
        if (right <= _left || above <= _bottom || x >= _right || y >= _top || width <= 0 || height <= 0) return;

        // the rows of the page run downwards
        float uRight = u + uWidth, vBelow = v + vHeight;
        if (x < _left) (u, x) = (u + uWidth * (_left - x) / width, _left);
        if (right > _right) (uRight, right) = (uRight - uWidth * (right - _right) / width, _right);
        if (above > _top) (v, above) = (v + vHeight * (above - _top) / height, _top);
        if (y < _bottom) (vBelow, y) = (vBelow - vHeight * (_bottom - y) / height, _bottom);

        if (_count + 4 > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        float k = 1f / _page.Size;
        _vertices[_count++] = new(x, above, u * k, v * k, top);
        _vertices[_count++] = new(x, y, u * k, vBelow * k, bottom);
        _vertices[_count++] = new(right, y, uRight * k, vBelow * k, bottom);
        _vertices[_count++] = new(right, above, uRight * k, v * k, top);
    }

    private uint Tint(uint rgb, float alpha)
    {
        alpha *= _view.Alpha; // all colours are premultiplied
        return Part(rgb >> 16) | Part(rgb >> 8) << 8 | Part(rgb) << 16 | Part(255) << 24;

        uint Part(uint value) => (uint)((value & 255) * alpha + 0.5f);
    }

    private void Send(int width, int height)
    {
        if (_count == 0) return;
        _page.Update();
        _gl.BindVertexArray(_array);
        if (_ordered < _vertices.Length)
        {
            _ordered = _vertices.Length;
            var order = new uint[_ordered / 4 * 6];
            for (uint i = 0; i < order.Length; i++) order[i] = i / 6 * 4 + (i % 6) switch { 0 or 3 => 0u, 1 => 1, 2 or 4 => 2, _ => 3 };
            _gl.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, order, BufferUsageARB.StaticDraw);
        }
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        _gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, _vertices.AsSpan(0, _count), BufferUsageARB.StreamDraw);
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        _shader.Use().Set("pixel", new Vector2(2f / width, 2f / height)).Set("page", 0);
        _gl.BindTexture(TextureTarget.Texture2D, _page.Texture);
        _gl.DrawElements(PrimitiveType.Triangles, (uint)_count / 4 * 6, DrawElementsType.UnsignedInt, null);
    }
}
