namespace Simulation.Players;

public struct Price(long amount, Currency currency)
{
    public long Amount = amount;
    public Currency Currency = currency;

    public static Price NewCoinPrice(long amount) => new(amount, Currency.Coins);
    public static Price NewEventTicketPrice(int amount) => new(amount, Currency.EventTickets);
    public static Price NewFuelPrice(int amount) => new(amount, Currency.Fuel);
    public static Price NewNotePrice(int amount) => new(amount, Currency.Notes);
}
