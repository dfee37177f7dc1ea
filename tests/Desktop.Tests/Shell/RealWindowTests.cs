using System.Collections.Concurrent;
using System.Diagnostics;
using Engine.Storage;

namespace Desktop.Tests.Shell;

/// <summary>The program itself, with its own server, in a window on a virtual screen, and keys that come from outside.</summary>
[Platform("Linux")]
public sealed class RealWindowTests
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(4), TimeBetweenKeys = TimeSpan.FromSeconds(1);

    private readonly ConcurrentQueue<string> _output = new(), _complaints = new();
    private DirectoryInfo _data = null!;
    private Process _screen = null!, _game = null!;
    private string _display = "";

    private bool IsLoaded => ReadAnalytics().Contains("\"Progress\":100", StringComparison.Ordinal);

    [SetUp]
    public void OpenScreen()
    {
        _data = Directory.CreateTempSubdirectory("velora-window");
        // While Mira shows a new player around, Escape does nothing.
        var settings = new FileSettings(Path.Combine(_data.FullName, "settings.json"));
        settings.Write("DisableTutorial", "Yes");
        settings.Flush();

        // The screen looks for a free number, and says it when it is ready.
        _screen = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 800x450x24") { RedirectStandardOutput = true })!;
        _display = $":{_screen.StandardOutput.ReadLine()}";
        _game = StartGame();
    }

    [TearDown]
    public void CloseScreen()
    {
        foreach (var process in (Process[])[_game, _screen])
        {
            process.Kill(entireProcessTree: true);
            process.Dispose();
        }
        // The server may still be writing its last save.
        try { _data.Delete(recursive: true); }
        catch (IOException) { }
    }

    [Test]
    public void ANewPlayerAgreesGetsACompanyAndLeavesWithoutAnAlarm()
    {
        PressUntil(() => IsLoaded || _game.HasExited, Enumerable.Repeat("Return", int.MaxValue));
        Assert.That(IsLoaded, Tell());

        PressUntil(() => _game.HasExited, ListKeysToLeave());

        Assert.That(_game.ExitCode, Is.Zero, Tell());
        Assert.That(_data.GetFiles(Path.Combine("server", "players", "*.json")), Has.Length.EqualTo(1));
        // Other tests keep the machine busy, and then frames are late.
        Assert.That(_complaints.Where(line => !line.Contains("Timekeeper Stall", StringComparison.Ordinal)), Is.Empty);
    }

    [Test]
    public void ItsWindowIsNoLargerThanTheScreen() =>
        Assert.That(() => UseHand("search", "--name", "Velora", "getwindowgeometry"), Does.Contain("800x450").After((int)Patience.TotalMilliseconds, 500), Tell);

    private Process StartGame()
    {
        string[] words = [typeof(Program).Assembly.Location, "--data", _data.FullName];
        var start = OnScreen(new("dotnet", words) { RedirectStandardOutput = true, RedirectStandardError = true });
        (start.Environment["SDL_VIDEO_DRIVER"], start.Environment["SDL_AUDIO_DRIVER"]) = ("x11", "dummy");
        var game = Process.Start(start)!;
        game.OutputDataReceived += (_, line) => Keep(line.Data, _output);
        game.ErrorDataReceived += (_, line) => Keep(line.Data, _complaints);
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();
        return game;

        static void Keep(string? line, ConcurrentQueue<string> lines)
        {
            if (line is not null) lines.Enqueue(line);
        }
    }

    /// <summary>
    /// The question whether to leave, and its answer. On a busy machine the question takes a while to open, and the next Escape would
    /// take it away again, so each one comes later than the one before.
    /// </summary>
    private static IEnumerable<string> ListKeysToLeave()
    {
        for (var answers = 1; ; answers++)
        {
            yield return "Escape";
            for (var i = 0; i < answers; i++) yield return "Return";
        }
    }

    private void PressUntil(Func<bool> isDone, IEnumerable<string> keys)
    {
        var watch = Stopwatch.StartNew();
        foreach (var key in keys)
        {
            if (isDone()) return;
            Assert.That(watch.Elapsed, Is.LessThan(Patience), Tell());
            // Without a window manager, keys go to what lies under the pointer.
            UseHand("mousemove", "400", "100", "key", key);
            Thread.Sleep(TimeBetweenKeys);
        }
    }

    /// <summary>Gives its answer.</summary>
    private string UseHand(params string[] words)
    {
        using var hand = Process.Start(OnScreen(new("xdotool", words) { RedirectStandardOutput = true }))!;
        return hand.StandardOutput.ReadToEnd();
    }

    private ProcessStartInfo OnScreen(ProcessStartInfo start)
    {
        start.Environment["DISPLAY"] = _display;
        return start;
    }

    private string ReadAnalytics()
    {
        if (_data.GetFiles("analytics.log") is not [var file]) return "";
        using var reader = new StreamReader(file.Open(FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }

    private string Tell() => string.Join('\n', _output.Concat(_complaints));
}
