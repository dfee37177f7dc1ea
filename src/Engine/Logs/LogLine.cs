/*
 * Carries one log entry to its listeners; the default output prints Text alone when StackTrace is
 * empty.
 */
namespace Engine.Logs;

public readonly record struct LogLine(LogType Type, string Text, string StackTrace, object? Context);
