namespace Simulation.Protocol.Sepion;

/// <summary>The content of a message between a client and the hub. The names of its members are part of the protocol.</summary>
public class ParamBase;
