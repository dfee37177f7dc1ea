/*
 * Checks how the camera answers to the pointer, to fingers, the wheel and the arrow keys. Each
 * test makes its own TestView, sends input through its Host or straight to Pointer and Keyboard,
 * and lets frames pass so that the view can react. It then compares the place of the view, its
 * zoom level or the ground point under a pixel with what was noted earlier. Input and some flags
 * are static, so the order of pressing, releasing and resetting matters.
 */
using Client.Cameras;
using Client.Placement.Roads;
using Engine.Interface;
using Engine.Logs;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Typing;

namespace Client.Tests.Cameras;

public class DraggingTests
{
    [Test]
    public void TheGroundStaysUnderThePointer()
    {
        using var test = new TestView();
        AssertThatTheGroundIsHeld(test);
    }

    /// <summary>A click on an order sends the view to its maker, and the player may want to look elsewhere at once.</summary>
    [Test]
    public void TheViewIsTakenOverInTheMiddleOfAFlight()
    {
        using var test = new TestView();
        test.View.Play(new CameraEffect { Target = TestView.Start + new Vector3(300, 0, 0) });
        test.Host.Run(0.3f);
        AssertThatTheGroundIsHeld(test);
    }

    [Test]
    public void AFlungViewSlidesOnAndSlowsDown()
    {
        using var test = new TestView();
        // 200 pixels in 4 steps are 50 a step, fast enough for the view to keep sliding after the
        // release.
        test.Host.Drag(TestView.Middle, TestView.Middle + new Vector2(0, 200), 4);
        var steps = new List<float>();
        for (var i = 0; i < 12; i++)
        {
            var before = test.Place;
            test.Host.Frame();
            steps.Add(Vector3.Distance(before, test.Place));
        }
        Assert.That(steps[0], Is.GreaterThan(1));
        // Each frame covers 0.9 of the way of the one before, so the twelfth step is about 0.31 of
        // the first. The check above makes sure that there is a real slide to measure.
        for (var i = 1; i < steps.Count; i++) Assert.That(steps[i] / steps[i - 1], Is.EqualTo(0.9f).Within(0.01f));
    }

    [Test]
    public void TheViewSlidesNoFartherOnASlowMachine([Values] bool hasKeys)
    {
        Assert.That(Slide(framesInASecond: 8), Is.EqualTo(Slide(framesInASecond: 30)).Within(5).Percent);

        float Slide(int framesInASecond)
        {
            using var test = new TestView();
            test.Host.FrameLength = 1f / framesInASecond;
            if (hasKeys) Keyboard.KeyDown(new KeyPress(KeyboardKey.Right));
            else test.Host.Press(TestView.Middle);
            // The pointer covers 1200 pixels per second at either rate: 150 a frame at 8 frames
            // per second, 40 at 30. Only the frame length differs between the two runs.
            for (var i = 0; i < 2; i++)
                if (hasKeys) test.Host.Frame();
                else test.Host.MoveTo(Pointer.Position + new Vector2(1200f / framesInASecond, 0));
            // Noted before the key or the pointer is let go, so that only the slide afterwards is
            // measured.
            var end = test.Place;
            if (hasKeys) Keyboard.KeyUp(KeyboardKey.Right);
            else test.Host.Release();
            // 90 frames are 3 seconds at the higher rate and more than 11 at the lower, time for
            // both slides to run out.
            test.Host.Frame(90);
            return Vector3.Distance(end, test.Place);
        }
    }

    [Test]
    public void ASlowDragEndsWhereItEnds()
    {
        using var test = new TestView();
        // One pixel a step is too slow to leave any slide behind.
        test.Host.Drag(TestView.Middle, TestView.Middle + new Vector2(60, 0), 60);
        var end = test.Place;
        test.Host.Frame(20);
        // The first half proves that the drag moved the view at all; without it a dead drag would
        // pass as well.
        Assert.That((end != TestView.Start, test.Place == end), Is.EqualTo((true, true)));
    }

    [Test]
    public void TheCountryHasEnds()
    {
        using var test = new TestView();
        // Twelve long drags to the same side ask for far more way than the bounds allow, so the
        // view has to end in their corner.
        for (var i = 0; i < 12; i++) test.Host.Drag(new Vector2(200, 200), new Vector2(1800, 900), 3);
        test.Host.Frame(60);
        Assert.That(test.Place, Is.EqualTo(test.View.Bounds.Min.X0Z()));
    }

