/*
 * Moves the host's clock by hand and checks what a WorldKeeper makes of it: sleep, lag, a clock
 * set forward or back, and nights between two sessions. Start writes a sample save, sets the clock
 * to its moment and opens a manual keeper, which goes on only when a test calls Advance, Tend or
 * Enter. Opening another keeper over the same folder stands for a restart of the server, so worlds
 * have to be saved, and the saves finished, before that. Most tests then compare the world that
 * comes back, or its save, with what was left in the evening.
 */
using System.Net;
using System.Net.Sockets;
using Engine.Running;
using Engine.Storage;
using Engine.Time;
using Newtonsoft.Json.Linq;
using Server.Links;
using Server.Saves;
using Server.Worlds;
using Simulation.Alliances.Projects;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Harbour;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;
using Simulation.Vehicles;

namespace Server.Tests.Worlds;

/// <summary>The machine sleeps over an open game, or its clock is put right. Here the test is the machine.</summary>
public sealed class ClockTests
{
    private static readonly TimeSpan Night = TimeSpan.FromHours(8);

    private readonly AssetFolder _assets = AssetFolder.Find()!;
    private string _folder = "";
    private TestHost _host = null!;
    private FileThread _files = null!;
    private WorldKeeper _keeper = null!;

    private string SavePath => Path.Combine(_folder, "players", SampleCompany.ID + ".json");

    [SetUp]
    public void Start()
    {
        _folder = Directory.CreateTempSubdirectory("clock").FullName;
        SampleCompany.WriteTo(_folder);
        _host = new();
        Resources.Sources.Add(_assets);
        _files = new();
        // The clock has to stand at the save's own moment before a keeper exists, or the first
        // entry would already count as a return after some absence.
        _host.UtcNow = SampleCompany.Now.ToDateTimeUTC();
        _keeper = OpenKeeper();
    }

    [TearDown]
    public void Stop()
    {
        // The file thread is disposed before the folder that it writes to is deleted.
        _files.Dispose();
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Parameters.Current = null!;
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Test]
    public void ANightAsleepIsLikeANightClosed()
    {
        Enter();
        _keeper.SaveAll();
        // Saves are written on another thread, so the file may be read only after this.
        _keeper.Saves.Finish();
        var evening = File.ReadAllText(SavePath);

        _host.UtcNow += Night;
        _keeper.Advance();
        _keeper.Tend();
        // The sleeping world must have been let go, so that the entry below reads it from its
        // save.
        Assert.That(_keeper.Find(SampleCompany.ID), Is.Null);
        var asleep = Return();

        _keeper = OpenKeeper();
        // The first return went on from this save; the second must start from the same evening,
        // not from what came after it.
        File.WriteAllText(SavePath, evening);
        var closed = Return();

        // Without this, two worlds in which the night had not counted at all would pass as equal.
        Assert.That((int)closed["Player"]!["OfflineFuelGained"]!, Is.GreaterThan(0));
        Assert.That($"{asleep}", Is.EqualTo($"{closed}"));
    }

    /// <summary>What was on its way in the evening may still finish a task of that week.</summary>
    [Test]
    public void AWeekThatEndsOverASleepingWorldWaitsForIt()
    {
        // One more than the whole weeks so far gives the start of the next project, which is the
        // end of the current one.
        var end = AllianceProjectData.GetProjectStart(AllianceProjectData.CountWholeWeeks(SampleCompany.Now) + 1);
        _host.UtcNow = end.ToDateTimeUTC() - TimeSpan.FromMinutes(20);
        var world = Enter();
        world.Society.Memberships.TryJoin(world.Society.Alliances.All.First(), world.ID);
        var (week, offers) = (world.Player.AllianceProject!.ID, world.Player.AllianceProject.Tasks.Count);

        // From 20 minutes before the end, an hour leads to 40 minutes after it.
        _host.UtcNow += TimeSpan.FromHours(1);
        _keeper.Advance();
        _keeper.Tend();
        _keeper.Saves.Finish();

        // Society has gone on to the next week while the player's save must still hold the old
        // project with as many tasks as before.
        Assert.That(world.Society.Projects.Week, Is.EqualTo(week + 1));
        var saved = JObject.Parse(File.ReadAllText(SavePath))["Player"]!["AllianceProject"]!;
        Assert.That(((int)saved["ID"]!, saved["Tasks"]?.Count()), Is.EqualTo((week, (int?)offers)));
    }

