/*
 * Adds no data to ContractActionData, just a fixed name as its text.
 */
namespace Simulation.Contracts;

public class RoadLevelUpData : ContractActionData
{
    public override string ToString() => "RoadLevelUp";
}
