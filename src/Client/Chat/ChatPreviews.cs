/*
 * Fills a sample company with a chat and opens the panel in several states. Each preview starts
 * from Prepare, which sets up the data and returns the panel; a suspension or invites are added
 * between that and Show, so that the panel opens with them. Open also finishes the showing, for
 * the previews that put a dialog on top.
 */
using Client.Friends;
using Client.Samples;
using Engine.Application;
using Simulation.Chat;
using Simulation.Players;

namespace Client.Chat;

internal static class ChatPreviews
{
    [Preview("chat")]
    public static void ShowLines()
    {
        var panel = Prepare();
        panel.Show();
        panel.InteractInAppKeyboard();
    }

    [Preview("chat-suspended")]
    public static void ShowSuspended()
    {
        var panel = Prepare();
        PlayerData.Client!.Chat.AckSuspension();
        panel.Show();
    }

    [Preview("chat-channels")]
    public static void ShowChannels() => Open().ShowChannelSelectionDialog();

    /// <summary>
    /// ShowReportPlayer casts the line to ChatUserMessageData, so the one at the end must come from
    /// a user, as the last line of Prepare does. Index 0 goes with the newest line.
    /// </summary>
    [Preview("chat-report")]
    public static void ShowReport() => Open().ShowReportPlayer(new(PlayerData.Client!.Chat.Selected!.Messages[^1], 0));

    [Preview("chat-friends")]
    public static void ShowFriends()
    {
        var panel = Prepare();
        PlayerData.Client!.Social.IncomingInvite(Meet("Kestrel Freight", 17));
        PlayerData.Client.Social.OutgoingInvite(Meet("Moss & Daughters", 31));
        panel.Show();
        panel.ShowSocialPanel(UIChatFriendsMidPanel.InvitesTab);
    }

    private static UIChatPanel Open()
    {
        var panel = Prepare();
        panel.Show();
        panel.FinishShow();
        return panel;
    }

    private static UIChatPanel Prepare()
    {
        var player = Sample.Company().Player!;
        // The panel reads its lines from Selected, so the channel that is filled below must also
        // be the selected one.
        var channel = player.Chat.Selected = ChatManager.Client.GetOrCreate(ChatManager.DefaultChannel);
        var (kestrel, moss) = (Meet("Kestrel Freight", 17), Meet("Moss & Daughters", 31));
        moss.Border = ProfileBorder.Gold;
        // Covers a system line, a line of somebody else, one of the player himself, told by his
        // ID, and a long one.
        ChatMessageData[] lines =
        [
            new ChatSystemMessageData.Join(kestrel),
            new ChatUserMessageData(kestrel, "Hello everybody!"),
            new ChatUserMessageData(
                new(player.ID) { CompanyName = player.CompanyName, Level = player.LevelInfo.Level }, "Welcome aboard."),
            new ChatUserMessageData(moss, "Build the fuel station before the long road to the harbour, or your lorries will stand in the woods all night."),
        ];
        foreach (var line in lines) channel.Append(line, isClient: true);
        return Sample.Screen<UIChatPanel>();
    }

    /// <summary>
    /// The name is also the ID, so the same name gives the same player wherever IDs are compared:
    /// the invites in ShowFriends concern the authors from Prepare.
    /// </summary>
    private static ProfileInfo Meet(string name, int level) => new(name) { CompanyName = name, Level = level };
}
