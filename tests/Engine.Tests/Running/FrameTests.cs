/*
 * Checks the game loop: the order of steps in a frame, fixed steps against scaled and real time,
 * pausing, awaits, and that idle frames allocate nothing. The tests drive time through Host, where
 * Frame and Run go on in ordinary frames and LongFrame makes one frame of a given length. Small
 * components at the end write down or count the callbacks they get, and the assertions read those
 * records.
 */
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Engine.Time;
using Engine.Tweening;

namespace Engine.Tests.Running;

public class FrameTests : EngineTest
{
    [Test]
    public void AFrameRunsInItsOrder()
    {
        var steps = new List<string>();
        void Poll() => steps.Add("polling");
        void Lay() => steps.Add("layout");
        void Draw() => steps.Add("drawing");
        GameLoop.Polling += Poll;
        GameLoop.Layout += Lay;
        GameLoop.Drawing += Draw;
        try
        {
            // Fixed steps are 0.2 seconds apart, so this frame holds exactly one.
            Host.FrameLength = 0.2f;
            var diary = new SceneObject("diary").Add(new Diary { Steps = steps });
            ((Diary)diary).StartRoutine(Write());
            Tweens.Sequence().OnStart(() => steps.Add("tween"));
            Host.Frame();
        }
        finally
        {
            // The events are static and would go on calling these functions after the test.
            GameLoop.Polling -= Poll;
            GameLoop.Layout -= Lay;
            GameLoop.Drawing -= Draw;
        }
        Assert.That(steps, Is.EqualTo(new[] { "polling", "start", "fixed", "frame", "tween", "after world", "layout", "drawing", "end of frame" }));

        IEnumerator<Wait?> Write()
        {
            // StartRoutine runs the routine up to here at once, so only what follows is written by
            // the frame.
            yield return Wait.EndOfFrame;
            steps.Add("end of frame");
        }
    }

    [Test]
    public void NothingTrailsWhatItFollows()
    {
        // made in the wrong order on purpose
        var tooltip = new SceneObject("tooltip").Add<Tooltip>();
        var camera = new SceneObject("camera").Add<Following>();
        var truck = new SceneObject("truck").Add<Driving>();
        (tooltip.Target, camera.Target) = (camera.Object, truck.Object);

        Host.Frame(3);

        Assert.That(truck.Object.Position == new Vector3(3, 0, 0));
        // The truck moves in OnFrame, then the camera follows it, then the tooltip follows the
        // camera. If the tooltip went before the camera, it would be a frame late and stand at 2
        // instead of 3.
        Assert.That(tooltip.Object.Position == truck.Object.Position);
    }

    [Test]
    public void FixedStepsFollowScaledTime()
    {
        var counter = new SceneObject("counter").Add<Counter>();
        Host.LongFrame(1);
        Assert.That(counter.Take(), Is.EqualTo(5));
        Host.Run(1);
        Assert.That(counter.Take(), Is.EqualTo(5));

        Clock.Scale = 0;
        var isOver = false;
        counter.StartRoutine(WaitReally());
        var tween = counter.Object.LocalMoveXTo(10, 2).SetUnscaled();
        Host.Run(2.1f);
        // At scale 0 no fixed step comes, but the wait and the tween run on real time and end
        // after 2 of the 2.1 seconds.
        Assert.That((counter.Take(), isOver, tween.IsComplete), Is.EqualTo((0, true, true)));

        // what is too much for one frame comes in the next
        Clock.Scale = 1;
        // Thirty seconds hold 30 / 0.2 = 150 steps. One frame runs 100 of them, and the next runs
        // the other 50 though it has no length itself.
        Host.LongFrame(30);
        Assert.That(counter.Take(), Is.EqualTo(100));
        Host.LongFrame(0);
        Assert.That(counter.Take(), Is.EqualTo(50));

        // after that the clock still tells when the next one comes
        Host.LongFrame(0.1f);
        GameLoop.ForgetDueSteps();
        // Just the time that the clock still shows until the next step. The count of 1 covers this
        // frame and the one of 0.1 before it.
        Host.LongFrame((float)(Clock.FixedNow + Clock.FixedStep - Clock.Now));
        Assert.That(counter.Take(), Is.EqualTo(1));

        IEnumerator<Wait?> WaitReally()
        {
            yield return Wait.RealSeconds(2);
            isOver = true;
        }
    }