    /// <summary>
    /// The game on the same machine has stood still too, but nothing has cut its link. Of lag both ends have lived through all, and of a
    /// clock that the network sets by some seconds neither has noticed anything.
    /// </summary>
    [TestCase(true, 600)]
    [TestCase(false, 600)]
    [TestCase(false, -3600, 3600)]
    [TestCase(false, 5, 5, 5, -4)]
    public void WhoeverHasSleptComesBackAndHearsHowLateItIs(bool isAsleep, params int[] leaps)
    {
        // Port 0 lets the system choose a free one; Play reads it from the listener.
        using var door = new TcpListener(IPAddress.Loopback, 0);
        door.Start();
        using var game = Play(door, resume: null, out var welcome);
        var begun = _keeper.Find(SampleCompany.ID)!.Stamp;
        foreach (var seconds in leaps)
        {
            // Only the case with a single leap and no sleep goes through Skip; the others set the
            // wall clock and nothing else here.
            if (isAsleep || leaps.Length > 1) _host.UtcNow += TimeSpan.FromSeconds(seconds);
            else _host.Skip(TimeSpan.FromSeconds(seconds));
            _keeper.Advance();
        }
        Assert.That(_keeper.Find(SampleCompany.ID)!.Link is null, Is.EqualTo(isAsleep));
        // The leaps -3600 and 3600 cancel out, and 5, 5, 5 and -4 leave the clock 11 seconds
        // ahead; in both cases the world must not have moved.
        if (leaps.Length > 1) Assert.That(_keeper.Find(SampleCompany.ID)!.Stamp, Is.EqualTo(begun));
        if (!isAsleep) return;

        using var back = Play(door, (string?)welcome["Instance"], out var answer);
        Assert.That((bool)answer["Resume"]!);
        // The resumed world has to have caught up with the ten minutes, to within one step.
        Assert.That((long)answer["Stamp"]!, Is.EqualTo(Timestamp.Now.Milliseconds).Within(Timekeeper.StepInterval.Milliseconds));
    }

    /// <summary>It was a month ahead. All that counts or waits goes on; only what was sold, offered or accepted for a time keeps its end.</summary>
    [Test]
    public void NothingStandsStillForTheTimeOfAClockThatWasAhead()
    {
        // The save's own moment serves as the time that was ahead; the fields below are filled
        // with it before the clock goes back by 30 days.
        var (save, ahead) = (JSON.From<PlayerSave>(File.ReadAllText(SavePath))!, SampleCompany.Now);
        var (player, world, week) = (save.Player!, save.Sandbox!, EventWeek.At(ahead));
        player.Events = new() { Live = week.EventID, All = [new() { ID = week.EventID, League = 1, Week = week.Start }] };
        (player.AdRewards, player.CalendarRewards) = (new() { LastDailyVisit = ahead }, new() { LastDailyVisit = ahead });
        (player.ConsecutiveRewards, player.ProgressiveRewards) = (new() { LastDailyVisit = ahead }, new() { LastDailyVisit = ahead });
        player.ProductAdCooldowns = new() { ["product_ad_refresh_city_request"] = ahead };
        player.Boosters = [new() { Booster = new Booster.Notes { LastTrickle = ahead, EndStamp = ahead, TrickleTimespan = QelTimespan.FromDays(1) } }];
        world.Facilities[0].UpgradeStatus = new() { Upgrading = true, UpgradeTimestamp = ahead };
        world.ContractCooldowns = new() { [Parameters.Current.Contracts[0].ID] = ahead };
        world.Seaports[0].Slots![0] = new() { State = TradeDealStatus.InDelay, TimedEventStamp = ahead };
        File.WriteAllText(SavePath, JSON.To(save));

        _host.UtcNow -= TimeSpan.FromDays(30);
        var entered = Enter();
        var moments = JObject.Parse(JSON.To(entered.Write())).Descendants().OfType<JValue>().Where(value => value.Type == JTokenType.Integer);
        // Paths are collected for numbers within three days of the wrong time, so a stamp that was
        // only shifted a little is found too. The right time is 30 days away and can't be mistaken
        // for it.
        var late = moments.Where(value => Math.Abs((long)value - ahead.Milliseconds) < TimeSpan.FromDays(3).TotalMilliseconds).Select(value => value.Path);

        Assert.That(late, Is.EqualTo(["Player.Boosters[0].Booster.EndStamp", "Sandbox.ContractSlots[2].IgContract.Timestamp"]));
        Assert.That(entered.Player.Events.Live, Is.Null, "the next one would have to wait for its end");
    }

