/*
 * Forwards chat events to UIChatPanel, through its static Raise methods or through the panel in
 * Current, where nothing happens while there is none.
 */
using Simulation.Chat;

namespace Client.Chat;

internal sealed partial class ChatPresenter
{
    public void MessageReceived(string channelID, string playerID) => UIChatPanel.RaiseMessageReceived(channelID, playerID);
    public void ChannelSelected() => UIChatPanel.RaiseMessagePanelRefresh();

    /// <summary>What the player is writing to his alliance must not go to everybody.</summary>
    public void RevertedToDefaultChannel(ChatData? left)
    {
        if (UIChatPanel.Current is not { } panel) return;

        // Null leaves the line alone; an alliance channel drops it before the message list is
        // updated.
        if (left is not null && ChatManager.IsAllianceRelated(left.ID)) panel.DropLine();
        panel.UpdateMessageList();
    }

    public void Suspended() => UIChatPanel.Current?.InstantHide();
    public void FriendsChanged() => UIChatPanel.RaiseSocialPanelRefresh();
}