    [Test]
    public void AFingerThatLeavesDoesNotThrowTheView()
    {
        using var test = new TestView();
        // Both fingers move by the same 20 pixels each time, so their distance stays 500 and the
        // gesture only pans.
        Vector2 first = new(700, 500), second = new(1200, 500), way = new(20, 0);
        test.PutDown(first, second);
        for (var i = 1; i < 4; i++) test.Touch(first + way * i, second + way * i);
        Assert.That(test.Place, Is.Not.EqualTo(TestView.Start));
        var before = test.Place;

        // The middle between the fingers lies 250 pixels from the one that stays. If the drag
        // simply went on with that finger, the view would jump by this distance.
        Pointer.TouchUp(1, second + way * 3);
        test.Host.Frame();
        Assert.That(test.Place, Is.EqualTo(before));
    }

    [TestCase(1.6f, 0)]
    [TestCase(0.7f, 0)]
    [TestCase(1, 2, Description = "a tap with two fingers")]
    public void WhatLiesUnderTwoFingersStaysThereAndIsClickedOnlyIfTheyRest(float growth, int clicks)
    {
        using var test = new TestView();
        test.View.SetZoomRelative(0.5f);
        var taps = 0;
        TerrainRenderer.OnWorldTouch += _ => taps++;
        // Only the right finger moves, along the line between the two. With a growth of 1.6 it
        // goes from (900, 400) to (1080, 220), with 0.7 to (810, 490), and with 1 it rests.
        Vector2 left = new(600, 700), right = new(900, 400), end = left + (right - left) * growth;
        test.PutDown(left, right);
        var ground = (test.Under(left), test.Under(right));

        test.Touch(left, end);

        Assert.That(Vector3.Distance(test.Under(left), ground.Item1), Is.LessThan(0.05f));
        Assert.That(Vector3.Distance(test.Under(end), ground.Item2), Is.LessThan(0.05f));
        // The fingers leave one after the other. At rest each counts as a click, which makes 2;
        // after a pinch not even the finger that never moved may count.
        Pointer.TouchUp(1, end);
        test.Host.Frame(60);
        Pointer.TouchUp(0, left);
        test.Host.Frame();
        Assert.That(taps, Is.EqualTo(clicks));
    }

    [Test]
    public void TheWheelZoomsAtThePointer()
    {
        using var test = new TestView();
        var pixel = new Vector2(500, 800);
        test.Host.MoveTo(pixel);
        var place = test.Under(pixel);
        test.Host.Wheel(pixel, 4);
        test.Host.Frame(60);
        // Shows that the wheel did zoom, since a view that stood still would also pass the next
        // check.
        Assert.That(test.View.CurrentZoomLevel, Is.LessThan(0.7f));
        Assert.That(Vector3.Distance(test.Under(pixel), place), Is.LessThan(0.1f));
    }

    [Test]
    public void APanelKeepsTheWheelToItself()
    {
        using var test = new TestView();
        var canvas = new SceneObject("canvas");
        canvas.Add<UiRect>();
        canvas.Add<UiCanvas>();
        canvas.Add<HitReceiver>();
        var panel = new SceneObject("panel", canvas);
        panel.Add<UiRect>().SizeDelta = new(400, 400);
        panel.Add<Touchable>();
        test.Host.Frame();

        test.Host.Wheel(panel, 3);
        test.Host.Frame(30);
        Assert.That(test.View.CurrentZoomLevel, Is.EqualTo(1));
        // The same wheel beside the panel does zoom, so the unchanged level above is due to the
        // panel.
        test.Host.Wheel(new Vector2(100, 100), 3);
        Assert.That(test.View.CurrentZoomLevel, Is.LessThan(1));
    }

    [Test]
    public void ArrowKeysPanAtTheSameSpeedNearAndFar()
    {
        using var test = new TestView();
        // The calls run one after the other on the same view, the far zoom first, so each has to
        // leave the view at rest for the next.
        Assert.That(Shares(1), Is.EqualTo(Shares(0)).Within(0.02f));

        float Shares(float zoom)
        {
            test.View.SetZoomRelative(zoom);
            test.View.SetPosition(TestView.Start);
            test.Host.Frame(30);
            Keyboard.KeyDown(new KeyPress(KeyboardKey.Right));
            test.Host.Frame(10);
            // The start point was in the middle of the picture; how far it has wandered, as a
            // share of the screen width, is the speed as the player sees it, whatever the zoom.
            var pixels = test.View.MainCamera.WorldToScreen(TestView.Start).X - TestView.Middle.X;
            Keyboard.KeyUp(KeyboardKey.Right);
            test.Host.Frame(60);
            return pixels / Screen.Size.X;
        }
    }