    /// <summary>The machine has two systems, or no network yet. A contract may get more time by it.</summary>
    [TestCase(144)]
    [TestCase(-144)]
    public void AClockThatIsWrongForOneStartEndsNeitherEventNorContract(int hours)
    {
        // The request makes sure that an event is live, without which the check at the end would
        // prove nothing.
        Enter().Schedule.Request();
        Assert.That(_keeper.Find(SampleCompany.ID)!.Player.Events.Live, Is.Not.Null);

        // With 144 the server starts once six days ahead and once at the right time again; with
        // -144 it is first six days behind.
        foreach (var leap in (int[])[hours, -hours])
        {
            // The save has to be written before the clock leaps, so that it carries the time of
            // the session that ends.
            _keeper.SaveAll();
            _keeper.Saves.Finish();
            _host.UtcNow += TimeSpan.FromHours(leap);
            _keeper = OpenKeeper();
            Enter().Schedule.Request();
        }
        var world = _keeper.Find(SampleCompany.ID)!;
        Assert.That((world.Player.Events.Live is null, world.Sandbox.ContractSlots[^1].IgContract!.TimedOut()), Is.EqualTo((false, false)));
    }

    /// <summary>The world lives through two hours that end in the morning. They stand for those after he has left.</summary>
    [Test]
    public void WhatLorriesDoAtNightCountsForAContractThatStillHadTimeInTheEvening()
    {
        // ToList runs the nights at once and in this order; each goes on from the save of the one
        // before, eight hours later.
        var counts = ((int[])[0, 10, 240]).Select(CountOvernight).ToList();

        Assert.That(counts[0], Is.Zero, "it was over before he left");
        // Ordered and unique together mean strictly rising: more time left in the evening has to
        // count for more, though all three contracts are over by the morning.
        Assert.That(counts, Is.Ordered.And.Unique);
    }

    /// <summary>Both are over in the morning, when the world lives through its two hours.</summary>
    [Test]
    public void ABoosterThatWasBoughtForTheEveningWorksAsLongAsItHadBeen()
    {
        // Both boosters end within the eight hours, so the difference can only come from how long
        // each had worked.
        var made = ((int[])[15, 240]).Select(MakeOvernight).ToList();

        Assert.That(made, Is.Ordered.And.Unique);
    }

    /// <summary>The machine may have stalled while it measured. The clock goes on while the save is read.</summary>
    [Test]
    public void AfterTheShortestNightTheServerKnowsAnewHowLongAStepTakes()
    {
        var save = JObject.Parse(File.ReadAllText(SavePath));
        // A whole second per step is the stalled measurement that must not survive the entry.
        save["StepSeconds"] = 1;
        File.WriteAllText(SavePath, $"{save}");
        var now = _host.UtcNow + Night;
        // Each look at the clock moves it by a millisecond, so a measurement between readings
        // can't come out as zero, and loading takes time as well.
        Clock.UtcSource = () => now += TimeSpan.FromMilliseconds(1);
        // This keeper isn't manual, unlike those from OpenKeeper.
        _keeper = new(new(Path.Combine(_folder, "players"), _files), new());

        Assert.That(Enter().StepSeconds, Is.LessThan(1));
    }

    private WorldKeeper OpenKeeper() => new(new(Path.Combine(_folder, "players"), _files), new(), isManual: true);

    private World Enter()
    {
        var request = new InitRequestParam { Player = SampleCompany.ID, Installation = SampleCompany.Installation };
        (request.SimulationVersion, request.Version) = (SimulatorProtocol.SimulationVersion, BuildMark.Version);
        // The exclamation mark checks nothing: if the keeper refuses, the test fails where the
        // world is first used.
        return _keeper.Enter(request, "here", out _)!;
    }

