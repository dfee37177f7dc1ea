/*
 * Gives drawing tests a studio: before each test it builds a test host, a hidden game host of 320
 * by 180 and a camera, and afterwards it disposes the hosts. A derived test lays squares or other
 * objects, calls Draw to run one frame and capture it, and asks ColorAt what is seen at a place of
 * the world.
 */
using Desktop.Shell;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using SkiaSharp;

namespace Desktop.Tests.Drawing;

/// <summary>Draws a small scene without any window. The camera looks straight down, +z up the picture.</summary>
public abstract class PictureTest
{
    private TestHost _engine = null!;
    private GameHost _host = null!;

    protected Camera Camera { get; private set; } = null!;

    [SetUp]
    public void OpenStudio()
    {
        _engine = new TestHost();
        // Shading is shared by all tests, so a global value set by one would otherwise reach the
        // next.
        Shading.Reset();
        _host = new GameHost(320, 180, hidden: true);
        Camera = new SceneObject("Camera").Add<Camera>();
        Camera.Object.Rotation = Quaternion.Euler(90, 0, 0);
        LookFrom(30);
    }

    [TearDown]
    public void CloseStudio()
    {
        // The hosts go in the reverse order of their making.
        _host.Dispose();
        _engine.Dispose();
    }

    protected void LookFrom(float height) => Camera.Object.Position = new(0, height, 0);

    /// <summary>A flat square around a place.</summary>
    protected static MeshRenderer Lay(Vector3 at, float size, Color color, Surface surface = Surface.Solid)
    {
        // The corners run clockwise as seen from above, which makes the square face the camera. It
        // measures one unit; the size comes from the object's scale, with y left at 1.
        var square = new Mesh
        {
            Vertices = [new(-0.5f, 0, -0.5f), new(-0.5f, 0, 0.5f), new(0.5f, 0, 0.5f), new(0.5f, 0, -0.5f)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
        var renderer = new SceneObject($"{color}") { Position = at, LocalScale = new(size, 1, size) }.Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material) = (square, new Material("test") { Surface = surface, Color = color });
        return renderer;
    }

    protected SKBitmap Draw()
    {
        _engine.Frame();
        return _host.Capture();
    }

    /// <summary>At a place of the world.</summary>
    protected SKColor ColorAt(SKBitmap picture, Vector3 place)
    {
        var pixel = Camera.WorldToScreen(place);
        // Screen y counts from the bottom but bitmap rows from the top, so y = 0 becomes row 179
        // of 180. The place must lie within the picture.
        return picture.GetPixel((int)pixel.X, picture.Height - 1 - (int)pixel.Y);
    }
}
