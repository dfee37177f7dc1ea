using Art.Pictures;
using Engine.Application;
using Engine.Running;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop.Shell;

/// <summary>The window and its OpenGL 3.3 context. Sizes are in pixels, not in the system's window units.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>Names of programs that only stand in for a graphics card.</summary>
    private static readonly string[] Processors = ["llvmpipe", "softpipe", "swiftshader", "basic render", "gdi generic"];

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private bool _isTyping;
    private Engine.Values.Rect _inputPlace;

    /// <param name="title">On its frame.</param>
    /// <param name="width">In window units, as <paramref name="height"/>.</param>
    /// <param name="hidden">Draws without any screen, as tests do. The picture is the same to the last pixel.</param>
    public GameWindow(string title, int width, int height, bool hidden)
    {
        if (hidden) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8); // or no screen would go dark or lock itself while the game is open, even minimised
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new NoWindowException(
            "There is no display to open a window on. Start the game in a desktop session, or draw a picture without one: "
            + $"{App.Commands.Game} --offscreen --shot picture.png ({SDL_GetError()})");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG); // macOS gives no core context without it
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_ALPHA_SIZE, 0); // ours holds the brightness, by which Wayland would let the desktop shine through
        const SDL_WindowFlags kind = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        _window = SDL_CreateWindow(title, width, height, kind);
        if (_window == null) throw Failed("The window could not be opened.");
        _context = SDL_GL_CreateContext(_window);
        if (_context == null) throw Failed("This computer offers no OpenGL 3.3, which the game draws with.");
        if (!hidden)
        {
            SDL_SetWindowMinimumSize(_window, 640, 360);
            SetIcon();
        }
        SyncInterval = hidden ? 0 : 1; // refused by some virtual screens, which does no harm
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        Device.Graphics = new(
            Gl.GetStringS(StringName.Renderer), Gl.GetStringS(StringName.Vendor), Gl.GetStringS(StringName.Version), Gl.GetInteger(GetPName.MaxTextureSize));
        HasSamples = Gl.GetInteger(GetPName.Samples) > 0;
        if (!HasGraphicsCard) NativeHeap.KeepFreedMemory();
        Measure();
    }

    public GL Gl { get; }
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>False when the processor draws alone.</summary>
    public bool HasGraphicsCard => !Array.Exists(Processors, name => Device.Graphics.Name.Contains(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>The driver has been told to smooth the edges of every program.</summary>
    public bool HasSamples { get; }

    /// <summary>Whether the keyboard writes text, which lets input methods help.</summary>
    public bool IsTyping
    {
        get => _isTyping;
        set
        {
            if (_isTyping == value) return;
            _isTyping = value;
            if (value) SDL_StartTextInput(_window);
            else SDL_StopTextInput(_window);
        }
    }

    /// <summary>The window of an input method opens beside the text that it works on.</summary>
    /// <param name="cursor">In pixels from the lower left.</param>
    public void PlaceInputMethod(Engine.Values.Rect cursor)
    {
        if (_inputPlace == cursor) return;
        _inputPlace = cursor;
        var density = SDL_GetWindowPixelDensity(_window);
        var area = new SDL_Rect
        {
            x = (int)(cursor.X / density),
            y = (int)((Height - cursor.YMax) / density),
            w = (int)(cursor.Width / density),
            h = (int)(cursor.Height / density),
        };
        SDL_SetTextInputArea(_window, &area, 0);
    }

    public static string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public int SyncInterval
    {
        get;
        set
        {
            if (OperatingSystem.IsMacOS()) value = 0; // after the screen has slept, SDL could wait there for ever
            if (field != value) SDL_GL_SetSwapInterval(value);
            field = value;
        }
    } = -1;

    /// <summary>As large as its size looks on a usual screen, but with its frame within the room that the system's own bars leave.</summary>
    public void FitScreen()
    {
        SDL_SyncWindow(_window); // X11 frames it some time after it has opened
        if ((SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0) return;
        var display = SDL_GetDisplayForWindow(_window);
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room)) return;

        int width, height, top, left, bottom, right;
        SDL_GetWindowSize(_window, &width, &height);
        if (!SDL_GetWindowBordersSize(_window, &top, &left, &bottom, &right)) top = 28; // macOS doesn't tell how high its titles are
        var scale = SDL_GetDisplayContentScale(display);
        width = Math.Min((int)(width * scale), room.w - left - right);
        height = Math.Min((int)(height * scale), room.h - top - bottom);
        SDL_SetWindowSize(_window, width, height);
        SDL_SetWindowPosition(_window, room.x + left + (room.w - left - right - width) / 2, room.y + top + (room.h - top - bottom - height) / 2);
        SDL_SyncWindow(_window);
        Measure();
    }

    public void SetFullScreen(bool full) => SDL_SetWindowFullscreen(_window, full);

    /// <summary>The next event, or false when none waits. Take them all each frame: a click may go down and up within one.</summary>
    public bool Next(out SDL_Event e)
    {
        SDL_Event next;
        bool any = SDL_PollEvent(&next);
        e = next;
        if (any && e.Type is SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED
            or SDL_EventType.SDL_EVENT_DISPLAY_DESKTOP_MODE_CHANGED) Measure();
        return any;
    }

    public void Show() => SDL_GL_SwapWindow(_window);

    /// <summary>The picture drawn since the last Show.</summary>
    public SKBitmap Capture()
    {
        var upright = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var pixels = new byte[Width * Height * 4];
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
        fixed (byte* p = pixels) Gl.ReadPixels(0, 0, (uint)Width, (uint)Height, PixelFormat.Rgba, PixelType.UnsignedByte, p);
        var target = upright.GetPixelSpan();
        for (int y = 0; y < Height; y++) // OpenGL counts rows from below
            pixels.AsSpan((Height - 1 - y) * Width * 4, Width * 4).CopyTo(target[(y * Width * 4)..]);
        return upright;
    }

    /// <summary>In a box of the system, which needs no window of the game. Not every system breaks long lines, so each sentence gets its own.</summary>
    public static void Complain(string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Velora", text.Replace(". ", ".\n", StringComparison.Ordinal), null);

    public int Ask(string title, string text, ReadOnlySpan<string> buttons)
    {
        var names = new nint[buttons.Length];
        var list = new SDL_MessageBoxButtonData[buttons.Length];
        for (int i = 0; i < list.Length; i++)
        {
            names[i] = System.Runtime.InteropServices.Marshal.StringToCoTaskMemUTF8(buttons[i]);
            list[i] = new SDL_MessageBoxButtonData
            {
                buttonID = i,
                text = (byte*)names[i],
                flags = i == 0 ? SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT : 0,
            };
        }
        try
        {
            fixed (byte* titleBytes = Bytes(title), textBytes = Bytes(text))
            fixed (SDL_MessageBoxButtonData* first = list)
            {
                var box = new SDL_MessageBoxData { window = _window, title = titleBytes, message = textBytes, numbuttons = list.Length, buttons = first };
                int chosen = -1;
                return SDL_ShowMessageBox(&box, &chosen) ? chosen : -1;
            }
        }
        finally { foreach (nint name in names) System.Runtime.InteropServices.Marshal.FreeCoTaskMem(name); }

        static byte[] Bytes(string s) => System.Text.Encoding.UTF8.GetBytes(s + '\0');
    }

    public void Dispose()
    {
        if (_context != null) SDL_GL_DestroyContext(_context);
        if (_window != null) SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    private void SetIcon()
    {
        const int size = 128;
        using var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture)) Gallery.Find("emblem/1/2/Truck/blue/teal")!.Paint(canvas, SKRect.Create(-10, -8, size + 20, size + 20));
        var surface = SDL_CreateSurfaceFrom(size, size, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, picture.GetPixels(), size * 4);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }

    private NoWindowException Failed(string reason)
    {
        var cause = SDL_GetError();
        Dispose();
        return new NoWindowException($"{reason} Install the newest driver for its graphics card, then start the game again. ({cause})");
    }

    private void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
        Screen.Scale = SDL_GetWindowPixelDensity(_window) is > 0 and var scale ? scale : 1;
        Screen.Density = SDL_GetWindowDisplayScale(_window) * 96;
        Screen.Size = new(Width, Height);

        var mode = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(_window));
        if (mode != null && mode->w > 0) Display.NativeSize = new(mode->w * mode->pixel_density, mode->h * mode->pixel_density);
        else Display.NativeSize = new(Width, Height);
        // Windows may say 1 where it doesn't know
        Display.RefreshRate = mode != null && mode->refresh_rate > 1 ? mode->refresh_rate : 0;
    }
}
