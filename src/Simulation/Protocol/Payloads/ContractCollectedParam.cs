/*
 * Identifies the collected contract by index alone, without its rewards.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ContractCollectedParam : ParamBase
{
    public int Index;
}
