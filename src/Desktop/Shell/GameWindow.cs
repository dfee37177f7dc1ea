using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop.Drawing;

/// <summary>The window and its OpenGL 3.3 context. Sizes are in pixels, not in the system's window units.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;

    public GL Gl { get; }
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Pixels in one window unit: pointer positions come in units and have to be multiplied by it.</summary>
    public float Density { get; private set; } = 1;

    /// <param name="hidden">Draws without any screen, as tests do. The picture is the same to the last pixel.</param>
    public GameWindow(string title, int width, int height, bool hidden)
    {
        if (hidden) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new InvalidOperationException("No window system: " + SDL_GetError());
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG); // macOS gives no core context without it
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        _window = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (_window == null) throw new InvalidOperationException("No window: " + SDL_GetError());
        _context = SDL_GL_CreateContext(_window);
        if (_context == null) throw new InvalidOperationException("No OpenGL 3.3: " + SDL_GetError());
        SDL_GL_SetSwapInterval(hidden ? 0 : 1); // refused by some virtual screens, which does no harm
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        Measure();
    }

    /// <summary>The next event, or false when none waits. Take them all each frame: a click may go down and up within one.</summary>
    public bool Next(out SDL_Event e)
    {
        SDL_Event next;
        bool any = SDL_PollEvent(&next);
        e = next;
        if (any && e.Type == SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED) Measure();
        return any;
    }

    public void Show() => SDL_GL_SwapWindow(_window);

    /// <summary>What has been drawn since the last Show.</summary>
    public SKBitmap Capture() => Capture(Gl, 0, Width, Height, SKAlphaType.Opaque);

    public static SKBitmap Capture(GL gl, uint framebuffer, int width, int height, SKAlphaType alpha)
    {
        var upright = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, alpha));
        var pixels = new byte[width * height * 4];
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, framebuffer);
        fixed (byte* p = pixels) gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, p);
        for (int y = 0; y < height; y++) // OpenGL counts rows from below
            pixels.AsSpan((height - 1 - y) * width * 4, width * 4).CopyTo(new Span<byte>((byte*)upright.GetPixels() + y * width * 4, width * 4));
        return upright;
    }

    public void Dispose()
    {
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    private void Measure()
    {
        int w, h;
        SDL_GetWindowSizeInPixels(_window, &w, &h);
        (Width, Height, Density) = (w, h, SDL_GetWindowPixelDensity(_window));
    }
}
