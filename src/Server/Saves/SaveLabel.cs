namespace Server.Saves;

/// <summary>What tells whose a save is, without the company and its world.</summary>
public sealed class SaveLabel
{
    public string Installation = "";
    public int Version;

    /// <summary>By the wall clock.</summary>
    public Timestamp Saved;
}
