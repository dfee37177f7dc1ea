/*
 * Checks Colliders, the spatial index that tells which things on the map a probe touches, filtered
 * by layer and by a list of things to ignore. One test uses real roads, cities and facilities,
 * another compares the index with a plain search through hundreds of random things, and the last
 * covers what the index refuses. Refusals are logged as errors and don't throw, so that test reads
 * them from the world.
 */
using Simulation.Collision;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;

namespace Simulation.Tests.Collision;

public sealed class CollidersTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp() => _world = new();

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>
    /// The road runs along z = 300. From z = 306 a radius of 4.5 reaches it and 4.4 doesn't, so its
    /// edge lies about 1.5 from the middle, and a touch counts.
    /// </summary>
    [TestCase(300, 300, 5, ColliderDataLayer.Everything, "city road")]
    [TestCase(300, 300, 5, ColliderDataLayer.SandboxBuildings, "city")]
    [TestCase(300, 300, 5, ColliderDataLayer.Roads, "road")]
    [TestCase(300, 300, 5, ColliderDataLayer.Facilities | ColliderDataLayer.Ground, "")]
    [TestCase(400, 306, 4.4f, ColliderDataLayer.Roads, "")]
    [TestCase(400, 306, 4.5f, ColliderDataLayer.Roads, "road")]
    [TestCase(490, 300, 2, ColliderDataLayer.Everything, "quarry road")]
    [TestCase(480, 310, 2, ColliderDataLayer.Everything, "")]
    public void AProbeHitsWhatIsOnItsLayers(float x, float z, float radius, ColliderDataLayer mask, string hits)
    {
        var road = _world.AddRoad(new(300, 0, 300), new(400, 0, 300), new(500, 0, 300));
        _world.AddCity("Harbour", new(300, 0, 300), (road, 0));
        _world.AddFacility("Quarry", new(500, 0, 300), (road, 200));
        var (colliders, probe) = (_world.Sandbox.Colliders, new Sphere(radius) { Position = new(x, 0, z) });

        var found = colliders.GetCollidedObjects(probe, mask, null);

        Assert.That(found.Select(NameOf), Is.EquivalentTo(hits.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
        Assert.That(colliders.Collides(probe, mask, null), Is.EqualTo(found.Count > 0));
        // The third argument lists what to ignore. With all the hits in it nothing is left to
        // collide with.
        Assert.That(colliders.Collides(probe, mask, found), Is.False);
        Assert.That(colliders.GetCollidedObjects(probe, mask, [_world.Sandbox.Roads[0]]), Has.None.TypeOf<RoadData>());

        static string NameOf(SandboxDataChildEntity entity) => entity switch { CityData => "city", FacilityData => "quarry", RoadData => "road", _ => "?" };
    }

    /// <summary>Cells may cut the map up as they like: nobody must see that.</summary>
    [Test]
    public void TheIndexFindsWhatALookAtEverythingFinds()
    {
        var (colliders, dice) = (new Colliders(), new Dice(5));
        List<SandboxDataChildEntity> things = [];
        for (var i = 0; i < 600; i++) things.Add(Add(new(dice.Range(90f, 870f), 0, dice.Range(140f, 920f)), i));
        // FindAll returns a new list, which allows things to be changed inside the loop. Removing
        // 200 of the 600 tests that the index forgets as reliably as it finds.
        foreach (var thing in things.FindAll(thing => thing.ID % 3 == 0))
        {
            colliders.RemoveCollider(thing);
            things.Remove(thing);
        }

        for (var i = 0; i < 300; i++)
        {
            var position = new Vector3(dice.Range(90f, 870f), 0, dice.Range(140f, 920f));
            // Spheres and boxes take turns, since the index must serve both shapes.
            ICollider probe = i % 2 == 0
                ? new Sphere(dice.Range(1f, 60f)) { Position = position }
                : new Box { Position = position, HalfSize = new(dice.Range(1f, 60f), 1, dice.Range(1f, 60f)) };
            var mask = (ColliderDataLayer)dice.Range(1, 8);
            // The reference answer: the layer test and the shape test applied to each thing,
            // without any cells.
            var expected = things.FindAll(thing => (thing.ColliderGetLayer() & mask) != 0 && probe.CollidesWith(thing.Collider));

            Assert.That(colliders.GetCollidedObjects(probe, mask, null), Is.EquivalentTo(expected));
            Assert.That(colliders.GetCollidedObjectsAll(probe, mask, null), Is.EquivalentTo(expected));
            Assert.That((colliders.Collides(probe, mask, null), colliders.CollidesAll(probe, mask, null)),
                Is.EqualTo((expected.Count > 0, expected.Count > 0)));
        }
        // Proves that the root was split; in an undivided tree the comparisons above would say
        // nothing about cells.
        Assert.That(colliders.Tree.Root.Branches, Has.Length.EqualTo(4));

        SandboxDataChildEntity Add(Vector3 position, int id)
        {
            var sphere = new Sphere(dice.Range(1f, 20f)) { Position = position };
            // The shift comes after the remainder, so the layers are 1, 2 and 4. Ids divisible by
            // three carry layer 1, and those are the ones removed above, so a mask of 1 expects no
            // hits.
            var entity = new ColliderReferenceData(new AreaEntity { Collider = sphere }, (ColliderDataLayer)(1 << id % 3)) { ID = id };
            colliders.AddCollider(entity, entity.ColliderGetLayer());
            return entity;
        }
    }

    [Test]
    public void WhatCantBeFiledIsReported()
    {
        var (colliders, mask) = (new Colliders(), ColliderDataLayer.Ground);
        var inside = new AreaEntity { Collider = new Sphere(5) { Position = new(100, 0, 200) } };
        // Only this call files something. The next three offer the same entity again, one without
        // a collider, and one whose sphere lies at the origin.
        colliders.AddCollider(inside, mask);
        colliders.AddCollider(inside, mask);
        colliders.AddCollider(new AreaEntity(), mask);
        colliders.AddCollider(new AreaEntity { Collider = new Sphere(5) }, mask);
        Assert.That(colliders.Collides(new Sphere(5), mask, null), Is.False);
        // Collides doesn't count the very collider it is asked about, whereas GetCollidedObjects
        // below does return its owner.
        Assert.That(colliders.Collides(inside.Collider, mask, null), Is.False);
        colliders.RemoveCollider(new AreaEntity());

        // The entity is listed once, so the second attempt to add it left no duplicate.
        Assert.That(colliders.GetCollidedObjects(inside.Collider, mask, null), Is.EqualTo(new[] { inside }));
        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(4).And.Some.Contains("already in the tree").And.Some.Contains("outside root"));
    }
}
