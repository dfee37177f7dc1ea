/*
 * Turns the Value of the item into a notes reward.
 */
using Simulation.Rewards;

namespace Simulation.Inventories;

public class HardCurrencyItem : ResourceItem
{
    protected override Reward CreateReward() => Create<NotesReward>(new() { ["Value"] = Value });
}
