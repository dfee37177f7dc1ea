/*
 * Checks how presses, drags, touches, the wheel and typing become events for scene objects.
 * SetBoard puts a camera and a ground in place before each test; the test adds things with
 * listening components, the ears, moves the pointer through Host or Pointer, and compares what was
 * written into _seen with the expected order. The ears of a test share that one list, which makes
 * the order between objects visible. Take empties it, so an assertion covers what came since the
 * last Take.
 */
using Engine.Cameras;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Typing;

namespace Engine.Tests.Pointing;

/// <summary>A board seen from the front, with things on it that are a unit wide; a unit is 100 pixels.</summary>
public class PointerTests : EngineTest
{
    private readonly List<string> _seen = [];
    private SceneObject _ground = null!;

    [SetUp]
    public void SetBoard()
    {
        _seen.Clear();
        Engine.Running.Screen.Size = new(1000, 1000);
        var eye = new SceneObject("eye") { Position = new(0, 0, -10) };
        // Ten units away, half the view is 10 * 0.5 = 5 units high and fills 500 of the 1000
        // pixels. So a unit at z = 0 is 100 pixels, and the place (0, 0) is the pixel (500, 500).
        eye.Add(new Camera { FieldOfView = 2 * MathF.Atan(0.5f) * Maths.Degrees });
        eye.Add<WorldHitReceiver>();
        // Half a unit behind the board, so that it is the nearest hit only where nothing else
        // lies. It has no handler until a test adds one.
        _ground = Add("ground", new(0, 0, 0.5f), null, new(9, 9, 0));
    }

    [Test]
    public void APressAndReleaseWithinAFrameIsAClick()
    {
        Add("key", default).Add(new ClickEar { Seen = _seen });
        Host.Click(new Vector2(500, 500));
        Assert.That(Take(), Is.EqualTo("key enter, key down, key up, key click"));
        Assert.That((Pointer.IsPressed(PointerButton.Primary), Pointer.IsReleased(PointerButton.Primary), Pointer.IsHeld(PointerButton.Primary)),
            Is.EqualTo((true, true, false)));

        Host.Press(new Vector2(500, 500));
        // 200 pixels are 2 units, and the key ends half a unit from its middle.
        Host.MoveTo(new(700, 500));
        Host.Release();
        Assert.That(Take(), Is.EqualTo("key down, key exit, key up"), "the release has to hit it too");
    }

    [Test]
    public void AnEventGoesToEveryHandlerOfTheNearestObjectThatHasOne()
    {
        var key = Add("key", default);
        key.Add(new ClickEar { Seen = _seen });
        key.Add(new ClickEar { Seen = _seen, Name = "tip" });
        key.Add(new ClickEar { Seen = _seen, Name = "off", Enabled = false });
        // The icon has no handler, so what hits it climbs to its parent. There both enabled ears
        // get an event before the next one is sent.
        _ = Add("icon", default, key);
        Host.Click(new Vector2(500, 500));
        Assert.That(Take(), Is.EqualTo("key enter, tip enter, key down, tip down, key up, tip up, key click, tip click"));
    }

    [Test]
    public void ADragTakesThePressAwayFromWhatLiesBelowIt()
    {
        var list = Add("list", new(0, 0, 0.1f), null, new(4, 4, 0));
        list.Add(new DragEar { Seen = _seen });
        Add("key", default, list).Add(new ClickEar { Seen = _seen });

        Host.Press(new Vector2(500, 500));
        // Five pixels don't begin a drag yet: the list is only made ready, and the key stays
        // pressed.
        Host.MoveTo(new(505, 500));
        Assert.That(Take(), Is.EqualTo("key enter, key down, list ready"));
        // Twenty pixels do. The key is let go with an exit and an up but no click, and is entered
        // again only after the drag has ended, though the pointer is back over it earlier.
        Host.MoveTo(new(520, 500));
        Host.MoveTo(new(500, 500));
        Host.Release();
        Host.Frame();
        Assert.That(Take(), Is.EqualTo("list begin, key exit, key up, list drag, list drag, list end, key enter"));
    }

