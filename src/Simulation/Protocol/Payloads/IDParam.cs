/*
 * Holds one required ID; subclasses fix its type or pass it on.
 */
namespace Simulation.Protocol.Payloads;

public class IDParam<T> : ParamBase
{
    public required T ID;
}
