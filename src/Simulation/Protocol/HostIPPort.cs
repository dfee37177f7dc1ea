/*
 * Adds a port to the name and addresses by which a machine can be reached.
 */
namespace Simulation.Protocol;

public sealed class HostIPPort : HostIP
{
    public int Port;
}
