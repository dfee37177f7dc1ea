/*
 * Identifies the accepted contract by index alone; zero if left out.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ContractAcceptedParam : ParamBase
{
    public int Index;
}
