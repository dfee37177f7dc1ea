namespace Client.Tutorial.Modules.Triggers;

/// <summary>The condition that starts a module. One of no kind starts nothing.</summary>
public class Trigger
{
    public LevelRange LevelRange = new();
    public string? TargetKey;
}