    private static IEnumerable<TestCaseData> Hindrances()
    {
        // Nothing hinders the view here, which proves that the same gestures would otherwise move
        // and zoom it.
        yield return new TestCaseData((CameraScript view) => { }, true).SetArgDisplayNames("none");
        yield return new TestCaseData((CameraScript view) => { view.ChangeLockCamera(true); }, false).SetArgDisplayNames("locked");
        yield return new TestCaseData((CameraScript view) => { view.CameraBehaviour = CameraBehaviour.Freeze; }, false).SetArgDisplayNames("frozen");
        yield return new TestCaseData((CameraScript view) => { RoadBuildNodeTappingScript.TerrainDragRoadCreation = true; }, false).SetArgDisplayNames("a road is being drawn");
    }

    [TestCaseSource(nameof(Hindrances))]
    public void SomeThingsHoldTheView(Action<CameraScript> hinder, bool moves)
    {
        using var test = new TestView();
        test.View.SetZoomRelative(0.5f);
        // The flag for drawing a road is static and would hold the view in later tests if a failed
        // check left it set.
        try
        {
            hinder(test.View);
            test.Host.Drag(TestView.Middle, TestView.Middle + new Vector2(200, 100));
            Vector2 left = new(600, 500), right = new(1300, 500);
            test.PutDown(left, right);
            test.Touch(left, right + new Vector2(10, 0));
            // One flag stands for both gestures: the drag must change the place and the spread
            // from 700 to 710 pixels must lower the zoom level, or neither may.
            Assert.That((test.Place != TestView.Start, test.View.CurrentZoomLevel < 0.5f), Is.EqualTo((moves, moves)));
        }
        finally { RoadBuildNodeTappingScript.TerrainDragRoadCreation = false; }
    }

    [Test]
    public void ADragThatNobodySawEndingIsForgotten()
    {
        using var test = new TestView();
        test.Host.Press(TestView.Middle);
        test.Host.DragTo(TestView.Middle + new Vector2(60, 0));
        Assert.That((test.View.IsDragging, test.View.IsBlockRaycastFlag(RaycastFlags.Terrain)), Is.EqualTo((true, true)));

        // The focus goes while the pointer is still down, so the drag has to end here and not at
        // the release that follows.
        GameLoop.SetFocus(false);
        Assert.That(test.View.IsDragging, Is.False);
        test.Host.Release();
        GameLoop.SetFocus(true);
        test.Host.Drag(TestView.Middle, TestView.Middle + new Vector2(60, 0));
        // A drag left over from before would still be counted here, after the second one has
        // ended.
        Assert.That(test.View.DraggingCount, Is.Zero);
        Assert.That(test.Host.Lines.Where(line => line.Type == LogType.Warning), Is.Empty);
    }

    [Test]
    public void AJumpOfThePointerIsNoStepOfADrag()
    {
        using var test = new TestView();
        // The view stays where it is, so the ground under a pixel can still be looked up after the
        // drag and compared with the reported step.
        test.View.DisableDragging = true;
        var steps = new List<TerrainTouch>();
        TerrainRenderer.TerrainTouchCallback note = steps.Add;
        TerrainRenderer.OnWorldDrag += note;
        try
        {
            Vector2 from = new(300, 300), near = new(330, 300), far = new(1700, 900);
            test.Host.Press(from);
            test.Host.MoveTo(near);
            test.Host.MoveTo(far);
            test.Host.MoveTo(far + new Vector2(10, 0));
            // The jump from near to far is left out, yet the drag goes on: the next 10 pixels are
            // reported again.
            Assert.That(steps.Select(step => step.ScreenTouchPoint), Is.EqualTo(new[] { near, far + new Vector2(10, 0) }));
            Assert.That(steps[0].DragDelta, Is.EqualTo(test.Under(near) - test.Under(from)).Using<Vector3>((a, b) => Vector3.Distance(a, b) < 0.05f));
        }
        finally { TerrainRenderer.OnWorldDrag -= note; }
    }

    private static void AssertThatTheGroundIsHeld(TestView test)
    {
        test.Host.Press(TestView.Middle);
        // The held point is read after a first small move, so the check covers a drag that is
        // under way and not its beginning.
        test.Host.MoveTo(TestView.Middle + new Vector2(20, 0));
        var held = test.Under(Pointer.Position);
        for (var i = 0; i < 6; i++)
        {
            test.Host.MoveTo(Pointer.Position + new Vector2(90, -50));
            Assert.That(Vector3.Distance(test.Under(Pointer.Position), held), Is.LessThan(0.05f));
        }
    }
}
