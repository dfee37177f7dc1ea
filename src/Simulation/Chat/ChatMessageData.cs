using Simulation.Players;

namespace Simulation.Chat;

/// <summary>A line of a channel. It is known by its time alone.</summary>
public abstract partial class ChatMessageData : IComparable<ChatMessageData>, IEquatable<ChatMessageData>
{
    public Timestamp Timestamp { get; set; }

    /// <summary>The players that it names.</summary>
    public virtual IEnumerable<ProfileInfo> Profiles => [];

    /// <summary>Holds what players have written or called themselves: show it as it stands, never as markup.</summary>
    public abstract string GetMessage();

    public int CompareTo(ChatMessageData? other) => other is null ? 1 : Timestamp.CompareTo(other.Timestamp);
    public bool Equals(ChatMessageData? other) => Timestamp == other?.Timestamp;
    public override bool Equals(object? obj) => Equals(obj as ChatMessageData);
    public override int GetHashCode() => Timestamp.GetHashCode();
}
