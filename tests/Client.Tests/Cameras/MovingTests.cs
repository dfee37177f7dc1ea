/*
 * Checks the movements that the camera makes by itself: following an object, gliding to a place,
 * timed zooms, flights and effects, and also its bounds and the view that is saved on the device.
 * Each test starts a movement on a new TestView, lets frames or seconds pass and compares the
 * place and zoom with numbers worked out by hand. Tests of saving make the view unready first and
 * call Init themselves, because that is when the saved view is read.
 */
using Client.Cameras;
using Engine.Running;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Model;

namespace Client.Tests.Cameras;

public class MovingTests
{
    [Test]
    public void AFollowedLorryKeepsItsPlaceInThePicture()
    {
        using var test = new TestView();
        var lorry = test.AddLorry(TestView.Start + new Vector3(40, 0, 20));
        test.View.StartFollowVehicle(lorry, new(0.1f, -0.05f));
        // it goes on while the guided start holds everything else
        test.View.CameraBehaviour = CameraBehaviour.Freeze;
        for (var i = 0; i < 20; i++)
        {
            lorry.Position += new Vector3(0.5f, 0, 0.3f);
            test.Host.Frame();
            // The view gets ten frames to catch up with the lorry before its place in the picture
            // has to be steady.
            if (i < 10) continue;
            var seen = test.View.MainCamera.WorldToViewport(lorry.Position);
            // The offset is taken from the middle of the picture: 0.5 - 0.1 = 0.4 across and 0.5 +
            // 0.05 = 0.55 up.
            Assert.That((seen.X, seen.Y), Is.EqualTo((0.4f, 0.55f)).Using<(float X, float Y)>((a, b) => MathF.Abs(a.X - b.X) + MathF.Abs(a.Y - b.Y) < 0.01f));
        }
        lorry.Destroy();
        test.Host.Frame();
        Assert.That((test.View.FollowedObject, test.View.CurrentMoveType), Is.EqualTo((default(object), CameraScript.MoveType.None)));
    }

    [TestCase(0.05f, false, false)]
    [TestCase(0.05f, true, true)]
    [TestCase(0.2f, false, true)]
    public void WhoeverIsInTheMiddleNeedsNoFollowing(float distance, bool ignoreMagnitude, bool follows)
    {
        using var test = new TestView();
        // A lorry 0.05 from the middle is too near to be followed unless the distance is ignored;
        // at 0.2 it is followed anyway.
        test.View.StartFollowVehicle(test.AddLorry(TestView.Start + new Vector3(distance, 0, 0)), Vector2.Zero, ignoreMagnitude);
        Assert.That(test.View.FollowedObject is not null, Is.EqualTo(follows));
    }

    [Test]
    public void TheViewGlidesToAPlaceAndStopsThere()
    {
        using var test = new TestView();
        test.View.SetPosition(new(560, 0, 500));
        test.Host.Frame();
        // The glide makes 1000 units per second, so one frame of 1/60 second covers about 16.67 of
        // the 60 units. Three more frames would do for the rest.
        Assert.That(test.Place.X, Is.EqualTo(500 + 1000 / 60f).Within(0.01f));
        test.Host.Frame(10);
        Assert.That(test.Place, Is.EqualTo(new Vector3(560, 0, 500)));

        test.View.SetPosition(new(-4000, 0, 500));
        // The target is clamped as soon as it is set, before any frame has run.
        Assert.That(test.View.SupposedPosition.X, Is.EqualTo(test.View.Bounds.Min.X));
    }

    [TestCase(0.5f, 0.5f, false)]
    [TestCase(0.79f, 0.3f, false)]
    [TestCase(0.88f, 0.23f, false)]
    [TestCase(0.95f, 0.5f, true)]
    [TestCase(0.5f, 0.05f, true)]
    public void OnlyWhatIsNearTheEdgeMovesTheView(float x, float y, bool moves)
    {
        using var test = new TestView();
        var target = test.Under(new Vector2(x, y) * Screen.Size);
        test.View.SetSafePosition(target);
        test.Host.Frame(20);
        Assert.That(test.Place != TestView.Start, Is.EqualTo(moves));
        // the lens shortens what is far away, so it ends about at the border
        Assert.That(test.View.ClampViewport(target, out _) && !moves, Is.False);
        var (least, most) = (test.View.ViewportMin, test.View.ViewportMax);
        var seen = test.View.MainCamera.WorldToViewport(target);
        // A target within the borders is expected where it was; one beyond them, such as 0.95
        // across, is expected at the border.
        Assert.That((seen.X, seen.Y),
            Is.EqualTo((Math.Clamp(x, least.X, most.X), Math.Clamp(y, least.Y, most.Y))).Using<(float X, float Y)>((a, b) => MathF.Abs(a.X - b.X) + MathF.Abs(a.Y - b.Y) < 0.04f));
    }

    [Test]
    public void AZoomTakesItsTimeAndTheWheelGoesOnFromThere()
    {
        using var test = new TestView();
        test.View.SetZoomSequence(0.25f, 0.5f);
        test.Host.Run(0.25f);
        Assert.That(test.View.CurrentZoomLevel, Is.InRange(0.3f, 0.9f));
        test.Host.Run(0.5f);
        // Raw zoom is on another scale: level 0.25 is 2 here, and 0.5 is saved as 3 in a test
        // below, which fits 1 + 4 * level. A raw 5 is then level 1.
        Assert.That((test.View.CurrentZoomLevel, test.View.CurrentZoomLevelRaw), Is.EqualTo((0.25f, 2f)));
        Assert.That(test.View.PositionParent.LocalPosition.Z, Is.EqualTo(test.View.CurrentDistance).Within(0.01f));
    }

