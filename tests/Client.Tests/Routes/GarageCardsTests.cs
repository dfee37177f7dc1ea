/*
 * Checks how garage cards are ordered by vehicle type around the shop's card, and which vehicle
 * represents its type. The order depends on the cards laid before, so the first test calls LayOut
 * twice on one object.
 */
using Client.Routes;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Tests.Routes;

public class GarageCardsTests
{
    private static readonly Parameters.VehicleInfo[] Types = [new() { Type = "A" }, new() { Type = "B" }, new() { Type = "C" }];

    /// <summary>Each letter is an idle vehicle of that type; "+" is the shop's card.</summary>
    [TestCase("CAB", "CAB", false, "ABC+")]
    [TestCase("ABC", "AC", false, "AC+", Description = "the last B was sent")]
    [TestCase("ABC", "AC", true, "ABC+", Description = "and the pointer is over the cards")]
    [TestCase("BC", "ABC", false, "BC+A", Description = "an A has come home")]
    [TestCase("", "A", false, "+A")]
    public void CardsKeepTheirOrderWhileLorriesComeAndGo(string before, string now, bool keepsEmpty, string expected)
    {
        var cards = new GarageCards(Types);
        // The first layout sets the order: CAB becomes ABC+ as in Types. The second builds on it,
        // so with BC laid first a returning A goes behind the shop's card, giving BC+A.
        cards.LayOut(before.Select(type => Park(type)), keepsEmpty: false);
        cards.LayOut(now.Select(type => Park(type)), keepsEmpty);

        Assert.That(string.Concat(Enumerable.Range(0, cards.Count).Select(place => cards.IsShop(place) ? "+" : cards.GetVehicle(place)!.TypeInfo.Type)),
            Is.EqualTo(expected));
        // A type without a card must give -1, as IndexOf does for a missing letter.
        Assert.That(Types.Select(cards.FindPlace), Is.EqualTo(Types.Select(type => expected.IndexOf(type.Type, StringComparison.Ordinal))));
    }

    [Test]
    public void TheBestOfATypeLiesOnItsCard()
    {
        var cards = new GarageCards(Types);
        // Level counts before fuel: the level 2 vehicle with 30 beats the level 1 vehicle with 60,
        // and at equal level 30 beats 10.
        cards.LayOut([Park('A', level: 2, fuel: 10), Park('A', level: 2, fuel: 30), Park('A', level: 1, fuel: 60)], keepsEmpty: false);
        Assert.That((cards.Vehicles.Single().Level, cards.Vehicles[0].Fuel), Is.EqualTo((2, 30f)));
    }

    private static VehicleData Park(char type, int level = 1, float fuel = 60) =>
        new() { TypeInfo = Array.Find(Types, info => info.Type == $"{type}")!, Level = level, Fuel = fuel };
}
