/*
 * Passes the channel and player of a received message straight on to UIChatPanel.
 */
namespace Client.Chat;

internal sealed partial class ChatPresenter
{
    public void MessageReceived(string channelID, string playerID) => UIChatPanel.RaiseMessageReceived(channelID, playerID);
}
