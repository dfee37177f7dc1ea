/*
 * Notes the player's level at which each inventory item was first seen, by the item's hash id.
 * Look adds what the inventory holds at that moment, so it has to be called again and again during
 * a game; WriteTo then prints the levels, and the boosters among the daily rewards that no look
 * has found.
 */
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Rewards;

namespace Player;

/// <summary>Which things were kept for later, and from which level on the player knew them.</summary>
public sealed class ItemDiary
{
    private readonly Dictionary<string, int> _levels = [];

    private static Simulation.Players.PlayerData Owner => SandboxData.Client!.Player!;

    /// <summary>All boosters that a daily gift can bring.</summary>
    private static IEnumerable<string> Gifts
    {
        get
        {
            var gifts = Parameters.Current.dailyRewardsParameters;
            // Rewards that aren't boosters become null in the cast and are dropped by OfType.
            return gifts.CalendarRewards.Months.SelectMany(month => month.Rewards)
                .Concat(gifts.ConsecutiveRewards.Chains.SelectMany(chain => chain.Rewards))
                .Concat(gifts.ProgressiveRewards.Chains.SelectMany(chain => chain.Rewards))
                .Select(gift => (gift.Reward as BoosterReward)?.GetRewardAsItem()?.GetHashID()).OfType<string>().Distinct();
        }
    }

    public void Look()
    {
        // An item seen before keeps its first level, since TryAdd doesn't overwrite.
        foreach (var entry in Owner.InventoryItems)
            if (entry.Item is InventoryItem item) _levels.TryAdd(item.GetHashID(), Owner.LevelInfo.Level);
    }

    public void WriteTo(TextWriter output)
    {
        output.WriteLine("Things kept for later, with the level of the first: " + string.Join(", ", _levels.Select(item => $"{item.Key} {item.Value}")));
        if (Gifts.Except(_levels.Keys).ToList() is [_, ..] unknown) output.WriteLine("  gifts that never came: " + string.Join(", ", unknown));
    }
}
