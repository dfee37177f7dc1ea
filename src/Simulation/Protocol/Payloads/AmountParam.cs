/*
 * Wraps one amount whose type the user of the message picks.
 */
namespace Simulation.Protocol.Payloads;

public sealed class AmountParam<T> : ParamBase
{
    public required T Amount;
}
