using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] ChatRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.ChatAgreementAccepted, Types.ChatMessage, Types.ChatRead,
            Types.ChatReport, Types.ChatSelect, Types.ChatSuspensionAcknowledged,
            Types.ChatSuspensionWarningAcknowledged, Types.FriendBlock, Types.FriendBlockCancel,
            Types.FriendInvite, Types.FriendInviteAccept, Types.FriendInviteAcceptanceNoted,
            Types.FriendInviteCancel, Types.FriendInviteDecline, Types.FriendRemove,
            Types.InvitationReceived, Types.MessageRead, Types.RewardPlayer),
    ];
}
