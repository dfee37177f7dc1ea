namespace Simulation.Contracts.Actions;

public class CityLevelUpData : ContractActionData
{
    public override string ToString() => "CityLevelUp";
}
