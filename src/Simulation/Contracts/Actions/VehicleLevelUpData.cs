namespace Simulation.Contracts.Actions;

public class VehicleLevelUpData : ContractActionData
{
    public string TypeString = "";

    public override string ToString() => "VehicleLevelUp";
}
