/*
 * Passes when the sandbox's VehicleList holds at least one vehicle whose type equals
 * RequiredVehicleType exactly; an empty list fails.
 */
using Simulation.Players;

namespace Simulation.Contracts.Conditions;

/// <summary>The player owns such a vehicle.</summary>
public class RequireVehicleType : ContractCondition
{
    public string RequiredVehicleType = "";
    public ConditionFilter Filter;

    public override bool Check(PlayerData player) => player.Sandbox!.VehicleList.Exists(vehicle => vehicle.TypeInfo.Type == RequiredVehicleType);

    public enum ConditionFilter { Unlocked, Locked, Owned, OwnedCount }
}
