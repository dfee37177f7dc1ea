using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class CityFilter : ContractFilter
{
    public override InGameFilter CreateWorldBinded(SandboxDataChildEntity? relatedEntity) => new CityInGameFilter();

    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) =>
        [.. sandbox.Cities.Where(city => city.LevelInfo.NextLevel is not null)];
}
