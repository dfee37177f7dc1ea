namespace Simulation.Catalog;

/// <summary>What the counters at the top of the screen show.</summary>
public enum ResourceTypes { None, SoftCurrency, HardCurrency, Fuel, Driver, Tokens, NotebooksAlliance, PhonesAlliance, LaptopsAlliance }
