namespace Simulation.Players;

/// <summary>An amount of a kind of token; voyages pay them, ships and the seaport cost them.</summary>
public struct PlayerToken(int amount, PlayerToken.TokenType type)
{
    public int Amount = amount;
    public TokenType Type = type;

    public enum TokenType { Voyage = 1 }
}
