/*
 * Supplies the script's steps for chat, friends, invitations and moderation, as rows that pair a
 * packet type with a delegate acting on the client's world. The rows lean on what earlier ones
 * leave behind, so their order is part of the test: a message is sent before the newest one is
 * read, and an invite goes out before it is cancelled. ModerationRows forms a list of its own,
 * which CheatsRows splices in after the row that enables cheats.
 */
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Friends;
using Simulation.Model;
using Simulation.Players;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    /// <summary>
    /// Looked up anew on each access, so a row sees the channel as it is when its delegate runs,
    /// not when the row list was built.
    /// </summary>
    private static ChatData GermanChannel => ChatManager.Client.GetOrCreate("de");
    private static ProfileInfo Stranger => ProfileInfoManager.Client.Get("bot-02");

    /// <summary>
    /// The second FriendInvite is needed because FriendInviteCancel has just taken the first one
    /// back, and the noted acceptance waits on its Condition for that new invite to be accepted.
    /// Single() in the accept row throws unless exactly one incoming invite is open at that moment.
    /// </summary>
    private static Row[] ChatRows() =>
    [
        new(Types.ChatAgreementAccepted, world => world.SendEvent.ChatAgreementAccepted()),
        new(Types.ChatSelect, world => world.SendEvent.ChatSelect(GermanChannel)),
        new(Types.ChatMessage, world => world.SendEvent.ChatMessage("de", "Guten Morgen"), answers: "ChatMessage"),
        new(Types.ChatRead, world => world.SendEvent.ChatRead(GermanChannel, GermanChannel.Messages[^1])),
        new(Types.ChatReport, world => world.SendEvent.ChatReport((ChatUserMessageData)GermanChannel.Messages[0])),

        new(Types.FriendInviteAccept, world => world.SendEvent.FriendInviteAccept(world.Player!.Social.InvitesIn.Values.Single()),
            answers: "FriendAdd ProfileOnline"),
        new(Types.FriendInviteDecline, world => world.SendEvent.FriendInviteDecline([Stranger.ID])),
        new(Types.FriendInvite, world => world.SendEvent.FriendInvite(Stranger)),
        new(Types.FriendInviteCancel, world => world.SendEvent.FriendInviteCancel(Stranger.ID)),
        new(Types.FriendInvite, world => world.SendEvent.FriendInvite(Stranger)),
        new(Types.FriendInviteAcceptanceNoted, world => world.SendEvent.FriendInviteAcceptanceNoted([Stranger.ID]))
        {
            Condition = world => world.Player!.Social.InvitesOutAccepted.ContainsKey(Stranger.ID),
        },
        new(Types.FriendBlock, world => world.SendEvent.FriendBlock(Stranger)),
        new(Types.FriendRemove, world => world.SendEvent.FriendRemove(Stranger.ID)),
        new(Types.FriendBlockCancel, world => world.SendEvent.FriendBlockCancel(Stranger)),

        new(Types.InvitationReceived, world => world.SendEvent.InvitationReceived("INVITER1", "link")),
        new(Types.RewardPlayer, _ => Messages.ConsumeInvitation(), answers: "AddNotes AddFuel"),
        new(Types.MessageRead, world => world.SendEvent.MessageRead(new() { MessageID = 1 })),
    ];

    /// <summary>The player must be one who may cheat, and so may report himself.</summary>
    private static Row[] ModerationRows() =>
    [
        new(Types.ChatReport, world => ReportSelf(world, Parameters.Current.Chat.SuspensionWarningReportCount), answers: null),
        new(Types.ChatSuspensionWarningAcknowledged, world => world.SendEvent.ChatSuspensionWarningAcknowledged()),
        new(Types.ChatReport, world => ReportSelf(world, Parameters.Current.Chat.SuspensionReportCount), answers: null),
        new(Types.ChatSuspensionAcknowledged, world => world.SendEvent.ChatSuspensionAcknowledged()),
        new(Types.InviteRewardClaimed, world => world.SendEvent.InviteRewardClaimed(false)),
        new(Types.ResetGiftsSent, world => world.SendEvent.ResetGiftsSent()),
    ];

    /// <summary>
    /// Sends one report per pass, with a fresh message by the player himself and no text.
    /// ModerationRows passes the limits from the parameters, so the number of reports follows the
    /// rules in force.
    /// </summary>
    private static void ReportSelf(SandboxData world, int times)
    {
        for (var i = 0; i < times; i++) world.SendEvent.ChatReport(new(ProfileInfoManager.Client.Get(world.Player!.ID), ""));
    }
}
