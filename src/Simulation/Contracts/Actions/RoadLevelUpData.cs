namespace Simulation.Contracts.Actions;

public class RoadLevelUpData : ContractActionData
{
    public override string ToString() => "RoadLevelUp";
}
