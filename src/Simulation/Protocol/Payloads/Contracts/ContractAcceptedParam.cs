/*
 * Points to the accepted contract by index, not by content.
 */
namespace Simulation.Protocol.Payloads.Contracts;

public sealed class ContractAcceptedParam : ParamBase
{
    public int Index;
}
