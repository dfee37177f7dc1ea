using System.Text;
using System.Text.RegularExpressions;
using Engine.Storage;
using Engine.Time;

namespace Server.Saves;

/// <summary>The newest messages and logs that players have sent to whoever runs the server. Nothing that they send names a file.</summary>
public sealed partial class SupportFolder(string folder, FileThread files)
{
    public const int MostUploads = 20;

    private const int LongestText = 8 << 20, LargestPicture = 8 << 20;

    /// <summary>More would only wait in memory, and push each other out.</summary>
    private const int MostWaiting = 40;

    private int _count;
    private int _waiting;

    /// <summary>As an installation's ID looks. It is the key to a company, and a log may hold it anywhere.</summary>
    [GeneratedRegex("[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}", RegexOptions.IgnoreCase)]
    private static partial Regex KeyForm { get; }

    /// <param name="player">An ID that the server has given.</param>
    /// <param name="kind">A word for the file's name.</param>
    /// <param name="text">As JSON.</param>
    /// <param name="picture">As PNG.</param>
    public void Store(string player, string kind, string text, byte[]? picture)
    {
        if (text.Length > LongestText || picture?.Length > LargestPicture || Volatile.Read(ref _waiting) >= MostWaiting)
        {
            Journal.Write("an upload for the support is left out");
            return;
        }

        Interlocked.Increment(ref _waiting);
        var path = Path.Combine(folder, FormattableString.Invariant($"{Clock.UtcNow:yyyyMMdd-HHmmss}-{++_count:000000}-{player}-{kind}"));
        files.Do(() => Guard(() =>
        {
            Interlocked.Decrement(ref _waiting);
            Write(path, text, picture);
        }));
    }

    public void Forget(string player) => files.Do(() => Guard(() =>
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, $"*-{player}-*")) File.Delete(file);
    }));

    private static void Guard(Action work)
    {
        try { work(); }
        catch (Exception e) when (PrivateFiles.IsRefusal(e))
        {
            Journal.Write($"the support's folder can't be written: {e.GetType().Name}");
        }
    }

    private void Write(string path, string text, byte[]? picture)
    {
        PrivateFiles.CreateFolder(folder);
        PrivateFiles.Replace(path + ".json", Encoding.UTF8.GetBytes(KeyForm.Replace(text, "(removed)")));
        if (picture is not null) PrivateFiles.Replace(path + ".png", picture);
        foreach (var old in Directory.GetFiles(folder, "*.json").OrderDescending(StringComparer.Ordinal).Skip(MostUploads))
        {
            File.Delete(Path.ChangeExtension(old, ".png"));
            File.Delete(old);
        }
    }
}
