/*
 * Describes contracts for growing towns; a town is eligible while its area is unlocked and it
 * still has a next level to reach.
 */
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class CityLevelUpData : ContractActionData
{
    public override SandboxDataChildEntity[] GetEligibleObjects(SandboxData sandbox) =>
        [.. sandbox.Cities.Where(city => city is { Area.Unlocked: true, LevelInfo.NextLevel: not null })];

    public override string GetUnitsString(int count) => DescribeLevels(count);
    public override string ToString() => "CityLevelUp";
}
