using Simulation.Places;

namespace Play.Tests.Shopping;

/// <summary>The deeds of a player in the shop and on his way there.</summary>
internal static class Shopper
{
    /// <summary>A card for notes takes two clicks.</summary>
    public static void Buy(Pilot pilot, string card)
    {
        var key = pilot.Locate($"{card} > ConfirmElement");
        pilot.Click(key);
        pilot.Click(key);
    }

    public static int CountOrders(CityData town) => town.Requests.Count(request => !request.IsNone);

    public static (CityData Town, int OrdersBefore) ClickEmptySlot(Pilot pilot)
    {
        var town = pilot.World.Cities.First(city => city.Area!.Unlocked && city.Requests.Exists(request => request.IsNone));
        var orders = CountOrders(town);
        pilot.Click(town, $"Icons[{town.Requests.FindIndex(request => request.IsNone)}]");
        return (town, orders);
    }
}
