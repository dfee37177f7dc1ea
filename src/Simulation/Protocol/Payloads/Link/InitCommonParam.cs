namespace Simulation.Protocol.Payloads.Link;

public abstract class InitCommonParam : ParamBase
{
    /// <summary>A run of the program that sends it: of the client in the request, of the server in the answer.</summary>
    public string? Instance;
}
