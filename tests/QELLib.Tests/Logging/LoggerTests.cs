/*
 * Checks what Logger, LogableObject and DebugExtension send to the log, and whether a stack trace
 * goes with it. Lines supplies pairs of a write action and the single expected text, and one
 * parameterised test runs each pair against a fresh TestHost. The host collects the output, and
 * its fixed clock makes the time prefix predictable.
 */
using Engine.Logs;
using Engine.Running;

namespace QELLib.Tests.Logging;

public class LoggerTests
{
    private TestHost _host = null!;

    private class Connection : LogableObject
    {
        public Connection(string name, ILoggable? replacement = null) => (_logName, _logReplacement) = (name, replacement);
    }

    [SetUp] public void Open() => _host = new TestHost { UtcNow = new DateTime(2024, 1, 1, 7, 5, 9) };
    [TearDown] public void Close() => _host.Dispose();

    /// <summary>
    /// A null expectation means the call must write nothing, as for plain Log and LogWarning.
    /// </summary>
    private static IEnumerable<TestCaseData> Lines()
    {
        yield return new(() => Logger.Log("loaded", 3), null);
        yield return new(() => Logger.LogWarning(["slow"]), null);
        // LogType.Assert and true are ordinary values to print here, not options of the call.
        yield return new(() => Logger.LogError("Csv", 3, 2.5, LogType.Assert, true), "ERROR Csv 3 2.5 Assert True");
        yield return new(() => Logger.LogErrorNoTrace(), "ERROR");
        // Nested arrays are flattened, an empty one leaves no trace, and null is printed as a
        // word.
        yield return new(() => Logger.LogErrorNoTrace("a", (object[])["b", (string[])["c"], Array.Empty<int>()], null), "ERROR a b c null");
        yield return new(() => Logger.LogCustom(LogType.Log, true, true, null, "x"), "07:05:09 x");
        yield return new(() => Logger.LogCustom(LogType.Assert, true, true, null, "x"), null);
        // An Exception type is answered with an error about the call itself, and "x" is not
        // written.
        yield return new(() => Logger.LogCustom(LogType.Exception, true, false, null, "x"), "ERROR Logger LogType Exception not expected here");
        yield return new(() => Logger.LogException(new InvalidOperationException("gone"), "some", "place"), "InvalidOperationException: gone");
        yield return new(() => new Connection("Network").LogError("lost", 7), "ERROR Network lost 7");
        // The replacement's name takes the place of the object's own, so "Hub" appears and
        // "Network" does not.
        yield return new(() => new Connection("Network", new Connection("Hub")).LogError("lost", 7), "ERROR Hub lost 7");
        yield return new(() => DebugExtension.LogWarning("w", null), "w");
    }

    [TestCaseSource(nameof(Lines))]
    public void WritesOneLineOrNone(Action write, string? expected)
    {
        write();

        Assert.That(_host.TakeTexts(), Is.EqualTo(expected is null ? Array.Empty<string>() : [expected]));
    }

    [Test]
    public void TheStackIsLeftOutForOneLineOnly()
    {
        // The order matters: the second error must carry a trace again, which shows that the first
        // call did not leave traces switched off.
        Logger.LogErrorNoTrace("short");
        Logger.LogError("long");

        var lines = _host.TakeLines();
        Assert.That(lines[0].StackTrace, Is.Empty);
        Assert.That(lines[1].StackTrace, Does.Contain(nameof(TheStackIsLeftOutForOneLineOnly)));
    }
}
