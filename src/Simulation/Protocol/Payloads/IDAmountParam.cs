/*
 * Pairs an integer ID with an amount; both default to zero.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDAmountParam : ParamBase
{
    public int Amount;
    public int ID;
}
