/*
 * Pins down which moments a component hears, in what order and in which frame, as objects are
 * switched, destroyed, or loaded and unloaded with their scene. Witness components write their
 * moments to one shared log, and Witness.Take returns it as a single string and empties it, so an
 * assertion covers what happened since the previous Take. Time moves just when a test calls
 * Host.Frame, which is what delivers start and OnFrame, while created, enabled, disabled and
 * destroyed arrive inside the call that causes them. Two small components at the end stand for a
 * failing and a healthy neighbour.
 */
using Engine.Scenes;

namespace Engine.Tests.Scenes;

public class LifecycleTests : EngineTest
{
    /// <summary>
    /// The log is static and outlives a test, so leftovers of one test would otherwise lead the
    /// string expected by the next.
    /// </summary>
    [SetUp]
    public void Forget() => Witness.Take();

    [Test]
    public void EverythingIsCreatedBeforeAnythingIsEnabledOrStarts()
    {
        // Two builders take three frames: progress reads 1/3 after the first, and the scene is
        // loaded after the third.
        Stage.Register("yard",
            () => new SceneObject("crane", new SceneObject("dock")).Add<Witness>(),
            () =>
            {
                var shed = new SceneObject("shed");
                shed.Add<Witness>();
                new SceneObject("door", shed).Add<Witness>();
                var cellar = new SceneObject("cellar", shed);
                cellar.Add<Witness>();
                // Switched off before the load finishes, the cellar hears nothing at all, not even
                // created, until its first activation.
                cellar.SetActive(false);
            });

        var load = Stage.Load("yard");
        // Asking again while the load is under way hands back the running operation and doesn't
        // start a second one.
        Assert.That(Stage.Load("yard"), Is.SameAs(load));
        Host.Frame();
        Assert.That(load.Progress, Is.EqualTo(1 / 3f));
        Host.Frame(2);

        Assert.That(load.IsDone && Stage.IsLoaded("yard"));
        Assert.That(Witness.Take(),
            Is.EqualTo("crane created, shed created, door created, crane enabled, shed enabled, door enabled, crane start, shed start, door start"));

        // The door is child 0 and the cellar child 1. No frame follows, so start is missing from
        // the expected text.
        Stage.Find("shed")!.Children[1].SetActive(true);
        Assert.That(Witness.Take(), Is.EqualTo("cellar created, cellar enabled"));
    }

    [Test]
    public void WhoDestroysItselfWhenCreatedHearsNothingMore()
    {
        var thing = new SceneObject("second");
        var witness = new Witness();
        // Destroying itself inside created cuts off enabled and start, and as it was never
        // enabled, no disabled comes before destroyed.
        witness.Doing = moment => { if (moment == "created") witness.Destroy(); };
        thing.Add(witness);
        Host.Frame();

        Assert.That(Witness.Take(), Is.EqualTo("second created, second destroyed"));
        Assert.That(witness.IsAlive(), Is.False);
        Assert.That(thing.Get<Witness>(), Is.Null);
    }

    [Test]
    public void WhatOthersSwitchOffMeanwhileWaitsForItsFirstActivation()
    {
        var home = new SceneObject("home");
        home.SetActive(false);
        var room = new SceneObject("room", home);
        // Runs while home is being activated, before the walk gets to the room, which must then be
        // passed over without a created.
        home.Add(new Witness { Doing = moment => { if (moment == "created") room.SetActive(false); } });
        room.Add<Witness>();

        home.SetActive(true);
        Host.Frame();
        Assert.That(Witness.Take(), Is.EqualTo("home created, home enabled, home start"));

        // On and off again within one frame brings created and enabled but uses up no start; that
        // comes in the first frame that finds it enabled.
        room.SetActive(true);
        room.SetActive(false);
        Host.Frame();
        Assert.That(Witness.Take(), Is.EqualTo("room created, room enabled, room disabled"));

        room.SetActive(true);
        Host.Frame();
        Assert.That(Witness.Take(), Is.EqualTo("room enabled, room start"));
    }

