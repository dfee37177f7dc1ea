namespace Simulation.Model.Entities;

/// <summary>The saved form of something that belongs to a world.</summary>
public abstract class SerializedSandboxDataChild;
