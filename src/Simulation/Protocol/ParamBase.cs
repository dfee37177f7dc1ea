namespace Simulation.Protocol;

/// <summary>What an event carries.</summary>
public class ParamBase;
