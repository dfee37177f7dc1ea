namespace Simulation.Contracts.Actions;

/// <summary>The player upgraded vehicles of one type.</summary>
/// <param name="count">Levels, over all the vehicles.</param>
/// <param name="type">The type.</param>
public class VehicleLevelUp(int count, string type) : ContractAction<VehicleLevelUpData>(new(count, type, null))
{
    public override bool Match(VehicleLevelUpData data, InGameFilter filter) => data.TypeString == Data.TypeString && filter.Compare(Data);
}
