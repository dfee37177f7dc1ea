namespace Simulation.Protocol.Sepion;

/// <summary>The addresses of a machine, as the hub gives them.</summary>
public class HostInfo
{
    public string? host4;
    public string? host6;

    public HostIP ToHostIP() => new() { IPv4 = host4 ?? "", IPv6 = host6 ?? "" };
}
