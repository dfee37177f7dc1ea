namespace Simulation.Contracts.Conditions;

/// <summary>Somebody wants, makes or uses the cargo.</summary>
public class RequireTransportable : ContractCondition
{
    public string RequiredTransportable = "";
    public ConditionFilter FilterMask;

    [Flags]
    public enum ConditionFilter { AsRequest = 1, AsExport = 2, AsRequirement = 4 }
}
