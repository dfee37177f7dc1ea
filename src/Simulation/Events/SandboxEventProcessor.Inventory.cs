using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Protocol.Payloads.Shopping;

namespace Simulation.Events;

/// <summary>The only ways in which an inventory changes.</summary>
public sealed partial class SandboxEventProcessor
{
    /// <summary>Without a free entry nothing comes in; whoever gives something asks for room first.</summary>
    public void InventoryEntityAdd(InventoryEntityParam data)
    {
        if (Player.InventoryItems.Count < Player.InventoryCapacity) Store(data.Item.Item.Copy(), data.IsSupportGift);
        ShowInventory();
    }

    public void InventoryEntityRemove(InventoryEntityParam data)
    {
        if (FindEntry(data.Item.Item) is { } entry)
        {
            if (entry.Item.GetStackAmount() > 1) entry.Item.StackAmount--;
            else Player.InventoryItems.Remove(entry);
        }
        ShowInventory();
    }

    public void InventoryEntityReplace(InventoryReplaceEntityParam data)
    {
        if (data.ReplaceAt < 0 || data.ReplaceAt >= Player.InventoryItems.Count) return;
        Player.InventoryItems[data.ReplaceAt] = data.Item;
        ShowInventory();
    }

    public void InventoryEntitySupportSeen()
    {
        var unseen = Player.InventoryItems.FindAll(entry => entry.Item.GetSupportSeenStatus());
        foreach (var entry in unseen) entry.Item.SetSupportSeenFlag();
        if (unseen.Count > 0) ShowInventory();
    }

    /// <summary>The client has paid before. The server takes the price of the level, whatever the client names.</summary>
    public void InventoryLevelUpgrade(InventoryUpgradeParam data)
    {
        if (!IsClient) Player.PayWithNotes(Parameters.Current.GlobalInventoryData.InventoryDefinitions[data.ToLevel].Price);
        Player.InventoryLevel = data.ToLevel;
        ShowInventory();
    }

    /// <summary>
    /// The entry that a removal means. It names no place, so both ends take the first one that looks the same: a gift is never
    /// taken for an ordinary entry, and of several gifts the one with as many units goes first.
    /// </summary>
    public InventoryEntityWrapper? FindEntry(InventoryEntity entity)
    {
        var same = Player.InventoryItems.FindAll(entry => entry.Item.IsSameAs(entity) && entry.Item.IsSupport == entity.IsSupport);
        return same.Find(entry => entry.Item.GetStackAmount() == entity.GetStackAmount() && entry.Item.IsSupportNotSeenYet == entity.IsSupportNotSeenYet)
            ?? same.FirstOrDefault();
    }

    private void Store(InventoryEntity entity, bool isSupportGift)
    {
        entity.InitData();
        if (isSupportGift) entity.SetSupportFlag();

        var same = Player.InventoryItems.Find(entry => entry.Item.IsSameAs(entity))?.Item;
        if (same is not null && same.GetIsStackable() && !isSupportGift) same.StackAmount++;
        else
        {
            entity.SetStackAmount(same is null ? 1 : Math.Max(1, entity.StackAmount));
            Player.InventoryItems.Add(new(entity));
        }
        LogNoTrace($"Inventory Entity Added: {entity.GetHashID()}");
        if (IsClient) Presenters.Analytics.InventoryItemReceived(entity.GetHashID());
    }

    private void ShowInventory()
    {
        if (IsClient) Presenters.Inventory.Changed();
    }
}
