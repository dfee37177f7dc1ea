using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class NoFilter : ContractFilter
{
    public override InGameFilter CreateWorldBinded(SandboxDataChildEntity? relatedEntity) => new NoInGameFilter();
}
