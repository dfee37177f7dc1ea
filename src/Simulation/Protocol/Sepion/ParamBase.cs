namespace Simulation.Protocol.Sepion;

/// <summary>What a message between a client and the hub carries. The names of its members are part of the protocol.</summary>
public class ParamBase;
