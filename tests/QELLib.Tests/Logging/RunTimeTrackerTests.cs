/*
 * Tests nested samples on RunTimeTracker and single samples on RunTimeTrackerThread. Time moves
 * only through host.Skip, so the milliseconds are exact.
 */
using Engine.Running;

namespace QELLib.Tests.Logging;

public class RunTimeTrackerTests
{
    [Test]
    public void SamplesLieInsideEachOther()
    {
        using var host = new TestHost();
        RunTimeTracker.BeginSample("outer");
        host.Skip(TimeSpan.FromMilliseconds(120));
        RunTimeTracker.BeginSample("inner");
        host.Skip(TimeSpan.FromMilliseconds(1500));

        // The inner sample ends first with 1500, then the outer one with 120 + 1500 = 1620.
        Assert.That((RunTimeTracker.EndSample(), RunTimeTracker.EndSample()), Is.EqualTo((1500, 1620)));
        Assert.That(host.TakeTexts(), Is.Empty);
        // Ending a sample that was not begun returns 0 and logs an error.
        Assert.That(RunTimeTracker.EndSample(), Is.EqualTo(0));
        Assert.That(host.TakeTexts(), Is.EqualTo((string[])["ERROR RunTimeTracker sample underflow"]));
    }

    [TestCase(120, "RunTimeTracker io 120 ms")]
    [TestCase(20, null)]
    public void ThreadsReportOnlyLongSamples(int milliseconds, string? line)
    {
        using var host = new TestHost();
        // 50 is the limit for logging: 120 ms is reported, 20 ms is not, and both are returned.
        var sample = RunTimeTrackerThread.BeginSample("io", 50);
        host.Skip(TimeSpan.FromMilliseconds(milliseconds));

        Assert.That(sample.EndSample(), Is.EqualTo(milliseconds));
        Assert.That(host.TakeTexts(), Is.EqualTo(line is null ? Array.Empty<string>() : [line]));
    }
}
