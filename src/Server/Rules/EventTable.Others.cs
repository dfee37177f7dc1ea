using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

// Events by which one player can cause others to be told something.
public static partial class EventTable
{
    /// <summary>The chat has a pace of its own, and news of companies are gathered.</summary>
    private static readonly HashSet<Types> HeardByOthers =
    [
        Types.FriendInvite, Types.FriendInviteAccept, Types.FriendInviteCancel, Types.FriendInviteDecline, Types.FriendRemove,
        Types.FriendBlock, Types.FriendBlockCancel,
        Types.AllianceCreate, Types.AllianceJoin, Types.AllianceLeave, Types.AllianceSettingsEdit,
        Types.AllianceMemberApplication, Types.AllianceMemberApplicationAccept, Types.AllianceMemberApplicationReject,
        Types.AllianceMemberKick, Types.AllianceMemberRoleChange,
        Types.AllianceCurrencyPurchase, Types.AllianceLogoPurchase, Types.AllianceBoosterActivate, Types.AllianceBoosterUpgrade, Types.AlliancePerkUpgrade,
    ];

    public static bool IsHeardByOthers(EventRule rule) => HeardByOthers.Contains(rule.Type);
}
