namespace Simulation.Protocol.Payloads.Link;

public abstract class InitCommonParam : ParamBase
{
    /// <summary>In the request this run of the client, in the answer the world on the server that the client plays in.</summary>
    public string? Instance;
}
