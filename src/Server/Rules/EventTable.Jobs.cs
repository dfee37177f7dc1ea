using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] JobsRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.CollectGoalsReward, Types.ContractAccepted, Types.ContractCollected,
            Types.ContractCreated, Types.GoalInvokeTaskAction, Types.GoalTrackCollectible,
            Types.MarkAsCollectedGoalsReward),
    ];
}
