using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Contracts;

public sealed class ContractCreationParam : ParamBase
{
    /// <summary>None while it asks for a contract.</summary>
    public Parameters.Contract? Contract;

    public int EntityID;
    public int Index;
    public bool IsReroll;
}
