using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class FactoryFilter : ContractFilter
{
    public override InGameFilter CreateWorldBinded(SandboxDataChildEntity? relatedEntity) => new FactoryInGameFilter();
    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) => [.. sandbox.FacilityList];
}
