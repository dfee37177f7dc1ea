/*
 * Carries a single ID of type T, which is null for a reference type until somebody sets it.
 */
namespace Simulation.Protocol;

public class IDParam<T> : ParamBase
{
    public T ID = default!;
}
