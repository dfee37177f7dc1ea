/*
 * Checks how positions, rotations and scales pass through a tree of objects, and how objects and
 * components are looked up in it. World values are read straight after a local change or a new
 * parent, without a frame in between, so they may not depend on a later update. The lookups differ
 * in how they treat inactive objects, and the last test sets them side by side on one small town.
 */
using Engine.Scenes;

namespace Engine.Tests.Scenes;

public class PlaceTests : EngineTest
{
    [Test]
    public void ReadingRightAfterAMoveSeesIt()
    {
        var rig = new SceneObject("rig");
        var arm = new SceneObject("arm", rig) { LocalPosition = new(0, 0, 10) };
        var hand = new SceneObject("hand", arm) { LocalPosition = new(1, 0, 0) };
        Assert.That(hand.Position == new Vector3(1, 0, 10));

        rig.Rotation = Quaternion.Euler(0, 90, 0);
        // A quarter turn about up takes (x, 0, z) to (z, 0, -x), so (1, 0, 10) becomes (10, 0,
        // -1).
        Assert.That(hand.Position == new Vector3(10, 0, -1));

        rig.Position = new(0, 5, 0);
        rig.LocalScale = new(2, 2, 2);
        // Scale applies before the move: (10, 0, -1) doubled and lifted by 5. ToLocal undoes all
        // three steps.
        Assert.That(hand.Position == new Vector3(20, 5, -2));
        Assert.That(rig.ToLocal(hand.Position) == new Vector3(1, 0, 10));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void ANewParentKeepsTheWorldOrTheLocalPlace(bool keepWorld)
    {
        var truck = new SceneObject("truck") { Position = new(5, 0, 0), Rotation = Quaternion.Euler(0, 180, 0), LocalScale = new(2, 2, 2) };
        var crate = new SceneObject("crate") { Position = new(1, 2, 3), LocalScale = new(3, 3, 3) };

        crate.SetParent(truck, keepWorld);

        Assert.That((keepWorld ? crate.Position : crate.LocalPosition) == new Vector3(1, 2, 3));
        Assert.That((keepWorld ? crate.Scale : crate.LocalScale) == new Vector3(3, 3, 3));
        Assert.That((keepWorld ? crate.Rotation : crate.LocalRotation) == Quaternion.Identity);
        // The crate already hangs below the truck, so this would close a ring.
        Assert.That(() => truck.SetParent(crate), Throws.ArgumentException);
    }

    [Test]
    public void WhatIsSqueezedToNothingStillTakesChildren()
    {
        var dialog = new SceneObject("dialog") { LocalScale = Vector3.Zero, Position = new(4, 0, 0) };
        var row = new SceneObject("row", dialog);
        // Converting a world position into a parent of scale zero would divide by zero; the result
        // has to stay finite, whatever its value.
        row.Position = new(6, 0, 0);
        Assert.That(float.IsFinite(row.LocalPosition.X) && float.IsFinite(row.Position.X));
    }

    [Test]
    public void ThingsAreFoundByNameTagAndType()
    {
        var town = new SceneObject("town");
        var street = new SceneObject("street", town);
        var house = new SceneObject("house 12", street) { Tag = "home" };
        house.Add<Witness>();
        house.SetActive(false);
        var hall = new SceneObject("hall", town);
        hall.Add<Witness>();

        Assert.That(town.Find("street/house 12"), Is.SameAs(house));
        // Find wants whole names along the path, whereas FindBelow can match a part of a name at
        // any depth.
        Assert.That(town.Find("street/house"), Is.Null);
        Assert.That(town.FindBelow("house", containing: true), Is.SameAs(house));
        // The inactive house is hidden from Stage.Find and FindFirst, but FindTagged still returns
        // it.
        Assert.That(Stage.Find("house 12"), Is.Null);
        Assert.That(Stage.FindTagged("home"), Is.EqualTo(new[] { house }));
        Assert.That(Stage.FindFirst<IMortal>(), Is.SameAs(hall.Components[0]));
        Assert.That(town.GetBelow<Witness>(evenInactive: true).Select(found => found.Object), Is.EqualTo(new[] { house, hall }));
        Assert.That(new SceneObject("cellar", hall).GetAbove<Component>()!.Object, Is.SameAs(hall));
    }
}