    [Test]
    public void ACardHandsItsRunningDragToItsList()
    {
        var list = Add("list", new(0, 0, 0.1f), null, new(4, 4, 0));
        var ear = new DragEar { Seen = _seen };
        list.Add(ear);
        var card = Add("card", default, list);
        card.Add(new DragEar
        {
            Seen = _seen,
            Doing = e =>
            {
                // Doing runs on each event of the card, so this lets pass what comes before pixel
                // 530 and what comes after the handover. In three steps of 20 pixels the drag
                // changes hands at 540, and the list gets the drag at 560 and the end.
                if (e.DragTarget != card || e.Position.Y < 530) return;
                e.DragTarget = list;
                // The list's begin has to be sent by hand: it is expected just once, so setting
                // DragTarget sends none. The card gets no end.
                Pointer.Send<IDragBegin>(list, e, static (handler, e) => handler.OnDragBegin(e));
            },
        });

        Host.Drag(new Vector2(500, 500), new(500, 560), steps: 3);
        Assert.That(Take(), Is.EqualTo("card ready, card begin, card drag, card drag, list begin, list drag, list end"));
    }

    [Test]
    public void AnEmptyHandlerKeepsADragFromTheGround()
    {
        _ground.Add(new DragEar { Seen = _seen });
        _ground.Add(new ClickEar { Seen = _seen });
        // The road lies nearer than the ground and isn't its child, and its handler writes
        // nothing. It reaches to pixel 550, so the drag to 540 stays on it.
        Add("road", default).Add<Swallowing>();

        Host.Drag(new Vector2(500, 500), new(540, 500));
        Assert.That(Take(), Is.Empty);

        // Here one object holds both the press and the drag, so its up waits for the release
        // instead of coming when the drag begins.
        Host.Drag(new Vector2(700, 700), new(720, 700), steps: 1);
        Assert.That(Take(), Is.EqualTo("ground enter, ground down, ground ready, ground begin, ground drag, ground up, ground end"));
        // The ground is 10.5 units from the eye, so a pixel covers 1.05 times as much as on the
        // board: 220 / 100 * 1.05 = 2.31 and 200 / 100 * 1.05 = 2.1. The ear is component 1
        // because Add has put the collider first.
        Assert.That(((DragEar)_ground.Components[1]).Last!.Hit.Point == new Vector3(2.31f, 2.1f, 0.5f), $"{((DragEar)_ground.Components[1]).Last!.Hit.Point}");
    }

    [Test]
    public void APressSelectsBeforeItIsHeardAndAnywhereElseEndsIt()
    {
        var field = Add("field", new(-2, 0, 0));
        field.Add(new TextEar { Seen = _seen });
        Add("key", default).Add(new ClickEar { Seen = _seen });

        Host.Click(field);
        Host.Type("Hé");
        Host.Type(KeyboardKey.Backspace);
        // The field is selected already, so this click brings no second "selected".
        Host.Click(field);
        Assert.That(Take(), Is.EqualTo("field selected, Hé, Backspace"));

        Host.Click(new Vector2(500, 500));
        Assert.That(Take(), Is.EqualTo("key enter, field deselected, key down, key up, key click"));
        Host.Type("x");
        // The key has become the selection though it listens to neither selection nor text, so the
        // typed letter is heard by nobody.
        Assert.That((Take(), Selection.Current!.Name), Is.EqualTo(("", "key")));

        Selection.Set(field);
        field.SetActive(false);
        Assert.That((Take(), Selection.Current), Is.EqualTo(("field selected, field deselected", (SceneObject?)null)));

        Host.Click(new Vector2(500, 500));
        // Only the bare ground is hit here. It has no handler, so the press leaves nothing
        // selected.
        Host.Click(new Vector2(800, 800));
        Assert.That(Selection.Current, Is.Null);
    }

