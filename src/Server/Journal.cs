using System.Collections.Concurrent;
using Engine.Logs;
using Engine.Time;
using Server.Saves;

namespace Server;

/// <summary>What the server notes of its work: never what somebody says, nor who or what device he is.</summary>
public static class Journal
{
    private const long MostBytes = 4 << 20;

    private static readonly ConcurrentQueue<string> Lines = [];
    private static readonly ThreadSafeBool IsWriting = new();

    public static void Note(string line) => Log.Line(line);

    /// <summary>From now on all lines of the program go into a file. When it is full, it makes place for a new one.</summary>
    public static void Keep(string path, FileThread files) => Log.Output = line =>
    {
        Lines.Enqueue($"{Clock.UtcNow:yyyy-MM-dd HH:mm:ss.fff} {line.Text}{(line.StackTrace.Length == 0 ? "" : Environment.NewLine + line.StackTrace)}");
        if (!IsWriting.TestAndSet()) files.Do(() => Write(path));
    };

    private static void Write(string path)
    {
        IsWriting.Value = false;
        if (new FileInfo(path) is { Exists: true, Length: > MostBytes }) File.Move(path, path + ".old", overwrite: true);
        using var file = File.AppendText(path);
        while (Lines.TryDequeue(out var line)) file.WriteLine(line);
    }
}
