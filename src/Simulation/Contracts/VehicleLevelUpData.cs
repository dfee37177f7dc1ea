/*
 * Adds a type string, empty by default, and a fixed name as text.
 */
namespace Simulation.Contracts;

public class VehicleLevelUpData : ContractActionData
{
    public string TypeString = "";

    public override string ToString() => "VehicleLevelUp";
}