    [Test]
    public void AComponentFollowsItsOwnFlag()
    {
        var lamp = new SceneObject("lamp").Add<Witness>();
        lamp.Enabled = false;
        lamp.Enabled = true;
        Assert.That(Witness.Take(), Is.EqualTo("lamp created, lamp enabled, lamp disabled, lamp enabled"));

        var dark = new SceneObject("dark");
        dark.SetActive(false);
        // The object's activation creates even a component whose own flag is off; just enabled is
        // held back.
        dark.Add(new Witness { Enabled = false });
        dark.SetActive(true);
        Assert.That(Witness.Take(), Is.EqualTo("dark created"));
    }

    [Test]
    public void WhatIsDestroyedKeepsItsLastValues()
    {
        var thing = new SceneObject("lorry") { Tag = "vehicle", Layer = 3, LocalPosition = Vector3.One };
        // From here on the setters are ignored while the getters keep answering with the last
        // values.
        thing.Destroy();

        (thing.Name, thing.Tag, thing.Layer, thing.LocalPosition) = ("wreck", "", 0, Vector3.Zero);

        Assert.That((thing.Name, thing.Tag, thing.Layer, thing.LocalPosition), Is.EqualTo(("lorry", "vehicle", 3, Vector3.One)));
    }

    [Test]
    public void DestroyedThingsAreGoneAtOnce()
    {
        var panel = new SceneObject("panel");
        for (var i = 0; i < 3; i++) new SceneObject($"old {i}", panel).Add<Witness>();
        var remembered = panel.Children[0];
        IMortal behindAnInterface = remembered.Components[0];
        // Drops the entries from building the panel, so the text checked below begins with the
        // destruction.
        Witness.Take();

        // Each Destroy takes a child out of the list being walked, yet the loop must still get to
        // all three.
        foreach (var child in panel.Children) child.Destroy();
        _ = new SceneObject("new", panel);

        Assert.That(panel.Children.Select(child => child.Name), Is.EqualTo(new[] { "new" }));
        Assert.That(remembered.IsAlive() || behindAnInterface.IsAlive(), Is.False);
        Assert.That(remembered.Name, Is.EqualTo("old 0"));
        Assert.That(Witness.Take(), Does.StartWith("old 0 disabled, old 0 destroyed, old 1 disabled"));

        // Calls on a destroyed object do nothing and don't throw, and a child made under it is
        // dead from the start.
        remembered.SetActive(false);
        remembered.SetParent(panel);
        remembered.LocalPosition = Vector3.One;
        Assert.That(new SceneObject("late", remembered).IsAlive(), Is.False);
        Assert.That(panel.Children, Has.Count.EqualTo(1));
        Assert.That(remembered.LocalPosition, Is.EqualTo(Vector3.Zero));
    }

    [Test]
    public void AFailingMomentStopsNobodyElse()
    {
        var loud = new SceneObject("loud").Add<FailingStep>();
        var quiet = new SceneObject("quiet").Add<CountingStep>();
        Host.Frame();

        Assert.That(quiet.Count, Is.EqualTo(1));
        // Single also proves that the failure was logged once and nothing else was.
        var line = Host.TakeLines().Single();
        Assert.That(line.Text, Is.EqualTo("FormatException: no such gear"));
        Assert.That(line.StackTrace, Does.Contain(nameof(FailingStep)));
        Assert.That(line.Context, Is.SameAs(loud));
    }

    [Test]
    public void ScenesGoWithAllButWhatSurvives()
    {
        Stage.Register("map", () => new SceneObject("road"), () => new SceneObject("radio").Add<Witness>());
        Stage.Load("map");
        Host.Frame(3);
        Assert.That(Stage.SetActive("map"));
        // New objects join the active scene, so "late" belongs to the map and goes with it.
        var late = new SceneObject("late");
        Stage.Find("radio")!.Survive();

        Assert.That(Stage.Unload("map"));

        Assert.That(late.IsAlive() || Stage.Find("road").IsAlive(), Is.False);
        Assert.That(Stage.FindFirst<Witness>(), Is.Not.Null);
        Assert.That(new SceneObject("next").Scene, Is.SameAs(Stage.Active));
        // Neither disabled nor destroyed appears: the surviving radio notices nothing of the
        // unload.
        Assert.That(Witness.Take(), Is.EqualTo("radio created, radio enabled, radio start"));
    }

    private sealed class FailingStep : Component
    {
        protected override void OnFrame() => throw new FormatException("no such gear");
    }

    private sealed class CountingStep : Component
    {
        public int Count { get; private set; }

        protected override void OnFrame() => Count++;
    }
}
