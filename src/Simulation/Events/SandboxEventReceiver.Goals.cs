/*
 * Unpacks goal messages and passes them to _processor, for collecting or marking a level's reward
 * and for tracking task actions and collectibles. Both sides make the same calls, with no answer
 * sent from here.
 */
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Contracts;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    public void CollectGoalsReward(SimulationDataPacket packet) => _processor.CollectGoalsReward(packet.GetData<LevelParam>().Level);
    public void MarkAsCollectedGoalsReward(SimulationDataPacket packet) => _processor.MarkAsCollectedGoalsReward(packet.GetData<LevelParam>().Level);
    public void GoalInvokeTaskAction(SimulationDataPacket packet) => _processor.TrackTaskAction(packet.GetData<TaskActionParam>().Action);
    public void GoalTrackCollectible(SimulationDataPacket packet) => _processor.TrackCollectAction(packet.GetData<CollectibleParam>().Type);
}
