/*
 * Disturbs the link between a headless client and a server in different ways and checks that both
 * ends agree afterwards. Each test has its own Duet, which holds the server, the client and the
 * wire between them. Play makes the client's deeds, then the wire is cut, deafened or slowed, the
 * game is paused or another window enters, and the client is hurried until it has the wanted
 * state. Whether HeadlessClient.World is still the same object tells if the client caught up in
 * its old world or took the server's. Deliver comes before FindDifferences, so that nothing still
 * under way counts as a difference.
 */
using Client.Interface.Dialogs;
using Client.Startup;
using Engine.Running;
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Server.Tests.Links;

/// <summary>The player goes on playing while the link breaks, and comes back in time or too late.</summary>
public sealed class LostLinkTests
{
    private const int HalfAnHour = 30 * 60 * 1000;

    /// <summary>Long enough for some fuel to be made.</summary>
    private const int StepsAlone = 700;

    /// <summary>
    /// At 200 ms a step, 6000 steps make 1,200,000 ms, the same twenty minutes for which the client
    /// waits after its pause.
    /// </summary>
    private const int StepsOfTwentyMinutes = 6000;

    private Duet _duet = null!;

    public enum Fault { Cut, Crumbs }

    [SetUp]
    public void Start() => _duet = new();

    [TearDown]
    public void Stop() => _duet.Dispose();

    /// <summary>Events count once and in order, however often they had to be told.</summary>
    [TestCase(Fault.Cut, 10)]
    [TestCase(Fault.Crumbs, 1)]
    public void NothingIsLostOrCountedTwice(Fault fault, int times)
    {
        // Kept to be compared by reference at the end: the client must catch up in this very
        // world.
        var world = HeadlessClient.World;
        // Events that were answered long ago don't wait for anybody.
        for (var i = 0; i < 300; i++) world.SendEvent.TutorialTriggerCheckpoint("Roads", i, 300);
        _duet.Deliver();
        for (var i = 0; i < times; i++)
        {
            Play(world, i);
            // A cut is made anew in each round, whereas MostBytes stays at 1 to the end of the
            // test.
            if (fault == Fault.Cut) _duet.CutUntilTheServerKnows();
            else _duet.Wire.MostBytes = 1;
            Play(world, i);
            // The server goes on alone, and the client makes up for it.
            _duet.Server.Ask($"step {StepsAlone}");
            // Counted from the sample company's start, not from the last round: at 200 ms a step
            // round 0 ends after 140,000 ms and round 9 after 1,400,000 ms.
            var end = SampleCompany.Now.Milliseconds + (i + 1) * StepsAlone * Timekeeper.StepInterval.Milliseconds;
            // After a cut the client has to enter again and catch up by itself, so the test waits
            // for the time to be reached. Crumbs leave the link standing, so the client's clock is
            // moved by hand, by as many steps as the server's.
            if (fault == Fault.Cut) _duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && Timekeeper.CurrentPhysicsStamp.Milliseconds >= end);
            else for (var step = 0; step < StepsAlone; step++) Timekeeper.PhysicsTick();
            Play(world, i);
            _duet.Deliver();
        }

