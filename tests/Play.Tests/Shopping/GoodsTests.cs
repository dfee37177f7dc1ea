using Client.Shopping;
using Player.Piloting;
using Simulation.Configuration;
using Simulation.Places;

namespace Play.Tests.Shopping;

public sealed class GoodsTests : PlayedTest
{
    [Test]
    public void CoinsFuelAndThePresentComeOnce()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => (world.Player!.Fuel, world.Player.Notes) = (0, 45) });
        pilot.Click("ResourcesCoins.CustomButton");

        // the answer is held up, and more clicks pay nothing
        pilot.CutLink();
        var key = pilot.Locate("Coin purse > ConfirmElement");
        for (var i = 0; i < 4; i++) pilot.Tap(key);
        Assert.That(pilot.Owner.Notes, Is.EqualTo(15));
        var coins = pilot.Owner.Coins;
        pilot.MendLink();
        pilot.PlayUntil(() => pilot.Owner.Coins >= coins + Parameters.Current.CoinOfferings[1].GetCoinsForLevel(20));

        Buy(pilot, "Coin purse");
        pilot.Sees("General/NOT_ENOUGH_HC_TITLE");
        pilot.Click("General/ENTER_SHOP_TEXT");
        pilot.Sees("Daily notes");
        Assert.That(pilot.Owner.Notes, Is.EqualTo(15));

        pilot.Click("FuelTab");
        Assert.That(FuelFrom(pilot, () => pilot.Click("General/CLAIM_TEXT")), Is.EqualTo(10));
        pilot.Sees("Next present");
        Assert.That(FuelFrom(pilot, () => Buy(pilot, "Jerrycan")), Is.EqualTo(10));
        Assert.That(FuelFrom(pilot, () => Watch(pilot, "A splash of fuel", "Services/CONSENT_AGREE")), Is.EqualTo(5));
        pilot.Sees("A splash of fuel > DisabledButton");
        pilot.Click("TokenTab");
        pilot.Sees("Shopping/NO_TOKENS");

        pilot.Restart();
        pilot.Click("ResourcesFuel.CustomButton");
        pilot.SeesNo("General/CLAIM_TEXT");
        pilot.Sees("A splash of fuel > DisabledButton");
        pilot.Skip(TimeSpan.FromDays(1));
        pilot.PlayUntil(() => UIGameShop.Instance.GetShopTagCount() == 1);
        pilot.SeesNo("Next present");
    }

    [Test]
    public void BoostersWorkStackAndRunOut()
    {
        var pilot = Start(company: 20);
        var notes = pilot.Owner.Notes;
        pilot.Click("ResourcesDrivers.CustomButton");
        Buy(pilot, "60m");
        pilot.Press("Escape");
        pilot.Click("Shop");
        pilot.Click("BoostTab");
        foreach (var card in new[] { "Helpers for an hour", "Busy telephone", "Open roads", "Double pay", "Double pay" }) Buy(pilot, card);

        Assert.That(Effects(pilot), Is.EqualTo((4, true, true, true)));
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes - 8 - 8 - 6 - 40 - 15 - 15));
        Assert.That(pilot.Read("DriversWarning"), Does.EndWith($"/{pilot.Owner.DriverCount + 4}"));
        pilot.Press("Escape");
        var (town, orders) = ClickEmptySlot(pilot);
        pilot.PlayUntil(() => CountOrders(town) > orders, mostSeconds: 2);

        pilot.Restart(TimeSpan.FromMinutes(70));
        Assert.That(Effects(pilot), Is.EqualTo((0, false, true, true)));
        pilot.Skip(TimeSpan.FromHours(2));
        Assert.That(Effects(pilot), Is.EqualTo((0, false, false, false)));
    }

    [Test]
    public void TheEndlessTankRenewsUntilItIsCancelled()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.Player!.Fuel = 10 });
        var notes = pilot.Owner.Notes;
        pilot.Click("ResourcesFuel.CustomButton");
        Buy(pilot, "Endless tank");
        pilot.Sees("Renews");
        pilot.Skip(TimeSpan.FromDays(7.1));
        Assert.That((pilot.Owner.HasInfiniteFuel, pilot.Owner.Notes), Is.EqualTo((true, notes - 180)));

        Buy(pilot, "Endless tank");
        pilot.Sees("General/ACTIVATE_TEXT");
        pilot.Skip(TimeSpan.FromDays(7.1));
        Assert.That((pilot.Owner.HasInfiniteFuel, pilot.Owner.Notes), Is.EqualTo((false, notes - 180)));
        pilot.Sees("90 a week");
        pilot.Sees("Jerrycan");
    }

    [Test]
    public void ATownGetsNewOrdersFromThePrompt()
    {
        var pilot = Start(company: 20);
        var notes = pilot.Owner.Notes;
        var (town, orders) = ClickEmptySlot(pilot);
        Buy(pilot, "New wishes");

        pilot.PlayUntil(() => CountOrders(town) > orders, mostSeconds: 2);
        Assert.That((pilot.Owner.Notes, PurchasePrompt.Instance.IsPending), Is.EqualTo((notes - Parameters.Current.RequestCrateHCCost, false)));
    }

    [Test]
    public void AnEmptyTankIsFilledFromThePrompt()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.Player!.Fuel = 0 });
        Assert.That(pilot.Owner.TryPayFuel(1), Is.False);
        pilot.Sees("General/OUT_OF_FUEL_TEXT");

        Assert.That(FuelFrom(pilot, () => Buy(pilot, "Fuel drum")), Is.EqualTo(30));
        Assert.That(FuelFrom(pilot, () => Watch(pilot, "A splash of fuel", "Services/CONSENT_AGREE")), Is.EqualTo(5));

        // asked for twice while the answer is held up, it is paid and started once
        var notes = pilot.Owner.Notes;
        pilot.CutLink();
        var key = pilot.Locate("Endless tank > ConfirmElement");
        for (var i = 0; i < 4; i++) pilot.Tap(key);
        pilot.MendLink();
        pilot.Sees("Endless tank > DisabledButton");
        Assert.That((pilot.Owner.Notes, pilot.Owner.SubBoosters.Count), Is.EqualTo((notes - 90, 1)));
    }

    private static int CountOrders(CityData town) => town.Requests.Count(request => !request.IsNone);

    private static (CityData Town, int OrdersBefore) ClickEmptySlot(Pilot pilot)
    {
        var town = pilot.World.Cities.First(city => city.Area!.Unlocked && city.Requests.Exists(request => request.IsNone));
        var orders = CountOrders(town);
        pilot.Click(town, $"Icons[{town.Requests.FindIndex(request => request.IsNone)}]");
        return (town, orders);
    }

    private static (int Drivers, bool Orders, bool Roads, bool DoublePay) Effects(Pilot pilot) =>
        (pilot.Owner.ExtraDrivers, pilot.Owner.HasInfiniteRequestGeneration, pilot.Owner.HasBoostAllRoads, pilot.Owner.HasRequestRewardsDoubler);

    private static void Buy(Pilot pilot, string card)
    {
        var key = pilot.Locate($"{card} > ConfirmElement");
        pilot.Click(key);
        pilot.Click(key);
    }

    private static void Watch(Pilot pilot, string card, string consent)
    {
        pilot.Click($"{card} > AdConfirmElement");
        pilot.Click($"{card} > AdConfirmElement");
        pilot.Click(consent);
    }

    private static int FuelFrom(Pilot pilot, Action deed)
    {
        var before = pilot.Owner.Fuel;
        deed();
        pilot.Play(1);
        return pilot.Owner.Fuel - before;
    }
}
