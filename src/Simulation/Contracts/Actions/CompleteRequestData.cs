using Simulation.Places;

namespace Simulation.Contracts.Actions;

public class CompleteRequestData : ContractActionData
{
    public RequestCompleteHelper.Length Length;
}
