/*
 * Handles packets about chats, friends, messages and other players' profiles. News of friends
 * mostly runs through HearOfFriend, which reads the payload on the client, applies it to the
 * player's social data and then refreshes the view. Profiles come from the client's cache, so
 * authors and inviters are shared objects that later news updates in place. Some requests work as
 * a round trip: the server applies them and sends the same event back, which the client only logs.
 */
using Simulation.Chat;
using Simulation.Friends;
using Simulation.Leaderboards;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Events;

/// <summary>The chat, friends and messages. What a client hears of friends is what the other player has done.</summary>
public sealed partial class SandboxEventReceiver
{
    public void ChatMessage(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<ChatTimestampMessageProfileParam>();
        // The author's profile is brought up to date first, and the cached object is what the
        // message is stored with.
        var author = ProfileInfoManager.Client.Update(data.Profile);
        // A message for a chat that the client hasn't opened yet creates that chat.
        ChatManager.Client.GetOrCreate(data.Chat).ReceiveMessage(author, data.Timestamp, data.Message);
        Presenters.Chat.MessageReceived(data.Chat, author.ID);
    }

    public void ChatRead(SimulationDataPacket packet)
    {
        var data = packet.GetData<ChatTimestampParam>();
        // Written at both ends, one time per chat; a later packet replaces the earlier time,
        // whatever its value.
        Player.Chat.LastSeenMessages[data.Chat] = data.Timestamp;
    }

    public void ChatSelect(SimulationDataPacket packet)
    {
        // Each end has its own chat manager, so the selected chat is taken from the one that
        // belongs to this end.
        Player.Chat.Selected = ChatManager.Of(IsClient).GetOrCreate(packet.GetData<IDParam<string>>().ID);
        if (IsClient) Presenters.Chat.ChannelSelected();
    }

    public void ChatReport(SimulationDataPacket packet)
    {
        if (IsClient) Player.Chat.IncomingReport();
    }

    public void ChatAgreementAccepted(SimulationDataPacket packet) => Player.Chat.IsChatAgreementAccepted = true;
    public void ChatSuspensionAcknowledged(SimulationDataPacket packet) => Player.Chat.AckSuspension();
    public void ChatSuspensionWarningAcknowledged(SimulationDataPacket packet) => Player.Chat.AckSuspensionWarning();

    public void SupportChatSuspension(SimulationDataPacket packet)
    {
        // The time is stored at both ends, but only the client has a view to tell.
        Player.Chat.SuspensionExpiration = packet.GetData<IDTimestampParam<Timestamp>>().Timestamp;
        if (IsClient) Presenters.Chat.Suspended();
    }

    /// <summary>
    /// The friends arrive as a list of scores and go to the leaderboards, not to the player's
    /// social data as in the other handlers.
    /// </summary>
    public void FriendAdd(SimulationDataPacket packet) =>
        HearOfFriend<ScoreListParam>(packet, static data => LeaderboardManagerClient.AddFriends(data.ScoreList));

    public void FriendInvite(SimulationDataPacket packet) => HearOfFriend<IDNameLevelSimulationVersionParam>(packet, data =>
    {
        // The invitation carries only a few facts about the inviter. They are written into the
        // cached profile before the invitation is recorded, so the list shows the current name and
        // level.
        var inviter = ProfileInfoManager.Client.Get(data.ID);
        inviter.Update(data.Level, data.Name, data.SimulationVersion);
        Player.Social.IncomingInvite(inviter);
    });

    public void FriendInviteAccept(SimulationDataPacket packet) =>
        HearOfFriend<IDParam<string>>(packet, data => Player.Social.IncomingInviteAccept(ProfileInfoManager.Client.Get(data.ID)));

