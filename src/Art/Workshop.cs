using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Logs;

namespace Art;

/// <summary>Keeps on disk what takes long to make, so that only the first start has to make it. Another version of this code starts anew.</summary>
public static class Workshop
{
    private const int VersionsKept = 4; // several trees of a developer may take turns

    private static readonly string Version = typeof(Workshop).Assembly.ManifestModule.ModuleVersionId.ToString("N")[..12];
    private static readonly Lock Opening = new();
    private static string _opened = "";

    /// <summary>The user's folder for what can be made again.</summary>
    public static string Folder { get; set; } = Path.Combine(CacheFolder(), "Velora", "art");

    /// <summary>How many cores may share a piece of work.</summary>
    public static ParallelOptions Hands { get; } = new();

    public static bool Has(string name) => File.Exists(Path.Combine(Folder, Version, name));

    /// <summary>None when it was never kept, or can't be read.</summary>
    public static byte[]? Find(string name) => Find<byte>(name);

    /// <summary>The same as numbers of another kind, without a copy on the way.</summary>
    public static T[]? Find<T>(string name) where T : unmanaged
    {
        try
        {
            var path = Path.Combine(Open(), name);
            if (!File.Exists(path)) return null;

            using var file = File.OpenRead(path);
            var content = new T[file.Length / Unsafe.SizeOf<T>()];
            file.ReadExactly(MemoryMarshal.AsBytes(content.AsSpan()));
            return content;
        }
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
            foreach (var old in new DirectoryInfo(Folder).GetDirectories().OrderByDescending(version => version.LastWriteTimeUtc).Skip(VersionsKept))
                old.Delete(true);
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