    /// <param name="minutesLeft">The time that the contract has in the evening.</param>
    private int CountOvernight(int minutesLeft)
    {
        var world = Enter().Sandbox;
        var (apples, lorry) = (Parameters.Current.TransportableInfos["Apples"], world.VehicleList[0]);
        var orchard = world.FacilityList.Find(place => place.Exports.Contains(apples))!;
        var town = world.Cities.Find(place => place.HasRequestOf(apples))!;
        // The target is far beyond what one lorry brings in a night, so the request isn't filled
        // before the contract's time matters.
        town.Requests.Find(request => request.TransportableInfo == apples)!.TargetCount = 100_000;
        // That is 28,800, one for each second of the night.
        lorry.Fuel = (float)Night.TotalSeconds;
        world.SendEvent.VehicleRouteChange(lorry, RouteData.GetOrCreate(world, orchard, town, apples));

        var contract = ContractManager.CreateContract(world, new() { Contract = Parameters.Current.Contracts[0] })!;
        contract.IsAccepted = true;
        // The end is the timestamp plus the time limit, so the limit is taken off here: with 10
        // minutes left the contract ends ten minutes from now, whatever its limit.
        contract.Timestamp = Timestamp.Now + QelTimespan.FromMinutes(minutesLeft) - contract.Contract!.TimeLimit;
        world.ContractSlots[0].IgContract = contract;
        _keeper.SaveAll();
        _keeper.Saves.Finish();

        _host.UtcNow += Night;
        _keeper = OpenKeeper();
        var back = Enter().Sandbox.ContractSlots[0].IgContract!;
        // The start must be kept as it was, and the contract must be over even with 240 minutes,
        // as the night has 480.
        Assert.That((back.Timestamp, back.TimedOut()), Is.EqualTo((contract.Timestamp, true)));
        return back.CompletedCount;
    }

    /// <summary>Nobody brings the factory anything.</summary>
    /// <param name="minutesBoosted">The time for which it lacks nothing.</param>
    private int MakeOvernight(int minutesBoosted)
    {
        var world = Enter().Sandbox;
        var (town, lorry) = (world.Cities.Find(static place => place.RoadConnections.Count > 0)!, world.VehicleList[0]);
        // The first export needs something, so without the booster the factory has nothing to make
        // it from.
        var factory = world.FacilityList.Find(static place => place.Exports[0].Requirements.Count > 0)!;
        var product = factory.Exports[0];
        if (factory.GetHeadingTo(town) is null) factory.ConnectToRoad(town.RoadConnections[0].Road);
        // The paths are worked out again after the factory may have gained a road, and before the
        // lorry gets its route.
        world.ReCalculateTrafficSignPathfinding();
        town.CreateRequest(product, RequestLength.Small, 100_000);
        lorry.Fuel = (float)Night.TotalSeconds;
        world.SendEvent.VehicleRouteChange(lorry, RouteData.GetOrCreate(world, factory, town, product));
        FacilitySupplyBoosterEndTimedEvent.StartFacilitySupplyBooster(factory, product, QelTimespan.FromMinutes(minutesBoosted));
        _keeper.SaveAll();
        _keeper.Saves.Finish();

        _host.UtcNow += Night;
        _keeper = OpenKeeper();
        var back = Enter().Sandbox;
        // The booster has to be over by the morning, or the count could include work after its
        // time.
        Assert.That(back.FacilityDictionary[factory.ID].SupplyBoosters, Is.Empty);
        return back.Cities.Find(place => place.ID == town.ID)!.GetRequest(product)!.CurrentCount;
    }

    /// <summary>In the morning, with the same dice.</summary>
    private JObject Return()
    {
        // Chance would otherwise make the two returns in the same test differ.
        Dice.Shared = new(1);
        return JObject.Parse(JSON.To(PlayerSandboxSerialized.FromSandbox(Enter().Sandbox)));
    }

    /// <summary>
    /// Plays both ends of a link in one process: the client's entry runs on a task, while the
    /// calling thread does the server's work. A resume value asks for an earlier session.
    /// </summary>
    private RawClient Play(TcpListener door, string? resume, out JToken answer)
    {
        var game = new RawClient(((IPEndPoint)door.LocalEndpoint).Port);
        // The client has connected by now and waits in the listener's queue, so this doesn't
        // block.
        var line = new ServerConnection(door.AcceptSocket());
        _ = new SimulationLink(line, _keeper);
        line.Start();
        var entry = Task.Run(() => game.Enter(SampleCompany.ID, SampleCompany.Installation, resume: resume));
        // Enter waits for an answer that only this loop can bring about; waiting for the task
        // instead would never end.
        while (!entry.IsCompleted)
        {
            MainThreadUtils.UpdateStatic();
            _keeper.LetNextIn();
        }
        // If the entry has failed, Result throws its exception wrapped in an AggregateException.
        answer = entry.Result;
        return game;
    }
}
