/*
 * Brings a player back after eight hours and plays the welcome, whose panel offers the pay of
 * finished orders and the fuel gained meanwhile. ComeBack prepares that state, Read turns the
 * figures shown into numbers, and FindOrder picks an order's icon on the map. The tests compare
 * what is shown with what is paid, collect in several ways, and interrupt or leave the welcome.
 * The lesson and the endless tank start their games themselves, as they need another state before
 * the absence.
 */
using System.Globalization;
using Client.Cameras;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Sequences;
using Client.Sequences.Returning;
using Client.Spare;
using Client.Tutorial;
using Client.Views;
using Engine.Interface;
using Simulation.Boosters;
using Simulation.Model;
using Simulation.Places;

namespace Play.Tests.Sequences;

public sealed class ReturnTests : PlayedTest
{
    private static UIRequestCollectionPanel Panel => UIRequestCollectionPanel.Instance;

    [TestCase(false)]
    [TestCase(true)]
    public void AfterANightAwayCollectingAllPaysWhatItShows(bool buysDoubler)
    {
        var pilot = ComeBack();
        var (regular, doubled) = (Read(Panel.Summary.Regular), Read(Panel.Summary.Double));
        Assert.That(doubled, Is.EqualTo(regular.Doubled));
        if (buysDoubler)
        {
            pilot.Click(Panel.RewardsProduct.ConfirmElement);
            // The first click just asks for confirmation; the second buys.
            pilot.Click(Panel.RewardsProduct.ConfirmElement);
            pilot.Sees("InfoGo");
            // The doubled figures were on show before the purchase, and buying must not double
            // them again.
            Assert.That(Read(Panel.Summary.Double), Is.EqualTo(doubled));
        }

        var (coins, experience, shown) = (pilot.Owner.Coins, pilot.Owner.Experience, buysDoubler ? doubled : regular);
        // Read before collecting, as the expected least amount; more may be generated while the
        // test plays on, so the check below allows for a surplus.
        var fuel = pilot.Owner.Fuel + pilot.Owner.OfflineFuelGained;
        // Without this, a night that brought nothing would let the comparisons pass with zero.
        Assert.That(new[] { shown.Coins, pilot.Owner.OfflineFuelGained }, Is.All.Positive);
        // The second click of the pair must not pay again.
        pilot.DoubleClick(pilot.Locate("CollectAllButton"));
        Assert.That((pilot.Owner.Coins - coins, pilot.Owner.Experience - experience), Is.EqualTo((shown.Coins, shown.PlayerXp)));

        // Escape ends the panel, and so does its animation a moment later.
        pilot.Press("Escape");
        pilot.ClickThrough();
        pilot.Play(3);
        Assert.That(pilot.Owner.Fuel, Is.GreaterThanOrEqualTo(fuel));
        // No time passes during this restart, so nothing is left to welcome the player with.
        pilot.Restart();
        pilot.Play(1);
        pilot.SeesNo("CollectAllButton");
        Assert.That(pilot.Owner.OfflineFuelGained, Is.Zero);
    }

    [TestCase(1280, 720)]
    [TestCase(2560, 1080)]
    public void AClickOnEachOrderCollectsAllAndEndsTheWelcome(int width, int height)
    {
        var pilot = ComeBack(width: width, height: height);
        var (shown, before) = (Read(Panel.Summary.Regular), pilot.Owner.Coins);

        // whatever else is on the map, the welcome stays
        pilot.Click(FindOrder(pilot, static order => order is { IsNone: false, IsCompleted: false }));
        // Scales with the window: (896, 648) at 1280 by 720 and (1792, 972) at 2560 by 1080.
        pilot.Tap(new(width * 0.7f, height * 0.9f));
        Assert.That(Panel.IsVisible);

        // The icon is looked up anew in each round, because the view moves to another town once
        // one has no unclaimed order left.
        for (var left = Panel.RequestCount; left > 0; left--)
        {
            pilot.Click(FindOrder(pilot, static order => order.UnClaimed));
            pilot.Play(0.3);
            Assert.That(Panel.RequestCount, Is.EqualTo(left - 1));
        }
        // The last order ends the welcome without the key that collects all.
        pilot.SeesNo("CollectAllButton");
        pilot.ClickThrough();
        pilot.Play(3);
        Assert.That(pilot.Owner.Coins - before, Is.EqualTo(shown.Coins));
    }