    /// <summary>
    /// Runs at both ends and without a refresh of the view, unlike the news that goes through
    /// HearOfFriend.
    /// </summary>
    public void FriendInviteAcceptanceNoted(SimulationDataPacket packet) =>
        Player.Social.NoteAcceptances(packet.GetData<IDListParam<string>>().IDs);
    public void FriendInviteCancel(SimulationDataPacket packet) =>
        HearOfFriend<IDParam<string>>(packet, data => Player.Social.IncomingInviteCancel(data.ID));
    public void FriendInviteDecline(SimulationDataPacket packet) =>
        HearOfFriend<IDListParam<string>>(packet, data => Player.Social.IncomingInviteDecline(data.IDs));
    public void FriendBlock(SimulationDataPacket packet) => HearOfFriend<IDParam<string>>(packet, data => Player.Social.IncomingBlock(data.ID));
    public void FriendBlockCancel(SimulationDataPacket packet) =>
        HearOfFriend<IDParam<string>>(packet, data => Player.Social.IncomingBlockCancel(data.ID));

    /// <summary>
    /// Does not use HearOfFriend, because the removal has to take effect on the server as well;
    /// only the refresh is for the client.
    /// </summary>
    public void FriendRemove(SimulationDataPacket packet)
    {
        _processor.FriendRemove(packet.GetData<IDParam<string>>().ID);
        if (IsClient) Presenters.Chat.FriendsChanged();
    }

    public void InvitationReceived(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<InvitationReceivedParam>();
        LogNoTrace("Invitation received from", data.FromPlayerID, data);
        Presenters.Analytics.InvitationReceived(data.FromPlayerID, data.Source);
    }

    public void InviteRewardClaimed(SimulationDataPacket packet)
    {
        var data = packet.GetData<IsOnParam>();
        // The client must stop here: the packet it gets is the server's echo of the change, and
        // there is nothing left to apply.
        if (IsClient)
        {
            LogNoTrace("Invite reward claimed state changed", data);
            return;
        }
        _processor.InviteRewardClaimed(data.IsOn);
        Sandbox.SendEvent.InviteRewardClaimed(data.IsOn);
    }

    public void ResetGiftsSent(SimulationDataPacket packet)
    {
        if (IsClient)
        {
            LogNoTrace("Reset gifts sent", packet.GetData<NoDataParam>());
            return;
        }
        // The server resets first and then sends the event, so the client hears of it only after
        // it has happened.
        _processor.ResetGiftsSent();
        Sandbox.SendEvent.ResetGiftsSent();
    }

    public void MessageCreate(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var message = packet.GetData<MessageParam>().Message;
        Player.Messages.Add(message);
        // Each new message is also checked for an invite referral, after it has been added to the
        // player's list.
        Messages.CheckInviteReferral(message);
    }

    public void MessageRead(SimulationDataPacket packet) => Read<IDParam<long>>(packet);

    /// <summary>
    /// The state and its time are set together, so OnlineUpdated tells when the player was last
    /// known to come or go. ProfileOffline differs only in the flag.
    /// </summary>
    public void ProfileOnline(SimulationDataPacket packet) =>
        UpdateProfile<ProfileTimestampParam>(
            packet, static news => (news.ProfileInfo.IsOnline, news.ProfileInfo.OnlineUpdated) = (true, news.Timestamp));

    public void ProfileOffline(SimulationDataPacket packet) =>
        UpdateProfile<ProfileTimestampParam>(
            packet, static news => (news.ProfileInfo.IsOnline, news.ProfileInfo.OnlineUpdated) = (false, news.Timestamp));

    /// <summary>
    /// Replaces the whole set of public facts at once, so the packet has to carry all of them, even
    /// those that didn't change.
    /// </summary>
    public void ProfileSet(SimulationDataPacket packet) => UpdateProfile<ProfileSetParam>(packet, static news => news.ProfileInfo.Update(
        news.Level, news.CompanyName, news.CompanyValue, news.CompanyLogo, news.UseFacebookImage, news.Border, news.SimulationVersion));

    /// <summary>
    /// On the server the packet isn't even read. On the client the change comes before the notice,
    /// so the view is drawn from the new data.
    /// </summary>
    private void HearOfFriend<T>(SimulationDataPacket packet, Action<T> apply) where T : ParamBase
    {
        if (!IsClient) return;
        apply(packet.GetData<T>());
        Presenters.Chat.FriendsChanged();
    }
}
