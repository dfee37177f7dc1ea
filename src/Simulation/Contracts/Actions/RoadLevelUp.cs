namespace Simulation.Contracts.Actions;

/// <summary>The player upgraded roads.</summary>
/// <param name="count">Levels, over all the roads.</param>
public class RoadLevelUp(int count) : ContractAction<RoadLevelUpData>(new(count, "", null))
{
    public override bool Match(RoadLevelUpData data, InGameFilter filter) => filter.Compare(Data);
}
