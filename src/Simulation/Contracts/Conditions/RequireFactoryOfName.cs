namespace Simulation.Contracts.Conditions;

/// <summary>The world has a facility of the type.</summary>
public class RequireFactoryOfName : ContractCondition
{
    public string RequiredFactoryType = "";
    public ConditionFilter Filter;

    public enum ConditionFilter { Available, Unavailable }
}
