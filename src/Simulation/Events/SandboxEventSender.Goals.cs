using Simulation.Goals;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Contracts;

namespace Simulation.Events;

public sealed partial class SandboxEventSender
{
    public void CollectGoalsReward(int level)
    {
        _processor.CollectGoalsReward(level);
        Send(SimulatonDataPacketTypes.CollectGoalsReward, new LevelParam { Level = level });
    }

    /// <summary>The caller has put the reward into the inventory, and marks the level itself.</summary>
    public void MarkAsCollectedGoalsReward(int level)
    {
        _processor.MarkAsCollectedGoalsReward(level);
        Send(SimulatonDataPacketTypes.MarkAsCollectedGoalsReward, new LevelParam { Level = level });
    }

    /// <summary>Something that happens on a screen only, where the server can't see it.</summary>
    public void GoalInvokeTaskAction(GoalSystem.HardCoded.Actions action)
    {
        _processor.TrackTaskAction(action);
        Send(SimulatonDataPacketTypes.GoalInvokeTaskAction, new TaskActionParam { Action = action });
    }

    public void GoalTrackCollectible(CollectibleParam data)
    {
        _processor.TrackCollectAction(data.Type);
        Send(SimulatonDataPacketTypes.GoalTrackCollectible, data);
    }
}
