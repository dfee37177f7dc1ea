/*
 * Message data that pairs a type, which must be given, with an amount.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TypeAndAmountParam : ParamBase
{
    public int Amount;
    public required string Type;
}
