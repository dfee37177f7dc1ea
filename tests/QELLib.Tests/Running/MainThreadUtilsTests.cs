using Engine.Running;
using Engine.Scenes;
using Engine.Time;

namespace QELLib.Tests.Running;

public class MainThreadUtilsTests
{
    private TestStage _stage = null!;
    private TestLog _log = null!;
    private readonly List<string> _done = [];

    [SetUp]
    public void Open()
    {
        (_stage, _log) = (new TestStage(), new TestLog());
        _done.Clear();
        new SceneObject("main").Add<MainThreadUtils>();
    }

    [TearDown]
    public void Close()
    {
        MainThreadUtils.UpdateHook.Clear();
        MainThreadUtils.PauseHook.Clear();
        MainThreadUtils.FocusHook.Clear();
        Clock.Scale = 1;
        _stage.Dispose();
        _log.Dispose();
    }

    [Test]
    public void WorkOfAnyThreadRunsInTheNextFrame()
    {
        Task.Run(() => MainThreadUtils.RunInUpdate("a", () =>
        {
            _done.Add($"a {MainThread.IsCurrent}");
            MainThreadUtils.RunInUpdate("b", () => _done.Add("b"));
        })).Wait();

        Assert.That(_done, Is.Empty);
        _stage.RunFrames();
        Assert.That(_done, Is.EqualTo((string[])["a True"]));
        _stage.RunFrames();
        Assert.That(_done, Is.EqualTo((string[])["a True", "b"]));
    }

    [Test]
    public void OneFailureDoesNotStopTheOthers()
    {
        MainThreadUtils.RunInUpdate("1", () => _done.Add("1"));
        MainThreadUtils.RunInUpdate("2", () => throw new InvalidOperationException("two"));
        MainThreadUtils.RunInUpdate("3", () => _done.Add("3"));

        _stage.RunFrames();

        Assert.That(_done, Is.EqualTo((string[])["1", "3"]));
        Assert.That(_log.Take(), Is.EqualTo((string[])["InvalidOperationException: two"]));
        Assert.That(RunTimeTracker.Samples, Is.Empty);
    }

    [Test]
    public void ADelayCountsRealSeconds()
    {
        Clock.Scale = 0;
        MainThreadUtils.RunInUpdateWithDelay("later", 30, () => _done.Add("later"));

        _stage.RunFrames(30, 1);
        Assert.That(_done, Is.Empty);
        _stage.RunFrames(2, 1);
        Assert.That(_done, Is.EqualTo((string[])["later"]));
    }

    [Test]
    public void AFailingHookHoldsTheQueueForThatFrame()
    {
        var broken = true;
        MainThreadUtils.UpdateHook.Add(() =>
        {
            if (broken) throw new InvalidOperationException("hook");
        });
        MainThreadUtils.RunInUpdate("a", () => _done.Add("a"));

        _stage.RunFrames();
        Assert.That((_done.Count, _log.Take().Length), Is.EqualTo((0, 1)));
        broken = false;
        _stage.RunFrames();
        Assert.That(_done, Is.EqualTo((string[])["a"]));
    }

    [Test]
    public void FocusAndPauseReachTheHooks()
    {
        MainThreadUtils.FocusHook.Add(focused => _done.Add($"focus {focused}"));
        MainThreadUtils.PauseHook.Add(paused => _done.Add($"pause {paused}"));
        _stage.RunFrames();

        GameLoop.SetFocus(false);
        GameLoop.SetPaused(true);
        GameLoop.SetPaused(false);
        GameLoop.SetFocus(true);

        Assert.That(_done, Is.EqualTo((string[])["focus False", "pause True", "pause False", "focus True"]));
    }

    [Test]
    public void TheStartUpStepsRunOnce()
    {
        MainThreadUtils.Instance.Object.Destroy();
        (MainThreadUtils.CreationStep, MainThreadUtils.StartStep) = (() => _done.Add("created"), () => _done.Add("started"));
        try
        {
            new SceneObject("main").Add<MainThreadUtils>();
            new SceneObject("second").Add<MainThreadUtils>();
            Assert.That(_done, Is.EqualTo((string[])["created"]));
            _stage.RunFrames(2);
            Assert.That(_done, Is.EqualTo((string[])["created", "started"]));
        }
        finally { (MainThreadUtils.CreationStep, MainThreadUtils.StartStep) = (null, null); }
    }

    [Test]
    public void AFlagTellsWhoSetItFirst()
    {
        var flag = new ThreadSafeBool();

        Assert.That((flag.TestAndSet(), flag.TestAndSet(), (bool)flag), Is.EqualTo((false, true, true)));
        flag.Value = false;
        Assert.That((bool)flag, Is.False);
        Assert.That(Enumerable.Range(0, 8).AsParallel().WithDegreeOfParallelism(8).Count(_ => !flag.TestAndSet()), Is.EqualTo(1));
    }

    [Test]
    public void WaitingForRequestsEndsWithThemOrWithTheTime()
    {
        var source = Clock.UtcSource;
        var now = DateTime.UnixEpoch;
        Clock.UtcSource = () => now;
        try
        {
            var request = new TaskCompletionSource();
            var wait = new WaitAsyncOperationsWithTimeout([request.Task], QelTimespan.FromSeconds(5));
            var other = new WaitIAsyncResult(request.Task);
            Assert.That((wait.KeepWaiting, other.KeepWaiting), Is.EqualTo((true, true)));
            now = now.AddSeconds(6);
            Assert.That((wait.KeepWaiting, other.KeepWaiting), Is.EqualTo((false, true)));
            request.SetResult();
            Assert.That(other.KeepWaiting, Is.False);
        }
        finally { Clock.UtcSource = source; }
    }
}
