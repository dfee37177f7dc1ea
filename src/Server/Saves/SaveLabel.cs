namespace Server.Saves;

/// <summary>The part of a save that tells whose it is, without the company and its world.</summary>
public sealed class SaveLabel
{
    public string Installation = "";
    public int Version;

    /// <summary>The moment that the world has reached, by the wall clock.</summary>
    public Timestamp Saved;
}
