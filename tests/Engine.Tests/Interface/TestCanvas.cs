using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Logs;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;

namespace Engine.Tests.Interface;

/// <summary>A canvas of 1920 by 1080 on a screen that is half as large, with what tests do to it. A logged error fails the test.</summary>
internal sealed class TestCanvas : IDisposable
{
    private readonly List<string> _errors = [];
    private readonly InterfacePainter _painter = new();

    public TestCanvas()
    {
        Screen.Size = new(960, 540);
        Log.Written += Watch;
        Root = new SceneObject("canvas");
        Root.Add<UiRect>();
        Root.Add<HitReceiver>();
        Root.Add<UiCanvas>();
        Frame();
    }

    public SceneObject Root { get; }
    public DrawList Drawn { get; } = new();

    public void Dispose()
    {
        Log.Written -= Watch;
        Selection.Clear();
        Root.Destroy();
        Screen.Size = new(1920, 1080);
        if (_errors.Count > 0) Assert.Fail(string.Join('\n', _errors));
    }

    /// <summary>An object in the middle of its parent, with a part of one kind.</summary>
    public T Add<T>(string name, Vector2 at, Vector2 size, SceneObject? parent = null) where T : Component, new()
    {
        var thing = new SceneObject(name, parent ?? Root);
        var rect = thing.Add<UiRect>();
        (rect.AnchoredPosition, rect.SizeDelta) = (at, size);
        return typeof(T) == typeof(UiRect) ? (T)(object)rect : thing.Add<T>();
    }

    public void Frame(int count = 1, double seconds = 0.02)
    {
        for (var i = 0; i < count; i++) GameLoop.RunFrame(seconds);
    }

    public IReadOnlyList<DrawnVertex> Draw()
    {
        _painter.Draw(Drawn);
        return Drawn.Vertices.ToArray();
    }

    /// <summary>The pixel over a point of an object.</summary>
    public static Vector2 PixelOf(Component target, float x = 0, float y = 0) => target.Object.ToWorld(new(x, y, 0));

    public void Press(Component target) => Press(PixelOf(target));

    public void Press(Vector2 pixel)
    {
        Pointer.MouseMoved(pixel);
        Pointer.MouseDown(PointerButton.Primary, pixel);
        Frame();
    }

    public void MoveTo(Vector2 pixel)
    {
        Pointer.MouseMoved(pixel);
        Frame();
    }

    public void Release()
    {
        Pointer.MouseUp(PointerButton.Primary, Pointer.Position);
        Frame();
    }

    public void Click(Component target) => Click(PixelOf(target));

    public void Click(Vector2 pixel)
    {
        Press(pixel);
        Release();
    }

    private void Watch(LogLine line)
    {
        if (line.Type is LogType.Error or LogType.Exception) _errors.Add(line.Text + line.StackTrace);
    }
}
