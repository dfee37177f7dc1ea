/*
 * Describes contracts for upgrading roads; a road is eligible while it has a next level, and
 * amounts are worded as levels.
 */
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class RoadLevelUpData : ContractActionData
{
    public override SandboxDataChildEntity[] GetEligibleObjects(SandboxData sandbox) =>
        [.. sandbox.Roads.Where(road => road.LevelInfo.NextLevel is not null)];

    public override string GetUnitsString(int count) => DescribeLevels(count);
    public override string ToString() => "RoadLevelUp";
}
