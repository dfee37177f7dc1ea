using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.DailyRewards;

/// <summary>The one gift a day that lies in the shop. The next one takes its place, claimed or not.</summary>
public sealed class ShopRewards : DailyRewardsBase<DailyRewardContainer.ShopReward>
{
    private int _currentIndex = -1;

    public ShopRewards() { }

    public ShopRewards(Serialized data)
    {
        (_currentIndex, LastDailyVisit) = (data.CurrentIndex, data.LastDailyVisit);
        if (data.Reward is not null) Rewards = [data.Reward];
    }

    public override QelTimespan Timespan => Configuration.ShopRewards.Timespan;
    public override int IntervalStartTime => Configuration.ShopRewards.IntervalStartTime;

    protected override string Source => "ShopDailyReward";

    private int NextIndex => GetNext(_currentIndex, Configuration.ShopRewards.Rewards.Count);

    /// <summary>The notes come once, however often it is asked for.</summary>
    /// <param name="sandbox">The player's world.</param>
    /// <param name="gift">Which one.</param>
    /// <param name="callback">Lets the notes fly from the card.</param>
    public static void ClaimGift(SandboxData sandbox, Parameters.DeveloperGift gift, Action<bool, int>? callback)
    {
        var player = sandbox.Player!;
        var notes = Parameters.DeveloperGiftNotes[gift];
        var isClaimed = player.DeveloperGiftsClaimed.GetValueOrDefault(gift);
        sandbox.LogNoTrace($"ClaimGift call, {gift}={isClaimed}");
        if (!isClaimed)
        {
            player.DeveloperGiftsClaimed[gift] = true;
            player.Notes += notes;
        }
        if (!sandbox.IsClient) return;

        callback?.Invoke(true, 0);
        Presenters.Shop.CardListChanged();
        sandbox.SendEvent.DeveloperGiftClaimed(gift);
    }

    /// <summary>The shop has no chains: the same track goes on for ever.</summary>
    public override void Create(SandboxData sandbox) { }

    public override void TryAdvance(SandboxData sandbox, Timestamp time)
    {
        if (!IsNextIntervalAfterLastVisit(sandbox)) return;

        SetNextReward(sandbox);
        LastDailyVisit = time;
        if (!sandbox.IsClient) return;
        sandbox.LogNoTrace("Reward is: ", Rewards[0].Reward.GetRewardLog());
        sandbox.SendEvent.ShopDailyRewardAdvanced(time);
        Presenters.Shop.CardListChanged();
    }

    /// <summary>The track's only reward; none before the first.</summary>
    public override DailyRewardContainer.ShopReward? GetCurrentReward(SandboxData sandbox) => GetReward(0);

    /// <summary>There is only one, whatever the index.</summary>
    public override DailyRewardContainer.ShopReward? GetReward(int index) => base.GetReward(0);

    /// <summary>Tomorrow's.</summary>
    public RewardParameters.RewardContainer.Shop GetNextReward() => Configuration.ShopRewards.Rewards[NextIndex];

    /// <param name="sandbox">The player's world.</param>
    /// <param name="callback">Lets the reward fly from the card.</param>
    public void GiveReward(SandboxData sandbox, Action<bool, int>? callback)
    {
        if (GetCurrentReward(sandbox) is not { CanBeClaimed: true } entry) return;

        LogReward(sandbox, entry.GiveReward(sandbox));
        if (!sandbox.IsClient) return;
        callback?.Invoke(true, 0);
        sandbox.SendEvent.ShopDailyRewardClaimed();
        Presenters.Shop.CardListChanged();
        Presenters.Analytics.DailyRewardClaimed(entry.Reward, "DailyRewardShop");
    }

    private void SetNextReward(SandboxData sandbox)
    {
        var entry = (DailyRewardContainer.ShopReward)GetNextReward().CreateFrom(sandbox);
        entry.Claimable = true;
        (_currentIndex, Rewards) = (NextIndex, [entry]);
    }

    public class Serialized
    {
        public int CurrentIndex = -1;
        public Timestamp LastDailyVisit;
        public DailyRewardContainer.ShopReward? Reward;

        public Serialized() { }
        public Serialized(ShopRewards master) => (CurrentIndex, LastDailyVisit, Reward) = (master._currentIndex, master.LastDailyVisit, master.GetReward(0));
    }
}
