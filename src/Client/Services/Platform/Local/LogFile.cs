/*
 * Gathers lines under a lock and lets LocalFiles write them in batches away from the caller's
 * thread. Write takes the whole waiting list, so a line that comes later starts a new batch.
 */
using System.Text;
using Engine.Storage;

namespace Client.Services.Platform.Local;

/// <summary>Lines in the data folder, from any thread. A full file makes place for a new one, and stays as the only older one.</summary>
internal sealed class LogFile(string name)
{
    public const int MostBytes = 1 << 20;

    /// <summary>
    /// Counted in chars: at most 48,000 bytes of UTF-8, so a line always fits into an empty file.
    /// </summary>
    private const int LongestLine = 16_000;

    private readonly Lock _gate = new();
    private List<string> _waiting = [];

    public void Append(string line)
    {
        lock (_gate)
        {
            _waiting.Add(line.Length > LongestLine ? line[..LongestLine] : line);
            // Whoever added the first waiting line queues the write, and that write takes this
            // line too.
            if (_waiting.Count > 1) return;
        }
        var path = LocalFiles.PathOf(name);
        LocalFiles.Do(() => Write(path));
    }

    private void Write(string path)
    {
        List<string> lines;
        lock (_gate) (lines, _waiting) = (_waiting, []);

        var file = Open(path);
        try
        {
            foreach (var bytes in lines.Select(line => Encoding.UTF8.GetBytes(line + '\n')))
            {
                // In append mode the position is the file's end, so a line may fill the file to
                // exactly 1,048,576 bytes.
                if (file.Position + bytes.Length > MostBytes)
                {
                    file.Dispose();
                    PrivateFiles.Rename(path, path + ".old");
                    file = Open(path);
                }
                file.Write(bytes);
            }
        }
        finally { file.Dispose(); }
    }

    private static FileStream Open(string path) => PrivateFiles.Open(path, FileMode.Append, FileShare.ReadWrite);
}
