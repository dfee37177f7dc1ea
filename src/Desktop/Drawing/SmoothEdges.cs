using Engine.Drawing;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>
/// The world is drawn into this picture first and comes onto the screen without steps along its edges, and at the screen's own size.
/// A graphics card takes several samples a pixel; a processor alone is better off looking for the steps afterwards.
/// </summary>
internal sealed unsafe class SmoothEdges(GL gl, int samples)
{
    private const string Vertex = """
        void main() { gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, 0.0, 1.0); }
        """;

    private const string Fragment = """
        uniform sampler2D picture;
        uniform vec2 pixel, screen; // 1 / size of the picture and of the screen
        out vec4 colour;

        void main()
        {
            // the world's programs leave the brightness in alpha, and green comes near to it: two look-ups bring seven of the nine pixels around
            vec2 at = gl_FragCoord.xy * screen;
            vec4 low = textureGather(picture, at - 0.5 * pixel, BRIGHTNESS), high = textureGather(picture, at + 0.5 * pixel, BRIGHTNESS);
            float middle = low.y, west = low.x, south = low.z, north = high.x, east = high.z;
            float least = min(middle, min(min(west, east), min(north, south))), most = max(middle, max(max(west, east), max(north, south)));
            colour = texture(picture, at);
            if (most - least > max(0.06, most * 0.12))
            {
                // blur along the edge, never across it
                vec2 up = vec2(east - west + 0.5 * (high.y - low.w), north - south + 0.5 * (high.y - low.w)), way = vec2(-up.y, up.x);
                way = clamp(way / (min(abs(way.x), abs(way.y)) + 0.03), -4.0, 4.0) * pixel;
                vec4 two = 0.5 * (texture(picture, at - way / 6.0) + texture(picture, at + way / 6.0));
                vec4 four = 0.5 * two + 0.25 * (texture(picture, at - way * 0.5) + texture(picture, at + way * 0.5));
                colour = four[BRIGHTNESS] < least || four[BRIGHTNESS] > most ? two : four;
            }
        }
        """;

    private readonly Shader? _shader = samples > 0 ? null : MakeShader(gl, channel: 3);
    private Shader? _greenShader;
    private readonly uint _array = gl.GenVertexArray();
    private uint _framebuffer, _depth, _samples, _plain, _picture;
    private (int Width, int Height) _size;

    /// <summary>Where to draw the world, in as many pixels as are wanted.</summary>
    public uint Begin(int width, int height)
    {
        if (_size == (width, height)) return _framebuffer;
        Free();
        _size = (width, height);
        _picture = Picture();
        _plain = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _plain);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _picture, 0);
        _framebuffer = samples > 0 ? gl.GenFramebuffer() : _plain;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        _depth = Buffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment);
        if (samples > 0) _samples = Buffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        return _framebuffer;
    }

    /// <summary>Brings the picture onto the screen, except for the part that a panel covers, in pixels from the lower left.</summary>
    public void End(int width, int height, Rect covered)
    {
        if (_shader is null) Copy(width, height);
        else Smooth(Shading.IsOn("LUMINANCE_GREEN") ? _greenShader ??= MakeShader(gl, channel: 1) : _shader, width, height, covered);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    public void Dispose()
    {
        Free();
        _shader?.Dispose();
        _greenShader?.Dispose();
        gl.DeleteVertexArray(_array);
    }

    private static Shader MakeShader(GL gl, int channel) => new(gl, Vertex, Fragment, $"#extension GL_ARB_gpu_shader5 : require\n#define BRIGHTNESS {channel}");

    private void Copy(int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _framebuffer);
        if ((width, height) != _size)
        {
            // samples can't be merged and stretched in one step
            gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _plain);
            gl.BlitFramebuffer(0, 0, _size.Width, _size.Height, 0, 0, _size.Width, _size.Height, (uint)ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
            gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _plain);
        }
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.BlitFramebuffer(0, 0, _size.Width, _size.Height, 0, 0, width, height, (uint)ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
    }

    private void Smooth(Shader shader, int width, int height, Rect covered)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        shader.Use().Set("picture", 0).Set("pixel", new Vector2(1f / _size.Width, 1f / _size.Height)).Set("screen", new Vector2(1f / width, 1f / height));
        gl.BindTexture(TextureTarget.Texture2D, _picture);
        gl.BindVertexArray(_array);
        gl.Enable(EnableCap.ScissorTest);
        int left = (int)covered.XMin, right = (int)covered.XMax, bottom = (int)covered.YMin, top = (int)covered.YMax;
        Part(0, top, width, height - top);
        Part(0, bottom, left, top - bottom);
        Part(right, bottom, width - right, top - bottom);
        Part(0, 0, width, bottom);
        gl.Disable(EnableCap.ScissorTest);

        void Part(int x, int y, int w, int h)
        {
            if (w <= 0 || h <= 0) return;
            gl.Scissor(x, y, (uint)w, (uint)h);
            gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        }
    }

    private uint Picture()
    {
        uint picture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, picture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)_size.Width, (uint)_size.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        foreach (var (name, value) in new[]
        {
            (TextureParameterName.TextureMinFilter, GLEnum.Linear), (TextureParameterName.TextureMagFilter, GLEnum.Linear),
            (TextureParameterName.TextureWrapS, GLEnum.ClampToEdge), (TextureParameterName.TextureWrapT, GLEnum.ClampToEdge),
        }) gl.TexParameter(TextureTarget.Texture2D, name, (int)value);
        return picture;
    }

    private uint Buffer(InternalFormat format, FramebufferAttachment use)
    {
        uint buffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)_size.Width, (uint)_size.Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, use, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }

    private void Free()
    {
        if (_size.Width == 0) return;
        _size = default;
        gl.DeleteTexture(_picture);
        gl.DeleteRenderbuffer(_depth);
        gl.DeleteFramebuffer(_plain);
        if (samples == 0) return;
        gl.DeleteRenderbuffer(_samples);
        gl.DeleteFramebuffer(_framebuffer);
    }
}
