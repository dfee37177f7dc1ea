using Simulation.Localization;

namespace Simulation.Players;

/// <summary>An amount of a kind of token; voyages pay them, ships and the seaport cost them.</summary>
public struct PlayerToken(int amount, PlayerToken.TokenType type)
{
    public int Amount = amount;
    public TokenType Type = type;

    public readonly string GetButtonText() => LocalizationHelper.GetPriceWithIcon(this);
    public readonly string GetLocalizedName() => Type == TokenType.Voyage ? LocalizedTerms.General.VOYAGE_TOKEN_NAME : "";
    public readonly string GetLocalizedNamePlural() => Type == TokenType.Voyage ? LocalizedTerms.General.VOYAGE_TOKENS_NAME : "";

    public enum TokenType { Voyage = 1 }
}
