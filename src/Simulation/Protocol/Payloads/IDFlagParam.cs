/*
 * Adds one flag to an integer ID; left out, it's false.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDFlagParam : IDParam<int>
{
    public bool Flag;
}
