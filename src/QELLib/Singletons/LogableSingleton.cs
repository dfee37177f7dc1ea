using System.Runtime.CompilerServices;

namespace QELLib.Singletons;

/// <summary>Logs under a name of its type, from static code too.</summary>
public abstract class LogableSingleton<T> : PersistentSingleton<T> where T : LogableSingleton<T>
{
    /// <summary>The first word of each line.</summary>
    protected static string _logName = "LogableObject";

    // The type sets its name in its own static constructor, which a call of the methods below would not run.
    static LogableSingleton() => RuntimeHelpers.RunClassConstructor(typeof(T).TypeHandle);

    public static void Log(params object?[] values) => Logger.Log(_logName, values);
    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(_logName, values);
    public static void LogError(params object?[] values) => Logger.LogError(_logName, values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(_logName, values);
    public static void LogWarningNoTrace(params object?[] values) => Logger.LogWarningNoTrace(_logName, values);
}
