/*
 * Accepts an action only when its entity's class is exactly FacilityData.
 */
using Simulation.Places;

namespace Simulation.Contracts.Actions;

public class FactoryInGameFilter : InGameFilter
{
    public override bool Compare(ActionData action) => action.Data?.GetType() == typeof(FacilityData);
}