    [Test]
    public void AnOrderWaitsForTheDoubler()
    {
        var pilot = ComeBack();
        // Keeps the order itself, whose state can be checked later whatever its icon shows by
        // then.
        var order = FindOrder(pilot, static order => order.UnClaimed).CurrentTransportableData;
        pilot.CutLink();
        pilot.Click(Panel.RewardsProduct.ConfirmElement);
        // Escape withdraws the request for confirmation, so the purchase needs two clicks again.
        pilot.Press("Escape");
        pilot.SeesNo("General/TAP_TO_CONFIRM");
        pilot.Click(Panel.RewardsProduct.ConfirmElement);
        pilot.Click(Panel.RewardsProduct.ConfirmElement);
        pilot.Click(FindOrder(pilot, static order => order.UnClaimed));
        // With the link cut the purchase is still pending, and a click on the order must not
        // collect it at the single rate.
        Assert.That(order.UnClaimed);

        pilot.MendLink();
        pilot.Sees("InfoGo");
        // Nothing was collected in between, so this finds the same order as before.
        pilot.Click(FindOrder(pilot, static order => order.UnClaimed));
        Assert.That(order.IsCollected);
        pilot.Play(3);
        pilot.ClickThrough();
    }

    [Test]
    public void AnInterruptedWelcomeLosesNothing()
    {
        // Two completed offers, worth 10 + 20 = 30 notes, wait for the player besides the orders.
        var pilot = ComeBack(world => world.Player!.OfferwallCompletions = [10, 20]);
        var (orders, fuel, notes) = (Panel.RequestCount, pilot.Owner.OfflineFuelGained, pilot.Owner.Notes);

        Interruption.Reload(pilot);
        // Leaves the welcome without collecting, so the orders and the fuel must be offered again
        // after the restart.
        pilot.Click("Sequences/LATER");
        pilot.Sees("General/OFFER_COMPLETE_TITLE");
        pilot.Quit();
        pilot.Open();
        pilot.Sees("CollectAllButton");
        Assert.That((Panel.RequestCount, pilot.Owner.OfflineFuelGained), Is.EqualTo((orders, fuel)));

        // Collects and claims while the link is cut; the pay must survive until it is mended.
        pilot.CutLink();
        pilot.Click("CollectAllButton");
        pilot.Click("General/CLAIM_TEXT");
        pilot.MendLink();
        Assert.That(pilot.Owner.Notes, Is.GreaterThanOrEqualTo(notes + 30));
        pilot.ClickThrough();
        pilot.Restart();
        // An offer that was still listed after the restart could be claimed again.
        Assert.That(pilot.Owner.OfferwallCompletions, Is.Empty);
    }

    /// <summary>Nobody welcomes him there.</summary>
    [Test]
    public void WhoQuitsInALessonFindsTheFuelOfHisAbsence()
    {
        const string Lesson = "MiniNameCreator";
        var pilot = Start(new PilotOptions
        {
            Company = 5,
            Arrange = static world =>
            {
                // With its checkpoint removed the lesson can run again, and the empty tank makes
                // the fuel of the absence visible.
                world.TutorialCheckpoints.Remove(Lesson);
                (world.Player!.HasGeneratedCompanyName, world.Player.Fuel) = (false, 0);
            },
        });
        new Pupil(pilot).Reach(Lesson, 1);

        pilot.Restart(TimeSpan.FromHours(8));
        // No panel hands the fuel over here, so it must already be in the tank, with nothing left
        // to collect.
        Assert.That((TutorialTrigger.IsActive, pilot.Owner.Fuel, pilot.Owner.OfflineFuelGained), Is.EqualTo((true, pilot.Owner.FuelCapacity, 0)));
    }

