namespace Simulation.Catalog;

/// <summary>The borders that a profile can have.</summary>
public enum ProfileColor { None, White, Silver, Gold, Bronze }
