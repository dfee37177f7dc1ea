/*
 * Covers the helpers that build and arrange scene objects: list rows made from a template, anchors
 * and pivots chosen by preset, sprite emission and moves to another parent. Each test builds its
 * own small tree inside the TestHost opened in SetUp, calls the helper and reads the state back
 * from the objects. The row tests pass the same list to repeated calls, because that list is how
 * the helper knows which rows exist.
 */
using Engine.Drawing;
using Engine.Interface;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;

namespace QELLib.Tests.Helpers;

public class SceneHelpersTests
{
    private sealed class Row : Component;

    private TestHost _host = null!;

    [SetUp] public void Open() => _host = new TestHost();
    [TearDown] public void Close() => _host.Dispose();

    [Test]
    public void ALiveRowIsTheFirstAndTheTemplateOfTheOthers()
    {
        var list = new SceneObject("list");
        var template = new SceneObject("row", list).Add<Row>();
        var rows = new List<Row>();
        var changed = false;

        // The template already lives in the list, so index 0 returns the template itself and only
        // indexes 1 and 2 make copies. That is why the parent ends with three children and not
        // four.
        for (var i = 0; i < 3; i++) SceneObjectHelper.CreateOrGetObject(rows, template, i, ref changed);

        Assert.That((rows[0], rows.Distinct().Count(), changed, list.Children.Count), Is.EqualTo((template, 3, true, 3)));
        // The flag is still true from the loop. Asking for an existing row sets it back to false,
        // and the tuple reads it after the call.
        Assert.That((SceneObjectHelper.CreateOrGetObject(rows, template, 1, ref changed), changed), Is.EqualTo((rows[1], false)));
        rows[2].Object.SetActive(false);
        // Rows whose object is inactive are left out, so only the first two come back.
        Assert.That(SceneObjectHelper.GetExisting(rows, template), Is.EqualTo(rows[..2]));
    }

    [Test]
    public void BelowAnotherParentEachRowIsACopy()
    {
        var template = new SceneObject("row").Add<Row>();
        var list = new SceneObject("list");
        var rows = new List<Row>();

        // With a parent of its own given, the template is not used as a row: index 0 is a copy,
        // and a second call returns that same copy.
        var first = SceneObjectHelper.CreateOrGetObject(rows, template, list, 0);

        Assert.That((first.Object.Parent, first == template, SceneObjectHelper.CreateOrGetObject(rows, template, list, 0)), Is.EqualTo((list, false, first)));
    }

    /// <summary>
    /// The four numbers are the expected minimum and maximum anchors. For a value without a preset,
    /// such as 99, the anchors set beforehand remain, yet the position is still applied.
    /// </summary>
    [TestCase(AnchorPresets.TopLeft, 0, 1, 0, 1)]
    [TestCase(AnchorPresets.MiddleRight, 1, 0.5f, 1, 0.5f)]
    [TestCase(AnchorPresets.BottomCenter, 0.5f, 0, 0.5f, 0)]
    [TestCase(AnchorPresets.BottomStretch, 0.2f, 0.3f, 0.4f, 0.6f)]
    [TestCase(AnchorPresets.VertStretchRight, 1, 0, 1, 1)]
    [TestCase(AnchorPresets.HorStretchMiddle, 0, 0.5f, 1, 0.5f)]
    [TestCase(AnchorPresets.StretchAll, 0, 0, 1, 1)]
    [TestCase((AnchorPresets)99, 0.2f, 0.3f, 0.4f, 0.6f)]
    public void AnchorsAreSetByName(AnchorPresets preset, float minX, float minY, float maxX, float maxY)
    {
        var rect = new SceneObject("rect").Add<UiRect>();
        (rect.AnchorMin, rect.AnchorMax) = (new(0.2f, 0.3f), new(0.4f, 0.6f));

        rect.SetAnchor(preset, 5, -7);

        Assert.That((rect.AnchoredPosition, rect.AnchorMin, rect.AnchorMax),
            Is.EqualTo((new Vector2(5, -7), new Vector2(minX, minY), new Vector2(maxX, maxY))));
    }

    [Test]
    public void ParticlesShowTheGivenPicture()
    {
        var particles = new SceneObject("sparks").Add<ParticleSystem>();
        particles.SetEmission(false, 50);
        particles.SetSpeed(2);
        // Without a sprite nothing is emitted, so only the three coins are counted below.
        particles.EmitSprites(null, 5);
        particles.EmitSprites(new Sprite("coin"), 3);
        _host.LongFrame(0.1f);

        Assert.That((particles.Particles.Length, particles.GetEmissionRate(), particles.Particles[0].Sprite?.Name), Is.EqualTo((3, 50f, "coin")));
        // Age runs with the speed: 0.1 seconds at speed 2 gives 0.2.
        Assert.That(particles.Particles[0].Age, Is.EqualTo(0.2f).Within(0.001));
    }

    [Test]
    public void PivotsAreSetByName()
    {
        var rect = new SceneObject("rect").Add<UiRect>();
        rect.SetPivot(PivotPresets.MiddleLeft);
        // An undefined preset changes nothing, so the pivot of the line before is what gets
        // checked.
        rect.SetPivot((PivotPresets)9);

        Assert.That(rect.Pivot, Is.EqualTo(new Vector2(0, 0.5f)));
    }

    [Test]
    public void ObjectsKeepTheirLocalPlaceBelowAnotherParent()
    {
        var parent = new SceneObject("parent") { LocalPosition = new(10, 0, 0), LocalScale = new(2, 2, 2) };
        var child = new SceneObject("child") { LocalPosition = new(1, 2, 3) };

        child.Reparent(parent);

        // The local position survives the move, so the world position follows from the parent: 10
        // + 2 * 1 = 12, 2 * 2 = 4 and 2 * 3 = 6.
        Assert.That((child.LocalPosition, child.Position), Is.EqualTo((new Vector3(1, 2, 3), new Vector3(12, 4, 6))));
        child.Reset();
        // Reset clears the local offset, which leaves the child exactly at its parent's position.
        Assert.That(child.Position, Is.EqualTo(new Vector3(10, 0, 0)));
        parent.ClearAllChildren();
        Assert.That((child.IsAlive(), parent.Children.Count), Is.EqualTo((false, 0)));
    }
}
