/*
 * Wraps a condition so that JSON can record its concrete class beside the values.
 */
using Newtonsoft.Json;

namespace Simulation.Contracts.Conditions;

public class ContractConditionJsonProxy
{
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public ContractCondition Condition = null!;

    public ContractConditionJsonProxy Copy() => new() { Condition = Condition.Copy() };
}
