namespace Simulation.Protocol;

/// <summary>The simulation server that the client looks for: any, or one on its own machine.</summary>
public enum ConnectionMode { Remote, Local }
