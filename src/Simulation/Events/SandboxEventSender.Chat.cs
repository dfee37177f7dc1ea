/*
 * Carries out chat, friend and message actions on the player's own data and then sends a packet
 * with the IDs concerned. Chat changes go to Player.Chat on whichever end runs the method, while
 * many of the friend changes go to Player.Social just where IsClient holds. Some actions pass
 * through _processor instead. Packets about one chat or one player share SendAbout, and those
 * about several players carry a list.
 */
using Simulation.Chat;
using Simulation.Friends;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;

namespace Simulation.Events;

/// <summary>The chat, friends and messages. The player's own side changes at once; the server tells the other player.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>The line shows when the server sends it back, like any other.</summary>
    public void ChatMessage(string chatID, string text)
    {
        // Analytics learn which chat was used, not what was written.
        Presenters.Analytics.ChatMessageSent(chatID);
        Send(SimulatonDataPacketTypes.ChatMessage, new ChatMessageParam { Chat = chatID, Message = text });
    }

    public void ChatRead(ChatData chat, ChatMessageData message)
    {
        // Replaces the stored timestamp without comparing, so the message passed in decides: after
        // 900, a message stamped 850 leaves 850.
        Player.Chat.LastSeenMessages[chat.ID] = message.Timestamp;
        Send(SimulatonDataPacketTypes.ChatRead, new ChatTimestampParam { Chat = chat.ID, Timestamp = message.Timestamp });
    }

    public void ChatSelect(ChatData chat)
    {
        Player.Chat.Selected = chat;
        SendAbout(SimulatonDataPacketTypes.ChatSelect, chat.ID);
    }

    public void ChatReport(ChatUserMessageData message)
    {
        // The report is about the author: both the local record and the packet hold his profile
        // ID, and neither names the message.
        Player.Chat.OutgoingReport(message.Profile.ID);
        SendAbout(SimulatonDataPacketTypes.ChatReport, message.Profile.ID);
    }

    public void ChatAgreementAccepted()
    {
        Player.Chat.IsChatAgreementAccepted = true;
        Send(SimulatonDataPacketTypes.ChatAgreementAccepted);
    }

    public void ChatSuspensionAcknowledged()
    {
        Player.Chat.AckSuspension();
        Send(SimulatonDataPacketTypes.ChatSuspensionAcknowledged);
    }

    public void ChatSuspensionWarningAcknowledged()
    {
        Player.Chat.AckSuspensionWarning();
        Send(SimulatonDataPacketTypes.ChatSuspensionWarningAcknowledged);
    }

    public void FriendInvite(ProfileInfo profile)
    {
        // Ends the whole method off the client, packet included. The other friend methods skip at
        // most the local change and still send.
        if (!IsClient) return;
        // Needs the whole profile for the local record, while the other end gets just the ID.
        Player.Social.OutgoingInvite(profile);
        SendAbout(SimulatonDataPacketTypes.FriendInvite, profile.ID);
    }

    /// <summary>The friend's row comes from the server.</summary>
    public void FriendInviteAccept(ProfileInfo profile)
    {
        if (IsClient) Player.Social.OutgoingInviteAccept(profile.ID);
        SendAbout(SimulatonDataPacketTypes.FriendInviteAccept, profile.ID);
    }

    public void FriendInviteCancel(string playerID)
    {
        if (IsClient) Player.Social.OutgoingInviteCancel(playerID);
        SendAbout(SimulatonDataPacketTypes.FriendInviteCancel, playerID);
    }

    /// <summary>
    /// Several invitations are declined with one packet. An empty list is not filtered out and is
    /// sent too.
    /// </summary>
    public void FriendInviteDecline(List<string> playerIDs)
    {
        if (IsClient) Player.Social.OutgoingInviteDecline(playerIDs);
        Send(SimulatonDataPacketTypes.FriendInviteDecline, new IDListParam<string> { IDs = playerIDs });
    }

    public void FriendInviteAcceptanceNoted(List<string> playerIDs)
    {
        // Has no check of IsClient, so the acceptances are marked as noted on whichever end calls
        // it.
        Player.Social.NoteAcceptances(playerIDs);
        Send(SimulatonDataPacketTypes.FriendInviteAcceptanceNoted, new IDListParam<string> { IDs = playerIDs });
    }

    public void FriendRemove(string playerID)
    {
        // Goes through _processor on both ends, whereas blocking changes Player.Social on the
        // client alone.
        _processor.FriendRemove(playerID);
        SendAbout(SimulatonDataPacketTypes.FriendRemove, playerID);
    }

    /// <summary>Blocking ends no friendship: the caller removes the friend right after.</summary>
    public void FriendBlock(ProfileInfo profile)
    {
        if (IsClient) Player.Social.OutgoingBlock(profile);
        SendAbout(SimulatonDataPacketTypes.FriendBlock, profile.ID);
    }

    public void FriendBlockCancel(ProfileInfo profile)
    {
        if (IsClient) Player.Social.OutgoingBlockCancel(profile.ID);
        SendAbout(SimulatonDataPacketTypes.FriendBlockCancel, profile.ID);
    }

    /// <summary>
    /// Sends false as well as true, so the same call can also take the mark back.
    /// </summary>
    public void InviteRewardClaimed(bool isClaimed)
    {
        if (IsClient) _processor.InviteRewardClaimed(isClaimed);
        Send(SimulatonDataPacketTypes.InviteRewardClaimed, new IsOnParam { IsOn = isClaimed });
    }

    public void ResetGiftsSent()
    {
        if (IsClient) _processor.ResetGiftsSent();
        Send(SimulatonDataPacketTypes.ResetGiftsSent);
    }

    /// <summary>
    /// Sends the message itself and keeps nothing on this end; the later packet for reading it
    /// needs just its ID.
    /// </summary>
    public void MessageCreate(Message message) => Send(SimulatonDataPacketTypes.MessageCreate, new MessageParam { Message = message });

    public void MessageRead(Message message)
    {
        // Set before the leaderboard is told below, so that whatever it refreshes finds the
        // message read.
        message.Read = true;
        Send(SimulatonDataPacketTypes.MessageRead, new IDParam<long> { ID = message.MessageID });
        if (IsClient) Presenters.Account.LeaderboardChanged();
    }

    /// <summary>
    /// The ID may be that of a chat or of a player; the packet type tells which. Buildings, whose
    /// IDs are integers, use SendID.
    /// </summary>
    private void SendAbout(SimulatonDataPacketTypes type, string id) => Send(type, new IDParam<string> { ID = id });
}
