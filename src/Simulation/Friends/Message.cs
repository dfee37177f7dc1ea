using Newtonsoft.Json;

namespace Simulation.Friends;

/// <summary>News from the server that waits until the player has seen it.</summary>
public sealed class Message : IEquatable<Message>, IComparable<Message>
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

    /// <summary>The player has yet to take his reward for somebody whom he has invited.</summary>
    [JsonIgnore] public bool IsReferral => Type == MessageContentType.InvitationConsumed && !Read;

    public bool Equals(Message? other) => MessageID == other?.MessageID;
    public override bool Equals(object? obj) => Equals(obj as Message);
    public override int GetHashCode() => MessageID.GetHashCode();
    public int CompareTo(Message? other) => other is null ? 1 : MessageID.CompareTo(other.MessageID);
    public override string ToString() => $"{MessageID}: [{Type}] {FromPlayerID} to {ToPlayerID} via {Source} ({Read})";
}
