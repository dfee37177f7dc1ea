/*
 * Holds five event names and five parameter names as constants, so that callers spell them alike.
 */
namespace Client.Services.Analytics;

/// <summary>The events and parameters that the analytics services know by themselves.</summary>
public static class StandardNames
{
    /// <summary>
    /// Constants are copied into the assemblies that use them, so those must be rebuilt when a
    /// value changes.
    /// </summary>
    public const string SpendCurrency = "currency_spent";
    public const string EarnCurrency = "currency_earned";
    public const string LevelUp = "level_reached";
    public const string Login = "signed_in";
    public const string AdImpression = "ad_shown";

    public const string ItemName = "item";
    public const string CurrencyName = "game_currency";
    public const string Currency = "currency";
    public const string Level = "level";
    public const string Value = "value";
}
