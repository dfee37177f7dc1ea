using Newtonsoft.Json;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

/// <summary>Where in the world an action has to happen to count, as the configuration says it.</summary>
public abstract class ContractFilter
{
    /// <summary>The contract is about one entity, and can't be offered without one.</summary>
    [JsonIgnore] public virtual bool RequireTarget => false;

    /// <summary>The filter of an offer that has no target.</summary>
    public abstract InGameFilter CreateFrom();

    /// <summary>The filter of an offer.</summary>
    public abstract InGameFilter CreateWorldBinded(SandboxDataChildEntity? relatedEntity);

    public ContractFilter Copy() => (ContractFilter)MemberwiseClone();

    public virtual SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) => [];
}
