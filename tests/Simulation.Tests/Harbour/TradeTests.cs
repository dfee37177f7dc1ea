/*
 * Checks how deals are made for a seaport, fitted to ships, delayed, accepted and sent. SetUp
 * builds a client world with a quarry and a port of three slots. Tests get a deal from
 * TradeManager.GenerateTradeDeal and place it with SetupTradeDeal; a slot has a deal to offer only
 * after that second step. Several tests change Parameters.Current to take chance out of the
 * choice.
 */
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Protocol.Payloads.Harbour;

namespace Simulation.Tests.Harbour;

/// <summary>Norwick is within reach of the first ship, Farhaven is not.</summary>
public sealed class TradeTests
{
    private TestWorld _world = null!;
    private SeaportData _seaport = null!;

    private SandboxData Sandbox => _world.Sandbox;

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        _world.AddFacility("Quarry", new(200, 0, 300));
        _seaport = SeaportData.Create(Sandbox, new SeaportCreationParam { ID = 5000, Level = 2, Position = new(300, 0, 300), Type = "Port" });
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>At most two deals lead to the same city, and at most one to where no ship gets.</summary>
    [TestCase(100, "Norwick Norwick ")]
    [TestCase(-1, "Farhaven Norwick Norwick")]
    public void DealsLeadToDifferentCities(int accessibility, string cities)
    {
        // These values decide the draw beforehand. With 100 only Norwick is drawn, and the third
        // attempt yields no deal, which leaves the blank at the end of the expected text. With -1
        // the first deal goes to Farhaven, and as that is allowed once, the next two fall back to
        // Norwick.
        Parameters.Current.SeaportConfig.CityAccessibilityProbability = accessibility;
        for (var i = 0; i < 3; i++)
            if (TradeManager.GenerateTradeDeal(Sandbox, _seaport) is { } deal) _seaport.SetupTradeDeal(deal, i, hasDelay: false);

        Assert.That(string.Join(' ', _seaport.TradeSlots.Select(slot => slot.TradeDeal?.TradeCity?.Type)), Is.EqualTo(cities));
        Assert.That(_seaport.GetTradeDeals().TrueForAll(deal => deal.IsAccessible == (deal.TradeCity!.Type == "Norwick")));
    }

    [TestCase(1, "Iron")]
    [TestCase(2, HardCodedTransportableType.Commoner)]
    public void PassengersSailOnceTheyCanComeByBus(int playerLevel, string cargo)
    {
        Parameters.Current.SeaportConfig.TransportableProbability = -1;
        // The list starts at level 1, hence the index one lower. Level 1 gets 25 Iron, level 2
        // gets 40 passengers.
        _world.Player.LevelInfo = Parameters.Current.PlayerLevelInfos[playerLevel - 1];

        var deal = TradeManager.GenerateTradeDeal(Sandbox, _seaport)!;

        Assert.That((deal.Requests.Single().Transportable, deal.Requests[0].TargetCount), Is.EqualTo((cargo, cargo == "Iron" ? 25 : 40)));
    }

    [Test]
    public void WithoutGoodsNobodyTrades()
    {
        Sandbox.Exports.Clear();
        // Null is a normal answer that callers have to expect, not a failure.
        Assert.That(TradeManager.GenerateTradeDeal(Sandbox, _seaport), Is.Null);
    }

    /// <summary>The first of the largest ships sets the size; whoever accepts the deal sets it anew.</summary>
    [Test]
    public void DealsFitTheShip()
    {
        foreach (var (id, level) in new[] { (1, 1), (2, 2), (3, 1) })
            ShipData.Create(Sandbox, new ShipCreationParam { ID = id, Level = level, Type = "Coaster" });
        var small = Sandbox.ShipList[0];
        _seaport.SetupTradeDeal(TradeManager.GenerateTradeDeal(Sandbox, _seaport)!, 0, hasDelay: false);
        Assert.That(_seaport.TradeSlots[0].GetRequirements(), Is.EqualTo(new[] { ("Iron", 50) }));

        // The deal was made for the ship of level 2 with 50 Iron; for the small one it shrinks to
        // 25.
        _seaport.RefreshTradeDeals(small);
        Assert.That(_seaport.TradeSlots[0].GetRequirements(), Is.EqualTo(new[] { ("Iron", 25) }));
        Parameters.Current.TradeCities[0].FuelRequirement = 11;
        // The cargo now fits the small ships, so it is the fuel of 11 that leaves only the ship of
        // level 2.
        Assert.That(Sandbox.ShipList.Select(_seaport.TradeSlots[0].IsTradeDealAcceptable), Is.EqualTo(new[] { false, true, false }));
    }

