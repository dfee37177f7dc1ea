namespace Simulation.Protocol.Payloads;

/// <summary>The event's name says everything.</summary>
public sealed class NoDataParam : ParamBase;
