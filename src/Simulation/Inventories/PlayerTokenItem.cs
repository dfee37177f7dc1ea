/*
 * Turns Value into a token reward, which the inherited Use gives before it consumes the item.
 */
using Simulation.Players;
using Simulation.Rewards;

namespace Simulation.Inventories;

public class PlayerTokenItem : ResourceItem
{
    public override string GetDescriptionKey() => "Code PlayerToken Description";

    /// <summary>
    /// The token type is always Voyage, so the inherited hash ID of class name and Value needs no
    /// type.
    /// </summary>
    protected override Reward CreateReward() => Create<PlayerTokenReward>(new() { ["Value"] = Value, ["TokenType"] = PlayerToken.TokenType.Voyage });
}
