/*
 * Tests how LogWatcher collects log lines, announces them through LineCaptured and keeps them in
 * Settings for later runs. The component must be added to a scene object before lines are written.
 * Its text is reached through static members, so SetUp calls Forget after opening the host, and a
 * test that listens must unsubscribe again.
 */
using Engine.Logs;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;

namespace QELLib.Tests.Logging;

public class LogWatcherTests
{
    private TestHost _host = null!;

    [SetUp]
    public void Open()
    {
        _host = new TestHost();
        LogWatcher.Forget();
    }

    [TearDown] public void Close() => _host.Dispose();

    [Test]
    public void TextsOfEarlierRunsMoveDown()
    {
        foreach (var (key, text) in ((string, string)[])[("Log", "A"), ("Log1", "B"), ("Log2", "C"), ("Log3", "D"), ("Log4", "E")]) Settings.Set(key, text);

        new SceneObject("log").Add<LogWatcher>();

        // Starting moves each stored text down by one, so "A" from Log is now in Log1 and "E"
        // drops out.
        Assert.That((LogWatcher.GetLog1(), LogWatcher.GetLog2(), LogWatcher.GetLog3(), LogWatcher.GetLog4(), Settings.GetText("Log")),
            Is.EqualTo(("A", "B", "C", "D", "A")));
    }

    [Test]
    public void KeepsEachLineOnceAndStoresThemOnPause()
    {
        new SceneObject("log").Add<LogWatcher>();
        var heard = new List<LogType>();
        Action<string, string, LogType> listen = (_, _, type) => heard.Add(type);
        LogWatcher.LineCaptured += listen;

        Log.Line("a");
        Log.Exception(new InvalidOperationException("b"));
        // Waiting makes sure the line exists before the frame runs. Lines from another thread are
        // marked "(thread)".
        Task.Run(() => Log.Warning("c")).Wait();
        _host.Frame();
        // Pausing is what stores the text under "Log".
        GameLoop.SetPaused(true);
        GameLoop.SetPaused(false);
        LogWatcher.LineCaptured -= listen;
        _host.TakeLines();

        Assert.That(LogWatcher.GetLog(), Is.EqualTo("a\nInvalidOperationException: b\nSystem.InvalidOperationException: b\n(thread) c\n"));
        Assert.That(Settings.GetText("Log"), Is.EqualTo(LogWatcher.GetLog()));
        Assert.That(heard, Is.EqualTo((LogType[])[LogType.Log, LogType.Exception, LogType.Warning]));
    }

    [Test]
    public void ALongRunForgetsItsOldestLines()
    {
        new SceneObject("log").Add<LogWatcher>();
        for (var i = 0; i < 12; i++) Log.Line(i + new string('x', LogWatcher.MaxCharacters / 10));

        Assert.That(LogWatcher.GetLog(), Does.StartWith("3x").And.Length.LessThanOrEqualTo(LogWatcher.MaxCharacters));
    }
}
