using System.Text;
using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Localization;

// A sprite tag draws a sign of the interface's sheet: 0 notes, 1 coins, 2 fuel, 7 voyage tokens.
public static partial class LocalizationHelper
{
    public static string GetPriceWithIcon(Price price) => GetIcon(price) + FormatLong(price.Amount);

    public static string GetPriceWithIcon(PlayerToken token) => GetIcon(token) + FormatInt(token.Amount);

    public static string GetPriceWithIcon(Price price, PlayerToken token) => new StringBuilder().AppendPrices(price, token).ToString();

    /// <summary>The price and behind it the tokens. One that costs nothing is left out, or its 0 would read as a digit of the other.</summary>
    public static StringBuilder AppendPrices(this StringBuilder sb, Price price, PlayerToken token)
    {
        if (price.Amount != 0 || token.Amount == 0) sb.Append(GetPriceWithIcon(price));
        if (token.Amount != 0) sb.Append(GetPriceWithIcon(token));
        return sb;
    }

    public static string GetBuyButtonText(ShipLevelInfo levelInfo)
    {
        if (levelInfo.CurrencyPrice.Amount < 1 && levelInfo.TokenPrice.Amount < 1) return LocalizedTerms.General.FREE_TEXT;
        return LocalizedTerms.General.BUY_TEXT + GetPriceWithIcon(levelInfo.CurrencyPrice, levelInfo.TokenPrice);
    }

    public static string GetUpgradeButtonText(SeaportLevelInfo? levelInfo) =>
        levelInfo is null ? "" : LocalizedTerms.General.UPGRADE_TEXT + GetPriceWithIcon(levelInfo.CurrencyPrice, levelInfo.TokenPrice);

    private static string GetIcon(Price price) => price.Amount < 1 ? "" : price.Currency.Value switch
    {
        Currency.CoinsString => "<sprite=1>",
        Currency.FuelString => "<sprite=2>",
        Currency.NotesString => "<sprite=0>",
        _ => "",
    };

    private static string GetIcon(PlayerToken token) => token is { Type: PlayerToken.TokenType.Voyage, Amount: > 0 } ? "<sprite=7>" : "";
}
