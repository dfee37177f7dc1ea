using Simulation.Players;

namespace Client.Services.Analytics;

/// <summary>Counts what players do and how the program fares, without ever disturbing either: no failure reaches a caller.</summary>
public static partial class AnalyticsManager
{
    /// <summary>The kinds of things on which currency was spent, or from which it was earned.</summary>
    public enum ItemType
    {
        Boost, BusStop, CoinPurchase, ContractCollect, Driver, Facility, FuelPurchase, GasStation, IAP, InstantComplete,
        Misc, Placeable, PlayerLevelUp, Request, Reward, Road, Seaport, Ship, Vehicle, Warehouse,
    }

    /// <summary>Reports that were sent before a failure stay sent.</summary>
    private static void Guard(Action report)
    {
        try { report(); }
        catch (Exception e) { Logger.LogException(e, nameof(AnalyticsManager)); }
    }

    private static void Send(string name, params (string Key, object Value)[] parameters)
    {
        var analyticsEvent = new AnalyticsEvent(name);
        foreach (var (key, value) in parameters) analyticsEvent.Add(key, value);
        analyticsEvent.Send(skipFirebase: false, toGamingServices: false);
    }

    /// <summary>An event and nothing else.</summary>
    private static void Report(string name, params (string Key, object Value)[] parameters) => Guard(() => Send(name, parameters));

    /// <summary>An event, and what the deed cost.</summary>
    private static void Spent(Price price, ItemType type, string id, string name, params (string Key, object Value)[] parameters) =>
        Guard(() =>
        {
            Send(name, parameters);
            SendEventCurrencySink(price, type, id);
        });

    /// <summary>An event, and what the deed brought in.</summary>
    private static void Earned(Price price, ItemType type, string id, string name, params (string Key, object Value)[] parameters) =>
        Guard(() =>
        {
            Send(name, parameters);
            SendEventCurrencySource(price, type, id);
        });

    private static Price Coins(long amount) => Price.NewCoinPrice(amount);
    private static Price Notes(int amount) => Price.NewNotePrice(amount);
    private static Price Fuel(int amount) => Price.NewFuelPrice(amount);
}
