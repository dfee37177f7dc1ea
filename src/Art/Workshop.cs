using Engine.Logs;

namespace Art;

/// <summary>Keeps on disk what takes long to make, so that only the first start has to make it. Another version of this code starts anew.</summary>
public static class Workshop
{
    private static readonly Lock Cleaning = new();
    private static bool _cleaned;

    /// <summary>The user's folder for what can be made again.</summary>
    public static string Folder { get; set; } = Path.Combine(CacheFolder(), "Velora", "art");

    private static string Version { get; } = typeof(Workshop).Assembly.ManifestModule.ModuleVersionId.ToString("N")[..12];

    /// <summary>None when it was never kept, or can't be read.</summary>
    public static byte[]? Find(string name)
    {
        try { return Path.Combine(Folder, Version, name) is var file && File.Exists(file) ? File.ReadAllBytes(file) : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    public static void Keep(string name, byte[] content)
    {
        try
        {
            ForgetOldVersions();
            var file = Path.Combine(Folder, Version, name);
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

    private static void ForgetOldVersions()
    {
        lock (Cleaning)
        {
            if (_cleaned) return;
            _cleaned = true;
            if (!Directory.Exists(Folder)) return;
            foreach (var old in Directory.GetDirectories(Folder))
                if (Path.GetFileName(old) != Version && Directory.GetLastWriteTimeUtc(old) < DateTime.UtcNow.AddDays(-1)) Directory.Delete(old, true);
        }
    }

    private static string CacheFolder()
    {
        if (OperatingSystem.IsWindows()) return Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsMacOS()) return Path.Combine(home, "Library", "Caches");
        return Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } named ? named : Path.Combine(home, ".cache");
    }
}
