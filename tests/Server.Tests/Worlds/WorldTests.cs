using Engine.Logs;
using Engine.Running;
using Engine.Storage;
using Server.Saves;
using Server.Tests.Saves;
using Server.Worlds;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Tests.Events;

namespace Server.Tests.Worlds;

public sealed class WorldTests
{
    private readonly AssetFolder _assets = AssetFolder.Find()!;
    private TestHost _host = null!;

    [SetUp]
    public void Open()
    {
        _host = new();
        Resources.Sources.Add(_assets);
    }

    [TearDown]
    public void Close()
    {
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Parameters.Current = null!;
        _host.Dispose();
    }

    /// <summary>All worlds share a thread, so one that fails must not keep the others from going on.</summary>
    [Test]
    public void AFaultEndsOnlyTheStepOfItsWorld()
    {
        var world = FoundWorld(static () => throw new InvalidOperationException("an accident"));
        _host.TakeLines();

        for (var i = 0; i < 10; i++) world.Step();

        Assert.That(world.Stamp, Is.EqualTo(SampleCompany.Now + Timekeeper.StepInterval * 10));
        Assert.That(_host.TakeLines().Count(line => line.Type == LogType.Exception), Is.EqualTo(1));
    }

    /// <summary>The first steps after a short break wait for the compiler. The next night would be short if they counted.</summary>
    [Test]
    public void ASlowBeginningDoesNotTellHowLongAStepTakes()
    {
        const double hitch = 0.2;
        var world = FoundWorld(static () => Thread.Sleep(TimeSpan.FromSeconds(hitch)));
        world.CatchUp(SampleCompany.Now + Timekeeper.StepInterval * World.FewestMeasuredSteps, double.PositiveInfinity);
        Assert.That(world.StepSeconds, Is.Positive.And.LessThan(hitch / World.FewestMeasuredSteps));
    }

