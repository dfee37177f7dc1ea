/*
 * Chooses the writer for each line: the replacement if there is one, otherwise Logger with the
 * name put first.
 */
namespace QELLib.Logging;

/// <summary>Writes lines under a name, unless somebody else writes them in its place.</summary>
internal readonly struct NamedLog(string name, ILoggable? replacement)
{
    public void Log(object?[] values)
    {
        // The replacement gets the values alone, so this name doesn't appear in what is passed on.
        if (replacement is not null) replacement.Log(values);
        else Logger.Log(name, values);
    }

    public void LogNoTrace(object?[] values)
    {
        if (replacement is not null) replacement.LogNoTrace(values);
        else Logger.LogNoTrace(name, values);
    }

    public void LogError(object?[] values)
    {
        // Without a replacement, Logger gets two entries, the name and the whole array, and
        // flattens the array: "Door" with "open" and 3 gives "ERROR Door open 3".
        if (replacement is not null) replacement.LogError(values);
        else Logger.LogError(name, values);
    }

    public void LogErrorNoTrace(object?[] values)
    {
        if (replacement is not null) replacement.LogErrorNoTrace(values);
        else Logger.LogErrorNoTrace(name, values);
    }

    public void LogWarningNoTrace(object?[] values)
    {
        if (replacement is not null) replacement.LogWarningNoTrace(values);
        else Logger.LogWarningNoTrace(name, values);
    }
}
