namespace Client.Inventories;

/// <summary>What lies on a place of the shelves.</summary>
public enum InventorySlotType { None, Unlock, Item, Box }
