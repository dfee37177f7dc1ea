/*
 * Tests MainThreadUtils, which runs queued work and hooks in the frame loop, along with
 * ThreadSafeBool and the two wait classes. SetUp puts one MainThreadUtils into the scene, and
 * tests queue work, then advance frames by hand and look at the order of entries in _done. The
 * hooks and start-up steps are static and outlive the host, so whatever a test sets there must be
 * cleared again. Work failures are expected in the log, not as exceptions from Frame.
 */
using Engine.Running;
using Engine.Scenes;
using Engine.Time;

namespace QELLib.Tests.Running;

public class MainThreadUtilsTests
{
    private TestHost _host = null!;
    private readonly List<string> _done = [];

    [SetUp]
    public void Open()
    {
        _host = new TestHost();
        // NUnit by default uses one instance of the class for its tests, so entries of the
        // previous test would still be here.
        _done.Clear();
        new SceneObject("main").Add<MainThreadUtils>();
    }

    [TearDown]
    public void Close()
    {
        MainThreadUtils.UpdateHook.Clear();
        MainThreadUtils.PauseHook.Clear();
        MainThreadUtils.FocusHook.Clear();
        _host.Dispose();
    }

    [Test]
    public void WorkOfAnyThreadRunsInTheNextFrame()
    {
        // Queues from a pool thread and waits, so the work is in place before the frame. "a True"
        // shows that it then ran on the main thread.
        Task.Run(() => MainThreadUtils.RunInUpdate("a", () =>
        {
            _done.Add($"a {MainThread.IsCurrent}");
            // Work queued while the queue is running waits for the following frame, so it cannot
            // keep a frame from ending.
            MainThreadUtils.RunInUpdate("b", () => _done.Add("b"));
        })).Wait();

        Assert.That(_done, Is.Empty);
        _host.Frame();
        Assert.That(_done, Is.EqualTo((string[])["a True"]));
        _host.Frame();
        Assert.That(_done, Is.EqualTo((string[])["a True", "b"]));
    }

    [Test]
    public void OneFailureDoesNotStopTheOthers()
    {
        MainThreadUtils.RunInUpdate("1", () => _done.Add("1"));
        MainThreadUtils.RunInUpdate("2", () => throw new InvalidOperationException("two"));
        MainThreadUtils.RunInUpdate("3", () => _done.Add("3"));

        _host.Frame();

        Assert.That(_done, Is.EqualTo((string[])["1", "3"]));
        Assert.That(_host.TakeTexts(), Is.EqualTo((string[])["InvalidOperationException: two"]));
        // No sample may stay open after the exception, or later measurements would be nested in
        // it.
        Assert.That(RunTimeTracker.Samples, Is.Empty);
    }

    [Test]
    public void ADelayCountsRealSeconds()
    {
        (Clock.Scale, _host.FrameLength) = (0, 1);
        // Game time stands still with a scale of 0, yet the delay passes. It is not over after 30
        // frames of one second, but it is after two more.
        MainThreadUtils.RunInUpdateWithDelay("later", 30, () => _done.Add("later"));

        _host.Frame(30);
        Assert.That(_done, Is.Empty);
        _host.Frame(2);
        Assert.That(_done, Is.EqualTo((string[])["later"]));
    }

    [Test]
    public void AFailingHookHoldsTheQueueForThatFrame()
    {
        var broken = true;
        // The hook runs before the queue. When it throws, the queue is left for that frame but not
        // lost: "a" runs in the next one.
        MainThreadUtils.UpdateHook.Add(() =>
        {
            if (broken) throw new InvalidOperationException("hook");
        });
        MainThreadUtils.RunInUpdate("a", () => _done.Add("a"));

        _host.Frame();
        Assert.That((_done.Count, _host.TakeTexts().Length), Is.EqualTo((0, 1)));
        broken = false;
        _host.Frame();
        Assert.That(_done, Is.EqualTo((string[])["a"]));
    }

    [Test]
    public void FocusAndPauseReachTheHooks()
    {
        _host.Frame();
        MainThreadUtils.FocusHook.Add(focused => _done.Add($"focus {focused}"));
        MainThreadUtils.PauseHook.Add(paused => _done.Add($"pause {paused}"));

        GameLoop.SetFocus(false);
        GameLoop.SetPaused(true);
        GameLoop.SetPaused(false);
        GameLoop.SetFocus(true);

        Assert.That(_done, Is.EqualTo((string[])["focus False", "pause True", "pause False", "focus True"]));
    }

    [Test]
    public void TheStartUpStepsRunOnce()
    {
        // SetUp has already created an instance. It must go first, so that the next one counts as
        // new and runs the creation step.
        MainThreadUtils.Instance.Object.Destroy();
        (MainThreadUtils.CreationStep, MainThreadUtils.StartStep) = (() => _done.Add("created"), () => _done.Add("started"));
        // The steps are static, so they are reset even when an assertion fails, or they would run
        // in other tests.
        try
        {
            new SceneObject("main").Add<MainThreadUtils>();
            // A second component must not repeat the steps. "created" comes at once, "started"
            // only with the frames, and two frames run it once.
            new SceneObject("second").Add<MainThreadUtils>();
            Assert.That(_done, Is.EqualTo((string[])["created"]));
            _host.Frame(2);
            Assert.That(_done, Is.EqualTo((string[])["created", "started"]));
        }
        finally { (MainThreadUtils.CreationStep, MainThreadUtils.StartStep) = (null, null); }
    }

    [Test]
    public void AFlagTellsWhoSetItFirst()
    {
        var flag = new ThreadSafeBool();

        // TestAndSet returns the value from before the call: false for the first caller, true for
        // the second.
        Assert.That((flag.TestAndSet(), flag.TestAndSet(), (bool)flag), Is.EqualTo((false, true, true)));
        flag.Value = false;
        Assert.That((bool)flag, Is.False);
        // Of eight parallel calls exactly one may see false, which fails if reading and setting
        // can be separated.
        Assert.That(Enumerable.Range(0, 8).AsParallel().WithDegreeOfParallelism(8).Count(_ => !flag.TestAndSet()), Is.EqualTo(1));
    }

    [Test]
    public void WaitingForRequestsEndsWithThemOrWithTheTime()
    {
        var request = new TaskCompletionSource();
        // The request stays open, so after six seconds only the five-second limit can end this
        // wait. The plain wait goes on until the request is completed.
        var wait = new WaitAsyncOperationsWithTimeout([request.Task], QelTimespan.FromSeconds(5));
        var other = new WaitIAsyncResult(request.Task);

        Assert.That((wait.KeepWaiting, other.KeepWaiting), Is.EqualTo((true, true)));
        _host.Skip(TimeSpan.FromSeconds(6));
        Assert.That((wait.KeepWaiting, other.KeepWaiting), Is.EqualTo((false, true)));
        request.SetResult();
        Assert.That(other.KeepWaiting, Is.False);
    }
}
