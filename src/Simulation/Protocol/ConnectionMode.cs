namespace Simulation.Protocol;

/// <summary>Whose simulation server the client looks for: any, or one on its own machine.</summary>
public enum ConnectionMode { Remote, Local }
