namespace QELLib.Logging;

/// <summary>Whoever writes log lines under a name of its own.</summary>
public interface ILoggable
{
    void Log(params object?[] values);
    void LogNoTrace(params object?[] values);
    void LogError(params object?[] values);
    void LogErrorNoTrace(params object?[] values);
    void LogWarningNoTrace(params object?[] values);
}
