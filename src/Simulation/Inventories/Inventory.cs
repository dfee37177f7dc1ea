using Simulation.Configuration;
using Simulation.Events;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Inventories;

/// <summary>The inventory of the player at this end, as a screen looks at it. What it holds lies in the player's record.</summary>
public sealed class Inventory
{
    public InventorySortType ItemsSortByID;

    public int Capacity => Player.InventoryCapacity;
    public int ItemsCount => Player.InventoryItems.Count;
    public int ItemsStackCount => Player.InventoryUnits;
    public int MaxLevel => Catalog.MaxLevel;
    public bool HasCapacity => ItemsStackCount < Capacity;
    public bool HasReachedMaxLevel => Player.InventoryLevel >= MaxLevel - 1;

    /// <summary>A new list of the very entries.</summary>
    public List<InventoryEntity> Items => Player.InventoryItems.ConvertAll(entry => entry.Item);

    private static PlayerData Player => PlayerData.Client!;
    private static GlobalInventoryData Catalog => Parameters.Current.GlobalInventoryData;
    private static SandboxEventSender SendEvent => SandboxData.Client!.SendEvent;

    /// <summary>Ask this before anything goes in: gifts take no room, but they do take entries.</summary>
    public bool HasRoomFor(int count) => Player.HasInventoryRoomFor(count);

    /// <param name="offsetLevel">1 for the next level.</param>
    public int GetUpgradePrice(int offsetLevel) => Catalog.InventoryDefinitions[Player.InventoryLevel + offsetLevel].Price;

    public int GetUpgradeCapacity(int offsetLevel) => Catalog.InventoryDefinitions[Player.InventoryLevel + offsetLevel].Capacity;

    public void AddItem(InventoryEntity entity) => SendEvent.InventoryEntityAdd(entity, isSupportGift: false);
    public void ReplaceItem(InventoryEntity entity, int replaceAt) => SendEvent.InventoryEntityReplace(entity, replaceAt);

    /// <summary>One unit.</summary>
    public void RemoveItem(InventoryEntity entity) => SendEvent.InventoryEntityRemove(entity);

    /// <summary>-1 for something that isn't in it, or no longer.</summary>
    public int IndexOf(InventoryEntity entity) => Player.InventoryItems.FindIndex(entry => entry.Item == entity);

    public T GetItem<T>() where T : InventoryItem =>
        (T?)Items.Find(entity => entity.GetType() == typeof(T)) ?? throw new InvalidOperationException("Item is null");
}
