/*
 * Cuts, mutes or kills the link to the server during play and checks which world goes on
 * afterwards. A link that is cut and mended has to leave the same world object in place, while a
 * muted link or a killed server has to end in a new one, so the tests take a reference to the
 * world before the break. Most work with orders: CallLorriesHome clears the routes at the start,
 * and SendLorry then puts a lorry on an order that it can choose freely. Two tests stand apart,
 * one about notices that wait for the link and one about a game that is closed during a payment.
 */
using Client.Samples;
using Client.Services.Notifications;
using Client.Startup;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Places;

namespace Play.Tests.Startup;

/// <summary>The player goes on without his server, and loses nothing of what he does meanwhile.</summary>
public sealed class BrokenLinkTests : PlayedTest
{
    [Test]
    public void AnOrderThatIsServedAndCollectedWithoutALinkCountsInTheSameWorld()
    {
        var pilot = Start(new PilotOptions { Company = 5, Arrange = CallLorriesHome });
        var world = pilot.World;
        pilot.CutLink();

        ServeAnOrder(pilot);
        var coins = pilot.Owner.Coins;
        pilot.MendLink();

        // Compares references, so a world that was loaded again would fail even with the same
        // contents.
        Assert.That(pilot.World, Is.SameAs(world));
        Assert.That(pilot.Owner.Coins, Is.GreaterThanOrEqualTo(coins));
    }

