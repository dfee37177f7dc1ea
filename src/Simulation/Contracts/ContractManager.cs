using Simulation.Contracts.Actions;
using Simulation.Model;

namespace Simulation.Contracts;

/// <summary>Offers contracts and counts what is done for them.</summary>
public static partial class ContractManager
{
    public static void IncreaseContractProgress<T>(SandboxData sandbox, ContractAction<T>? action) where T : ContractActionData { }
}
