namespace Simulation.Contracts.Actions;

public class TypeFilter : ContractFilter
{
    /// <summary>The name of an entity's class.</summary>
    public string? Type;
}
