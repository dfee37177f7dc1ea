namespace Simulation.Protocol.Payloads;

/// <summary>What a message carries. Fields that a text leaves out stay at zero, false or none.</summary>
public class ParamBase;
