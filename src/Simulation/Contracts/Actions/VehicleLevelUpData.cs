/*
 * Describes contracts for upgrading vehicles of one type; those of that type with a next level
 * left are eligible.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class VehicleLevelUpData : ContractActionData
{
    public string TypeString = "";

    public override SandboxDataChildEntity[] GetEligibleObjects(SandboxData sandbox) =>
        [.. sandbox.VehicleList.Where(vehicle => vehicle.TypeInfo.Type == TypeString && vehicle.LevelInfo.NextLevel is not null)];

    /// <summary>
    /// A type that the configuration lacks gives an empty name rather than an error.
    /// </summary>
    public override string GetTargetName() => Parameters.Current.VehicleInfos.GetValueOrDefault(TypeString)?.GetLocalizedName() ?? "";

    public override string GetUnitsString(int count) => DescribeLevels(count);
    public override string ToString() => "VehicleLevelUp";
}
