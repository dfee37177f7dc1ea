/*
 * Carries a count of 1 and the town, so the filter alone decides the match.
 */
using Simulation.Places;

namespace Simulation.Contracts.Actions;

/// <summary>A town has grown.</summary>
public class CityLevelUp(CityData city) : ContractAction<CityLevelUpData>(new(1, "", city))
{
    public override bool Match(CityLevelUpData data, InGameFilter filter) => filter.Compare(Data);
}
