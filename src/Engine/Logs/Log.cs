using System.Diagnostics;
using Engine.Time;

namespace Engine.Logs;

/// <summary>The log of the program. It drops nothing; whoever wants fewer lines filters before calling.</summary>
public static class Log
{
    private static readonly StackTraceSetting[] Settings =
        [StackTraceSetting.ScriptOnly, StackTraceSetting.ScriptOnly, StackTraceSetting.None, StackTraceSetting.None, StackTraceSetting.ScriptOnly];

    // those that are hearing a line right now, on this thread
    [ThreadStatic] private static List<Delegate>? _busy;

    /// <summary>Each line that the main thread writes.</summary>
    public static event Action<LogLine>? Written;

    /// <summary>Each line, on the thread that writes it.</summary>
    public static event Action<LogLine>? WrittenThreaded;

    /// <summary>Where lines go for people to read; the console unless somebody takes over.</summary>
    public static Action<LogLine> Output { get; set; } = line =>
        (line.Type == LogType.Log ? Console.Out : Console.Error)
            .WriteLine(line.StackTrace.Length == 0 ? line.Text : line.Text + Environment.NewLine + line.StackTrace);

    public static StackTraceSetting GetStackTrace(LogType type) => Settings[(int)type];
    public static void SetStackTrace(LogType type, StackTraceSetting setting) => Settings[(int)type] = setting;

    public static void Line(string text, object? context = null) => Write(LogType.Log, text, context);
    public static void Warning(string text, object? context = null) => Write(LogType.Warning, text, context);
    public static void Error(string text, object? context = null) => Write(LogType.Error, text, context);

    public static void Exception(Exception exception, object? context = null) =>
        Tell(new LogLine(
            LogType.Exception, $"{exception.GetType().Name}: {exception.Message}",
            GetStackTrace(LogType.Exception) == StackTraceSetting.None ? "" : exception.ToString(), context));

    public static void Write(LogType type, string text, object? context = null) => Tell(new LogLine(type, text, Trace(Settings[(int)type]), context));

    private static string Trace(StackTraceSetting setting)
    {
        if (setting == StackTraceSetting.None) return "";
        var trace = new StackTrace(fNeedFileInfo: true).ToString().TrimEnd().Split(Environment.NewLine)
            .SkipWhile(static line => line.StartsWith($"   at {typeof(Log).FullName}.", StringComparison.Ordinal));
        return string.Join(Environment.NewLine,
            setting == StackTraceSetting.Full ? trace : trace.Where(static line => !line.StartsWith("   at System.", StringComparison.Ordinal)));
    }

    private static void Tell(LogLine line)
    {
        Output(line);
        Tell(WrittenThreaded, line);
        if (MainThread.IsCurrent) Tell(Written, line);
    }

    private static void Tell(Action<LogLine>? listeners, LogLine line)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            // one that logs isn't called again for its own line
            _busy ??= [];
            if (_busy.Contains(listener)) continue;
            _busy.Add(listener);
            try { listener(line); }
            catch (Exception e) { Output(new LogLine(LogType.Exception, $"{e.GetType().Name}: {e.Message}", e.ToString(), listener.Target)); }
            finally { _busy.Remove(listener); }
        }
    }
}
