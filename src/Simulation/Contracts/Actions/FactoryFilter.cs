/*
 * Limits a contract to facilities: its offers carry a FactoryInGameFilter, and the sandbox's whole
 * facility list is offered as candidates.
 */
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class FactoryFilter : ContractFilter<FactoryFilter, FactoryInGameFilter>
{
    public override FactoryInGameFilter Clone(FactoryFilter source) => new();
    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) => [.. sandbox.FacilityList];
}
