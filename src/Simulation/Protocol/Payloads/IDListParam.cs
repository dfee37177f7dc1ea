/*
 * Carries many IDs of one type; the list must be set.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDListParam<T> : ParamBase
{
    public required List<T> IDs;
}
