using Simulation.Model;
using Simulation.Protocol.Payloads.Contracts;
using Simulation.Rewards;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;

namespace Simulation.DailyRewards;

/// <summary>The day's rewards for advertisements. Each one watched opens the next entry; what is left at the day's end is gone.</summary>
public sealed class AdRewards : DailyRewardsBase<DailyRewardContainer.AdReward>
{
    /// <summary>The index of the chain in the configuration.</summary>
    public int CurrentIndex;

    /// <summary>The index of the entry that the next advertisement opens.</summary>
    public int Index;

    public AdRewards() { }

    public AdRewards(Serialized data) =>
        (CurrentIndex, Index, LastDailyVisit, Rewards) = (data.CurrentIndex, data.Index, data.LastDailyVisit, data.Rewards ?? []);

    public override QelTimespan Timespan => Configuration.AdRewards.Timespan;
    public override int IntervalStartTime => Configuration.AdRewards.IntervalStartTime;
    public int NextChain => GetNext(CurrentIndex, Configuration.AdRewards.Chains.Count);

    protected override string Source => "AdsDailyReward";

    /// <summary>Its day is over, or it holds nothing that could be used.</summary>
    public bool IsOutdated(SandboxData sandbox) =>
        IsNextIntervalAfterLastVisit(sandbox) || Rewards.Count == 0 || CurrentIndex < 0 || Rewards.Exists(entry => entry.Rewards is null);

    /// <summary>The entries of a chain, all locked. The first chain stands in for one that isn't there.</summary>
    public static List<DailyRewardContainer.AdReward> GetFromParameters(int index, SandboxData sandbox)
    {
        var chains = Configuration.AdRewards.Chains;
        return chains[index < chains.Count ? index : 0].RewardList.ConvertAll(rewards => new DailyRewardContainer.AdReward
        {
            Rewards = rewards.ConvertAll(container => new DailyRewardContainer.AdReward.Proxy { Reward = container.Reward.Copy(sandbox) }),
        });
    }

    /// <summary>Begins the set of the chain that follows the given one.</summary>
    public static void CreateNext(SandboxData sandbox, int chain)
    {
        var next = GetNext(chain, Configuration.AdRewards.Chains.Count);
        var track = sandbox.Player!.AdRewards = new() { CurrentIndex = next, Rewards = GetFromParameters(next, sandbox) };
        track.Start(sandbox);
        if (sandbox.IsClient) sandbox.SendEvent.AdDailyRewardsGenerated(next);
    }

    public override void Create(SandboxData sandbox) => CreateNext(sandbox, CurrentIndex);

    public void Start(SandboxData sandbox)
    {
        (Index, LastDailyVisit) = (0, Timekeeper.CurrentPhysicsStamp);
        if (sandbox.IsClient) Presenters.DailyRewards.AdsChanged();
    }

    /// <summary>While the player looks on. In a set that he has opened in full nothing is lost: it stays until all is claimed, or until the next start.</summary>
    public void TryCreate(SandboxData sandbox)
    {
        if (IsNextIntervalAfterLastVisit(sandbox) && (!AreAllCompleted() || AreAllClaimed())) Create(sandbox);
    }

    /// <summary>Counts an advertisement, whatever the time: no clock may call this.</summary>
    public override void TryAdvance(SandboxData sandbox, Timestamp time)
    {
        Index++;
        if (sandbox.IsClient) Presenters.DailyRewards.AdsChanged();
    }

    public override DailyRewardContainer.AdReward? GetCurrentReward(SandboxData sandbox) => GetReward(Index);
    public override bool Notify(SandboxData sandbox) => !AreAllClaimed();
    public int GetWatchableCount() => Rewards.Count(entry => entry is { Claimable: false, Claimed: false, Missed: false });

    /// <summary>They open strictly in their order.</summary>
    public bool CanUnlock(int index) => index == Index && index < Rewards.Count;

    /// <summary>The player at this end has watched an advertisement. If a new day began meanwhile, it counts for that one.</summary>
    public void UnlockReward(int index)
    {
        var sandbox = SandboxData.Client!;
        var track = sandbox.Player!.AdRewards;
        if (track != this) index = track.Index;
        if (!track.CanUnlock(index)) return;

        track.RewardGained(sandbox, index);
        sandbox.SendEvent.AdDailyRewardsUnlocked(index);
        sandbox.SendEvent.GoalTrackCollectible(new CollectibleParam { Type = Collectibles.Ad });
    }

    /// <summary>On this end only.</summary>
    public void RewardGained(SandboxData sandbox, int index)
    {
        Rewards[index].Claimable = true;
        TryAdvance(sandbox, Timekeeper.CurrentPhysicsStamp);
    }

    /// <summary>Claims an entry. What goes into the inventory reaches the server as an item.</summary>
    public void GiveReward(SandboxData sandbox, int index, bool toInventoryIfApplicable)
    {
        if (sandbox.Player!.AdRewards != this || GetReward(index) is not { CanBeClaimed: true } entry) return;
        var rewards = entry.Rewards!.ConvertAll(proxy => proxy.Reward);
        if (sandbox.IsClient && !sandbox.Player.RequireInventoryRoom(rewards.Count(IsKept))) return;

        entry.MarkAsClaimed();
        foreach (var reward in rewards)
        {
            if (!IsKept(reward)) Give(sandbox, reward);
            else if (sandbox.IsClient && reward.GetRewardAsItem() is { } item) sandbox.SendEvent.InventoryEntityAdd(item, isSupportGift: false);
        }
        if (!sandbox.IsClient) return;

        sandbox.SendEvent.AdDailyRewardsClaimed(index, toInventoryIfApplicable);
        Presenters.Analytics.AdRewardClaimed(index);
        if (rewards is [var first, ..]) Presenters.Analytics.DailyRewardClaimed(first, "DailyAd");

        bool IsKept(Reward reward) => toInventoryIfApplicable && !reward.IsInstantReward();
    }

    private void Give(SandboxData sandbox, Reward reward)
    {
        reward.GiveReward(sandbox, isPurchase: false);
        LogReward(sandbox, reward.GetRewardLog());
    }

    public class Serialized
    {
        public int CurrentIndex;
        public int Index;
        public Timestamp LastDailyVisit;
        public List<DailyRewardContainer.AdReward>? Rewards;

        public Serialized() { }

        public Serialized(AdRewards master) =>
            (CurrentIndex, Index, LastDailyVisit, Rewards) = (master.CurrentIndex, master.Index, master.LastDailyVisit, master.Rewards);
    }
}
