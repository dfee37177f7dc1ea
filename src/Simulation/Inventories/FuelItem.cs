/*
 * Turns the Value of the item into a fuel reward.
 */
using Simulation.Rewards;

namespace Simulation.Inventories;

public class FuelItem : ResourceItem
{
    protected override Reward CreateReward() => Create<FuelReward>(new() { ["Value"] = Value });
}