    [TestCase(3f, 500, 3f)]
    [TestCase(6f, 500, 5f)]
    [TestCase(3f, 0, 5f)]
    public void TheDeviceRemembersTheViewIfItMakesSense(float zoom, float place, float expected)
    {
        using var test = new TestView(isReady: false);
        // The 80 added to Z tells a restored place, (500, 0, 580), from the start. If either the
        // zoom of 6 or the place at 0 makes no sense, both values are dropped.
        PrefsHelper.Set(CameraScript.SavedCamPosKey, new CameraPosition { Position = new(place, 0, place + (place > 0 ? 80 : 0)), Zoom = zoom });
        test.View.Init();
        test.Host.Frame(30);
        Assert.That(test.View.CurrentZoomLevelRaw, Is.EqualTo(expected));
        Assert.That(test.Place, Is.EqualTo(expected == zoom ? new Vector3(500, 0, 580) : TestView.Start));
    }

    [Test]
    public void OnlyAViewThatThePlayerHasSeenIsRemembered()
    {
        using var test = new TestView(isReady: false);
        // A pause before Init must not save, or it would store a view that the player never had.
        GameLoop.SetPaused(true);
        Assert.That(Settings.Has(CameraScript.SavedCamPosKey), Is.False);
        GameLoop.SetPaused(false);

        test.View.Init();
        test.View.SetZoomRelative(0.5f);
        GameLoop.SetPaused(true);
        var saved = PrefsHelper.Get<CameraPosition>(CameraScript.SavedCamPosKey, null)!;
        Assert.That((saved.Position, saved.Zoom), Is.EqualTo((TestView.Start, 3f)));
    }

    [TestCase(BoundsModifier.FirstThenAll, 1, 100, 200)]
    [TestCase(BoundsModifier.FirstThenAll, 2, 100, 400)]
    [TestCase(BoundsModifier.IncrementUnlocked, 2, 100, 300)]
    [TestCase(BoundsModifier.IncrementUnlocked, 0, 80, 880)]
    [TestCase(BoundsModifier.None, 2, 80, 880)]
    public void TheViewGoesAsFarAsTheCountryIsOpen(BoundsModifier settings, int open, float min, float max)
    {
        using var test = new TestView();
        // Both static values are replaced for this test and set to null in the end, even if a
        // check fails.
        Parameters.Current = new() { Areas = [.. Enumerable.Repeat(new Parameters.AreaParameters { PlayerLevelRequirement = 9 }, 3)] };
        try
        {
            var data = new SandboxData.Serialized { SupplyChainAllowedFacilities = [] };
            // The areas lie side by side, from 100 to 200, 200 to 300 and 300 to 400. With two
            // open, IncrementUnlocked ends at 300, while FirstThenAll already takes in the locked
            // third and ends at 400. With none open the full bounds of 80 to 880 stay.
            for (var i = 0; i < 3; i++)
                data.Areas.Add(new() { Number = i + 1, Unlocked = i < open, Bounds = new(new(150 + 100 * i, 0, 500), new(100, 100, 100)) });
            SandboxData.Client = new(data, null, isClient: false);
            test.View.BoundsSettings = settings;
            test.View.UpdateCameraBounds();
            Assert.That((test.View.Bounds.Min.X, test.View.Bounds.Max.X), Is.EqualTo((min, max)));
        }
        finally { (SandboxData.Client, Parameters.Current) = (null, null!); }
    }

    [TestCase(-1, 0.6f, false)]
    [TestCase(0.9f, 0.9f, true)]
    public void AFlightEndsAtItsTarget(float startZoom, float firstZoom, bool freesTheView)
    {
        using var test = new TestView();
        test.View.SetZoomRelative(0.6f);
        var flight = new CameraAnimationScript
        {
            CameraTargetPosition = test.AddLorry(new(600, 0, 600)),
            CameraLookAtTargetPosition = test.AddLorry(new(700, 0, 500)),
            CameraStartZoom = startZoom,
            CameraAnimationTime = 1,
            EnableCameraMovementAfterDone = freesTheView,
        };
        var ends = 0;
        flight.OnAnimationDone.Add(() => ends++);
        test.AddLorry(default).Add(flight);

        flight.Startsequence();
        // Checked before any frame: a start zoom of -1 keeps the current 0.6, while 0.9 applies at
        // once, and dragging is off from the start.
        Assert.That((test.View.CurrentZoomLevel, test.View.DisableDragging), Is.EqualTo((firstZoom, true)));
        test.Host.Run(0.5f);
        // Halfway through the one second the view is between its start at 500 and the target at
        // 600, and turned towards the second object.
        Assert.That((test.Place.X > 520, test.Place.X < 590, test.View.Object.Rotation != Quaternion.Identity), Is.EqualTo((true, true, true)));
        test.Host.Run(0.6f);
        // Dragging comes back only if the flight was told to free the view, and the callback has
        // run exactly once.
        Assert.That((test.Place, MathF.Round(test.View.CurrentZoomLevel, 4), test.View.DisableDragging, ends),
            Is.EqualTo((new Vector3(600, 0, 600), 0.2f, !freesTheView, 1)));
        Assert.That(test.View.Object.Rotation, Is.EqualTo(Quaternion.Identity));
    }

    [Test]
    public void AnEffectWithoutTargetDoesNothing()
    {
        using var test = new TestView();
        test.View.Play(new CameraEffect());
        test.Host.Run(1.1f);
        Assert.That(test.Place, Is.EqualTo(TestView.Start));
        test.View.Play(new CameraEffect { Target = new(540, 0, 500) });
        test.Host.Run(1.1f);
        // The move type stays Animate even after the effect has arrived.
        Assert.That((test.Place, test.View.CurrentMoveType), Is.EqualTo((new Vector3(540, 0, 500), CameraScript.MoveType.Animate)));
    }
}
