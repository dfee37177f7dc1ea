using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>
/// The world is drawn into this picture first and comes onto the screen without steps along its edges.
/// A graphics card takes four samples a pixel; a processor alone is better off looking for the steps afterwards.
/// </summary>
public sealed unsafe class SmoothEdges(GL gl, Quality quality)
{
    private const string Vertex = """
        void main() { gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, 0.0, 1.0); }
        """;

    private const string Fragment = """
        uniform sampler2D picture;
        uniform vec2 pixel;
        out vec4 colour;

        void main()
        {
            // the world's programs leave the brightness in alpha: two look-ups bring seven of the nine pixels around
            vec2 at = gl_FragCoord.xy * pixel;
            vec4 low = textureGather(picture, at - 0.5 * pixel, 3), high = textureGather(picture, at + 0.5 * pixel, 3);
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
                colour = four.a < least || four.a > most ? two : four;
            }
        }
        """;

    private readonly Shader _shader = new(gl, Vertex, Fragment, "#extension GL_ARB_gpu_shader5 : require");
    private readonly uint _array = gl.GenVertexArray();
    private uint _framebuffer, _colour, _depth;
    private (int, int) _size;

    /// <summary>Where to draw the world.</summary>
    public uint Begin(int width, int height)
    {
        if (_size == (width, height)) return _framebuffer;
        _size = (width, height);
        if (_framebuffer != 0)
        {
            gl.DeleteFramebuffer(_framebuffer);
            gl.DeleteRenderbuffer(_depth);
            if (quality == Quality.Fast) gl.DeleteTexture(_colour); else gl.DeleteRenderbuffer(_colour);
        }
        uint samples = quality == Quality.Fine ? 4u : 0;
        _framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        _depth = Buffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment);
        if (quality == Quality.Fine) _colour = Buffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        else
        {
            _colour = gl.GenTexture();
            gl.BindTexture(TextureTarget.Texture2D, _colour);
            gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
            foreach (var (name, value) in new[]
            {
                (TextureParameterName.TextureMinFilter, GLEnum.Linear), (TextureParameterName.TextureMagFilter, GLEnum.Linear),
                (TextureParameterName.TextureWrapS, GLEnum.ClampToEdge), (TextureParameterName.TextureWrapT, GLEnum.ClampToEdge),
            }) gl.TexParameter(TextureTarget.Texture2D, name, (int)value);
            gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _colour, 0);
        }
        return _framebuffer;

        uint Buffer(InternalFormat format, FramebufferAttachment use)
        {
            uint b = gl.GenRenderbuffer();
            gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, b);
            gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples, format, (uint)width, (uint)height);
            gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, use, RenderbufferTarget.Renderbuffer, b);
            return b;
        }
    }

    /// <summary>Brings the picture onto the screen, except for the part that a panel covers.</summary>
    public void End((int X, int Y, int Width, int Height) covered)
    {
        var (width, height) = _size;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        if (quality == Quality.Fine)
        {
            gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _framebuffer);
            gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, (uint)ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
            gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
            return;
        }
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        _shader.Use().Set("picture", 0).Set("pixel", new Vector2(1f / width, 1f / height));
        gl.BindTexture(TextureTarget.Texture2D, _colour);
        gl.BindVertexArray(_array);
        gl.Enable(EnableCap.ScissorTest);
        int right = covered.X + covered.Width, below = covered.Y + covered.Height;
        Part(0, 0, width, covered.Y);
        Part(0, covered.Y, covered.X, covered.Height);
        Part(right, covered.Y, width - right, covered.Height);
        Part(0, below, width, height - below);
        gl.Disable(EnableCap.ScissorTest);

        void Part(int x, int y, int w, int h)
        {
            if (w <= 0 || h <= 0) return;
            gl.Scissor(x, height - y - h, (uint)w, (uint)h);
            gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        }
    }
}
