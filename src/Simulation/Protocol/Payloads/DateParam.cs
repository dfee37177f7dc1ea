/*
 * Wraps one required date, whose representation the type argument decides.
 */
namespace Simulation.Protocol.Payloads;

public sealed class DateParam<T> : ParamBase
{
    public required T Date;
}
