/*
 * Keeps the state of the rewards for coming back, one object for each kind, and the developer
 * gifts already claimed. The constructor has ReadDailyRewards build the live objects from their
 * serialized forms, and WriteDailyRewards turns them back. A newer record brings a whole new
 * PlayerData, so a reference to one of these objects goes stale at a hand-over.
 */
using Simulation.Configuration;
using Simulation.DailyRewards;

namespace Simulation.Players;

/// <summary>The player's rewards for coming back.</summary>
public sealed partial class PlayerData
{
    public AdRewards AdRewards = new();
    public CalendarRewards CalendarRewards = new();
    public ConsecutiveRewards ConsecutiveRewards = new();
    public ProgressiveRewards ProgressiveRewards = new();
    public ShopRewards ShopRewards = new();
    public Dictionary<Parameters.DeveloperGift, bool> DeveloperGiftsClaimed = [];

    private void ReadDailyRewards(Serialized data)
    {
        // A kind that the record lacks starts from an empty serialized form, so each of these
        // objects exists even for a record without rewards.
        AdRewards = new(data.AdRewards ?? new());
        CalendarRewards = new(data.CalendarRewards ?? new());
        ConsecutiveRewards = new(data.ConsecutiveRewards ?? new());
        ProgressiveRewards = new(data.ProgressiveRewards ?? new());
        ShopRewards = new(data.ShopRewards ?? new());
        // Unlike the rewards above, the dictionary is taken over as it is, and the player and the
        // record then share it.
        DeveloperGiftsClaimed = data.DeveloperGiftsClaimed ?? [];
    }

    public sealed partial class Serialized
    {
        public AdRewards.Serialized? AdRewards;
        public CalendarRewards.Serialized? CalendarRewards;
        public ConsecutiveRewards.Serialized? ConsecutiveRewards;
        public ProgressiveRewards.Serialized? ProgressiveRewards;
        public ShopRewards.Serialized? ShopRewards;
        public Dictionary<Parameters.DeveloperGift, bool>? DeveloperGiftsClaimed;

        private void WriteDailyRewards(PlayerData master)
        {
            AdRewards = new(master.AdRewards);
            CalendarRewards = new(master.CalendarRewards);
            ConsecutiveRewards = new(master.ConsecutiveRewards);
            ProgressiveRewards = new(master.ProgressiveRewards);
            ShopRewards = new(master.ShopRewards);
            // Shared again and not copied: a gift that is claimed later also shows up in this
            // record.
            DeveloperGiftsClaimed = master.DeveloperGiftsClaimed;
        }
    }
}