    /// <summary>It was bought with an empty one, and takes in nothing of what waits for the player.</summary>
    [Test]
    public void AfterAnEndlessTankTheUsualOneFillsAgain()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = static world =>
            {
                // A new level would bring some fuel.
                foreach (var route in world.Routes.ToArray()) route.Delete();
                world.Player!.Fuel = 0;
                var tank = new SubBooster.SubFuel { ID = "InfiniteFuelHS", Reactivate = false };
                // Eight of the nine hours pass during the absence. The 70 minutes below use up the
                // last hour and leave 10 minutes for the usual tank to fill.
                tank.Setup(QelTimespan.FromHours(9));
                world.Player.SubBoosters.Add(new() { Booster = tank });
            },
        });
        pilot.Restart(TimeSpan.FromHours(8));
        pilot.ClickThrough();
        Assert.That((pilot.Owner.HasInfiniteFuel, pilot.Owner.Fuel, pilot.Owner.OfflineFuelGained), Is.EqualTo((true, 0, 0)));

        pilot.Hurry(TimeSpan.FromMinutes(70));
        Assert.That((pilot.Owner.HasInfiniteFuel, pilot.Owner.Fuel > 0), Is.EqualTo((false, true)));
    }

    [Test]
    public void AfterTheWelcomeThePlayerHasHisOwnViewBack()
    {
        var pilot = ComeBack();
        // The saved view must lie away from where the welcome has taken the camera, or its return
        // would prove nothing.
        var own = PrefsHelper.Get<CameraPosition>(CameraScript.SavedCamPosKey, null)!.Position;
        Assert.That(IsSeen(own), Is.False);

        // A single click leaves the purchase unconfirmed when the panel is closed.
        pilot.Click(Panel.RewardsProduct.ConfirmElement);
        pilot.Click("UIRequestCollectionPanel > CloseKey");
        pilot.PlayUntil(() => IsSeen(own), mostSeconds: 2);
        pilot.ClickThrough();
        Assert.That(IsSeen(own));

        static bool IsSeen(Vector3 view) => Vector3.Distance(CameraScript.Instance.Object.Position, view) < 1;
    }

    [Test]
    public void TheViewMovesOnToTheNextTownAndASequenceCollectsThere()
    {
        var pilot = ComeBack(world =>
        {
            // Completes one order in each of up to two towns, so that the view has somewhere to
            // move on to.
            foreach (var city in world.Cities.Where(city => city.Requests.Any(request => request.TargetCount > 0)).Take(2))
                city.InstantCompletionPurchase(city.Requests.First(request => request.TargetCount > 0));
        });
        // Made into a list at once, since a town would drop out of the query as soon as its orders
        // are collected.
        var towns = pilot.World.Cities.Where(city => city.Requests.Any(request => request.UnClaimed)).ToList();
        var orders = Panel.RequestCount;
        Assert.That(IsSelected(towns[0]));

        // Collects by an event and not by a click; the panel must still take the order off its
        // count.
        pilot.World.SendEvent.FacilityRequestCollection(towns[0].Requests.First(request => request.UnClaimed));
        pilot.Play(0.5);
        Assert.That(Panel.RequestCount, Is.EqualTo(orders - 1));
        while (towns[0].Requests.FirstOrDefault(request => request.UnClaimed) is { } next) pilot.World.SendEvent.FacilityRequestCollection(next);
        pilot.Play(0.5);
        Assert.That(IsSelected(towns[1]));

        pilot.ClickThrough();
        var manager = GameSequenceManager.Instance;
        // Started by hand for the second town; it has to end by itself with no order left
        // unclaimed there.
        manager.StartOrQueueSequence(new CollectRequestSequence(towns[1], manager.DefaultParams, manager.InputBlocker));
        pilot.PlayUntil(() => !GameSequenceManager.IsExecuting, mostSeconds: 15);
        Assert.That(towns[1].Requests.Where(request => request.UnClaimed), Is.Empty);
        pilot.ClickThrough();

        static bool IsSelected(CityData city) => UIOverlayManager.Instance.Get(city.ClientScript!)!.IsSelected;
    }

    private static RequestPay Read(PayTotal total)
    {
        return new(Number(total.Figures.PlayerXpCount), Number(total.Figures.CoinsCount), Number(total.Figures.CityXpCount));

        // Keeps just the digits, so "+1 250" reads as 1250. A label without digits makes the parse
        // throw.
        static int Number(Label label) => int.Parse(string.Concat(label.Text.Where(char.IsDigit)), CultureInfo.InvariantCulture);
    }

    /// <summary>Over the town that is shown.</summary>
    private static UIOverlaySubRequestCity FindOrder(Pilot pilot, Predicate<TransportableRequest> isMeant)
    {
        // Takes the first town with an unclaimed order and throws if there is none, so it can't be
        // used once everything is collected.
        var town = pilot.World.Cities.First(city => city.Requests.Any(request => request.UnClaimed));
        return UIOverlayManager.Instance.Get(town.ClientScript!)!.OverlaySubElements.OfType<UIOverlaySubRequestCity>()
            .First(icon => icon.IsBound && isMeant(icon.CurrentTransportableData));
    }

    private Pilot ComeBack(Action<SandboxData>? arrange = null, int width = 1280, int height = 720)
    {
        // Appended after the caller's own action, so this fuel level wins. The nearly empty tank
        // leaves room for what the absence brings.
        arrange += static world => world.Player!.Fuel = 1;
        var pilot = Start(new PilotOptions { Company = 20, KeepsWelcome = true, Arrange = arrange, Size = (width, height) });
        // Clears what the first start shows; the welcome under test comes with the restart.
        pilot.ClickThrough();
        pilot.Restart(TimeSpan.FromHours(8));
        pilot.Sees("CollectAllButton");
        pilot.Play(0.5);
        return pilot;
    }
}
