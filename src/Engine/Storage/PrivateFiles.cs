namespace Engine.Storage;

/// <summary>Files and folders that only their owner may read: they tell who a player is.</summary>
public static class PrivateFiles
{
    private const UnixFileMode OwnFile = UnixFileMode.UserRead | UnixFileMode.UserWrite;
    private const UnixFileMode OwnFolder = OwnFile | UnixFileMode.UserExecute;

    /// <summary>Whether the disk or the system has refused, as opposed to a mistake in the program.</summary>
    public static bool IsRefusal(Exception e) => e is IOException or UnauthorizedAccessException;

    /// <summary>One that is there already is closed to others.</summary>
    public static void CreateFolder(string path)
    {
        var folder = Directory.CreateDirectory(path);
        if (OperatingSystem.IsWindows() || (folder.UnixFileMode & ~OwnFolder) == 0) return;
        try { folder.UnixFileMode &= OwnFolder; }
        catch (Exception e) when (IsRefusal(e)) { }    // some disks know no owners, and playing matters more
    }

    public static FileStream Open(string path, FileMode mode, FileShare share = FileShare.Read)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = share };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = OwnFile;
        return new(path, options);
    }

    public static string ReadText(string path) => File.ReadAllText(path);
    public static void Delete(string path) => File.Delete(path);

    /// <summary>A file that already has the new name is overwritten.</summary>
    public static void Rename(string path, string newPath) => File.Move(path, newPath, overwrite: true);

    /// <summary>Whenever the program or the machine stops, the old file or the new one is there as a whole.</summary>
    /// <param name="path">The path of the file.</param>
    /// <param name="content">From now on.</param>
    /// <param name="pathOfOld">Where the old one stays; none if nobody needs it.</param>
    public static void Replace(string path, ReadOnlySpan<byte> content, string? pathOfOld = null)
    {
        var fresh = path + ".new";
        using (var file = Open(fresh, FileMode.Create))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (pathOfOld is not null && File.Exists(path)) File.Replace(fresh, path, pathOfOld);
        else File.Move(fresh, path, overwrite: true);
    }
}
