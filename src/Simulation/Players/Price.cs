/*
 * Pairs an amount with the currency it is counted in, and gives the name, icon and button text to
 * show for it. The factory methods build prices, and the display methods choose by the currency.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;

namespace Simulation.Players;

public struct Price(long amount, Currency currency)
{
    public long Amount = amount;
    public Currency Currency = currency;

    /// <summary>
    /// The amount, for currencies that are counted in smaller numbers than coins.
    /// One that doesn't fit is refused, or it would turn into another price.
    /// </summary>
    internal readonly int Units => checked((int)Amount);

    /// <summary>
    /// Only coins take a long here. The other factories take an int, so Units fits their prices as
    /// built, while it throws an OverflowException for 3,000,000,000 coins.
    /// </summary>
    public static Price NewCoinPrice(long amount) => new(amount, Currency.Coins);
    public static Price NewEventTicketPrice(int amount) => new(amount, Currency.EventTickets);
    public static Price NewFuelPrice(int amount) => new(amount, Currency.Fuel);
    public static Price NewNotePrice(int amount) => new(amount, Currency.Notes);

    public readonly string GetButtonText()
    {
        // The log entry doesn't end the call; the text is still built and returned.
        if (Amount >= 1 && Currency == Currency.EventTickets) Logger.LogError("Event ticket sprite is not implemented in Price.GetButtonText()");
        return LocalizationHelper.GetPriceWithIcon(this);
    }

    /// <summary>
    /// The plural is used whatever the amount, and an unknown currency gives an empty name.
    /// </summary>
    public readonly string GetLocalizedName() => Currency.Value switch
    {
        Currency.CoinsString => LocalizedTerms.General.TYPE_COINS_PLURAL,
        Currency.EventTicketsString => LocalizedTerms.General.TYPE_EVENT_TICKETS_PLURAL,
        Currency.FuelString => LocalizedTerms.General.TYPE_FUEL_PLURAL,
        Currency.NotesString => LocalizedTerms.General.TYPE_NOTES_PLURAL,
        _ => "",
    };

    public readonly Sprite? GetSprite() => AssetManager.Instance.Graphic.GetCurrencyIcon(Currency);
}
