/*
 * Accepts every action, even one that carries no entity.
 */
namespace Simulation.Contracts.Actions;

public class NoInGameFilter : InGameFilter
{
    public override bool Compare(ActionData action) => true;
}
