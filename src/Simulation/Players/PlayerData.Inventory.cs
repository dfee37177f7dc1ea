using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Inventories;

namespace Simulation.Players;

/// <summary>Things that the player keeps for later.</summary>
public sealed partial class PlayerData
{
    public List<InventoryEntityWrapper> InventoryItems = [];

    /// <summary>From 0.</summary>
    public int InventoryLevel;

    public int InventoryCapacity => Parameters.Current.GlobalInventoryData.InventoryDefinitions is { Count: > 0 } levels
        ? levels[Math.Clamp(InventoryLevel, 0, levels.Count - 1)].Capacity
        : 0;

    /// <summary>Gifts take no room.</summary>
    public int InventoryUnits => InventoryItems.Sum(entry => entry.Item.GetSupportFlag() ? 0 : entry.Item.GetStackAmount());

    /// <summary>So many more things fit, both as units and as entries.</summary>
    public bool HasInventoryRoomFor(int count) => count == 0 || Math.Max(InventoryUnits, InventoryItems.Count) + count <= InventoryCapacity;

    /// <summary>The same question, for something that the player wants now: he hears why he doesn't get it.</summary>
    internal bool RequireInventoryRoom(int count)
    {
        if (HasInventoryRoomFor(count)) return true;
        Presenters.Inventory.RoomMissing();
        return false;
    }

    /// <summary>
    /// The server charges for a building from the inventory and pays it back. Its goals and contracts have counted both by then,
    /// so those on this end must as well.
    /// </summary>
    internal void CountRefundedCoins(int coins)
    {
        if (coins == 0) return;
        ReportSpending(coins, SpendData.CoinsAsType);
        TrackBalance(Currency.CoinsString, -coins, Coins - coins);
        TrackBalance(Currency.CoinsString, coins, Coins);
    }

    private void ReadInventory(Serialized data)
    {
        InventoryItems = data.InventoryItems ?? [];
        InventoryLevel = data.InventoryLevel;
    }

    public sealed partial class Serialized
    {
        public List<InventoryEntityWrapper>? InventoryItems;
        public int InventoryLevel;

        private void WriteInventory(PlayerData master)
        {
            InventoryItems = master.InventoryItems;
            InventoryLevel = master.InventoryLevel;
        }
    }
}
