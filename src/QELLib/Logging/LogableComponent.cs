using Engine.Scenes;

namespace QELLib.Logging;

/// <summary>Puts its name before everything that it logs.</summary>
public abstract class LogableComponent : Component, ILoggable
{
    /// <summary>The first word of each line.</summary>
    protected string _logName = "LogableObject";

    /// <summary>Whoever writes the lines in place of this object, under its own name.</summary>
    protected ILoggable? _logReplacement;

    public virtual void Log(params object?[] values)
    {
        if (_logReplacement is not null) _logReplacement.Log(values);
        else Logger.Log(_logName, values);
    }

    public virtual void LogNoTrace(params object?[] values)
    {
        if (_logReplacement is not null) _logReplacement.LogNoTrace(values);
        else Logger.LogNoTrace(_logName, values);
    }

    public virtual void LogError(params object?[] values)
    {
        if (_logReplacement is not null) _logReplacement.LogError(values);
        else Logger.LogError(_logName, values);
    }

    public virtual void LogErrorNoTrace(params object?[] values)
    {
        if (_logReplacement is not null) _logReplacement.LogErrorNoTrace(values);
        else Logger.LogErrorNoTrace(_logName, values);
    }

    public virtual void LogWarningNoTrace(params object?[] values)
    {
        if (_logReplacement is not null) _logReplacement.LogWarningNoTrace(values);
        else Logger.LogWarningNoTrace(_logName, values);
    }
}
