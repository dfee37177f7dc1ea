/*
 * Sets no limit on where an action happens; offers carry a NoInGameFilter.
 */
namespace Simulation.Contracts.Actions;

public class NoFilter : ContractFilter<NoFilter, NoInGameFilter>
{
    public override NoInGameFilter Clone(NoFilter source) => new();
}
