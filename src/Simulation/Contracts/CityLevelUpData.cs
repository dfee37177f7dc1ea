/*
 * Adds only a fixed text form to the contract data.
 */
namespace Simulation.Contracts;

public class CityLevelUpData : ContractActionData
{
    public override string ToString() => "CityLevelUp";
}
