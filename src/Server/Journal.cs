using System.Collections.Concurrent;
using System.Text;
using Engine.Logs;
using Engine.Storage;
using Engine.Time;
using Server.Saves;

namespace Server;

/// <summary>The server's notes of its work: never what somebody says, nor who or what device he is.</summary>
public static class Journal
{
    private const long MostBytes = 4 << 20;
    private const int LongestLine = 400;
    private const int MostLinesOfTrace = 40;

    /// <summary>While the disk is slow or full, later ones are left out.</summary>
    private const int MostWaitingLines = 10_000;

    private static readonly ConcurrentQueue<string> Lines = [];
    private static readonly ThreadSafeBool IsWriting = new();

    public static void Write(string line) => Log.Line(line);

    /// <summary>From now on all lines of the program go into a file. When it is full, it makes place for a new one.</summary>
    public static void Keep(string path, FileThread files) => Log.Output = line =>
    {
        if (Lines.Count < MostWaitingLines) Lines.Enqueue(Format(line));
        if (!IsWriting.TestAndSet()) files.Do(() => AppendLines(path));
    };

    /// <summary>Only the first line of an entry begins at the margin, so nothing that a stranger has sent can pass for an entry.</summary>
    private static string Format(LogLine line)
    {
        var trace = line.StackTrace.Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries).Take(MostLinesOfTrace);
        return string.Join(Environment.NewLine + "    ", [$"{Clock.UtcNow:yyyy-MM-dd HH:mm:ss.fff} {Tame(line.Text)}", .. trace.Select(Tame)]);
    }

    private static string Tame(string text)
    {
        var tame = new StringBuilder();
        foreach (var sign in text.AsSpan(0, Math.Min(text.Length, LongestLine)))
        {
            if (char.IsControl(sign) || char.IsSurrogate(sign) || sign is '\u2028' or '\u2029') tame.Append($"\\u{(int)sign:x4}");
            else tame.Append(sign);
        }
        return text.Length > LongestLine ? $"{tame}..." : $"{tame}";
    }

    private static void AppendLines(string path)
    {
        IsWriting.Value = false;
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > MostBytes }) File.Move(path, path + ".old", overwrite: true);
            using var file = new StreamWriter(PrivateFiles.Open(path, FileMode.Append));
            while (Lines.TryDequeue(out var line)) file.WriteLine(line);
        }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { }    // there is nowhere to note that; what matters is told when a save fails
    }
}
