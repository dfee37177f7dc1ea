namespace Simulation.Catalog;

/// <summary>The people who speak to the player.</summary>
public enum Character { Irwin, Amy, Allison, Captain }
