namespace Simulation.Catalog;

/// <summary>Whether this player has an inventory.</summary>
public enum Inventory_ActiveTest { Deactivated, Activated }
