/*
 * Checks what a canvas that stands in the world shows and receives through its camera, and how
 * particles are drawn on both kinds of canvas. The world tests set up a camera that draws the Ui
 * layer alone, put an icon before it with AddIcon, and compare the drawn corners, the hits or the
 * sights with where the camera sees the icon. The TestCanvas comes first in each test, because it
 * draws and clicks on demand, and is disposed at the end.
 */
using Engine.Cameras;
using Engine.Drawing;
using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Interface.Surveys;
using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Tests.Interface;

public class WorldCanvasTests
{
    [Test]
    public void IconsInTheWorldAreSeenAndHitThroughTheirCamera()
    {
        using var canvas = new TestCanvas();
        var camera = new SceneObject("camera").Add<Camera>();
        (camera.Object.Position, camera.CullingMask) = (new(100, 50, -40), 1 << Layers.Ui);
        camera.Object.LookAt(new(100, 0, 20));
        var icon = AddIcon(camera, new(104, 5, 10));
        var clicks = 0;
        icon.Object.Add<Button>().Clicked.Add(() => clicks++);
        // The camera's own projection is the yardstick for both the picture and the click below.
        var seen = camera.WorldToScreen(icon.Object.Position);

        var corners = canvas.Draw();
        Assert.That(corners, Has.Count.EqualTo(4));
        // The icon is turned like the camera, so its corners lie evenly around its middle and
        // their average is the projected place. The errors in x and y together must stay under one
        // pixel.
        Assert.That((corners.Average(corner => corner.X), corners.Average(corner => corner.Y)),
            Is.EqualTo((seen.X, seen.Y)).Using<(float, float)>((a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 1));

        canvas.Click(new Vector2(seen.X, seen.Y));
        Assert.That(clicks, Is.EqualTo(1));
        // The hit point is in world units: it is the icon's x of 104, not a pixel.
        Assert.That(Pointer.RaycastAll(seen)[0].Point.X, Is.EqualTo(104).Within(0.01));

        var lid = canvas.Add<Image>("dialog", Vector2.Zero, new(1920, 1080));
        canvas.Click(new Vector2(seen.X, seen.Y));
        Assert.That(clicks, Is.EqualTo(1), "what lies on the screen is hit first");
        lid.Object.Destroy();

        camera.Enabled = false;
        Assert.That((canvas.Draw().Count, Pointer.RaycastAll(seen).Count), Is.EqualTo((0, 0)));
    }

    /// <summary>Its picture would be made as large as it is there, and crowd out those that are seen.</summary>
    [TestCase(0, 60, true)]
    [TestCase(0, -5, false)]
    [TestCase(40, 1, false)]
    public void AnIconBesideOrBehindTheCameraGetsNoPicture(float right, float ahead, bool isMade)
    {
        using var canvas = new TestCanvas();
        var camera = new SceneObject("camera").Add<Camera>();
        camera.CullingMask = 1 << Layers.Ui;
        var icon = AddIcon(camera, new(right, 0, ahead));
        // Four units times 0.02 make the icon 0.08 units wide. At 40 to the right and 1 ahead it
        // is nearly 89 degrees off the camera's axis, so no edge of it reaches into view.
        icon.Object.LocalScale = Vector3.One * 0.02f;
        var watcher = new BuildWatcher();
        icon.Object.Add(watcher);

        canvas.Draw();

        Assert.That(watcher.HasSeenIt, Is.EqualTo(isMade));
    }

    /// <summary>
    /// The survey is taken without a draw before it, so it has to leave out by itself what lies
    /// behind the camera.
    /// </summary>
    [TestCase(60, 1)]
    [TestCase(-5, 0)]
    public void AnIconBehindTheCameraIsNoSight(float ahead, int sights)
    {
        using var canvas = new TestCanvas();
        var camera = new SceneObject("camera").Add<Camera>();
        camera.CullingMask = 1 << Layers.Ui;
        AddIcon(camera, new(0, 0, ahead));

        Assert.That(new ScreenSurvey().Sights, Has.Count.EqualTo(sights));
    }

    [Test]
    public void SparksOnAScreenCanvasFlyInItsUnits()
    {
        using var canvas = new TestCanvas();
        var sparks = canvas.Add<ParticleSystem>("sparks", new(0, 100), new(10, 10));
        (sparks.Sprite, sparks.PlaysAtOnce, sparks.Speed, sparks.Spread, sparks.Size, sparks.Lifetime) = (new("spark"), false, 200, 0, 40, 10);
        // PlaysAtOnce is off, so there are just these three, with four corners each. Their
        // lifetime of 10 outlasts the second that is run below.
        sparks.Emit(3);
        Assert.That(canvas.Draw(), Has.Count.EqualTo(3 * 4));
        // A unit is half a pixel here: the size of 40 gives a square of 20 pixels, whose corners
        // lie about 10 from the start at 320.
        Assert.That(canvas.Drawn.Vertices[0].Y, Is.EqualTo(320).Within(20));

        canvas.Host.Run(1);
        var way = sparks.Particles[0].Position.Y - 320;
        Assert.That(way, Is.InRange(70, 130), "200 units are 100 pixels here");
    }

    [Test]
    public void SparksOnAWorldCanvasLieOverTheIconBeforeThem()
    {
        using var canvas = new TestCanvas();
        var camera = new SceneObject("camera").Add<Camera>();
        (camera.Object.Position, camera.CullingMask) = (new(100, 50, -40), 1 << Layers.Ui);
        camera.Object.LookAt(new(100, 0, 20));
        var icon = AddIcon(camera, new(104, 5, 10));
        var sparks = new SceneObject("sparks", icon.Object).Add(new ParticleSystem { Sprite = new("spark"), PlaysAtOnce = false, Size = 2 });

        sparks.Emit(1);

        var corners = canvas.Draw();
        Assert.That(corners, Has.Count.EqualTo(2 * 4));
        // The second four corners are the spark's. It comes after the icon in the mesh and is
        // therefore painted over it.
        Assert.That(corners.Skip(4).Average(corner => corner.X), Is.EqualTo(camera.WorldToScreen(icon.Object.Position).X).Within(1));
    }

    /// <summary>
    /// The root is on the layer that the cameras here draw, and carries the HitReceiver for clicks.
    /// The icon faces the camera and gets its place through Position, in world units, after it has
    /// its parent.
    /// </summary>
    private static Image AddIcon(Camera camera, Vector3 place)
    {
        var root = new SceneObject("world canvas") { Layer = Layers.Ui };
        root.Add<UiRect>();
        root.Add<HitReceiver>();
        var canvas = root.Add<UiCanvas>();
        (canvas.IsWorld, canvas.Camera) = (true, camera);
        var icon = new SceneObject("icon", root);
        icon.Add<UiRect>().SizeDelta = new(4, 4);
        icon.Position = place;
        icon.Rotation = camera.Object.Rotation;
        var image = icon.Add<Image>();
        image.Sprite = new("any");
        return image;
    }

    /// <summary>
    /// Modify is called when a mesh is built for the object, so the flag tells whether a picture
    /// was made. It is never reset, so each case needs a new watcher.
    /// </summary>
    private sealed class BuildWatcher : MeshModifier
    {
        public bool HasSeenIt { get; private set; }

        public override void Modify(QuadMesh mesh) => HasSeenIt = true;
    }
}
