namespace Client.Inventories;

/// <summary>The things that can lie on a place of the shelves.</summary>
public enum InventorySlotType { None, Unlock, Item, Box }
