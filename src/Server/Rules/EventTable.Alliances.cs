/*
 * Lists how the server treats each alliance event: the type of its data, the kind of answer and
 * the method that handles it. SettingsRules covers text and settings, MembershipRules who belongs
 * and in what role, TreasuryRules spending, and ProjectRules tasks, rewards and the office. When
 * an event is applied, EventRule.Of reads the data as the row's type, runs the check, then the
 * shared code if the rule is shared, then the work. A check that returns false ends this early,
 * without an answer.
 */
using Server.Rules.Alliances;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Places;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// The answer must fit what the method does. EventRule.Of sends something by itself only for
    /// Same, as for AllianceProfanityCheck and AllianceTaskAbandon, and then returns the data it
    /// has read. With Other it sends nothing, so whatever the client waits for has to come from the
    /// rule's own code.
    /// </summary>
    private static EventRule[] AlliancesRows() =>
    [
        Own<AllianceProfanityCheckParam>(Types.AllianceProfanityCheck, Same, SettingsRules.CheckText),
        Own<AllianceCreationParam>(Types.AllianceCreate, Other, SettingsRules.TryCreate),
        Own<AllianceSettingsParam>(Types.AllianceSettingsEdit, Other, SettingsRules.TryEdit),

        Own<AllianceSearchParam>(Types.AllianceSearch, Other, MembershipRules.Search),
        Own<NoDataParam>(Types.AllianceProjectLeaderboard, Other, MembershipRules.TellRanking),
        Own<AllianceParam>(Types.AllianceJoin, Other, MembershipRules.TryJoin),
        Own<AllianceMemberApplicationParam>(Types.AllianceMemberApplication, Other, MembershipRules.TryApply),
        Own<AllianceTargetParam>(Types.AllianceMemberApplicationAccept, Other, MembershipRules.TryAccept),
        Own<AllianceTargetParam>(Types.AllianceMemberApplicationReject, Other, MembershipRules.TryReject),
        Own<AllianceParam>(Types.AllianceLeave, Other, MembershipRules.TryLeave),
        Own<AllianceTargetParam>(Types.AllianceMemberKick, Other, MembershipRules.TryKick),
        Own<AllianceRoleChangeParam>(Types.AllianceMemberRoleChange, Other, MembershipRules.TryChangeRole),

        Own<AlliancePriceAmountParam>(Types.AllianceCurrencyPurchase, Other, TreasuryRules.TryDonate),
        Own<AllianceLogoParam>(Types.AllianceLogoPurchase, Other, TreasuryRules.TryBuyLogo),
        Own<IDLevelPriceParam>(Types.AllianceBoosterActivate, Other, TreasuryRules.TryActivateBooster),
        Own<IDLevelParam>(Types.AllianceBoosterUpgrade, Other, TreasuryRules.TryUpgradeBooster),
        Own<IDLevelParam>(Types.AlliancePerkUpgrade, Other, TreasuryRules.TryUpgradePerk),

        Own<AllianceProjectTaskSelectionParam>(Types.AllianceTaskSelect, Other, ProjectRules.TrySelect),
        Own<NoDataParam>(Types.AllianceTaskAbandon, Same, ProjectRules.TryAbandon),
        Own<NoDataParam>(Types.AllianceTaskCollect, Other, ProjectRules.TryCollect),
        Own<IDIndexParam>(Types.AllianceProjectRewardsChoose, None, ProjectRules.TryChooseReward),
        Own<ProjectRewardsCollectionParam>(Types.AllianceProjectRewardsCollect, Other, ProjectRules.TryCollectRewards),
        Own<IDParam<int>>(Types.AllianceRequestProjectSwitch, Other, ProjectRules.SwitchWeek),

        Own<DataChildFacilityCreationParam>(Types.CreateAllianceOffice, None, ProjectRules.BuildOffice),
        Shared<RequestCreationParam>(Types.AllianceOfficeRequestCreation, Never, ProjectRules.IsOfficeAsking),
        Shared(Types.AllianceOfficeCheck, None),
    ];
}
