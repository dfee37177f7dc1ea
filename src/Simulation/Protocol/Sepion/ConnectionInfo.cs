/*
 * Adds a port to a machine's addresses and turns them into a HostIPPort, where a missing address
 * becomes empty text.
 */
namespace Simulation.Protocol.Sepion;

/// <summary>A simulation server.</summary>
public sealed class ConnectionInfo : HostInfo
{
    public int port;

    public HostIPPort ToHostIPPort() => new() { IPv4 = host4 ?? "", IPv6 = host6 ?? "", Port = port };
}
