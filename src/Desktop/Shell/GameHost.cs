using Art;
using Art.Models;
using Client.Startup;
using Desktop.Drawing;
using Desktop.Interface;
using Desktop.Sound;
using Engine.Application;
using Engine.Drawing;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Sound;
using Engine.Storage;
using Engine.Time;
using SkiaSharp;

namespace Desktop.Shell;

/// <summary>The engine with a window, pictures and sound: everything that a running game stands on.</summary>
public sealed class GameHost : IDisposable
{
    private readonly IResourceSource[] _sources = AssetFolder.Find() is { } assets ? [assets, new ArtSource()] : [new ArtSource()];
    private readonly bool _hidden;
    private readonly GameWindow _window;
    private readonly WindowInput _input;
    private readonly Speaker? _speaker;
    private readonly WorldPainter _world;
    private readonly InterfaceRenderer _interface;
    private SmoothEdges _edges;
    private bool _isUnseen;

    /// <param name="width">The picture's width in pixels.</param>
    /// <param name="hidden">Without window and sound, for pictures and tests.</param>
    public GameHost(int width, int height, bool hidden)
    {
        _hidden = hidden;
        _window = new GameWindow("Velora", width, height, hidden);
        _input = new WindowInput(_window);
        _edges = new SmoothEdges(_window.Gl, Samples);
        _world = new WorldPainter(_window.Gl, Fineness);
        _interface = new InterfaceRenderer(_window.Gl);
        if (!hidden) _speaker = new Speaker();
        if (!hidden) GameLoop.SetFocus(false); // the system tells when the window has it

        Resources.Sources.AddRange(_sources);
        ModelTemplates.Register();
        App.Platform = new SystemPlatform(_window, hidden, CapturePng);
        if (!hidden) UiBackend.Clipboard = new SystemClipboard();
        Ears.Speaker = _speaker is { HasDevice: true } ? _speaker : new SilentSpeaker();
        if (_speaker is { HasDevice: true }) Clock.AudioSource = () => _speaker.Time;
        GameLoop.Polling += _input.Take;
        GameLoop.Drawing += DrawFrame;
        Stage.Unloaded += _world.Forget;
        Display.QualityChanged += ChangeQuality;
        Display.FullScreenChanged += ChangeFullScreen;
    }

    /// <summary>Something that the last frame wanted to show is still being made.</summary>
    public bool IsWaiting => _world.IsWaiting || _interface.IsWaiting;

    /// <summary>Frames leave out the drawing, which is nearly all of their work: only <see cref="Capture"/> draws.</summary>
    public bool DrawsOnlyWhenAsked { get; init; }

    public int Triangles => _world.Triangles;

    /// <summary>Draws the last frame once more, without any work of the engine: the least that a frame can take.</summary>
    internal void Repeat()
    {
        var (width, height) = Display.WorldSize;
        _window.Gl.BindFramebuffer(Silk.NET.OpenGL.FramebufferTarget.Framebuffer, _edges.Begin(width, height));
        _window.Gl.Viewport(0, 0, (uint)width, (uint)height);
        _window.Gl.Clear((uint)(Silk.NET.OpenGL.ClearBufferMask.ColorBufferBit | Silk.NET.OpenGL.ClearBufferMask.DepthBufferBit));
        _world.Paint(Daylight.Current);
        _edges.End(_window.Width, _window.Height, Display.Covered);
        _interface.Send(_window.Width, _window.Height);
        _window.Show();
    }

    /// <summary>Waits until everything has really been drawn.</summary>
    internal void Finish() => _window.Gl.Finish();

    private Fineness Fineness => Fineness.For(Display.Quality, _window.HasGraphicsCard);
    private int Samples => Math.Clamp(
        _window.HasSamples ? 0 : Display.Samples ?? Fineness.Samples, // a picture with samples can't be copied into a window that has its own
        _window.Gl.IsExtensionPresent("GL_ARB_gpu_shader5") ? 0 : 1, // without it, nothing can look for edges
        _window.Gl.GetInteger((Silk.NET.OpenGL.GetPName)Silk.NET.OpenGL.GLEnum.MaxSamples));

    /// <summary>The old world is gone, and the loading screen comes in a frame or two. Until then the window keeps its picture.</summary>
    private static bool IsBetweenWorlds =>
        GameLoader.IsReloadRequested && GameLoader.State is GameLoader.LoadingState.Unloading or GameLoader.LoadingState.Unloaded;

    /// <summary>See <see cref="GameWindow.FitScreen"/>.</summary>
    public void FitScreen() => _window.FitScreen();

    public void RunFrame(double seconds)
    {
        GameLoop.RunFrame(seconds);
        _speaker?.Pause(GameLoop.IsPaused);
        if (!_hidden) _window.SyncInterval = Display.SyncInterval * Pacer.CountPictures(Display.RefreshRate, App.TargetFrameRate);
        if (!GameLoop.IsPaused && !IsBetweenWorlds) _window.Show();
    }

    /// <summary>The window keeps the picture that it has.</summary>
    public void RunUnseenFrame(double seconds)
    {
        _isUnseen = true;
        GameLoop.RunFrame(seconds);
        _isUnseen = false;
    }

    /// <summary>The picture of the last frame. Ask before the next one.</summary>
    public SKBitmap Capture()
    {
        Draw();
        return _window.Capture();
    }

    /// <summary>Draws the last frame, and waits until that has really been done.</summary>
    public void DrawNow()
    {
        Draw();
        Finish();
    }

    public void Save(string file)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        File.WriteAllBytes(file, CapturePng());
    }

    public void Dispose()
    {
        Resources.Sources.RemoveAll(_sources.Contains);
        GameLoop.Polling -= _input.Take;
        GameLoop.Drawing -= DrawFrame;
        Stage.Unloaded -= _world.Forget;
        Display.QualityChanged -= ChangeQuality;
        Display.FullScreenChanged -= ChangeFullScreen;
        Display.IsIncomplete = false;
        _speaker?.Dispose();
        _window.Dispose();
    }

    private void DrawFrame()
    {
        if (DrawsOnlyWhenAsked || _isUnseen || IsBetweenWorlds) return;
        Draw();
        Display.IsIncomplete = IsWaiting;
    }

    private void Draw()
    {
        var (width, height) = Display.WorldSize;
        var target = _edges.Begin(width, height);
        if (!Display.IsCovered) _world.Draw(target, width, height);
        _edges.End(_window.Width, _window.Height, Display.Covered);
        _interface.Draw(_window.Width, _window.Height);
    }

    private byte[] CapturePng()
    {
        using var picture = Capture();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        return data.ToArray();
    }

    private void ChangeQuality()
    {
        _edges.Dispose();
        _edges = new SmoothEdges(_window.Gl, Samples);
        _world.Prepare(Fineness);
    }

    private void ChangeFullScreen()
    {
        if (!_hidden) _window.SetFullScreen(Display.IsFullScreen);
    }
}
