namespace Simulation.Protocol.Sepion;

/// <summary>Opens a link to the hub, and is the one message without a header.</summary>
public class HandshakeParam : ParamBase
{
    /// <summary>The kind of caller.</summary>
    public required string mode;

    public required string protocol;
}
