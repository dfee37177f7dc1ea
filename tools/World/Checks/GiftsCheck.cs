using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Rewards;

namespace World.Checks;

/// <summary>Daily rewards and the things of the inventory must be of kinds that the game can hand out there.</summary>
public static class GiftsCheck
{
    private const string File = "daily_rewards.json";

    /// <summary>So many the dialog shows, and hands out, when a box is opened.</summary>
    private const int MostItemsInABox = 3;

    public static void Run(GameData data, Finding finding)
    {
        CheckTracks(data.DailyRewards, finding);

        var catalog = data.Configuration.GlobalInventoryData;
        foreach (var booster in catalog.Items.Select(item => item.InnerType).OfType<BoosterItem>())
            finding.Want(booster.Value >= 1, booster, "Value", "a booster needs 1 or more");
        foreach (var box in catalog.Boxes)
            finding.Want(box.Items.Count <= MostItemsInABox, box.InnerType!, "Items", $"a box holds {MostItemsInABox} items at most");
    }

    private static void CheckTracks(DailyRewardsParameters tracks, Finding finding)
    {
        IEnumerable<RewardParameters.RewardContainer> gifts =
        [
            .. tracks.CalendarRewards.Months.SelectMany(month => month.Rewards),
            .. tracks.ConsecutiveRewards.Chains.SelectMany(chain => chain.Rewards),
            .. tracks.ProgressiveRewards.Chains.SelectMany(chain => chain.Rewards),
            .. tracks.AdRewards.Chains.SelectMany(chain => chain.RewardList).SelectMany(entry => entry),
        ];
        finding.Want(
            gifts.All(gift => gift.Reward is (AmountReward and not PlayerXpReward) or BoosterRewardBase or VehicleRewardBase),
            File, "a track gives only coins, notes, fuel, event tickets, boosters and vehicles");
        finding.Want(
            tracks.CalendarRewards.Months.TrueForAll(month => month.Rewards.Length == DateTime.DaysInMonth(month.GetAsDate().Year, month.MonthInt)),
            File, "the calendar needs 31 rewards");

        // Notes here would make the shop show the developers' gifts; other kinds have no page there.
        finding.Want(
            tracks.ShopRewards.Rewards.TrueForAll(gift => gift.Reward is CoinsReward or CoinsByNoteValueReward or FuelReward or BoosterReward),
            File, "the shop's gift is coins, fuel or a booster");
    }
}