    [Test]
    public void ADealCrossesTheWire()
    {
        var deal = TradeManager.GenerateTradeDeal(Sandbox, _seaport)!;

        var received = TradeManager.CreateFrom(JSON.From<TradeDealParam>(JSON.To(TradeManager.CreateFrom(deal)))!, _seaport);

        // Whether a city is accessible doesn't travel with the deal, so it is false on arrival
        // even where the sender had true.
        Assert.That((received.TradeCity, received.IsAccessible), Is.EqualTo((deal.TradeCity, false)));
        Assert.That(JSON.To(received.Requests) + JSON.To(received.RewardContainers), Is.EqualTo(JSON.To(deal.Requests) + JSON.To(deal.RewardContainers)));
    }

    /// <summary>A delayed deal is there to be seen, but can be had only after a minute, or at once for a price.</summary>
    [Test]
    public void ADelayedDealBecomesReady()
    {
        for (var i = 0; i < 2; i++) _seaport.SetupTradeDeal(TradeManager.GenerateTradeDeal(Sandbox, _seaport)!, i, hasDelay: true);
        Assert.That(States(), Is.EqualTo("InDelay InDelay Ready"));
        // Ends the delay of this slot alone; the other has to wait.
        _seaport.RegenerateTradeDeal(1);
        Assert.That(States(), Is.EqualTo("InDelay Ready Ready"));
        // The minute is 300 steps of 0.2 seconds, so after 299 the deal must still be delayed and
        // the next step frees it.
        _world.Step(299);
        Assert.That(States(), Is.EqualTo("InDelay Ready Ready"));
        _world.Step();
        Assert.That(States(), Is.EqualTo("Ready Ready Ready"));
    }

    /// <summary>Between the question for other deals and the answer, the old ones can't be had; one that was had keeps its ship.</summary>
    [Test]
    public void ADealOnItsWayDisplacesNoShip()
    {
        var deal = TradeManager.GenerateTradeDeal(Sandbox, _seaport)!;
        for (var i = 0; i < 2; i++) _seaport.SetupTradeDeal(deal, i, hasDelay: false);
        var (first, second) = (ShipData.Create(Sandbox, new ShipCreationParam { ID = 1, Level = 1, Type = "Coaster" }),
            ShipData.Create(Sandbox, new ShipCreationParam { ID = 2, Level = 1, Type = "Coaster" }));

        _seaport.AcceptTradeDealForSlot(first, 0, 0);
        _seaport.RequestNewTradeDeals(false, true);
        // Has no effect, because new deals have been asked for and not yet arrived. Once they are
        // set up, slot 0 still has its first ship, slot 1 has none, and the same call succeeds.
        _seaport.AcceptTradeDealForSlot(second, 1, 1);
        for (var i = 0; i < 2; i++) _seaport.SetupTradeDeal(deal, i, hasDelay: false);

        // A bare null would leave the tuple without a type, hence default(ShipData).
        Assert.That((_seaport.TradeSlots[0].Ship, _seaport.TradeSlots[1].Ship), Is.EqualTo((first, default(ShipData))));
        _seaport.AcceptTradeDealForSlot(second, 1, 1);
        Assert.That(_seaport.TradeSlots[1].Ship, Is.EqualTo(second));
    }

    /// <summary>
    /// Empty slots are listed too, and count as Ready.
    /// </summary>
    private string States() => string.Join(' ', _seaport.TradeSlots.Select(slot => slot.State));
}
