namespace Simulation.Contracts.Conditions;

/// <summary>The player owns such a vehicle.</summary>
public class RequireVehicleType : ContractCondition
{
    public string RequiredVehicleType = "";
    public ConditionFilter Filter;

    public enum ConditionFilter { Unlocked, Locked, Owned, OwnedCount }
}
