/*
 * Checks who hears a log line and what the line carries with it. The first test hooks listeners to
 * the static events of Log and takes them off in a finally block, as they would outlive the test;
 * the second reads its lines back through Host.TakeLines.
 */
using Engine.Logs;

namespace Engine.Tests.Logs;

public class LogTests : EngineTest
{
    [Test]
    public void AListenerThatLogsIsNotCalledForItsOwnLine()
    {
        var (first, second, threaded) = (new List<string>(), new List<string>(), new List<string>());
        void Answer(LogLine line)
        {
            first.Add(line.Text);
            Log.Line($"heard {line.Text}");
        }
        void Listen(LogLine line) => second.Add(line.Text);
        void ListenThreaded(LogLine line) => threaded.Add(line.Text);
        Log.Written += Answer;
        Log.Written += Listen;
        Log.WrittenThreaded += ListenThreaded;
        try
        {
            Log.Line("a");
            Task.Run(() => Log.Line("b")).Wait();
        }
        finally
        {
            Log.Written -= Answer;
            Log.Written -= Listen;
            Log.WrittenThreaded -= ListenThreaded;
        }
        Assert.That(first, Is.EqualTo(new[] { "a" }));
        // The answer is logged while "a" is still being handed out, so it reaches the second
        // listener before "a" does.
        Assert.That(second, Is.EqualTo(new[] { "heard a", "a" }));
        // "b" was logged on another thread and is heard here alone.
        Assert.That(threaded, Is.EqualTo(new[] { "a", "heard a", "b" }));
    }

    [Test]
    public void StacksAreWrittenAsSet()
    {
        Log.Warning("plain");
        Log.SetStackTrace(LogType.Warning, StackTraceSetting.ScriptOnly);
        Log.Warning("traced", this);
        // Set back before the assertions, so that a failure leaves no traces switched on.
        Log.SetStackTrace(LogType.Warning, StackTraceSetting.None);

        var lines = Host.TakeLines();
        Assert.That(lines[0].StackTrace, Is.Empty);
        Assert.That(lines[1].StackTrace, Does.StartWith($"   at {typeof(LogTests).FullName}").And.Not.Contain("at System."));
        Assert.That(lines[1].Context, Is.SameAs(this));
    }
}