    [Test]
    public void AFingerThatSlidesOnEntersWhatItReaches()
    {
        Add("first", new(-1, 0, 0)).Add(new ClickEar { Seen = _seen });
        Add("second", new(1, 0, 0)).Add(new ClickEar { Seen = _seen });
        Pointer.TouchDown(0, new(400, 500));
        Host.Frame();
        Assert.That(Pointer.Touches.Single(), Is.EqualTo(new Touch(0, new(400, 500), Vector2.Zero)));
        Pointer.TouchMoved(0, new(600, 500));
        Host.Frame();
        Assert.That(Pointer.Touches.Single().Delta == new Vector2(200, 0));
        Pointer.TouchUp(0, new(600, 500));
        Host.Frame();
        // Enter and exit follow the finger, but the up goes to the object that was pressed. Press
        // and release hit different objects, so neither is clicked.
        Assert.That(Take(), Is.EqualTo("first enter, first down, first exit, second enter, first up, second exit"));
        Assert.That(Pointer.Touches, Is.Empty);
    }

    [Test]
    public void TheFirstFingerCountsAsTheFirstButton()
    {
        Add("key", default).Add(new ClickEar { Seen = _seen });
        Pointer.TouchDown(0, new(500, 500));
        Host.Frame();
        Assert.That((Pointer.IsPressed(PointerButton.Primary), Pointer.IsHeld(PointerButton.Primary), Pointer.Position),
            Is.EqualTo((true, true, new Vector2(500, 500))));

        Pointer.TouchLost(0, new(500, 500));
        Host.Frame();
        Assert.That((Pointer.IsHeld(PointerButton.Primary), Take()), Is.EqualTo((false, "key enter, key down, key exit, key up")),
            "the system has taken it, and it clicks nothing");
    }

    /// <summary>
    /// Either a short time or a short way is enough to keep the wheel with the object that had it;
    /// it is lost when both are large.
    /// </summary>
    [TestCase(0.3f, 40, 2, Description = "at once")]
    [TestCase(5, 0, 2, Description = "at the same place")]
    [TestCase(5, 40, 1, Description = "later and elsewhere")]
    public void AListKeepsTheWheelWhenItsCardsHaveMovedAway(float seconds, float way, int turns)
    {
        SceneObject card = new("card"), gap = new("gap");
        card.Add(new WheelEar { Seen = _seen });
        Pointer.Receivers.Add(new Board(card, true, 0));
        Host.Wheel(new Vector2(500, 500), 1);
        // A board is hit wherever the pointer is, and the higher order puts the gap before the
        // card. The gap has neither handler nor parent, so a second turn is heard only if the
        // wheel still belongs to the card.
        Pointer.Receivers.Add(new Board(gap, true, 1));
        Host.Run(seconds);

        Host.Wheel(new Vector2(500 + way, 500), 1);

        Assert.That(_seen, Has.Count.EqualTo(turns));
    }

    [Test]
    public void CanvasesLieBeforeCamerasAndNearThingsBeforeFarOnes()
    {
        var (near, far, icon, panel, sheet) = (Add("near", new(0, 0, -1)), Add("far", new(0, 0, 0.2f)),
            new SceneObject("icon"), new SceneObject("panel"), new SceneObject("sheet"));
        Pointer.Receivers.AddRange([new Board(icon, false, 1), new Board(panel, true, 0), new Board(sheet, true, 0)]);
        // What is on the screen comes before the icon in spite of the icon's higher order. Of two
        // boards with equal order the one added later is first, and the camera's hits follow by
        // distance.
        Assert.That(Pointer.RaycastAll(new(500, 500)).Select(hit => hit.Object), Is.EqualTo(new[] { sheet, panel, icon, near, far, _ground }));
    }

