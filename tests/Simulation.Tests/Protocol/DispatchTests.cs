using Simulation.Tests.Events;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Tests.Protocol;

public sealed class DispatchTests
{
    /// <summary>The link itself takes the first three, and nobody takes the last.</summary>
    private static readonly Types[] WithoutHandler = [Types.Handshake, Types.Init, Types.Ping, Types.TradeDealRequestRefresh];

    /// <summary>Whoever writes a handler takes its line away.</summary>
    private static readonly Types[] Unbuilt =
    [
        // Alliances
        Types.AllianceBoosterActivate,
        Types.AllianceBoosterUpgrade,
        Types.AllianceCreate,
        Types.AllianceCurrencyPurchase,
        Types.AllianceJoin,
        Types.AllianceLeave,
        Types.AllianceLogoPurchase,
        Types.AllianceMemberApplication,
        Types.AllianceMemberApplicationAccept,
        Types.AllianceMemberApplicationReject,
        Types.AllianceMemberJoin,
        Types.AllianceMemberKick,
        Types.AllianceMemberLeave,
        Types.AllianceMemberRoleChange,
        Types.AllianceOfficeRequestCreation,
        Types.AlliancePerkUpgrade,
        Types.AllianceProfanityCheck,
        Types.AllianceProjectForceSwitch,
        Types.AllianceProjectLeaderboard,
        Types.AllianceProjectProgress,
        Types.AllianceProjectRewardsChoose,
        Types.AllianceProjectRewardsCollect,
        Types.AllianceProjectSwitch,
        Types.AllianceProjectTasksGenerated,
        Types.AllianceRequestProjectSwitch,
        Types.AllianceSearch,
        Types.AllianceSettingsEdit,
        Types.AllianceTaskAbandon,
        Types.AllianceTaskCollect,
        Types.AllianceTaskSelect,
        Types.ForceProjectID,

        // Chat, friends and profiles
        Types.ChatAgreementAccepted,
        Types.ChatMessage,
        Types.ChatRead,
        Types.ChatReport,
        Types.ChatSelect,
        Types.ChatSuspensionAcknowledged,
        Types.ChatSuspensionWarningAcknowledged,
        Types.FriendAdd,
        Types.FriendBlock,
        Types.FriendBlockCancel,
        Types.FriendInvite,
        Types.FriendInviteAccept,
        Types.FriendInviteAcceptanceNoted,
        Types.FriendInviteCancel,
        Types.FriendInviteDecline,
        Types.FriendRemove,
        Types.InvitationReceived,
        Types.InviteRewardClaimed,
        Types.MessageCreate,
        Types.MessageRead,
        Types.ProfileOffline,
        Types.ProfileOnline,
        Types.ProfileSet,
        Types.ResetGiftsSent,
        Types.SupportChatSuspension,
    ];

    [Test]
    public void EveryGameEventFindsItsHandler()
    {
        using var world = new TestWorld();
        var end = new TubeEnd(world.Sandbox);
        var table = end.PacketDispatchTable;
        end.Disconnect();

        var unhandled = Enum.GetValues<Types>().Where(type => !table.ContainsKey(type.ToString()));

        Assert.That(unhandled, Is.EquivalentTo(WithoutHandler.Concat(Unbuilt)));
    }
}
