using Client.Interface.Dialogs;

namespace Client.Chat;

/// <summary>Shell: the chat, and what is said before it opens. The event and the setting are real.</summary>
public sealed partial class UIChatPanel : UIDialog<UIChatPanel>
{
    public static readonly PrefsEntry<bool> ChatGeneralMuted = new("ChatGeneralMute");

    public delegate void MessageReceived(string channelID, string playerID);

    public static event MessageReceived? OnMessageReceived;

    public static void RaiseMessageReceived(string channelID, string playerID) => OnMessageReceived?.Invoke(channelID, playerID);

    public void SelectChannel(Simulation.Chat.ChatData channel) { }
    public void ShowChatRulesPanel(Action onAccept) { }
    public void ShowWarningPanel(Action onAccept) { }
    public void ShowSuspendedNotifyPanel() { }
    public void ShowFriendRequestReceived() { }
    public void ShowFriendRequestAccept() { }
}
