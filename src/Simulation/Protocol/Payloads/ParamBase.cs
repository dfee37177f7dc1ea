namespace Simulation.Protocol.Payloads;

/// <summary>The content of a message. Fields that a text leaves out stay at zero, false or none.</summary>
public class ParamBase;
