namespace Simulation.Catalog;

/// <summary>The counters at the top of the screen.</summary>
public enum ResourceTypes { None, SoftCurrency, HardCurrency, Fuel, Driver, Tokens, NotebooksAlliance, PhonesAlliance, LaptopsAlliance }
