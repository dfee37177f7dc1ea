/*
 * Limits a contract to towns: its offers carry a CityInGameFilter, and only towns with a next
 * level are listed as candidates.
 */
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class CityFilter : ContractFilter<CityFilter, CityInGameFilter>
{
    public override CityInGameFilter Clone(CityFilter source) => new();

    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) =>
        [.. sandbox.Cities.Where(city => city.LevelInfo.NextLevel is not null)];
}
