namespace Engine.Logs;

/// <summary>How much of the stack a line of the log carries.</summary>
public enum StackTraceSetting
{
    None = 0,
    ScriptOnly = 1,
    Full = 2,
}
