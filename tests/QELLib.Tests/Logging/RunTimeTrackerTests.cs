using Engine.Time;

namespace QELLib.Tests.Logging;

public class RunTimeTrackerTests
{
    private Func<double> _source = null!;
    private double _now;

    [SetUp] public void SetClock() => (_source, Clock.RealtimeSource, _now) = (Clock.RealtimeSource, () => _now, 100);
    [TearDown] public void RestoreClock() => Clock.RealtimeSource = _source;

    [Test]
    public void SamplesLieInsideEachOther()
    {
        using var log = new TestLog();
        RunTimeTracker.BeginSample("outer");
        _now += 0.12;
        RunTimeTracker.BeginSample("inner");
        _now += 1.5;

        Assert.That((RunTimeTracker.EndSample(), RunTimeTracker.EndSample()), Is.EqualTo((1500, 1620)));
        Assert.That(log.Take(), Is.Empty);
        Assert.That(RunTimeTracker.EndSample(), Is.EqualTo(0));
        Assert.That(log.Take(), Is.EqualTo((string[])["ERROR RunTimeTracker sample underflow"]));
    }

    [TestCase(0.12, 120, "RunTimeTracker io 120 ms")]
    [TestCase(0.02, 20, null)]
    public void ThreadsReportOnlyLongSamples(double seconds, long expected, string? line)
    {
        using var log = new TestLog();
        var sample = RunTimeTrackerThread.BeginSample("io", 50);
        _now += seconds;

        Assert.That(sample.EndSample(), Is.EqualTo(expected));
        Assert.That(log.Take(), Is.EqualTo(line is null ? Array.Empty<string>() : [line]));
    }
}
