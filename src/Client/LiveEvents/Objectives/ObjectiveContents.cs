namespace Client.LiveEvents.Objectives;

/// <summary>One objective as the list of them needs it.</summary>
public class ObjectiveContents
{
    /// <summary>Only those of the same type share a tile.</summary>
    public string Type { get; init; } = "";
    public int Points { get; init; }
    public int Level { get; init; }
    public int MaxLevel { get; init; }

    /// <summary>The cargo of a delivery; none for the other kinds.</summary>
    public List<string>? Resources { get; init; }
}
