/*
 * Checks how objects are copied, from a live one or from a template, and what templates may and
 * may not do. BuildRow makes two cards that point at each other, so a copy shows which references
 * move to its own parts, which are shared and which are dropped. The later tests follow a template
 * from building or registering through Copy to waking, and read the faults that the check finds in
 * one.
 */
using Engine.Pictures;
using Engine.Scenes;

namespace Engine.Tests.Scenes;

public class CopyTests : EngineTest
{
    private static SceneObject BuildRow()
    {
        var row = new SceneObject("row");
        var label = new SceneObject("label", row);
        var (first, second) = (row.Add<Card>(), label.Add<Card>());
        (first.Neighbour, second.Neighbour, first.Badge) = (second, first, label);
        first.Parts = [second, null, first];
        first.Style = new Look { Icon = new Sprite("milk"), Tint = Color.Black, Curve = AnimationCurve.Linear(0, 0, 1, 2), Anchor = label };
        first.Corner = (first.Style.Icon, label);
        (first.Speed, first.Title, first.Clamped, first.Stars) = (7, "Milk", 20, 3);
        (first.Model, first.Models) = (new Model(), [new Model()]);

        // Bindings made with Bind go over to a copy, with their captured variables pointed at the
        // copy's parts. The handler added with Add doesn't, which is why the copy's title stays
        // "Milk".
        first.Pressed.Bind(second.Tap);
        var times = 4;
        first.Pressed.Bind(() => second.Tap(times)).Enabled = false;
        first.Counted.Bind(count => first.Tap(count));
        first.Pressed.Add(() => first.Title = "pressed");
        return row;
    }

    [TestCase(true)]
    [TestCase(false)]
    public void ACopyPointsIntoItselfAndStartsAnew(bool fromTemplate)
    {
        var row = fromTemplate ? Templates.Build(BuildRow) : BuildRow();
        // Leaves a count in the old card that the copy must not take over.
        row.Get<Card>()!.Tap();

        var copy = row.Copy();

        var (old, card) = (row.Get<Card>()!, copy.Get<Card>()!);
        var label = copy.Children.Single();
        // Clamped was set to 20 and cut to 9 by its setter. Stars was 3, but it is marked
        // NotAuthored, so the copy has its initial 1.
        Assert.That((card.Speed, card.Title, card.Clamped, card.Stars), Is.EqualTo((7f, "Milk", 9, 1)));
        Assert.That((card.Neighbour, card.Badge, label.Get<Card>()!.Neighbour), Is.EqualTo((label.Get<Card>(), label, card)));
        Assert.That(card.Parts, Is.EqualTo(new Component?[] { label.Get<Card>(), null, card }));
        // The sprite is shared with the old card, while the anchor is the copy's own label.
        Assert.That((card.Style.Icon, card.Style.Tint, card.Style.Anchor), Is.EqualTo((old.Style.Icon, Color.Black, label)));
        Assert.That(card.Style.Curve, Is.Not.SameAs(old.Style.Curve));
        // The curve is another object with the same shape: it rises from 0 to 2, so it is 1
        // halfway.
        Assert.That(card.Style.Curve.Evaluate(0.5f), Is.EqualTo(1));
        Assert.That(card.Corner, Is.EqualTo((old.Style.Icon, label)));
        Assert.That((card.Taps, card.Models.Count, card.Model), Is.EqualTo((0, 0, "set by enabling")));

        card.Pressed.Raise();
        card.Counted.Raise(5);
        // Only the first binding of Pressed is enabled, so the label has one tap; the 5 arrive
        // through Counted.
        Assert.That((label.Get<Card>()!.Taps, card.Taps, card.Title), Is.EqualTo((1, 5, "Milk")));
        card.Pressed.Bound[1].Enabled = true;
        card.Pressed.Raise();
        // One tap from before, one from the first binding and 4 from the second, now enabled, make
        // 6. The old label still has 0, so no binding reaches back.
        Assert.That((label.Get<Card>()!.Taps, row.Children[0].Get<Card>()!.Taps), Is.EqualTo((6, 0)));
    }

    [Test]
    public void ActivatingACopyWakesItInsideTheCall()
    {
        var template = Templates.Build(() =>
        {
            var root = new SceneObject("note");
            root.Add<Clearing>();
            // Makes each copy start inactive, so that a test can fill it before OnEnabled runs.
            root.SetActive(false);
            return root;
        });
        var parent = new SceneObject("list") { Position = new(3, 0, 0) };

        var note = template.Copy(parent).Get<Clearing>()!;
        note.Text = "set before it was shown";
        note.Object.SetActive(true);
        // Read before any frame: SetActive itself has run OnEnabled, which empties the text. A
        // later second call would wipe what is written next.
        Assert.That(note.Text, Is.Empty);
        note.Text = "written afterwards";
        Host.Frame();

        Assert.That(note.Text, Is.EqualTo("written afterwards"));
        Assert.That(note.Object.Position == parent.Position);
        Assert.That(template.ActiveInHierarchy, Is.False);
    }

    [Test]
    public void NothingInATemplateLives()
    {
        // Drops what other tests have left in the shared record.
        Witness.Take();
        Templates.Register("lamp", static () =>
        {
            var lamp = new SceneObject("lamp");
            lamp.Add<Witness>();
            new SceneObject("bulb", lamp).Add<Witness>();
            return lamp;
        });

        var template = Templates.Load("lamp")!;
        Host.Frame();
        Assert.That(Witness.Take(), Is.Empty);
        Assert.That(Stage.FindAll<Witness>(evenInactive: true), Is.Empty);

        template.Copy(new Vector3(1, 2, 3), Quaternion.Identity);
        // All parts are created before the first is enabled, so a part can rely on the others when
        // it wakes.
        Assert.That(Witness.Take(), Is.EqualTo("lamp created, bulb created, lamp enabled, bulb enabled"));
        // The bulb has no offset from the lamp, so it stands where the copy was put.
        Assert.That(Stage.Find("bulb")!.Position == new Vector3(1, 2, 3));
        Assert.That(Templates.Load("no such"), Is.Null);
    }

    [Test]
    public void TheCheckNamesWhatATemplateForgot()
    {
        Templates.Register("half done", static () =>
        {
            var root = new SceneObject("root");
            new SceneObject("inner", root).Add(new Forgetful { Hidden = 3, Extras = { new SceneObject("extra", root) } });
            return root;
        });

        // Other tests may have registered templates too, so only the faults of this one are kept.
        var faults = Templates.FindFaults().Where(fault => fault.StartsWith("half done", StringComparison.Ordinal));

        Assert.That(faults, Is.EqualTo(new[]
        {
            "half done: root/inner Forgetful.Needed is not set",
            "half done: root/inner Forgetful.Hidden is 3, but 0 in a copy: mark what keeps it [Authored]",
            "half done: root/inner Forgetful.Extras is filled, but empty in a copy: mark it [Authored]",
        }));
    }

    private sealed class Clearing : Component
    {
        public string Text = "";

        protected override void OnEnabled() => Text = "";
    }

    /// <summary>
    /// Has one member for each fault the check knows here, and Spare, which is Optional and so may
    /// stay empty without one.
    /// </summary>
    private sealed class Forgetful : Component
    {
        private int _hidden;

        public SceneObject Needed = null!;
        [Optional] public SceneObject? Spare = null;
        public int Hidden { get => _hidden; set => _hidden = value; }
        public List<SceneObject> Extras { get; } = [];
    }
}
