using System.Diagnostics;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Interface;
using Engine.Logs;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Sound;
using Engine.Storage;
using Engine.Time;
using Engine.Tweening;
using Engine.Typing;

namespace Engine.Running;

/// <summary>
/// Runs the engine for a test: an empty stage, clocks that stand until frames are run, a mouse and a keyboard. An error that is logged
/// and that nobody took makes the test fail at the end. What follows an await needs frames to run, so wait with <see cref="Until"/>, not with await.
/// </summary>
public sealed class TestHost : IDisposable
{
    private readonly Action<LogLine> _output = Log.Output;
    private readonly Action<Action> _background = Resources.Background;
    private readonly ISettingsStore _settings = Settings.Store;
    private readonly Dice _dice = Dice.Shared;
    private readonly SynchronizationContext? _context = SynchronizationContext.Current;
    private readonly string _dataFolder = App.DataFolder;
    private readonly List<LogLine> _lines = [];
    private DateTime _start = new(2030, 5, 15, 12, 0, 0, DateTimeKind.Utc);
    private double _skipped;

    public TestHost()
    {
        Empty();
        MainThread.Claim();
        Log.Output = _lines.Add;
        Resources.Background = static work => work();
        Settings.Store = new MemorySettings();
        // No test may write among a player's own files. This folder doesn't exist; a test that wants one names it.
        if (_dataFolder == App.UsualDataFolder) App.DataFolder = Path.Combine(Path.GetTempPath(), $"velora-{Guid.NewGuid():N}");
        Dice.Shared = new Dice(1);
        Clock.RealtimeSource = Clock.AudioSource = () => Clock.UnscaledNow + _skipped;
        Clock.UtcSource = () => _start.AddSeconds(Clock.Realtime);
        Clock.Zone = TimeZoneInfo.Utc;
    }

    /// <summary>In seconds.</summary>
    public float FrameLength { get; set; } = 1 / 60f;

    /// <summary>Goes on with the frames.</summary>
    public DateTime UtcNow
    {
        get => Clock.UtcNow;
        set => _start = value.AddSeconds(-Clock.Realtime);
    }

    /// <summary>Everything logged and not yet taken.</summary>
    public IReadOnlyList<LogLine> Lines => _lines;

    /// <summary>Gives the lines logged so far, errors among them, and forgets them.</summary>
    public List<LogLine> TakeLines()
    {
        List<LogLine> taken = [.. _lines];
        _lines.Clear();
        return taken;
    }

    public void Frame(int count = 1)
    {
        for (var i = 0; i < count; i++) GameLoop.RunFrame(FrameLength);
    }

    /// <summary>One frame of any length.</summary>
    public void LongFrame(float seconds) => GameLoop.RunFrame(seconds);

    /// <summary>As many frames as fit.</summary>
    public void Run(float seconds) => Frame((int)MathF.Round(seconds / FrameLength));

    /// <summary>Lets time pass on all clocks without any frame.</summary>
    public void Skip(TimeSpan time) => _skipped += time.TotalSeconds;

    /// <summary>Runs frames in real time until something is true that another thread or process brings about. False when it takes too long.</summary>
    public bool Until(Func<bool> condition, float mostSeconds = 10)
    {
        var since = Stopwatch.GetTimestamp();
        for (var last = since; !condition();)
        {
            if (Stopwatch.GetElapsedTime(since).TotalSeconds > mostSeconds) return false;
            Thread.Sleep(1);
            var now = Stopwatch.GetTimestamp();
            GameLoop.RunFrame(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
        }
        return true;
    }

    /// <summary>The pixel at which the middle of an object shows.</summary>
    public Vector2 PointOf(SceneObject thing)
    {
        if (thing.Get<UiRect>() is { Canvas.Root.IsWorld: false } rect) return thing.ToWorld(rect.Rect.Center);
        foreach (var camera in Camera.All)
            if (Layers.Contains(camera.CullingMask, thing.Layer)) return camera.WorldToScreen(thing.Get<Collider>()?.Bounds.Center ?? thing.Position);
        throw new InvalidOperationException($"No camera sees {thing}");
    }

    public void MoveTo(Vector2 point)
    {
        Pointer.MouseMoved(point);
        Frame();
    }

    public void Press(Vector2 point, PointerButton button = PointerButton.Primary)
    {
        Pointer.MouseDown(button, point);
        Frame();
    }

    public void Press(SceneObject thing) => Press(PointOf(thing));

    /// <summary>Where the mouse is.</summary>
    public void Release(PointerButton button = PointerButton.Primary)
    {
        Pointer.MouseUp(button, Pointer.Position);
        Frame();
    }

    /// <summary>Down and up within one frame.</summary>
    public void Click(Vector2 point)
    {
        Pointer.MouseDown(PointerButton.Primary, point);
        Pointer.MouseUp(PointerButton.Primary, point);
        Frame();
    }

    public void Click(SceneObject thing) => Click(PointOf(thing));

    /// <summary>With the mouse held, a frame for each step.</summary>
    public void DragTo(Vector2 point, int steps = 5)
    {
        var from = Pointer.Position;
        for (var i = 1; i <= steps; i++) MoveTo(Vector2.Lerp(from, point, i / (float)steps));
    }

    /// <summary>Press, drag and release.</summary>
    public void Drag(Vector2 from, Vector2 to, int steps = 5)
    {
        Press(from);
        DragTo(to, steps);
        Release();
    }

    public void Drag(SceneObject thing, Vector2 way, int steps = 5) => Drag(PointOf(thing), PointOf(thing) + way, steps);

    /// <param name="point">The mouse's position.</param>
    /// <param name="notches">Up positive.</param>
    public void Wheel(Vector2 point, float notches)
    {
        Pointer.MouseWheel(new(0, notches), point);
        Frame();
    }

    public void Wheel(SceneObject thing, float notches) => Wheel(PointOf(thing), notches);

    public void Type(string text)
    {
        Keyboard.Text(text);
        Frame();
    }

    public void Type(KeyPress press)
    {
        Keyboard.KeyDown(press);
        Keyboard.KeyUp(press.Key);
        Frame();
    }

    public void Type(KeyboardKey key) => Type(new KeyPress(key));

    /// <summary>Drops what doesn't count as a fault of the game, such as a frame that a busy machine held up.</summary>
    public void Forgive(string beginning) => _lines.RemoveAll(line => line.Text.StartsWith(beginning, StringComparison.Ordinal));

    public void Dispose()
    {
        Empty();
        Statics.ResetAll();
        App.DataFolder = _dataFolder;
        Clock.Reset();
        SynchronizationContext.SetSynchronizationContext(_context);
        (Log.Output, Resources.Background, Settings.Store, Dice.Shared) = (_output, _background, _settings, _dice);

        var errors = _lines.Where(static line => line.Type is LogType.Error or LogType.Exception or LogType.Assert).ToList();
        if (errors.Count > 0) throw new InvalidOperationException(
            "Logged, and no test asked for it:\n"
            + string.Join('\n', errors.Select(static line => $"{line.Text}\n{line.StackTrace}")));
    }

    private static void Empty()
    {
        Stage.Reset();
        Templates.Reset();
        Routine.Reset();
        Repeating.Reset();
        Tweens.Reset();
        Pointer.Reset();
        Keyboard.Reset();
        Screen.Reset();
        MainThread.Reset();
        UiBackend.Reset();
        GameLoop.Reset();
        App.Reset();
        Display.Reset();
        Shading.Reset();
        Mixer.Reset();
        Ears.Reset();
    }
}
