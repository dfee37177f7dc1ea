/*
 * Lists the rules for chat, friendship, invitations and messages. Most of the work lies in
 * ChatRules and FriendRules, while short friendship steps call world.Society.Friendships directly,
 * with world.ID as the one who acts and the ID from the event as the other player.
 */
using Server.Rules.Chat;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// RewardPlayer has two methods of its own: CheckReward throws if no such reward is due, and
    /// TellReward later sends the notes and fuel of an invite reward. For ChatSelect, a false from
    /// CanSelect keeps the shared code from running, after the client has been sent its former
    /// channel.
    /// </summary>
    private static EventRule[] ChatRows() =>
    [
        Own<ChatMessageParam>(Types.ChatMessage, Other, ChatRules.TryWrite),
        Shared<ChatTimestampParam>(Types.ChatRead, None, ChatRules.CheckMark),
        Shared<IDParam<string>>(Types.ChatSelect, None, ChatRules.CanSelect),
        Own<IDParam<string>>(Types.ChatReport, Never, ChatRules.TryReport),
        Shared(Types.ChatAgreementAccepted, None),
        Shared(Types.ChatSuspensionAcknowledged, None),
        Shared<NoDataParam>(Types.ChatSuspensionWarningAcknowledged, None, ChatRules.IsWarningDue),

        Own<IDParam<string>>(Types.FriendInvite, Never, FriendRules.TryInvite),
        Own<IDParam<string>>(Types.FriendInviteAccept, Other, static (world, other) => world.Society.Friendships.TryAccept(world.ID, other.ID)),
        Own<IDParam<string>>(Types.FriendInviteCancel, Never, static (world, other) => world.Society.Friendships.Cancel(world.ID, other.ID)),
        Own<IDListParam<string>>(Types.FriendInviteDecline, Never, FriendRules.Decline),
        Own<IDParam<string>>(Types.FriendRemove, Never, static (world, other) => world.Society.Friendships.Remove(world.ID, other.ID)),
        Own<IDParam<string>>(Types.FriendBlock, Never, static (world, other) => world.Society.Friendships.TryBlock(world.ID, other.ID)),
        Own<IDParam<string>>(Types.FriendBlockCancel, Never, static (world, other) => world.Society.Friendships.Unblock(world.ID, other.ID)),
        Shared<IDListParam<string>>(Types.FriendInviteAcceptanceNoted, None, static (world, _) => world.Society.SaveSoon()),

        Own<InvitationReceivedParam>(Types.InvitationReceived, None, FriendRules.TryNoteInvitation),
        Own<IDParam<long>>(Types.MessageRead, None, FriendRules.MarkRead),
        Shared<RewardPlayerParam>(Types.RewardPlayer, Other, FriendRules.TellReward, FriendRules.CheckReward),
    ];
}
