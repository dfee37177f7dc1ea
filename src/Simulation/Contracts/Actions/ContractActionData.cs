using Newtonsoft.Json;
using Simulation.Contracts.Conditions;

namespace Simulation.Contracts.Actions;

/// <summary>What counts for a contract, where, and when the contract may be offered.</summary>
public abstract class ContractActionData
{
    public ContractConditionJsonProxy[]? Conditions;
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public ContractFilter? Filter;

    public virtual ContractActionData Copy()
    {
        var copy = (ContractActionData)MemberwiseClone();
        copy.Conditions = Conditions is null ? null : Array.ConvertAll(Conditions, condition => condition.Copy());
        copy.Filter = Filter?.Copy();
        return copy;
    }
}
