/*
 * Plays the script's steps for level goals and contracts. Goals are completed on the client before
 * their reward is collected, and the contract in slot 2 is collected, rolled again and accepted,
 * in that order.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    private static Row[] JobsRows() =>
    [
        new(Types.GoalInvokeTaskAction, world => world.SendEvent.GoalInvokeTaskAction(GoalSystem.HardCoded.Actions.EnterShopFuel)),
        new(Types.GoalTrackCollectible, world => world.SendEvent.GoalTrackCollectible(new() { Type = GoalSystem.HardCoded.Collectibles.Calendar })),
        // A deed of the client is done, also if the server hasn't seen all of it.
        new(Types.CollectGoalsReward, world => world.Player!.LevelGoals[31].Complete(), world => world.SendEvent.CollectGoalsReward(31)),
        new(Types.CollectGoalsReward, world => world.SendEvent.CollectGoalsReward(31)),
        new(Types.MarkAsCollectedGoalsReward, world =>
        {
            world.Player!.LevelGoals[30].Complete();
            world.SendEvent.MarkAsCollectedGoalsReward(30);
            // Set by hand, after the event is sent, so that the client's goal also shows the
            // reward as collected.
            world.Player.LevelGoals[30].RewardCollected = true;
        }),

        new(Types.ContractCollected, world => world.ContractSlots[2].CollectReward(), "ContractCompletedNotification ContractCollected ContractCreated"),
        new(Types.ContractCreated, world =>
        {
            // The cost comes from the current rules, so the reroll stays covered when they change.
            PayCoins(world, Parameters.Current.ContractReRollCostSC);
            world.SendEvent.ContractCreated(new() { Index = 2, IsReroll = true });
        }),
        new(Types.ContractAccepted, world => world.ContractSlots[2].AcceptContract()),
    ];
}
