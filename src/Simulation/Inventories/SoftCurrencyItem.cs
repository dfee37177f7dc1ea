/*
 * Turns Value into a coins reward, which the inherited Use gives before it consumes the item.
 */
using Simulation.Rewards;

namespace Simulation.Inventories;

public class SoftCurrencyItem : ResourceItem
{
    public override string GetDescriptionKey() => "Code Money Description";

    protected override Reward CreateReward() => Create<CoinsReward>(new() { ["Value"] = Value });
}
