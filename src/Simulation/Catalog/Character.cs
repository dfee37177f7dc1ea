namespace Simulation.Catalog;

/// <summary>Who speaks to the player.</summary>
public enum Character { Irwin, Amy, Allison, Captain }
