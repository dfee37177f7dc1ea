using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Contracts;

public sealed class ContractCreationParam : ParamBase
{
    /// <summary>The new contract; none while the client asks for one.</summary>
    public Parameters.Contract? Contract;

    public int EntityID;
    public int Index;
    public bool IsReroll;
}
