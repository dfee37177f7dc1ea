/*
 * Turns a list of loose values into one line of text and hands it to the engine's log at the
 * matching level. The short methods differ only in the type and trace flag they pass to LogCustom,
 * which filters, lets ToMessage build the text and gives it to Write. LogException also sends the
 * exception straight to the engine, past that filter. The class keeps no state of its own, but
 * lines without a trace briefly change the engine's stack trace setting for their type.
 */
using System.Collections;
using System.Globalization;
using System.Text;
using Engine.Logs;
using Engine.Scenes;
using Engine.Time;

namespace QELLib.Logging;

/// <summary>Writes a list of values as one line of the log. Only errors and exceptions get through, unless a line is forced.</summary>
public static class Logger
{
    public static void Log(params object?[] objArray) => LogCustom(LogType.Log, true, false, null, objArray);
    public static void LogNoTrace(params object?[] objArray) => LogCustom(LogType.Log, false, false, null, objArray);
    public static void LogWarning(params object?[] objArray) => LogCustom(LogType.Warning, true, false, null, objArray);
    public static void LogWarningNoTrace(params object?[] objArray) => LogCustom(LogType.Warning, false, false, null, objArray);
    public static void LogError(params object?[] objArray) => LogCustom(LogType.Error, true, false, null, objArray);
    public static void LogErrorNoTrace(params object?[] objArray) => LogCustom(LogType.Error, false, false, null, objArray);

    /// <summary>The exception becomes the only entry; the values are for a build that lets plain lines through.</summary>
    public static void LogException(Exception ex, params object?[] objArray)
    {
        if (objArray.Length > 0) LogCustom(LogType.Log, false, false, null, objArray);
        Engine.Logs.Log.Exception(ex);
    }

    public static void LogCustom(LogType type, bool allowTrace, bool forceLog, SceneObject? context, params object?[] objArray)
    {
        // Decided before the text is built, so a dropped line costs no formatting and its values
        // are not enumerated. Warnings are dropped like plain lines unless forceLog is true.
        if (!forceLog && type is not (LogType.Error or LogType.Exception)) return;

        var line = ToMessage(type, objArray);
        if (allowTrace)
        {
            Write(type, line, context);
            return;
        }

        // The engine holds this setting per type, not per line, so the old value is read first and
        // put back in finally, even when writing throws. Otherwise later lines of this type would
        // lose their traces.
        var trace = Engine.Logs.Log.GetStackTrace(type);
        Engine.Logs.Log.SetStackTrace(type, StackTraceSetting.None);
        try { Write(type, line, context); }
        finally { Engine.Logs.Log.SetStackTrace(type, trace); }
    }

    /// <summary>The tag of the type, then each value behind a blank.</summary>
    public static string ToMessage(LogType type, params object?[] objArray)
    {
        var message = new StringBuilder(type switch
        {
            LogType.Error => "ERROR",
            LogType.Assert => "ASSERT",
            LogType.Warning => "WARNING",
            _ => Clock.UtcNow.ToString("HH:mm:ss", CultureInfo.InvariantCulture),
        });
        NestedToMessage(message, objArray);
        return message.ToString();
    }

    /// <summary>Lists inside the list are written as if their values stood in it.</summary>
    public static void NestedToMessage(StringBuilder message, IEnumerable objArray)
    {
        // An error with the values "a", null and a list of 1 and 2.5 becomes "ERROR a null 1 2.5".
        // An empty list adds nothing.
        foreach (var value in objArray)
            switch (value)
            {
                case null: message.Append(" null"); break;
                // Must stand before the IEnumerable case: a string is also a sequence of
                // characters and would be written letter by letter.
                case string text: message.Append(' ').Append(text); break;
                case IEnumerable nested: NestedToMessage(message, nested); break;
                case IFormattable formattable: message.Append(' ').Append(formattable.ToString(null, CultureInfo.InvariantCulture)); break;
                default: message.Append(' ').Append(value); break;
            }
    }

    private static void Write(LogType type, string line, SceneObject? context)
    {
        switch (type)
        {
            case LogType.Error: Engine.Logs.Log.Error(line, context); break;
            case LogType.Assert: DebugExtension.LogAssertion(line, context); break;
            case LogType.Warning: Engine.Logs.Log.Warning(line, context); break;
            case LogType.Log: Engine.Logs.Log.Line(line, context); break;
            // LogType.Exception passes the filter but has no case here, so it gives "ERROR Logger
            // LogType Exception not expected here". The nested call uses Error, which has a case,
            // so it goes only one level deep.
            default: LogCustom(LogType.Error, true, false, null, "Logger LogType", type, "not expected here"); break;
        }
    }
}
