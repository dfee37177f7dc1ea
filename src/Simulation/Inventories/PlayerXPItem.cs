/*
 * Turns Value into an XP reward, which the inherited Use gives before it consumes the item.
 */
using Simulation.Rewards;

namespace Simulation.Inventories;

public class PlayerXPItem : ResourceItem
{
    protected override Reward CreateReward() => Create<PlayerXpReward>(new() { ["Value"] = Value });
}
