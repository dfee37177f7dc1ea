using System.Diagnostics;
using System.Runtime.InteropServices;
using Client.Connection;
using Client.Startup;
using Desktop.Previews;
using Desktop.Shell;
using Engine.Application;
using Engine.Running;
using Engine.Storage;
using Engine.Time;
using QELLib.Times;
using SDL;
using Simulation.Configuration;

namespace Desktop;

/// <summary>The program that the player starts.</summary>
public static class Program
{
    private const double PreviewStep = 1 / 30.0; // seconds: a preview without a window runs by its own clock, as fast as it can

    private const double LongestLoad = 60; // seconds

    public static int Main(string[] words)
    {
        if (words is [Apprentice.Word, var workshop]) return Apprentice.Work(workshop);
        StartOptions? options = null;
        try
        {
            options = StartOptions.Read(words);
            if (options.WantsHelp) return Say(StartOptions.Help);
            if (options.Preview == "list") return Say(string.Join('\n', PreviewList.All.Keys));
            if (options.Preview is { } name && !PreviewList.All.ContainsKey(name))
                throw new FormatException($"There is no preview \"{name}\"; {App.Commands.Game} --preview list shows them.");
            if (options.Preview is null) HeadStart.Take(options.DataFolder);
            if (options.Preview is null && NeededData.FindGap(AssetFolder.Find()) is { } gap) throw new FormatException(gap);
            Run(options);
            return 0;
        }
        catch (Exception e) when (e is FormatException or NoWindowException or DataFileException)
        {
            Terminal.Join();
            Console.Error.WriteLine(e.Message);
            // Whoever has clicked on an icon sees no terminal. Whoever has mistyped an option does.
            if (options is { IsForPlaying: true }) GameWindow.Complain(e.Message);
            return 1;
        }
    }

    private static int Say(string text)
    {
        Terminal.Join();
        Console.WriteLine(text);
        return 0;
    }

    private static void Run(StartOptions options)
    {
        MainThread.Claim();
        if (options.Preview is null && File.Exists(options.DataFolder))
            throw new FormatException($"Settings and saves belong in a folder, but {options.DataFolder} is a file. Move that away, then start the game again.");
        if (options.Preview is null) Write(options.DataFolder, () => Directory.CreateDirectory(options.DataFolder));
        (App.DataFolder, App.Server, App.ServerPort) = (options.DataFolder, options.Server, options.Port);
        (App.LaunchAddress, LocalServer.CheatWord) = (options.Link, options.CheatWord);
        Settings.Store = TwinSettings.In(options.DataFolder);
        SDL3.SDL_SetAppMetadata("Velora", null, "Velora"); // desktops would call it "dotnet"
        // Without a session bus, SDL asks for one through a pipe. A server that starts meanwhile would hold that open, and SDL wait for ever.
        SDL3.SDL_Init(0);
        // it gets ready while the window opens
        if (options.Preview is null && UIManagerClientBackend.UserHasAgreed) LocalServer.Ensure();

        // the terminal or the system ends the game as a click on its window does: everything is saved first
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var abandoned = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
        using var host = Open(options, out bool hidden);
        if (!hidden && options is { Size: null, Shot: null }) host.FitScreen();
        Display.IsFullScreen = options.IsFullScreen;
        if (options.Preview is { } preview) PreviewList.All[preview]();
        else Play(hidden);
        if (options is { Preview: null, Shot: null }) GameLoader.OnLoadEnd += static () => Task.Run(Apprentice.HireIfNeeded);
        var pacer = new Pacer(host, hidden);
        try
        {
            if (options is { Shot: not null, Preview: null }) WaitForWorld(pacer);
            if (options.Shot is { } file) TakeShot(host, pacer, file, options.After, hidden && options.Preview is not null);
            else while (App.IsRunning) pacer.RunFrame();
        }
        finally { GameLoop.SetPaused(true); }

        static void Quit(PosixSignalContext signal)
        {
            signal.Cancel = true;
            App.Quit();
        }
    }

    private static void Play(bool hidden)
    {
        // Nobody can press a key where nothing shows. It's no agreement either: whoever plays next is asked.
        if (hidden && !UIManagerClientBackend.UserHasAgreed)
        {
            UIManagerClientBackend.UserAgreementSavedTimestamp = Timestamp.Now;
            GameLoader.OnLoadEnd += static () => UIManagerClientBackend.UserAgreementSavedTimestamp = default;
        }
        FirstScene.Open();
    }

    /// <summary>A picture needs no window: where none can open, it's drawn without.</summary>
    private static GameHost Open(StartOptions options, out bool hidden)
    {
        var (width, height) = options.Size ?? (1280, 720);
        hidden = options.IsOffscreen;
        try { return new GameHost(width, height, hidden); }
        catch (NoWindowException) when (!hidden && options.Shot is not null)
        {
            hidden = true;
            return new GameHost(width, height, hidden);
        }
    }

    /// <summary>Loading isn't playing. What keeps the player out for long is worth a picture, too.</summary>
    private static void WaitForWorld(Pacer pacer)
    {
        var since = Stopwatch.GetTimestamp();
        while (App.IsRunning && GameLoader.State != GameLoader.LoadingState.Loaded && Stopwatch.GetElapsedTime(since).TotalSeconds < LongestLoad)
            pacer.RunFrame();
    }

    private static void TakeShot(GameHost host, Pacer pacer, string file, double seconds, bool byOwnClock)
    {
        var since = Stopwatch.GetTimestamp();
        for (double played = 0; App.IsRunning && played < seconds; played = byOwnClock ? played + PreviewStep : Stopwatch.GetElapsedTime(since).TotalSeconds)
            if (byOwnClock) host.RunFrame(PreviewStep);
            else pacer.RunFrame();
        // models and pictures arrive when they are ready, and may want others in turn
        for (int calm = 0; calm < 3 && Stopwatch.GetElapsedTime(since).TotalSeconds < seconds + 60; calm = host.IsWaiting ? 0 : calm + 1) host.RunFrame(0);
        Write(file, () => host.Save(file));
    }

    /// <summary>The player may have named a place that can't be written to.</summary>
    private static void Write(string place, Action write)
    {
        try { write(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new FormatException($"Nothing can be saved at {place}. Make sure that there is room, and that you may write there. ({e.Message})");
        }
    }
}
