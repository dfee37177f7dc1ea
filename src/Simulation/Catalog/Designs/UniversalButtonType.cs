namespace Simulation.Catalog.Designs;

/// <summary>The colours that a button of the panel kit can have.</summary>
public enum UniversalButtonType { None, Blue, Gray, Green, Orange, Premium, Purple, Red, White, Yellow }
