/*
 * Checks the way from a pixel to an object and back: camera projection, rays, collider shapes and
 * layer masks. Before each test a camera is placed 100 units up, looking straight down on a screen
 * of 1600 by 900. Some tests go through the camera and the pointer, while the shape test sends its
 * rays straight at one collider.
 */
using Engine.Cameras;
using Engine.Running;
using Engine.Scenes;

namespace Engine.Tests.Cameras;

public class PickingTests : EngineTest
{
    private Camera _camera = null!;

    [SetUp]
    public void LookDown()
    {
        Screen.Size = new(1600, 900);
        _camera = new SceneObject("eye") { Position = new(10, 100, 10), Rotation = Quaternion.Euler(90, 0, 0) }.Add<Camera>();
        // Pointer.RaycastAll finds objects of the world through this receiver and its mask.
        _camera.Object.Add<WorldHitReceiver>();
    }

    [Test]
    public void SeenFromAboveXLiesToTheRight()
    {
        var house = new SceneObject("house") { Position = new(30, 0, 15) };
        house.Add<BoxCollider>();

        var place = _camera.WorldToScreen(house.Position);
        // The house lies 20 to the right of the camera and 5 further up the picture, so it appears
        // beyond the middle at 800, 450. Z is the depth: the camera is 100 above it.
        Assert.That((place.X > 800, place.Y > 450, MathF.Round(place.Z)), Is.EqualTo((true, true, 100f)));
        Assert.That(Engine.Pointing.Pointer.RaycastAll(place).Single().Object, Is.SameAs(house));

        // the rig moves for a moment, looks, and moves back
        _camera.Object.Position += new Vector3(20, 0, 5);
        // The ray must start from the moved camera, and keep that start after the camera has gone
        // back. From above (30, 15) it meets the top of the unit box at y = 0.5.
        var ray = _camera.ViewportToRay(new(0.5f, 0.5f));
        _camera.Object.Position -= new Vector3(20, 0, 5);
        Assert.That(Rays.Cast(ray, out var hit) && hit.Point == new Vector3(30, 0.5f, 15) && hit.Normal == Vector3.Up);
        // Nothing worked out during the short move may remain in the camera.
        Assert.That(_camera.WorldToScreen(house.Position) == place);
    }

    [Test]
    public void AScreenPointGoesThereAndBack()
    {
        _camera.Object.Rotation = Quaternion.Euler(50, 30, 0);
        foreach (var pixel in (Vector2[])[new(0, 0), new(1200, 80), new(800, 450)])
        {
            // Projecting a point of the pixel's ray must give that pixel again. The conversion to
            // Vector2 drops the depth.
            Vector2 back = _camera.WorldToScreen(_camera.ScreenToRay(pixel).At(40));
            Assert.That(back.X, Is.EqualTo(pixel.X).Within(0.05));
            Assert.That(back.Y, Is.EqualTo(pixel.Y).Within(0.05));
        }
    }

    /// <summary>
    /// The scale of 2 counts for each shape, from its center at 50: the box reaches 0.5 * 2 = 1
    /// towards the ray, the sphere 1 * 2 = 2 and the capsule half of 4 * 2 = 4. The sheet is flat
    /// and is hit at 50.
    /// </summary>
    [TestCase("box", 49)]
    [TestCase("sphere", 48)]
    [TestCase("capsule", 46)]
    [TestCase("mesh", 50)]
    public void EachShapeIsHitWhereItsSurfaceIs(string shape, float distance)
    {
        var thing = new SceneObject("thing") { Position = new(0, 0, 50), LocalScale = new(2, 2, 2) };
        Collider collider = shape switch
        {
            "box" => new BoxCollider(),
            "sphere" => new SphereCollider { Radius = 1 },
            "capsule" => new CapsuleCollider { Radius = 0.5f, Height = 4, Axis = Vector3.Forward },
            _ => new MeshCollider { Mesh = new Sheet() },
        };
        thing.Add(collider);

        Assert.That(collider.Raycast(new(Vector3.Zero, Vector3.Forward), out var hit));
        Assert.That(hit.Distance, Is.EqualTo(distance).Within(0.001));
        Assert.That(hit.Normal == Vector3.Back, $"{hit.Normal}");
        // A ray that ends one unit before the surface must miss.
        Assert.That(collider.Raycast(new(Vector3.Zero, Vector3.Forward), out _, distance - 1), Is.False);
        Assert.That(collider.Raycast(new(new(5, 0, 0), Vector3.Forward), out _), Is.False);
        Assert.That(collider.Bounds.Contains(hit.Point));

        // The ray at x = 5 that has just missed must hit after the move, so a collider may not
        // keep its old place.
        thing.Position += new Vector3(5, 0, 0);
        Assert.That(collider.Raycast(new(new(5, 0, 0), Vector3.Forward), out _));
    }

    [Test]
    public void MasksChooseWhatIsHit()
    {
        var ground = new SceneObject("ground") { Layer = Layers.Terrain };
        ground.Add(new BoxCollider { Size = new(1000, 0, 1000) });
        // The bush hangs right between the camera and the ground, so only its layer can let the
        // ray through.
        var bush = new SceneObject("bush") { Layer = Layers.IgnoreRays, Position = new(10, 5, 10) };
        bush.Add<BoxCollider>();
        var down = _camera.ViewportToRay(new(0.5f, 0.5f));

        Assert.That(Rays.Cast(down, out var hit) && hit.Collider.Object == ground);
        Assert.That(Rays.Cast(down, out hit, mask: Layers.Everything) && hit.Collider.Object == bush);
        Assert.That(Rays.Cast(down, out _, mask: Layers.Mask("UI")), Is.False);
        // 256 is the bit of layer 8 alone: an unknown name adds nothing.
        Assert.That(Layers.Mask("Terrain", "no such"), Is.EqualTo(256));

        // The receiver has a mask of its own; neither object is on the UI layer, so the pointer
        // finds nothing.
        _camera.Get<WorldHitReceiver>()!.EventMask = Layers.Mask("UI");
        Assert.That(Engine.Pointing.Pointer.RaycastAll(new(800, 450)), Is.Empty);
    }

    /// <summary>A square unit that faces back, towards lower z.</summary>
    private sealed class Sheet : ITriangleMesh
    {
        /// <summary>
        /// The corners run clockwise as seen from lower z, which turns the normal that way.
        /// </summary>
        private readonly Vector3[] _vertices = [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)];
        private readonly int[] _triangles = [0, 1, 2, 0, 2, 3];

        public ReadOnlySpan<Vector3> Vertices => _vertices;
        public ReadOnlySpan<int> Triangles => _triangles;
        public int Version => 1;
    }
}
