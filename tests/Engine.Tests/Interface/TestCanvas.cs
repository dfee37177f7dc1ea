using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Running;
using Engine.Scenes;

namespace Engine.Tests.Interface;

/// <summary>A canvas of 1920 by 1080 on a screen that is half as large, with what tests do to it.</summary>
internal sealed class TestCanvas : IDisposable
{
    private readonly InterfacePainter _painter = new();

    public TestCanvas()
    {
        Host = new() { FrameLength = 0.02f };
        Screen.Size = new(960, 540);
        Root = new SceneObject("canvas");
        Root.Add<UiRect>();
        Root.Add<HitReceiver>();
        Root.Add<UiCanvas>();
        Frame();
    }

    public TestHost Host { get; }
    public SceneObject Root { get; }
    public DrawList Drawn { get; } = new();

    public void Dispose() => Host.Dispose();

    /// <summary>An object in the middle of its parent, with a part of one kind.</summary>
    public T Add<T>(string name, Vector2 at, Vector2 size, SceneObject? parent = null) where T : Component, new()
    {
        var thing = new SceneObject(name, parent ?? Root);
        var rect = thing.Add<UiRect>();
        (rect.AnchoredPosition, rect.SizeDelta) = (at, size);
        return rect as T ?? thing.Add<T>();
    }

    public void Frame(int count = 1) => Host.Frame(count);

    public IReadOnlyList<DrawnVertex> Draw()
    {
        _painter.Draw(Drawn);
        return Drawn.Vertices.ToArray();
    }

    /// <summary>The letters as they are seen, line by line.</summary>
    public string ReadText() => string.Join('|', Draw().Chunk(4)
        .Where(corners => corners[0].Page == PlainPictures.LetterPage)
        .GroupBy(corners => corners[0].Y).OrderByDescending(line => line.Key)
        .Select(line => string.Concat(line.OrderBy(corners => corners[0].X).Select(corners => (char)corners[0].U))));

    /// <summary>The pixel over a point of an object, counted from its pivot.</summary>
    public static Vector2 PixelOf(Component target, float x = 0, float y = 0) => target.Object.ToWorld(new(x, y, 0));

    public void Press(Component target) => Host.Press(target.Object);
    public void Press(Vector2 pixel) => Host.Press(pixel);
    public void MoveTo(Vector2 pixel) => Host.MoveTo(pixel);
    public void Release() => Host.Release();

    public void Click(Component target) => Click(Host.PointOf(target.Object));

    public void Click(Vector2 pixel)
    {
        Host.MoveTo(pixel);
        Host.Press(pixel);
        Host.Release();
    }
}
