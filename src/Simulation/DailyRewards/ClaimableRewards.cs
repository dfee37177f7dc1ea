using Simulation.Model;
using Simulation.Protocol.Payloads.Contracts;
using Simulation.Rewards;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;

namespace Simulation.DailyRewards;

/// <summary>A track whose entries hold one reward each, which the player may use at once or keep for later.</summary>
public abstract class ClaimableRewards<T> : DailyRewardsBase<T> where T : DailyRewardContainer
{
    protected abstract Collectibles Collectible { get; }

    /// <summary>Gives the player at this end his reward. Nothing happens to an entry that isn't to be claimed, or that finds no room.</summary>
    /// <param name="index">The index of the entry.</param>
    /// <param name="useNow">False puts it into the inventory, if it is something that can be kept.</param>
    public void ClaimReward(int index, bool useNow)
    {
        var sandbox = SandboxData.Client!;
        if (GetReward(index) is not { CanBeClaimed: true } entry) return;

        if (useNow || entry.Reward.GetRewardAsItem() is not { } item)
        {
            GiveReward(sandbox, index);
            SendClaimed(sandbox, index);
        }
        else
        {
            if (!sandbox.Player!.RequireInventoryRoom(1)) return;
            entry.MarkAsClaimed();
            SendKept(sandbox, index);
            sandbox.SendEvent.InventoryEntityAdd(item, isSupportGift: false);
        }
        sandbox.SendEvent.GoalTrackCollectible(new CollectibleParam { Type = Collectible });
        SendAnalytics(sandbox, index, entry);
    }

    /// <summary>On this end only.</summary>
    public virtual void GiveReward(SandboxData sandbox, int index) => LogReward(sandbox, Rewards[index].GiveReward(sandbox));

    protected abstract void SendClaimed(SandboxData sandbox, int index);
    protected abstract void SendKept(SandboxData sandbox, int index);
    protected abstract void SendAnalytics(SandboxData sandbox, int index, T entry);
}
