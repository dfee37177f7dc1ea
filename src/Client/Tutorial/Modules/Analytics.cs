namespace Client.Tutorial.Modules;

/// <summary>How a step of a module is counted.</summary>
public sealed class Analytics
{
    public bool Enabled = true;
    public bool IsSkipped;
    public int Number;
    public EventType Type;

    public enum EventType { Step, Entry, Exit }
}
