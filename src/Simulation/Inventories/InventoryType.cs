namespace Simulation.Inventories;

/// <summary>The family of a thing in the inventory; <see cref="None"/> stands for all when filtering.</summary>
public enum InventoryType { None, ResourceItem, DataItem, BoosterItem, Box }