    /// <summary>He goes on in the middle of what he does, and sees no loading screen.</summary>
    [Test]
    public void WhatIsAskedForOrDoneWithoutALinkCountsInTheSameWorld()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 21,
            Arrange = static world =>
            {
                CallLorriesHome(world);
                var jobs = world.Player!.LevelGoals[21];
                jobs.Complete();
                // Completing the jobs fills their tasks, and taking one from the upgrade task
                // leaves it one short. The upgrade that is finished without a link has to supply
                // it before the reward can be collected. Single throws if the level has no such
                // task or several.
                jobs.GoalList.SelectMany(static job => job.Tasks).Single(static task => task.Data!.Task is GoalSystem.Upgrade).Count--;
                world.ContractSlots[0].IgContract = ContractManager.CreateContract(world, new() { Contract = Parameters.Current.Contracts[0] });
                // The last facility counts as newly placed and the one before it as upgraded, so
                // both kinds of building work are finished without a link.
                foreach (var factory in world.FacilityList.TakeLast(2))
                    factory.UpgradeStatus = new() { Upgrading = true, IsPlacement = factory == world.FacilityList[^1], UpgradeTimestamp = Timekeeper.CurrentPhysicsStamp };
            },
        });
        var (world, factories, stop) = (pilot.World, pilot.World.FacilityList.TakeLast(2).ToArray(), pilot.World.BusStops[0]);
        pilot.CutLink();

        foreach (var factory in factories) pilot.Click(factory, "Overlays/FINISH");
        world.Seaports[0].RequestNewTradeDeals(isPurchase: false, isReward: true);
        world.ContractSlots[0].AcceptContract();
        pilot.Click(stop);
        pilot.Click(stop, "Remove");
        pilot.Click("RemoveButton");
        // Has to come after the factories are finished, since the jobs lack one upgrade until
        // then.
        world.SendEvent.CollectGoalsReward(21);
        pilot.MendLink();

        pilot.PlayUntil(() => !Array.Exists(factories, static factory => factory.IsUpgrading));
        pilot.Play(3);
        Assert.That((pilot.World, world.ContractSlots[0].IgContract!.IsAccepted), Is.EqualTo((world, true)));
    }

    /// <summary>The server has gone on, for it couldn't know. The lorry starts later there, so only its world can be true.</summary>
    [Test]
    public void ALorryThatIsSentIntoASilentLinkDrivesOnInTheServersWorld()
    {
        var pilot = Start(new PilotOptions { Company = 5, Arrange = CallLorriesHome });
        var world = pilot.World;
        pilot.MuteLink();

        SendLorry(pilot);
        pilot.CutLink();
        pilot.MendLink();

        Assert.That(pilot.World, Is.Not.SameAs(world));
        // The routes were deleted at the start, so a lorry with a route in the new world shows
        // that the order to drive has reached the server.
        Assert.That(pilot.World.VehicleList, Has.Some.Property("Route").Not.Null);
    }

    [Test]
    public void NoticesWaitWhileTheSignOfALostLinkStandsInTheirPlaceAndAnswersDoNot()
    {
        var pilot = Start(company: 5);
        pilot.CutLink();
        // The notice has to be posted while the sign stands there, or it would be shown at once.
        pilot.PlayUntil(static () => UIManagerClientBackend.Instance!.ConnectionIndicator.IsShown);

        FloatingNotices.Post("Well driven");
        FloatingNotices.Answer("Not today");
        pilot.Sees("Not today");
        pilot.Play(15);
        Assert.That(pilot.CanSee("Well driven"), Is.False);
        pilot.MendLink();

        pilot.PlayUntil(() => pilot.CanSee("Well driven"), mostSeconds: 15);
    }

    [Test]
    public void AfterItsServerIsKilledTheGameComesBackWithTheSavedCompany()
    {
        var pilot = Start(company: 15);
        var (world, lorries) = (pilot.World, pilot.World.VehicleList.Count);
        // Leaves a half typed name in an open field when the server dies, so that the new world
        // has to replace a screen in use.
        pilot.Click(GrownCompany.Name);
        pilot.Click("NameInputField");
        pilot.Type("Half a name");

        pilot.KillServer();
        pilot.MendLink();
        pilot.ClickThrough();

        Assert.That(pilot.World, Is.Not.SameAs(world));
        Assert.That(pilot.World.VehicleList, Has.Count.EqualTo(lorries));
        pilot.Click("GarageIcon");
    }

    [Test]
    public void WhoeverClosesTheGameWhileAnOrderIsBeingPaidHasItsPayAtTheNextStart()
    {
        var pilot = Start(new PilotOptions { Company = 5, Arrange = CallLorriesHome });
        var order = SendLorry(pilot);
        pilot.Hurry(TimeSpan.FromMinutes(20), () => order.IsCompleted);
        // Noted after the delivery and before the click, so only the pay for the collected order
        // can raise it.
        var experience = pilot.Owner.Experience;
        pilot.Click(order.Facility, IconOf(order));

        // No time is played between the click and this, so the game closes before the payment has
        // run its course.
        pilot.Quit();
        pilot.Restart();

        Assert.That(pilot.Owner.Experience, Is.GreaterThan(experience));
    }

    /// <summary>
    /// Passes a list of its own, since deleting the routes changes the one in the world.
    /// </summary>
    private static void CallLorriesHome(SandboxData world) => world.SendEvent.VehicleRouteDeleteMulti([.. world.Routes]);

    /// <summary>
    /// Takes the order with the least left to deliver, among those open in towns with a road,
    /// without requirements and not of the type Commoner. With 4, 9 and 6 left it takes the one
    /// with 4. If none fits, MinBy gives null and the click below throws.
    /// </summary>
    private static TransportableRequest SendLorry(Pilot pilot)
    {
        var order = pilot.World.Cities.Where(city => city.RoadConnections.Count > 0).SelectMany(city => city.Requests)
            .Where(request => request is { IsNone: false, IsCompleted: false })
            .Where(request => request.TransportableInfo.Requirements.Count == 0 && request.TransportableInfo.Type != HardCodedTransportableType.Commoner)
            .MinBy(request => request.RemainingCount)!;
        pilot.Click(order.Facility, IconOf(order));
        pilot.Click("Send");
        pilot.Press("Escape");
        return order;
    }

    /// <summary>
    /// Sends a lorry, hurries until the order is complete and collects it. The coins are read just
    /// before the click, so the wait ends only when they rise after it.
    /// </summary>
    private static void ServeAnOrder(Pilot pilot)
    {
        var order = SendLorry(pilot);
        pilot.Hurry(TimeSpan.FromMinutes(20), () => order.IsCompleted);
        var coins = pilot.Owner.Coins;
        pilot.Click(order.Facility, IconOf(order));
        pilot.PlayUntil(() => pilot.Owner.Coins > coins);
        pilot.ClickThrough();
    }

    /// <summary>
    /// The icons follow the order of the facility's requests, so the third request is Icons[2].
    /// </summary>
    private static string IconOf(TransportableRequest order) => $"Icons[{order.Facility.Requests.IndexOf(order)}]";
}
