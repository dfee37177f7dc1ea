namespace Simulation.Protocol.Payloads.Link;

public sealed class PingParam : ParamBase
{
    /// <summary>When the client sent it; the answer repeats it.</summary>
    public Timestamp First;

    /// <summary>When the server answered.</summary>
    public Timestamp Second;
}
