namespace Simulation.Friends;

/// <summary>News from the server that waits until the player has seen it.</summary>
public partial class Message
{
    public string Content = "";

    /// <summary>The player it is about.</summary>
    public string FromPlayerID = "";

    public long MessageID;
    public bool Read;

    /// <summary>The way an invitation took.</summary>
    public string Source = "";

    public string ToPlayerID = "";
    public MessageContentType Type;
}
