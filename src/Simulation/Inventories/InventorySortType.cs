/*
 * Gives the two keys an inventory can be sorted by.
 */
namespace Simulation.Inventories;

public enum InventorySortType { Quantity, Name }
