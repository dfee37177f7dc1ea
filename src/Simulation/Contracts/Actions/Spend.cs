namespace Simulation.Contracts.Actions;

/// <summary>The player paid with something.</summary>
/// <param name="amount">How much.</param>
/// <param name="resource">The thing to spend, as <see cref="SpendData"/> names it.</param>
public class Spend(int amount, string resource) : ContractAction<SpendData>(new(amount, resource, null))
{
    public override bool Match(SpendData data, InGameFilter filter) => data.TypeString == Data.TypeString && filter.Compare(Data);
}
