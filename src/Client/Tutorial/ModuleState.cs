namespace Client.Tutorial;

/// <summary>A step that is ready to run.</summary>
public sealed class ModuleState
{
    public const int EntryID = -1;

    public List<Action> Actions { get; init; } = [];
    public bool IsCheckpoint { get; init; }

    /// <summary>Its place among the steps that run. The exit's is their number.</summary>
    public int StateID { get; init; }
}
