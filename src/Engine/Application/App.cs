using System.Reflection;
using Engine.Logs;

namespace Engine.Application;

/// <summary>The running program, and what it asks of the system around it.</summary>
public static class App
{
    /// <summary>The window and the system behind it; without a window nobody is asked and nothing opens.</summary>
    public static IPlatform Platform { get; set; } = new NoPlatform();

    public static string Version { get; } =
        typeof(App).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[0] ?? "";

    /// <summary>What starts the game and its server, in the folder where they lie: the programs themselves or, while developing, what the project has for it.</summary>
    public static (string Game, string Server) Commands { get; } =
        !Directory.Exists(Path.Combine(AppContext.BaseDirectory, "assets")) ? ("./play", "dotnet run --project src/Server -c Release --")
        : OperatingSystem.IsWindows() ? (@".\Velora", @".\Server")
        : ("./Velora", "./Server");

    public static bool IsRunning { get; private set; } = true;

    internal static string UsualDataFolder { get; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Velora");

    /// <summary>Where settings and saves lie.</summary>
    public static string DataFolder { get; set; } = UsualDataFolder;

    /// <summary>The machine that the player wants to play on; none means his own.</summary>
    public static string? Server { get; set; }

    /// <summary>Where on that machine; none means the usual place.</summary>
    public static int? ServerPort { get; set; }

    /// <summary>The link with which the player started the program, unchecked; none means without one.</summary>
    public static string? LaunchAddress { get; set; }

    /// <summary>Shows an address that belongs to the program itself, and tells whether it is one.</summary>
    public static Func<string, bool>? OwnAddresses { get; set; }

    /// <summary>Frames in a second that the window aims at.</summary>
    public static int TargetFrameRate { get; set => field = Math.Max(1, value); } = 60;

    /// <summary>The system is short of memory. Comes on the main thread.</summary>
    public static event Action? LowMemory;

    /// <summary>Ends after this frame.</summary>
    public static void Quit() => IsRunning = false;

    /// <summary>The program's own in the program, web addresses in the player's browser; anything else is refused.</summary>
    public static bool OpenAddress(string? address)
    {
        if (address is not null && OwnAddresses?.Invoke(address) == true) return true;
        if (Uri.TryCreate(address, UriKind.Absolute, out var web) && (web.Scheme == Uri.UriSchemeHttp || web.Scheme == Uri.UriSchemeHttps))
            return Platform.Open(web);
        Log.Warning($"Not a web address: {address}");
        return false;
    }

    /// <summary>A box of the system over the window. Answers with the number of the chosen button, -1 when it was closed.</summary>
    public static int Ask(string title, string text, params ReadOnlySpan<string> buttons) => Platform.Ask(title, text, buttons.Length == 0 ? ["OK"] : buttons);

    public static void ReportLowMemory()
    {
        try { LowMemory?.Invoke(); }
        catch (Exception e) { Log.Exception(e); }
    }

    internal static void Reset() =>
        (Platform, IsRunning, TargetFrameRate, LaunchAddress, OwnAddresses) = (new NoPlatform(), true, 60, null, null);
}