        Assert.That(HeadlessClient.World, Is.SameAs(world));
        Assert.That(_duet.FindDifferences(), Is.Empty);
        Assert.That(_duet.TakeComplaints(), Is.Empty);
    }

    /// <summary>The server's world has gone on without them, so the client takes that one.</summary>
    [Test]
    public void WhatVanishedInASilentLinkCountsOnceInANewWorld()
    {
        var (world, lorries) = (HeadlessClient.World, HeadlessClient.World.VehicleList.Count);
        Play(world, 0);
        _duet.Wire.IsDeaf = true;
        Play(world, 1);
        _duet.Server.Ask($"step {StepsAlone}");

        // The client must give up the link while the wire is still deaf. If it heard again sooner,
        // the client could go on in its old world.
        _duet.Client.HurryUntil(() => !HeadlessClient.IsPlaying);
        _duet.Wire.IsDeaf = false;
        _duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && HeadlessClient.World != world);
        _duet.Deliver();

        // One lorry for each Play. The second would be missing if the silent link had swallowed
        // it, and there would be three if it had been told twice.
        Assert.That(HeadlessClient.World.VehicleList, Has.Count.EqualTo(lorries + 2));
        Assert.That(_duet.FindDifferences(), Is.Empty);
        Assert.That(_duet.TakeComplaints(), Is.Empty);
    }

    /// <summary>The server's world goes on alone and keeps the fuel for later. The game's own has lived with the tank as it was.</summary>
    [TestCase(null)]
    [TestCase(60)]
    [TestCase(12)]
    public void AWindowThatWasMinimisedHasAsMuchFuelAsTheServer(int? minutesOfEndlessTank)
    {
        var world = HeadlessClient.World;
        // Of the twenty minutes away, a tank with 60 left covers all, one with 12 runs out and
        // leaves 8 without it, and null rents none.
        if (minutesOfEndlessTank is { } minutes) RentEndlessTank(world, QelTimespan.FromMinutes(minutes));
        // Fills up to one below the capacity: with 50 of 60 it adds 9. The client's own number is
        // changed here and the server hears of it by the event, so that both start with the same
        // fuel.
        var fuel = PlayerData.Client!.FuelCapacity - PlayerData.Client.Fuel - 1;
        PlayerData.Client.Fuel += fuel;
        world.SendEvent.AddFuel(fuel);
        _duet.Deliver();

        var back = Timekeeper.CurrentPhysicsStamp + QelTimespan.FromMinutes(20);
        GameLoop.SetPaused(true);
        // The server is stepped only once it is alone, so that these twenty minutes pass without
        // the client.
        _duet.WaitUntilTheServerIsAlone();
        _duet.Server.Ask($"step {StepsOfTwentyMinutes}");
        GameLoop.SetPaused(false);
        _duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && Timekeeper.CurrentPhysicsStamp >= back);
        _duet.Deliver();

        Assert.That(HeadlessClient.World, Is.SameAs(world));
        Assert.That(_duet.FindDifferences(), Is.Empty);
    }

    /// <summary>A silent link says nothing itself, so the question before leaving finds out.</summary>
    [Test]
    public void WhoeverLeavesIsWarnedWhenTheServerMayNotKnowHisLastDeeds()
    {
        var question = UIExitDialog.Instance;
        Play(HeadlessClient.World, 0);
        _duet.Deliver();
        _duet.Wire.IsDeaf = true;
        Play(HeadlessClient.World, 1);
        question.InstantShow();
        // The wire swallows the second Play without breaking, so the warning has to come from the
        // answer that stays away.
        _duet.Client.Until(() => question.Message.Text == Texts.Translate("General/EXIT_GAME_UNSENT"), mostSeconds: 5);

        _duet.Wire.IsDeaf = false;
        _duet.Client.HurryUntil(() => question.Message.Text == Texts.Translate("General/EXIT_GAME_MSG"));
        Assert.That(HeadlessClient.IsPlaying);
    }

    [Test]
    public void WhoeverStaysAwayForTooLongBeginsAnew()
    {
        var world = HeadlessClient.World;
        Play(world, 0);
        _duet.Deliver();
        _duet.Wire.Cut();
        // Sets the server's clock 1,800,000 + 60,000 ms ahead, one minute more than the half hour.
        _duet.Server.Ask($"clock {SampleCompany.Now.Milliseconds + HalfAnHour + 60_000}");
        _duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && HeadlessClient.World != world);
        _duet.Deliver();

        // The old world object still holds the lorry that was delivered before the cut, so equal
        // counts show that the new world has kept it.
        Assert.That(HeadlessClient.World.VehicleList, Has.Count.EqualTo(world.VehicleList.Count));
        Assert.That(_duet.FindDifferences(), Is.Empty);
        _duet.Step(50);
        Assert.That(_duet.FindDifferences(), Is.Empty);
    }

    /// <summary>The client is told to throw a world away that can't be.</summary>
    [Test]
    public void AnImpossibleWorldIsReplacedByTheTrueOne()
    {
        var world = HeadlessClient.World;
        world.SendEvent.AddCoins(-5);
        _duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && HeadlessClient.World != world);
        _duet.Deliver();
        Assert.That(_duet.FindDifferences(), Is.Empty);
    }

    /// <summary>One player, one window. The first one doesn't fight for its place.</summary>
    [Test]
    public void AnotherWindowTakesOver()
    {
        using var other = new RawClient(_duet.Server.Port + 1);
        Assert.That((long)other.Enter(SampleCompany.ID, SampleCompany.Installation)["Player"]!["Coins"]!, Is.EqualTo(PlayerData.Client!.Coins));
        _duet.Client.Until(() => GameLoader.State == GameLoader.LoadingState.Unloaded);
        // Goes on running after the unloading, so that an attempt to come in again would show.
        _duet.Client.Host.Run(5);
        Assert.That(GameLoader.State, Is.EqualTo(GameLoader.LoadingState.Unloaded));
        Assert.That(other.IsAlive());
    }

    /// <summary>Both count their events from the beginning, and the other has sent more of them.</summary>
    [Test]
    public void AWindowThatWasMinimisedHasWhatWasDoneInAnotherMeanwhile()
    {
        // The other window's numbers must run past those the client has used: with the pointer at
        // 3 it sends 1 to 13, worth 13 * 7 = 91 coins. A client that kept its own state, or a
        // server that skipped numbers, would miss some of them.
        var (coins, deeds) = (PlayerData.Client!.Coins, HeadlessClient.World.PacketQueuePointerOut + 10);
        GameLoop.SetPaused(true);
        _duet.WaitUntilTheServerIsAlone();
        using (var other = new RawClient(_duet.Server.Port + 1))
        {
            other.Enter(SampleCompany.ID, SampleCompany.Installation);
            for (var number = 1; number <= deeds; number++) other.Send("AddCoins", number, new JObject { ["Amount"] = 7 });
            Assert.That(other.IsAlive());
        }
        GameLoop.SetPaused(false);
        _duet.Client.HurryUntil(() => HeadlessClient.IsPlaying);

        Assert.That(PlayerData.Client!.Coins, Is.EqualTo(coins + deeds * 7));
    }

    [Test]
    public void TwoPlayersDoNotTouchEachOther()
    {
        using var other = new RawClient(_duet.Server.Port + 1);
        var id = RawClient.Register(_duet.Server.Port, "somebody else");
        var coins = (long)other.Enter(id, "somebody else")["Player"]!["Coins"]!;

        other.Send("AddCoins", 1, new JObject { ["Amount"] = 7 });
        Play(HeadlessClient.World, 0);
        _duet.Deliver();
        _duet.Step(50);

        Assert.That(_duet.FindDifferences(), Is.Empty);
        Assert.That((long)JObject.Parse(_duet.Server.Ask($"dump {id}"))["Player"]!["Coins"]!, Is.EqualTo(coins + 7));
    }

    /// <param name="world">The client's.</param>
    /// <param name="left">Of the week for which it was paid.</param>
    private void RentEndlessTank(SandboxData world, QelTimespan left)
    {
        world.SendEvent.PlayerProductPackTrySub(Parameters.Current.FindShopItem("InfiniteFuelHS")!, false, CardType.Fuel, "test", null);
        _duet.Deliver();
        var tank = world.Player!.SubBoosters[0].Booster!;
        tank.CancelSubscription();
        _duet.Deliver();
        // Leaps over all but the wanted rest: of 10,080 minutes with 12 to be left, 10,068 go by.
        // The tank exists only after the first Deliver, and its cancelling is delivered before the
        // leap.
        _duet.Leap(tank.GetRemaining() - left);
        _duet.Step(1);
    }

    /// <summary>
    /// Buys one lorry, places one bench and changes notes into coins, so lost or repeated events
    /// show in several places. The round moves the bench: round 0 puts it at 700, round 9 at 709.
    /// </summary>
    private static void Play(SandboxData world, int round)
    {
        world.SendEvent.VehiclePurchase(Parameters.Current.VehicleInfos["Dora"], "", null, () => { });
        world.SendEvent.PlaceableBuildingCreate("Bench", new(700 + round, 0, 700), Quaternion.Identity);
        world.SendEvent.PlayerConvertNotesToCoins(1000);
    }
}