    /// <summary>Thousands of other players' lines, or the long answers to questions without end.</summary>
    [TestCase(5500, 1000, 5000)]
    [TestCase(200, 100_000, 104)]
    public void WhatIsRememberedForAPlayerHasItsLimits(int events, int length, int remembered)
    {
        var world = new World(
            SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        for (var i = 0; i < events; i++) world.PassOn(SimulatonDataPacketTypes.PlayerCompanyNameTest, new NameParam { Name = new('x', length) });

        world.Step();

        Assert.That(world.Sandbox.PacketQueueOut, Has.Count.EqualTo(remembered).Within(1));
        Assert.That(world.Sandbox.PacketQueueOut.Last().ID, Is.EqualTo(world.Sandbox.PacketQueuePointerOut));
    }

    [Test]
    public void AWorldKeepsItsPaceWhenTheClockIsSetBackAndRightAgain()
    {
        var world = new World(
            SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        var passed = QelTimespan.Zero;

        foreach (var hours in (int[])[0, -1, -3, 0])
            for (var i = 0; i < 30; i++) world.Advance(SampleCompany.Now + (passed += QelTimespan.FromMilliseconds(100)) + QelTimespan.FromHours(hours));

        Assert.That((world.Stamp - SampleCompany.Now).Milliseconds, Is.EqualTo(passed.Milliseconds).Within(600));
    }

    /// <summary>Before that the game shows no events, and their cargo would be marked on the map for no reason that the player knows.</summary>
    [Test]
    public void TheFirstEventBeginsWhenTheCompanyHasGrownIntoTheFirstLeague()
    {
        var world = new World(SampleCompany.ID, new() { Player = new() { Level = 1 }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        var needed = Parameters.Current.EventParameters.EventLeagues[0].MinimumLevel;
        world.Schedule.Request();

        while (world.Player.LevelInfo.Level < needed)
        {
            world.Step();
            Assert.That(world.Player.Events.All, Is.Empty, $"on level {world.Player.LevelInfo.Level}");
            world.Player.LevelUp();
        }
        world.Step();

        Assert.That(world.Player.Events.Live?.LeagueInfo.ID, Is.EqualTo(1));
    }

    /// <summary>A delivery in each step. The client hears what the server has decided some steps later, over a broken link even more.</summary>
    [TestCase(10, false)]
    [TestCase(100, true)]
    public void AnEventCountsAlikeAtBothEndsWhereverItBeginsAndEnds(int stepsLate, bool isResumed)
    {
        var (week, level) = (EventWeek.After(SampleCompany.Now), 30);
        var world = new World(
            SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID, Level = level }, Sandbox = Parameters.GetSandboxBootstrap() }, week.Start, new());
        var client = new SandboxData(Parameters.GetSandboxBootstrap()!, new(new() { Level = level }, isClient: true), isClient: true);
        var (here, there) = (new TubeEnd(client), new TubeEnd(world.Sandbox));
        world.Schedule.Request();

        var atBeginning = Play();
        world.Leap(week.End - world.Stamp - QelTimespan.FromSeconds(1));
        var atEnd = Play();

        Assert.That(atBeginning.Client, Is.EqualTo(atBeginning.Server).And.GreaterThan(0));
        Assert.That(atEnd.Client, Is.EqualTo(atEnd.Server).And.GreaterThan(atBeginning.Client));
        Assert.That(client.Player!.Events.Live, Is.Null);

        (int Client, int Server) Play()
        {
            Deliver(stepsLate);
            if (isResumed) world.Resume(received: client.PacketQueuePointerIn);
            there.DeliverTo(here);
            Deliver(100);
            return (client.Player!.Events.All[0].Points, world.Player.Events.All[0].Points);
        }

        void Deliver(int steps)
        {
            for (; steps > 0; steps--)
            {
                world.Step();
                foreach (var end in (SandboxData[])[client, world.Sandbox]) end.Player!.Events.Live?.AddPoints(end, 1);
            }
        }
    }

    [Test]
    public void AContractRunsOutAtBothEndsAtOnceHoweverLateTheClientHearsOfItsBeginning()
    {
        var world = new World(SampleCompany.ID, new() { Player = new() { Level = 30 }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        var client = new SandboxData(Parameters.GetSandboxBootstrap()!, new(new() { Level = 30 }, isClient: true), isClient: true);
        var (here, there) = (new TubeEnd(client), new TubeEnd(world.Sandbox));
        var (ours, theirs) = (client.ContractSlots[0], world.Sandbox.ContractSlots[0]);
        foreach (var slot in (InGameContractSlot[])[ours, theirs])
            slot.IgContract = ContractManager.CreateContract(slot.Sandbox, new() { Contract = Parameters.Current.Contracts[0] });

        ours.AcceptContract();
        here.DeliverTo(there);
        for (var i = 0; i < 10; i++) world.Step();
        there.DeliverTo(here);

        Assert.That(ours.IgContract!.IsAccepted);
        Assert.That(ours.IgContract.RemainingTime, Is.EqualTo(theirs.IgContract!.RemainingTime));
    }

    /// <summary>When he comes back, his tank may be a usual one again.</summary>
    [Test]
    public void AsMuchFuelWaitsForWhoeverHasLeftWithAnEndlessTank()
    {
        Assert.That(StayAway(minutesOfEndlessTank: 5), Is.EqualTo(StayAway(minutesOfEndlessTank: 0)).And.Positive);

        static int StayAway(int minutesOfEndlessTank)
        {
            var tank = new SubBooster.SubFuel { Reactivate = false, EndStamp = SampleCompany.Now + QelTimespan.FromMinutes(minutesOfEndlessTank) };
            var player = new PlayerData.Serialized { FuelGenerationLast = SampleCompany.Now, SubBoosters = [new() { Booster = tank }] };
            var world = new World(SampleCompany.ID, new() { Player = player, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
            while (world.Stamp < SampleCompany.Now + QelTimespan.FromMinutes(10)) world.Step();
            return world.Write().Player!.OfflineFuelGained;
        }
    }

    [Test]
    public void AWorldThatCannotBeWrittenStaysAndTheOthersAreSaved()
    {
        var folder = Directory.CreateTempSubdirectory("saves");
        using var files = new FileThread();
        var keeper = new WorldKeeper(new(folder.FullName, files), new());
        var (broken, sound) = (Enter("one"), Enter("another"));
        broken.Sandbox.Areas.Add(null!);
        sound.Player.Coins = 4711;

        _host.Skip(TimeSpan.FromHours(1));
        keeper.Tend();
        keeper.Saves.Finish();

        Assert.That((keeper.Find(broken.ID), keeper.Find(sound.ID), keeper.HasUnsavedWorld), Is.EqualTo((broken, default(World), true)));
        Assert.That(File.ReadAllText(Path.Combine(folder.FullName, sound.ID + ".json")), Does.Contain("\"Coins\":4711"));
        Assert.That(_host.TakeLines().Count(line => line.Type == LogType.Exception), Is.EqualTo(1));
        folder.Delete(recursive: true);

        World Enter(string installation) => keeper.Enter(
            new() { Player = keeper.Admit("", installation, "here", out _), Installation = installation, SimulationVersion = SimulatorProtocol.SimulationVersion, Version = BuildMark.Version }, "here", out _)!;
    }

    [TestCase(50, false)]
    [TestCase(70, true)]
    public void ADealIsAcceptedOnlyWhenItsWaitIsNearlyOver(int secondsLeft, bool isRefused)
    {
        var world = new World(FirstVersionSave.ID, JSON.From<PlayerSave>(FirstVersionSave.Text)!, FirstVersionSave.Saved, new());
        var (seaport, slot) = (world.Sandbox.Seaports[0], world.Sandbox.Seaports[0].TradeSlots[0]);
        slot.DelayTimedEvent = new(world.Sandbox, world.Stamp + QelTimespan.FromSeconds(secondsLeft), slot);
        var sent = world.Sandbox.PacketQueuePointerOut;

        seaport.AcceptTradeDealForSlot(world.Sandbox.ShipList[0], 0, 0);
        Assert.That(world.Sandbox.PacketQueuePointerOut, Is.EqualTo(sent), "the player's side waits to the end");

        world.Receive(new("TradeDealAccept", 1, new TradeDealDataParam { SeaportID = seaport.ID, ShipID = world.Sandbox.ShipList[0].ID }));
        Assert.That(_host.TakeLines().Exists(line => line.Text.Contains("refuses")), Is.EqualTo(isRefused));
    }

    /// <summary>Only apples and eggs are to be had. Apples earn points in the first event, and a job of level 3 needs eggs.</summary>
    [TestCase(1, 0, 0.4, 0.6)]
    [TestCase(1, 50, 0.65, 0.85)]
    [TestCase(1, 100, 1, 1)]
    [TestCase(3, 0, 0.15, 0.35)]
    public void TownsAskMoreOftenForWhatThePlayerAimsAt(int level, int eventPercent, double leastApples, double mostApples)
    {
        const int Requests = 600;
        var world = new World(
            SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID, Level = level }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        world.Player.Events.Start(Parameters.Current.EventParameters.Events[0], league: 1);
        Parameters.Current.RequestSettingsValues.EventRequestProbability = eventPercent;
        var (town, apples) = (world.Sandbox.Cities[1], 0);
        // what one town wants already, another wants less often
        foreach (var other in world.Sandbox.Cities) other.CreateRequest(HardCodedTransportable.NoTransportable, RequestLength.Small, 0);

        for (var i = 0; i < Requests; i++)
        {
            town.CreateRequest(HardCodedTransportable.NoTransportable, RequestLength.Small, 0);
            world.Requests.Renew(town, RequestLength.Small);
            if (town.Requests[0].TransportableInfo.Type == "Apples") apples++;
        }

        Assert.That((double)apples / Requests, Is.InRange(leastApples, mostApples));
    }

    [Test]
    public void TwoTownsAtMostWantTheSameForItsPoints()
    {
        var world = new World(
            SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID, Level = 7 }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        world.Player.Events.Start(Parameters.Current.EventParameters.Events[0], league: 1);
        Parameters.Current.RequestSettingsValues.EventRequestProbability = 100;
        var towns = world.Sandbox.Cities.FindAll(static town => town.Area is { Unlocked: true });
        Assert.That(towns, Has.Count.GreaterThan(4));

        for (var i = 0; i < 20; i++)
        {
            foreach (var town in towns) town.CreateRequest(HardCodedTransportable.NoTransportable, RequestLength.Small, 0);
            foreach (var town in towns) world.Requests.Renew(town, RequestLength.Small);
            Assert.That(towns.Count(static town => town.Requests[0].TransportableInfo.Type == "Apples"), Is.InRange(1, 3));
        }
    }

    [Test]
    public void TheNextOrderIsForWhatAJobWantsDelivered()
    {
        var world = new World(
            SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID, Level = 3 }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        var towns = world.Sandbox.Cities.FindAll(static town => town.Area is { Unlocked: true });

        for (var i = 0; i < 40; i++)
        {
            foreach (var town in towns) town.CreateRequest(HardCodedTransportable.NoTransportable, RequestLength.Small, 0);
            world.Sandbox.RequestPoolSmall = 1;
            world.Requests.GiveOut();
            Assert.That(towns.SelectMany(static town => town.Requests).Count(static request => request.TransportableInfo.Type == "Eggs"), Is.EqualTo(1));
        }
    }

    /// <param name="happen">Something that the first step brings.</param>
    private static World FoundWorld(Action happen)
    {
        var world = new World(
            SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        world.Sandbox.TimedEvents.Add(new Happening(world.Sandbox, happen));
        return world;
    }

    private sealed class Happening(SandboxData sandbox, Action happen) : SandboxTimedEvent(sandbox, SampleCompany.Now)
    {
        public override void RunEvent() => happen();
    }
}
