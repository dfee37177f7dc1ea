/*
 * Accepts an action only when its entity's class is exactly CityData.
 */
using Simulation.Places;

namespace Simulation.Contracts.Actions;

public class CityInGameFilter : InGameFilter
{
    public override bool Compare(ActionData action) => action.Data?.GetType() == typeof(CityData);
}
