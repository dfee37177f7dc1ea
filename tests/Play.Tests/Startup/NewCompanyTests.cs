/*
 * Plays a new company without the lessons until it reaches level 4, then restarts it and compares
 * what was saved. Each round buys lorries, sends them out for apples and eggs, hurries until an
 * order is ready and collects at most one. The helpers click through the field _pilot, so the test
 * has to set it before it calls them. They share nothing else and read lorries, coins and orders
 * from the world each time.
 */
using Client.Country;
using Client.Placement;
using Client.Rewards;
using Client.Routes;
using Client.Views;
using Simulation.Places;

namespace Play.Tests.Startup;

/// <summary>The first minutes of somebody who does without the guided start. Nothing is arranged or given: all is earned by clicks.</summary>
public sealed class NewCompanyTests : PlayedTest
{
    /// <summary>
    /// The price only decides whether another click on the dealer's key is worth it. With 600 coins
    /// and two free drivers two lorries are bought, which leaves 100.
    /// </summary>
    private const int MostRounds = 40, PriceOfSparrow = 250;

    private static readonly Vector2 Anywhere = new(10, 360);

    private Pilot _pilot = null!;

    private static UIRouteCreatorPanel Tray => UIRouteCreatorPanel.Instance;
    private static LevelUpRewardsDialog Cards => LevelUpRewardsDialog.Current!;

    /// <summary>
    /// Builds a new list at each use, so the test can go through it while serving changes the
    /// requests. Towns in locked areas are left out.
    /// </summary>
    private List<TransportableRequest> Orders =>
        [.. _pilot.World.Cities.Where(town => town.Area!.Unlocked).SelectMany(town => town.Requests).Where(order => !order.IsNone)];

    [Test]
    public void ApplesAndEggsBringTheFourthLevelAndCreamMeadows()
    {
        var pilot = _pilot = Start(new PilotOptions { DisableTutorial = true });
        var meadows = pilot.World.Areas[1];
        var hens = (FacilityData)pilot.FindEntity("Chicken farm");
        // Makes sure that the road and the open meadows found at the end were gained in play.
        Assert.That((hens.RoadConnections.Count, meadows.Unlocked), Is.EqualTo((0, false)));

        for (var round = 0; pilot.Owner.LevelInfo.Level < 4; round++)
        {
            // Rounds 0 to 39 pass, so a company that is stuck fails after 40 rounds instead of
            // looping for ever.
            Assert.That(round, Is.LessThan(MostRounds), $"still on level {pilot.Owner.LevelInfo.Level}");
            BuySparrows();
            foreach (var order in Orders.Where(order => order.TransportableInfo.Type is "Apples" or "Eggs")) Serve(order);
            // Stops early once an order can be collected. If two minutes bring none, the round
            // ends without collecting.
            pilot.Hurry(TimeSpan.FromMinutes(2), until: () => Orders.Exists(order => order.UnClaimed));
            if (Orders.Find(order => order.UnClaimed) is { } done) Collect(done);
        }

        Assert.That(hens.RoadConnections, Is.Not.Empty);
        Assert.That(LevelMarkersContainer.Instance.LevelMarkers[1].CloudSceneObject!.ActiveSelf, Is.False);
        Assert.That(meadows.Cities.Select(town => town.ClientScript!.Object.ActiveSelf), Is.All.True);

        // those on the way would go on delivering
        foreach (var lorry in pilot.World.VehicleList.FindAll(static lorry => lorry.Route is not null)) lorry.ParkIntent();
        var coins = pilot.Owner.Coins;
        pilot.Restart();
        Assert.That((pilot.Owner.LevelInfo.Level, pilot.Owner.Coins, pilot.World.Areas[1].Unlocked), Is.EqualTo((4, coins, true)));
        pilot.Click(pilot.World.Areas[1].Cities[0]);
    }

    /// <summary>One for each driver, as far as the coins go.</summary>
    private void BuySparrows()
    {
        if (!WantsOne()) return;

        _pilot.OpenDealer();
        while (WantsOne()) _pilot.Click("Sparrow > PurchaseButton");
        _pilot.CloseEverything();

        bool WantsOne() => _pilot.World.VehicleList.Count < _pilot.Owner.DriverCount && _pilot.Owner.Coins >= PriceOfSparrow;
    }

    /// <summary>
    /// Does nothing for an order that is complete or when no lorry is parked, so later orders of a
    /// round may go without.
    /// </summary>
    private void Serve(TransportableRequest order)
    {
        if (order.IsCompleted || CountParked() == 0) return;

        _pilot.ClickBubble(order.Facility, order.TransportableInfo);
        if (_pilot.CanSee("General/ROAD_MISSING_TITLE"))
        {
            _pilot.Click("General/ROAD_BUILDING_TEXT");
            _pilot.Click(UIPlacementPanel.Instance.ConfirmButton);
            Assert.That(Tray.Route?.Request, Is.SameAs(order), "the new road leads back to the order");
        }

        // Sends half of the parked lorries, rounded up, so that some are left for the next order:
        // of 5 it sends 3, then 1 of the remaining 2. The number is fixed before the loop, because
        // each click lowers the count.
        for (var left = (CountParked() + 1) / 2; left > 0; left--) _pilot.Click("Routes/SEND");
        _pilot.CloseEverything();

        int CountParked() => _pilot.World.VehicleList.Count(lorry => lorry.Route is null);
    }

    private void Collect(TransportableRequest order)
    {
        // Read before the click, since the collected order may raise the level and only then are
        // there cards to turn.
        var level = _pilot.Owner.LevelInfo.Level;
        _pilot.ClickBubble(order.Facility, order.TransportableInfo);
        _pilot.Play(3);
        if (_pilot.Owner.LevelInfo.Level > level) TurnCards();
        _pilot.Agree();
    }

    private void TurnCards()
    {
        _pilot.Sees("Rewards/LEVEL_REACHED");
        _pilot.Click(Anywhere);
        // The cards have to lie in place first, for each of the clicks below is meant for one
        // card.
        _pilot.PlayUntil(() => Cards.Rewards.TrueForAll(card => card.OnPlace));
        foreach (var _ in Cards.Rewards) _pilot.Click(Anywhere);
        if (_pilot.Owner.LevelInfo.Level == 4) _pilot.Sees("Cream Meadows");
        _pilot.Click("FinalOKButton");
        _pilot.ClickThrough();
    }
}
