/*
 * Turns a configured filter into the one an offer carries, by casting itself to TFilter, which a
 * subclass must name as itself, and calling the typed Clone.
 */
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

/// <summary>Ties a configured filter to the one that its offers carry.</summary>
public abstract class ContractFilter<TFilter, TInGame> : ContractFilter
    where TFilter : ContractFilter<TFilter, TInGame>
    where TInGame : InGameFilter
{
    public sealed override InGameFilter CreateFrom() => Clone((TFilter)this);

    public sealed override InGameFilter CreateWorldBinded(SandboxDataChildEntity? relatedEntity) => Clone((TFilter)this, relatedEntity);

    public abstract TInGame Clone(TFilter source);

    /// <summary>
    /// Leaves the entity out unless overridden.
    /// </summary>
    public virtual TInGame Clone(TFilter source, SandboxDataChildEntity? relatedEntity) => Clone(source);
}
