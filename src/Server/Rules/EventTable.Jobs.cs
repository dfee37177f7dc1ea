/*
 * Lists the rules for goals and contracts, which both ends apply by the same code, with methods
 * from JobRules and ContractRules.
 */
using Server.Rules.Jobs;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Contracts;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// Both goal reward events go through JobRules.Finish and differ in their answer: Never for the
    /// one whose repetition would count twice, None for the other.
    /// </summary>
    private static EventRule[] JobsRows() =>
    [
        Shared<LevelParam>(Types.CollectGoalsReward, Never, JobRules.Finish),
        Shared<LevelParam>(Types.MarkAsCollectedGoalsReward, None, JobRules.Finish),
        Shared(Types.GoalInvokeTaskAction, Never),
        Shared(Types.GoalTrackCollectible, Never),
        Shared<ContractCreationParam>(Types.ContractCreated, Auto, ContractRules.CanOffer),
        Shared(Types.ContractAccepted, Auto),
        Shared<ContractCollectedParam>(Types.ContractCollected, Auto, ContractRules.Finish),
    ];
}
