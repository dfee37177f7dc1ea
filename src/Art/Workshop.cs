using Engine.Logs;

namespace Art;

/// <summary>Keeps on disk what takes long to make, so that only the first start has to make it. Another version of this code starts anew.</summary>
public static class Workshop
{
    private const int VersionsKept = 4; // several trees of a developer may take turns

    private static readonly string Version = typeof(Workshop).Assembly.ManifestModule.ModuleVersionId.ToString("N")[..12];
    private static readonly Lock Opening = new();
    private static readonly ParallelOptions AllHands = new(), OneHand = new() { MaxDegreeOfParallelism = 1 };
    private static string _opened = "";

    [ThreadStatic] private static bool _isSpareTime;

    /// <summary>The user's folder for what can be made again.</summary>
    public static string Folder { get; set; } = Path.Combine(CacheFolder(), "Velora", "art");

    /// <summary>For work that can be shared out: what nobody waits for leaves the other cores to the game.</summary>
    internal static ParallelOptions Hands => _isSpareTime ? OneHand : AllHands;

    /// <summary>Goes on until it is done or the program ends.</summary>
    public static void StartInSpareTime(Action work) => new Thread(() =>
    {
        _isSpareTime = true;
        work();
    })
    { Name = "spare time", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    public static bool Has(string name) => File.Exists(Path.Combine(Folder, Version, name));

    /// <summary>None when it was never kept, or can't be read.</summary>
    public static byte[]? Find(string name)
    {
        try { return Path.Combine(Open(), name) is var file && File.Exists(file) ? File.ReadAllBytes(file) : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    public static void Keep(string name, ReadOnlySpan<byte> content)
    {
        try
        {
            var file = Path.Combine(Open(), name);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // through a file of its own: another window may be reading or writing the same
            var draft = $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
            File.WriteAllBytes(draft, content);
            File.Move(draft, file, true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Can't keep {name} for the next start: {e.Message}");
        }
    }

    /// <summary>This version's own folder. The first call lets go of versions that nobody has used for long.</summary>
    private static string Open()
    {
        var own = Path.Combine(Folder, Version);
        lock (Opening)
        {
            if (_opened == own) return own;
            _opened = own;
            Directory.CreateDirectory(own);
            Directory.SetLastWriteTimeUtc(own, DateTime.UtcNow);
            foreach (var old in new DirectoryInfo(Folder).GetDirectories().OrderByDescending(version => version.LastWriteTimeUtc).Skip(VersionsKept)) old.Delete(true);
        }
        return own;
    }

    private static string CacheFolder()
    {
        if (OperatingSystem.IsWindows()) return Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsMacOS()) return Path.Combine(home, "Library", "Caches");
        return Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } named ? named : Path.Combine(home, ".cache");
    }
}
