using Engine.Scenes;

namespace QELLib.Logging;

/// <summary>Puts its name before everything that it logs.</summary>
public abstract class LogableComponent : Component, ILoggable
{
    /// <summary>The first word of each line.</summary>
    protected string _logName = "LogableObject";

    /// <summary>Whoever writes the lines in place of this object, under its own name.</summary>
    protected ILoggable? _logReplacement;

    private NamedLog Lines => new(_logName, _logReplacement);

    public virtual void Log(params object?[] values) => Lines.Log(values);
    public virtual void LogNoTrace(params object?[] values) => Lines.LogNoTrace(values);
    public virtual void LogError(params object?[] values) => Lines.LogError(values);
    public virtual void LogErrorNoTrace(params object?[] values) => Lines.LogErrorNoTrace(values);
    public virtual void LogWarningNoTrace(params object?[] values) => Lines.LogWarningNoTrace(values);
}
