namespace Client.Chat;

internal sealed partial class ChatPresenter
{
    public void MessageReceived(string channelID, string playerID) => UIChatPanel.RaiseMessageReceived(channelID, playerID);
    public void ChannelSelected() => UIChatPanel.RaiseMessagePanelRefresh();
    public void RevertedToDefaultChannel() => UIChatPanel.Current?.UpdateMessageList();
    public void Suspended() => UIChatPanel.Current?.InstantHide();
    public void FriendsChanged() => UIChatPanel.RaiseSocialPanelRefresh();
}