    [Test]
    public void PuttingTheProgramAsideLetsGoWithoutAClick()
    {
        var key = Add("key", default);
        key.Add(new ClickEar { Seen = _seen });
        key.Add(new DragEar { Seen = _seen });
        Host.Press(new Vector2(500, 500));
        Host.MoveTo(new(530, 500));
        // Drops what has come so far. The 30 pixels have begun a drag, so the pause finds both a
        // press and a drag to end.
        Take();
        // The events have to come inside this call, as no frame is run after it.
        Engine.Running.GameLoop.SetPaused(true);
        Assert.That(Take(), Is.EqualTo("key exit, key up, key end"));
    }

    /// <summary>
    /// The place is in world units even with a parent. A depth of 0 makes the box flat, so its z
    /// alone decides what lies before what.
    /// </summary>
    private static SceneObject Add(string name, Vector3 place, SceneObject? parent = null, Vector3? size = null)
    {
        var thing = new SceneObject(name, parent) { Position = place };
        thing.Add(new BoxCollider { Size = size ?? new(1, 1, 0) });
        return thing;
    }

    private string Take()
    {
        var seen = string.Join(", ", _seen);
        _seen.Clear();
        return seen;
    }

    /// <summary>
    /// Reports its thing as hit at any point, so a test can set the order of hits without colliders
    /// or a camera.
    /// </summary>
    private sealed class Board(SceneObject thing, bool isOnScreen, int order) : IHitReceiver
    {
        public bool IsOnScreen => isOnScreen;
        public int Order => order;
        public void Collect(Vector2 point, List<PointerHit> hits) => hits.Add(new(thing, point));
    }

    private sealed class Swallowing : Component, IDrag
    {
        public void OnDrag(PointerEvent e) { }
    }

    private sealed class ClickEar : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
    {
        public required List<string> Seen;
        /// <summary>
        /// Tells apart several ears on one object; without it the object's name is written.
        /// </summary>
        public string? Name;

        public void OnPointerEnter(PointerEvent e) => See("enter");
        public void OnPointerExit(PointerEvent e) => See("exit");
        public void OnPointerDown(PointerEvent e) => See("down");
        public void OnPointerUp(PointerEvent e) => See("up");
        public void OnPointerClick(PointerEvent e) => See("click");

        private void See(string what) => Seen.Add($"{Name ?? Object.Name} {what}");
    }

    private sealed class DragEar : Component, IDragReady, IDragBegin, IDrag, IDragEnd
    {
        public required List<string> Seen;
        public Action<PointerEvent>? Doing;

        public PointerEvent? Last { get; private set; }

        public void OnDragReady(PointerEvent e) => See(e, "ready");
        public void OnDragBegin(PointerEvent e) => See(e, "begin");
        public void OnDrag(PointerEvent e) => See(e, "drag");
        public void OnDragEnd(PointerEvent e) => See(e, "end");

        private void See(PointerEvent e, string what)
        {
            Last = e;
            // Written before Doing runs, so that events which Doing sends on stand after this one
            // in the list.
            Seen.Add($"{Object} {what}");
            Doing?.Invoke(e);
        }
    }

    private sealed class WheelEar : Component, IWheel
    {
        public required List<string> Seen;

        public void OnWheel(PointerEvent e) => Seen.Add($"{Object} wheel");
    }

    private sealed class TextEar : Component, IPointerDown, ISelectionListener, ITextInput
    {
        public required List<string> Seen;

        /// <summary>
        /// Writes nothing, but makes the object one that handles a press, so that a click finds
        /// something to select.
        /// </summary>
        public void OnPointerDown(PointerEvent e) { }
        public void OnSelected() => Seen.Add($"{Object} selected");
        public void OnDeselected() => Seen.Add($"{Object} deselected");
        public void OnText(string text) => Seen.Add(text);
        public void OnKey(KeyPress press) => Seen.Add($"{press.Key}");
        public void OnComposing(string text) { }
    }
}
