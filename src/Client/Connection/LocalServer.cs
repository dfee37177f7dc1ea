using System.Diagnostics;
using System.Globalization;
using System.Runtime.Versioning;
using System.Text;
using Engine.Application;
using Engine.Running;
using Simulation.Protocol;

namespace Client.Connection;

/// <summary>
/// The server that comes with the game, one for each data folder. Whoever needs it starts it; if the folder has one already, the
/// new one only tells where that is. It serves all windows of its folder, and ends by itself some time after the program that
/// started it, when nobody plays any more. Whatever else answers at the usual port keeps other people's companies.
/// </summary>
public static class LocalServer
{
    private const string ProgramName = "Server";

    private static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(15);

    private static Task _search = Task.CompletedTask;
    private static volatile bool _saysUnsaved;

    static LocalServer() => Statics.AtEnd(static () => (Port, Trouble, _saysUnsaved) = (null, null, false));

    /// <summary>The port of the hub; none while there is no server.</summary>
    public static int? Port { get; private set; }

    /// <summary>Why it has ended instead of getting ready.</summary>
    public static ServerTrouble? Trouble { get; private set; }

    /// <summary>The disk takes nothing at the moment. The server says so to the program that has started it, and notes it for all others.</summary>
    public static bool IsUnsaved => _saysUnsaved || (App.Server is null && HasUnsavedNote);

    /// <summary>The word that allows cheats on the server that this program starts, if it comes to that.</summary>
    public static string? CheatWord { get; set; }

    /// <summary>How to start it, if possible on a port.</summary>
    internal static Func<int, ProcessStartInfo> Command { get; set; } = GetCommand;

    /// <summary>The one that this program has started. It ends when its input closes, which happens when nobody holds it any more.</summary>
    internal static Process? Started { get; private set; }

    private static string Folder => Path.Combine(App.DataFolder, "server");
    private static bool HasUnsavedNote =>
        Directory.Exists(Folder) && Directory.GetFiles(Folder, ServerTrouble.UnsavedNote, new EnumerationOptions()).Length > 0;

    private static string ProgramPath => Path.Combine(AppContext.BaseDirectory, ProgramName);

    /// <summary>Done when there is a server, when it's clear that there won't be one, or when it takes too long. Never fails.</summary>
    public static Task Ensure()
    {
        var isRunning = Port is not null && Started is { HasExited: false };
        if (App.Server is null && _search.IsCompleted && !isRunning) _search = Task.Run(Start);
        return _search;
    }

    private static async Task Start()
    {
        (Port, Trouble, _saysUnsaved) = (null, null, false);
        try
        {
            var server = Process.Start(Command(App.ServerPort ?? SepionProtocol.TcpPort))!;
            var complaint = ReadComplaints(server.StandardError);
            if (await ReadUntilReady(server.StandardOutput).WaitAsync(LongestStart))
            {
                Started = server;
                _ = ReadWarnings(server.StandardOutput);
            }
            else if (Port is null) Trouble = await complaint ?? new(TroubleKind.NoServer, ProgramPath);
            else if (IsUnsaved) Warn(new(TroubleKind.Unsaved, Folder));
        }
        catch (TimeoutException) { }    // a slow machine: the next attempt finds it
        catch (Exception e)
        {
            Trouble = new(TroubleKind.NoServer, ProgramPath);
            Report(e.Message);
        }
    }

    /// <summary>False if it ends before.</summary>
    private static async Task<bool> ReadUntilReady(StreamReader output)
    {
        while (await output.ReadLineAsync() is { } line)
        {
            if (line == "ready") return true;
            if (line.Split(' ') is ["port", var number]) Port = int.Parse(number, CultureInfo.InvariantCulture);
        }
        return false;
    }

    /// <summary>All that it writes must be read, or it would have to wait some day.</summary>
    private static async Task ReadWarnings(StreamReader output)
    {
        while (await output.ReadLineAsync() is { } line)
        {
            if (line == ServerTrouble.SavedAgain) _saysUnsaved = false;
            if (ServerTrouble.Read(line) is not { } trouble) continue;
            _saysUnsaved |= trouble.Kind == TroubleKind.Unsaved;
            Warn(trouble);
        }
    }

    private static void Warn(ServerTrouble trouble) =>
        MainThreadUtils.RunInUpdate(nameof(LocalServer), () => ClientConnectionManager.Instance?.Warn(trouble));

    /// <summary>Until it has ended; gives the first one that is meant for the player.</summary>
    private static async Task<ServerTrouble?> ReadComplaints(StreamReader errors)
    {
        ServerTrouble? first = null;
        while (await errors.ReadLineAsync() is { } line)
        {
            first ??= ServerTrouble.Read(line);
            Report(line);
        }
        return first;
    }

    private static void Report(string line) => MainThreadUtils.RunInUpdate(nameof(LocalServer), () => Logger.LogErrorNoTrace(nameof(LocalServer), line));

    private static ProcessStartInfo GetCommand(int port)
    {
        // Both programs are started in the same way: by the runtime, or each as a program of its own.
        var isByRuntime = Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
        string[] words = ["--data", Folder, "--port", $"{port}", "--for-game"];
        if (CheatWord is { } word) words = [.. words, "--cheat-word", word];
        if (!isByRuntime && !OperatingSystem.IsWindows()) LetRun();
        return new(isByRuntime ? Environment.ProcessPath! : ProgramPath, isByRuntime ? [ProgramPath + ".dll", .. words] : words)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            StandardOutputEncoding = Encoding.UTF8,
            StandardErrorEncoding = Encoding.UTF8,
            CreateNoWindow = true,
        };
    }

    /// <summary>Plain archives forget which files are programs. The player has said it of the game, for he has started that.</summary>
    [UnsupportedOSPlatform("windows")]
    private static void LetRun()
    {
        const UnixFileMode run = UnixFileMode.UserExecute | UnixFileMode.GroupExecute | UnixFileMode.OtherExecute;
        var server = new FileInfo(ProgramPath);
        if ((server.UnixFileMode & run) == 0) server.UnixFileMode |= new FileInfo(Environment.ProcessPath!).UnixFileMode & run;
    }
}
