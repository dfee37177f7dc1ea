/*
 * Pairs a number of tokens with the type they have.
 */
using Simulation.Players;

namespace Simulation.Rewards;

public struct PlayerTokenRewardData
{
    public int Amount;
    public PlayerToken.TokenType TokenType;
}
