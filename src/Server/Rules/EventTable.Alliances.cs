using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] AlliancesRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.AllianceBoosterActivate, Types.AllianceBoosterUpgrade, Types.AllianceCreate,
            Types.AllianceCurrencyPurchase, Types.AllianceJoin, Types.AllianceLeave,
            Types.AllianceLogoPurchase, Types.AllianceMemberApplication, Types.AllianceMemberApplicationAccept,
            Types.AllianceMemberApplicationReject, Types.AllianceMemberKick, Types.AllianceMemberRoleChange,
            Types.AllianceOfficeCheck, Types.AllianceOfficeRequestCreation, Types.AlliancePerkUpgrade,
            Types.AllianceProfanityCheck, Types.AllianceProjectLeaderboard, Types.AllianceProjectRewardsChoose,
            Types.AllianceProjectRewardsCollect, Types.AllianceRequestProjectSwitch, Types.AllianceSearch,
            Types.AllianceSettingsEdit, Types.AllianceTaskAbandon, Types.AllianceTaskCollect,
            Types.AllianceTaskSelect, Types.CreateAllianceOffice),
    ];
}
