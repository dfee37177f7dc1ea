using Engine.Time;

namespace Engine.Logs;

/// <summary>The log of the program. It drops nothing; whoever wants fewer lines filters before calling.</summary>
public static class Log
{
    private static readonly StackTraceSetting[] Settings = [StackTraceSetting.ScriptOnly, StackTraceSetting.ScriptOnly, StackTraceSetting.None, StackTraceSetting.None, StackTraceSetting.ScriptOnly];

    [ThreadStatic] private static bool _telling;

    /// <summary>Each line that the main thread writes.</summary>
    public static event Action<LogLine>? Written;

    /// <summary>Each line, on the thread that writes it.</summary>
    public static event Action<LogLine>? WrittenThreaded;

    /// <summary>Where lines go for people to read; the console unless somebody takes over.</summary>
    public static Action<LogLine> Output { get; set; } = line => (line.Type == LogType.Log ? Console.Out : Console.Error).WriteLine(line.StackTrace.Length == 0 ? line.Text : line.Text + Environment.NewLine + line.StackTrace);

    public static StackTraceSetting GetStackTrace(LogType type) => Settings[(int)type];
    public static void SetStackTrace(LogType type, StackTraceSetting setting) => Settings[(int)type] = setting;

    public static void Line(string text, object? context = null) => Write(LogType.Log, text, context);
    public static void Warning(string text, object? context = null) => Write(LogType.Warning, text, context);
    public static void Error(string text, object? context = null) => Write(LogType.Error, text, context);

    public static void Exception(Exception exception, object? context = null) =>
        Tell(new LogLine(LogType.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.ToString(), context));

    public static void Write(LogType type, string text, object? context = null) =>
        Tell(new LogLine(type, text, Settings[(int)type] == StackTraceSetting.None ? "" : Environment.StackTrace, context));

    private static void Tell(LogLine line)
    {
        Output(line);
        // a listener that logs is not called again for its own line
        if (_telling) return;
        _telling = true;
        try
        {
            WrittenThreaded?.Invoke(line);
            if (MainThread.IsCurrent) Written?.Invoke(line);
        }
        finally { _telling = false; }
    }
}
