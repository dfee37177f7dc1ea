namespace Simulation.Protocol.Payloads.Link;

/// <summary>Opens a link to a simulation server, and is the one message without a header.</summary>
public class HandshakeParam : ParamBase
{
    public required string Protocol;
}
