/*
 * Plants trees with differently shaped colliders in the start world and checks which of them
 * FoliageHandler removes, on loading and when a building appears later. Trees are hung below _wood
 * first, then Load adds the handler to that same object. A tree can leave the collision data
 * before its scene object is destroyed, so the tests look at both.
 */
using Client.Country;
using Engine.Cameras;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Collision;
using Simulation.Model.Entities;

namespace Client.Tests.Country;

public class FoliageTests
{
    private static readonly Vector3 Meadow = new(610, 0, 790); // nothing has been built there

    private Quillow _quillow = null!;
    private SceneObject _wood = null!;

    [SetUp]
    public void Open()
    {
        _quillow = new();
        _wood = new("Vegetation");
    }

    [TearDown]
    public void Close() => _quillow.Dispose();

    [Test]
    public void TreesGiveWayToWhatStandsThereWhenTheWorldLoads()
    {
        var town = _quillow.World.Cities[0].Position;
        var inTown = Plant<SphereCollider>(town);
        var inMeadow = Plant<SphereCollider>(Meadow);
        // The box stands 5 units off the city's centre on both axes, so a field goes even when its
        // middle isn't the city's own position.
        var field = Plant<BoxCollider>(town + new Vector3(5, 0, 5));
        Load();

        Assert.That((inTown.IsDestroyed, field.IsDestroyed, inMeadow.IsDestroyed), Is.EqualTo((true, true, false)));
        Assert.That(inMeadow.Get<Collider>()!.Enabled, Is.False, "taps go through trees");
    }

    [Test]
    public void ANewBuildingClearsTheTreesUnderItWithinTwoSeconds()
    {
        var under = Plant<SphereCollider>(Meadow);
        // The building below has a radius of 5, so a tree 12 units away must survive.
        var beside = Plant<SphereCollider>(Meadow - new Vector3(12, 0, 0));
        Load();
        FoliageHandler.Clear(new DummySandboxDataChildEntity { Sandbox = _quillow.World, Collider = new Sphere(5) { Position = Meadow } });
        // The place in the collision data is free at once, while the scene object lives on until
        // its animation is over.
        Assert.That(TreesAt(Meadow), Is.Zero, "the next building needn't wait");
        Assert.That(under.IsDestroyed, Is.False, "it shrinks first");

        _quillow.Host.Run(1.8f);
        Assert.That((under.IsDestroyed, beside.IsDestroyed), Is.EqualTo((true, false)));
    }

    [Test]
    public void ATreeOfAnotherShapeStaysOutOfTheWay()
    {
        var tree = Plant<CapsuleCollider>(_quillow.World.Cities[0].Position);
        Load();
        // Taking the lines from the host lets the test require exactly one such warning among
        // them.
        Assert.That(_quillow.Host.TakeLines().Where(line => line.Type == LogType.Warning).Select(line => line.Text),
            Has.One.Contains("No foliage supported collider for game object: tree collider type: CapsuleCollider"));
        // An unsupported shape is left as it was: its collider stays enabled, unlike that of the
        // sphere in the meadow above.
        Assert.That((tree.IsDestroyed, tree.Get<Collider>()!.Enabled), Is.EqualTo((false, true)));
    }

    private SceneObject Plant<T>(Vector3 at) where T : Collider, new()
    {
        var tree = new SceneObject("tree", _wood) { Position = at };
        tree.Add<T>();
        return tree;
    }

    private void Load() => _wood.Add<FoliageHandler>().Init();

    /// <summary>
    /// The probe has a radius of 1 and asks for the foliage layer only, so neither buildings nor
    /// the tree 12 units away are counted.
    /// </summary>
    private int TreesAt(Vector3 place) => _quillow.World.Colliders.CountCollidedObjects(new Sphere(1) { Position = place }, ColliderDataLayer.Foliage);
}
