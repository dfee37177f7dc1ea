/*
 * Points to the collected contract by index; no reward is included.
 */
namespace Simulation.Protocol.Payloads.Contracts;

public sealed class ContractCollectedParam : ParamBase
{
    public int Index;
}
