using Server.Worlds;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Protocol.Payloads.Shopping;

namespace Server.Rules.Goods;

/// <summary>Rules for the things that the player keeps for later.</summary>
internal static class InventoryRules
{
    /// <summary>As it is saved; a box with all its texts needs a fraction of it.</summary>
    private const int LongestEntry = 5000;

    public static bool CheckNew(World world, InventoryEntityParam data)
    {
        RequireShort(data.Item);
        return true;
    }

    public static bool TakeOne(World world, InventoryEntityParam data)
    {
        if (world.Processor.FindEntry(data.Item.Item) is not { } entry) return false;
        PayBackBuilding(world, entry.Item);
        return true;
    }

    /// <summary>An entry is replaced only by itself, with what is left of it.</summary>
    public static bool TakeSome(World world, InventoryReplaceEntityParam data)
    {
        if (world.Player.InventoryItems.ElementAtOrDefault(data.ReplaceAt)?.Item is not { } held) return false;
        var left = data.Item.Item;
        RequireShort(data.Item);
        if (!held.IsSameAs(left) || left.StackAmount < 1 || left.StackAmount > held.GetStackAmount())
            throw new RefusalException("the inventory holds something else");

        if (left.StackAmount < held.StackAmount) PayBackBuilding(world, held);
        return true;
    }

    public static bool CheckUpgrade(World world, InventoryUpgradeParam data) =>
        data.ToLevel == world.Player.InventoryLevel + 1 && data.ToLevel < Parameters.Current.GlobalInventoryData.MaxLevel
            ? true
            : throw new RefusalException("that is not the inventory's next level");

    /// <summary>A building was charged for like any other. If its item goes with the very next event, it came from the inventory.</summary>
    private static void PayBackBuilding(World world, InventoryEntity taken)
    {
        if (taken is not BuildingItem item || world.Built.Number != world.Sandbox.PacketQueuePointerIn - 1) return;
        if (world.Sandbox.DataChildEntityDictionary.TryGetValue(world.Built.ID, out var building) && item.GetPriceOf(building) is > 0 and var coins)
            world.Player.Coins += coins;
    }

    private static void RequireShort(InventoryEntityWrapper entry)
    {
        if (JSON.To(entry).Length > LongestEntry) throw new RefusalException("no item needs so many words");
    }
}