    [Test]
    public void PausesAlternateAndAreNotMadeUpFor()
    {
        var folder = Directory.CreateTempSubdirectory();
        Settings.Store = new FileSettings(Path.Combine(folder.FullName, "settings.json"));
        var counter = new SceneObject("counter").Add<Counter>();
        Host.Frame();
        GameLoop.SetFocus(false);
        GameLoop.SetPaused(true);
        GameLoop.SetPaused(true);
        Host.LongFrame(100);
        GameLoop.SetPaused(false);
        // Neither the paused time nor this first long frame after it may bring fixed steps.
        Host.LongFrame(100);
        Assert.That(counter.Take(), Is.Zero);
        Settings.Set("volume", float.NegativeInfinity);
        GameLoop.SetPaused(true); // the window closes

        // The second of two equal SetPaused calls is not passed on, so the values alternate.
        Assert.That(counter.Pauses, Is.EqualTo(new[] { false, true, false, true }));
        // A new store on the same file finds the value, so pausing alone has written it.
        Assert.That(new FileSettings(Path.Combine(folder.FullName, "settings.json")).Read("volume"), Is.EqualTo(float.NegativeInfinity));
        folder.Delete(recursive: true);
    }

    [Test]
    public void WhatFollowsAnAwaitRunsOnTheMainThread()
    {
        var thread = 0;
        async Task Load()
        {
            await Task.Run(() => thread = Environment.CurrentManagedThreadId);
            // The task left the id of its worker thread, which must not be the one that goes on
            // here.
            Assert.That(Environment.CurrentManagedThreadId, Is.Not.EqualTo(thread));
            thread = Environment.CurrentManagedThreadId;
        }

        var load = Load();
        // The frames have to keep running while this waits, as the rest of Load needs the main
        // thread.
        Assert.That(Host.Until(() => load.IsCompletedSuccessfully));
        Assert.That(thread, Is.EqualTo(Environment.CurrentManagedThreadId));
    }

    [Test]
    public void AFrameThatChangesNothingAllocatesNothing()
    {
        for (var i = 0; i < 100; i++)
        {
            var thing = new SceneObject("thing");
            thing.Add<Counter>().StartRoutine(Idle());
            thing.LocalMoveXTo(1, 1000);
        }
        // Lets everything that is set up on first use be allocated before the counting begins.
        Host.Frame(100);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Frame(10);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);

        static IEnumerator<Wait?> Idle()
        {
            while (true) yield return null;
        }
    }

    private sealed class Diary : Component
    {
        public required List<string> Steps;

        protected override void OnStart() => Steps.Add("start");
        protected override void OnFixedStep() => Steps.Add("fixed");
        protected override void OnFrame() => Steps.Add("frame");
        protected override void OnAfterWorld() => Steps.Add("after world");
    }

    private sealed class Driving : Component
    {
        protected override void OnFrame() => Object.Position += Vector3.Right;
    }

    /// <summary>
    /// The lower order lets this run before Tooltip in the same stage, whichever was made first.
    /// </summary>
    [StepOrder(-10)]
    private sealed class Following : Component
    {
        public SceneObject Target = null!;

        protected override void OnAfterWorld() => Object.Position = Target.Position;
    }

    private sealed class Tooltip : Component
    {
        public SceneObject Target = null!;

        protected override void OnAfterWorld() => Object.Position = Target.Position;
    }

    private sealed class Counter : Component
    {
        private int _steps;

        public List<bool> Pauses { get; } = [];

        /// <summary>
        /// The tuple is evaluated from left to right: it keeps the old count, then sets the field
        /// to 0.
        /// </summary>
        public int Take() => (_steps, _steps = 0).Item1;

        protected override void OnFixedStep() => _steps++;
        protected override void OnPaused(bool paused) => Pauses.Add(paused);
    }
}
