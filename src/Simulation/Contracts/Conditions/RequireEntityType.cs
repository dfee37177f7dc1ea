namespace Simulation.Contracts.Conditions;

/// <summary>The world has an entity of the class.</summary>
public class RequireEntityType : ContractCondition
{
    public ConditionFilter Filter;

    /// <summary>The name of the class.</summary>
    public string? RequiredType;

    public enum ConditionFilter { Available, Unavailable }
}
