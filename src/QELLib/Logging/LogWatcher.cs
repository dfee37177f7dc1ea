using System.Collections.Concurrent;
using System.Text;
using Engine.Logs;
using Engine.Scenes;
using Engine.Storage;

namespace QELLib.Logging;

/// <summary>Keeps the lines of this run and the texts of the four runs before it, for the support to read. It wakes once, early.</summary>
public sealed class LogWatcher : Component
{
    public const string LogKey = "Log";
    public const string Log1Key = "Log1";
    public const string Log2Key = "Log2";
    public const string Log3Key = "Log3";
    public const string Log4Key = "Log4";

    /// <summary>A long run forgets its oldest lines beyond this.</summary>
    public const int MaxCharacters = 500_000;

    public static readonly Queue<string> FullLog = new();
    public static readonly ConcurrentQueue<LogCallback> LogToMainThread = new();

    private static Thread? _mainThread;
    private static int _characters;

    /// <summary>Each captured line on the main thread, with its stack trace and type: for the console and the crash reporter.</summary>
    public static Action<string, string, LogType>? LineCaptured { get; set; }

    public static string GetLog() => FullLog.Aggregate(new StringBuilder(_characters), (text, line) => text.Append(line).Append('\n')).ToString();
    public static string GetLog1() => Settings.GetText(Log1Key);
    public static string GetLog2() => Settings.GetText(Log2Key);
    public static string GetLog3() => Settings.GetText(Log3Key);
    public static string GetLog4() => Settings.GetText(Log4Key);

    /// <summary>Takes the lines of other threads; those of the main thread come the other way.</summary>
    public static void LogMessageReceivedThreaded(string line, string stackTrace, LogType type)
    {
        if (Thread.CurrentThread != _mainThread) LogToMainThread.Enqueue(new LogCallback(line, stackTrace, type));
    }

    public static void LogMessageReceived(string logString, string stackTrace, LogType type)
    {
        Keep(logString);
        if (type == LogType.Exception) Keep(stackTrace);
        LineCaptured?.Invoke(logString, stackTrace, type);
    }

    /// <summary>Begins an empty log.</summary>
    public static void Forget()
    {
        FullLog.Clear();
        LogToMainThread.Clear();
        _characters = 0;
    }

    protected override void OnCreated()
    {
        _mainThread = Thread.CurrentThread;
        Log.WrittenThreaded += OnWrittenThreaded;
        Log.Written += OnWritten;

        Settings.Set(Log4Key, Settings.GetText(Log3Key));
        Settings.Set(Log3Key, Settings.GetText(Log2Key));
        Settings.Set(Log2Key, Settings.GetText(Log1Key));
        Settings.Set(Log1Key, Settings.GetText(LogKey));
    }

    protected override void OnDestroyed()
    {
        Log.WrittenThreaded -= OnWrittenThreaded;
        Log.Written -= OnWritten;
    }

    protected override void OnFrame()
    {
        while (LogToMainThread.TryDequeue(out var line)) LogMessageReceived("(thread) " + line.Condition, line.StackTrace, line.Type);
    }

    protected override void OnPaused(bool paused)
    {
        if (paused) Settings.Set(LogKey, GetLog());
    }

    private static void OnWrittenThreaded(LogLine line) => LogMessageReceivedThreaded(line.Text, line.StackTrace, line.Type);
    private static void OnWritten(LogLine line) => LogMessageReceived(line.Text, line.StackTrace, line.Type);

    private static void Keep(string line)
    {
        FullLog.Enqueue(line);
        _characters += line.Length + 1;
        while (_characters > MaxCharacters && FullLog.Count > 1) _characters -= FullLog.Dequeue().Length + 1;
    }

    public readonly record struct LogCallback(string Condition, string StackTrace, LogType Type);
}
