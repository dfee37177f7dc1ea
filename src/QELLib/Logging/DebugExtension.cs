using Engine.Logs;

namespace QELLib.Logging;

/// <summary>Single messages straight to the log, plain lines and warnings included.</summary>
public static class DebugExtension
{
    public static void Log(string message, object? context) => Engine.Logs.Log.Write(LogType.Log, message, context);
    public static void LogWarning(string message, object? context) => Engine.Logs.Log.Write(LogType.Warning, message, context);
    public static void LogError(string message, object? context) => Engine.Logs.Log.Write(LogType.Error, message, context);

    /// <summary>Assertions are switched off; the call stays where a developer may want them back.</summary>
    public static void LogAssertion(string message, object? context) { }
}
