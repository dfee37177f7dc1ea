namespace Simulation.Chat;

/// <summary>What the player sees of the chat and of his friends.</summary>
public interface IChatPresenter
{
    void MessageReceived(string channelID, string playerID) { }

    /// <summary>The server has selected another channel.</summary>
    void ChannelSelected() { }

    /// <summary>The selected channel may no longer be the player's, so that of his language has taken its place.</summary>
    void RevertedToDefaultChannel(ChatData? left) { }

    /// <summary>The support has suspended the player: the chat closes at once.</summary>
    void Suspended() { }

    /// <summary>Another player has changed a request, a friendship or a block.</summary>
    void FriendsChanged() { }

    /// <summary>A company that the player has invited has come far enough for him to be rewarded.</summary>
    void ReferralArrived(string companyName) { }
}
