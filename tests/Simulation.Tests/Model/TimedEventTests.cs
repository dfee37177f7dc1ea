/*
 * Checks the events that a sandbox keeps in TimedEvents: their order, the limit per step, and the
 * boosters, fuel, notes and requests that depend on them. Time moves only through Step, 200 ms at
 * a time, so five steps make a second and 1500 make five minutes. The sandbox is built when it is
 * first read, and missed fuel is worked out then; tests therefore prepare Player and Data before
 * they touch Sandbox. SetUp gives every test a fresh server world, and those that need a client
 * make their own.
 */
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Players;

namespace Simulation.Tests.Model;

public sealed class TimedEventTests
{
    private readonly List<string> _ran = [];
    private TestWorld _world = null!;

    private SandboxData Sandbox => _world.Sandbox;

    [SetUp]
    public void SetUp()
    {
        _ran.Clear();
        _world = new();
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    [Test]
    public void DueEventsRunByTimeThenInTheOrderTheyWereMade()
    {
        // One step reaches 200 ms, so the event at 201 ms has to wait for the second. The two at
        // 100 ms share a stamp and keep the order in which they were added.
        Schedule("late", 150);
        Schedule("first", 100);
        Schedule("second", 100);
        Schedule("tomorrow", 201);

        _world.Step();

        Assert.That(_ran, Is.EqualTo(new[] { "first", "second", "late" }));
        _world.Step();
        Assert.That(_ran[^1], Is.EqualTo("tomorrow"));
    }

    [Test]
    public void AStepRunsAHundredEventsAtMost()
    {
        for (var i = 0; i < 150; i++) Schedule("", 0);

        // The 50 events over the limit are not lost: they stay due and run in the next step.
        _world.Step();
        Assert.That((_ran.Count, _world.TakeErrors()), Is.EqualTo((100, new[] { "ERROR server TimedEvent reached max event count per frame" })));
        _world.Step();
        Assert.That(_ran, Has.Count.EqualTo(150));
    }

    [Test]
    public void EventsOfAKindCanBeForcedOrDropped()
    {
        foreach (var name in new[] { "a", "b", "b", "c" }) Schedule(name, 1000);

        // Nothing is due for another second and no step is taken, so both calls act at once. A
        // forced event runs and leaves the list; a removed one leaves without running.
        SandboxTimedEvent.ForceRun<Reminder>(Sandbox, reminder => reminder.Name == "b");
        SandboxTimedEvent.Remove<Reminder>(Sandbox, reminder => reminder.Name == "c");

        Assert.That(_ran, Is.EqualTo(new[] { "b", "b" }));
        Assert.That(Sandbox.TimedEvents.OfType<Reminder>().Select(reminder => reminder.Name), Is.EqualTo(new[] { "a" }));
    }

    [Test]
    public void ASupplyBoosterGoesToTheIngredientsAndAddsUp()
    {
        var toolmaker = _world.Facility(_world.AddFacility("Toolmaker", new(200, 0, 200)));
        var (tool, wood, minute) = (TestWorld.Cargo("Tool"), TestWorld.Cargo("Wood"), QelTimespan.FromMinutes(1));

        // Tool is the product, so its minute goes to both ingredients, Wood and Iron. The second
        // call names Wood itself and moves its end to two minutes. Wood still has a single end
        // event, which makes two in all instead of three.
        FacilitySupplyBoosterEndTimedEvent.StartFacilitySupplyBooster(toolmaker, tool, minute);
        FacilitySupplyBoosterEndTimedEvent.StartFacilitySupplyBooster(toolmaker, wood, minute);

        Assert.That(toolmaker.SupplyBoosters.Select(booster => (booster.Key.Type, booster.Value)), Is.EquivalentTo(new[]
        {
            ("Wood", TestWorld.Start + minute + minute), ("Iron", TestWorld.Start + minute),
        }));
        Assert.That(Sandbox.TimedEvents.OfType<FacilitySupplyBoosterEndTimedEvent>().Count(), Is.EqualTo(2));

        // Emptying the store shows what the end of the booster does: 600 steps are the two minutes
        // that Wood has, and the last of them fills it up to 50.
        toolmaker.Storage[wood] = 0;
        _world.Step(600);
        Assert.That((toolmaker.IsInfinite(tool), toolmaker.CountInStorage(wood)), Is.EqualTo((false, 50)));
    }

    /// <summary>An upgraded factory holds more than a new one, to which a booster fills it up.</summary>
    [TestCase(80, 80)]
    [TestCase(20, 50)]
    public void ASupplyBoosterTakesNothingFromTheStock(int stock, int left)
    {
        var toolmaker = _world.Facility(_world.AddFacility("Toolmaker", new(200, 0, 200)));
        var wood = TestWorld.Cargo("Wood");
        toolmaker.Storage[wood] = stock;

        FacilitySupplyBoosterEndTimedEvent.StartFacilitySupplyBooster(toolmaker, wood, QelTimespan.FromSeconds(1));
        Assert.That(toolmaker.CountInStorage(wood), Is.EqualTo(left));

        // The start has already filled the stock up, so it is set back to test the end of the
        // booster separately. Both raise 20 to 50 and leave 80 alone.
        toolmaker.Storage[wood] = stock;
        _world.Step(5);
        Assert.That((toolmaker.IsIngredientInfinite(wood), toolmaker.CountInStorage(wood)), Is.EqualTo((false, left)));
    }

    [Test]
    public void ARoadBoosterAddsUpAndEndsWithItsRoad()
    {
        _world.AddRoad(new(100, 0, 200), new(200, 0, 200));
        var road = Sandbox.Roads[0];

        RoadSpeedBoosterEndTimedEvent.StartRoadSpeedBooster(road, QelTimespan.FromSeconds(1));
        RoadSpeedBoosterEndTimedEvent.StartRoadSpeedBooster(road, QelTimespan.FromSeconds(1));
        // Two boosters of one second add up to ten steps: the road is still boosted after nine and
        // reset by the tenth.
        _world.Step(9);
        Assert.That(road.HasBoostActive);
        _world.Step();
        Assert.That(road.SpeedBoosterEnd, Is.EqualTo(default(Timestamp)));

        RoadSpeedBoosterEndTimedEvent.StartRoadSpeedBooster(road, QelTimespan.FromSeconds(1));
        // Deleting the road ends the boost immediately, without waiting for a step.
        RoadSpeedBoosterEndTimedEvent.RoadDeleted(road);
        Assert.That(road.HasBoostActive, Is.False);
    }

    [Test]
    public void BoostsOfMoreRoadsThanAStepRunsEventsEndTogether()
    {
        for (var i = 0; i < 250; i++) _world.AddRoad(new(100, 0, 200 + i), new(200, 0, 200 + i));
        // With 250 boosts ending in the same step, one event per road would exceed the limit of
        // 100, leave roads boosted and report an error. The checks below hold only if the boosts
        // do not each use up an event of their own.
        foreach (var road in Sandbox.Roads) RoadSpeedBoosterEndTimedEvent.StartRoadSpeedBooster(road, QelTimespan.FromSeconds(1));

        RoadSpeedBoosterEndTimedEvent.RoadDeleted(Sandbox.Roads[0]);
        Assert.That(Sandbox.Roads.Count(road => road.HasBoostActive), Is.EqualTo(249));

        _world.Step(5);
        Assert.That(Sandbox.Roads.Select(road => road.SpeedBoosterEnd), Has.All.EqualTo(default(Timestamp)));
        Assert.That(_world.TakeErrors(), Is.Empty);
    }

    /// <summary>The tank holds 100; 10 come every five minutes.</summary>
    [TestCase(100, 16, 0, false)]
    [TestCase(50, 4, 0, true)]
    [TestCase(50, 16, 30, true)]
    [TestCase(85, 16, 15, false)]
    public void MissedFuelWaitsToBeCollected(int fuel, int minutesAway, int gained, bool goesOn)
    {
        _world.Player.Fuel = fuel;
        _world.Player.FuelGenerationLast = TestWorld.Start - QelTimespan.FromMinutes(minutesAway);

        // This first read of Sandbox builds the world and credits the missed fuel, so it has to
        // come before the check of OfflineFuelGained. Sixteen minutes hold three full intervals,
        // or 30 fuel. At 85 only 15 of that fits, and since the waiting fuel counts towards a full
        // tank, no further event is needed.
        Assert.That(Sandbox.TimedEvents.OfType<FuelGenerationTimedEvent>().Any(), Is.EqualTo(goesOn));
        Assert.That(_world.Player.OfflineFuelGained, Is.EqualTo(gained));
    }

    [TestCase(true, 95, 0)]
    [TestCase(false, 85, 10)]
    public void FuelComesWhileSomethingIsMissing(bool isClient, int fuel, int waiting)
    {
        using var world = new TestWorld { IsClient = isClient };
        world.Player.Fuel = 100;
        _ = world.Sandbox;
        world.Player.Fuel = 85;
        // The world was built with a full tank and so had no fuel event; this call starts one now
        // that 15 are missing.
        FuelGenerationTimedEvent.CheckStartStop(world.Sandbox);

        world.Step(5 * 60 * 5 - 1);
        Assert.That(world.Player.Fuel, Is.EqualTo(85));
        // The step that completes five minutes brings 10: straight into the tank on a client, set
        // aside for collection on a server. The next interval has only 5 left to fill, after which
        // the event goes away.
        world.Step();
        Assert.That((world.Player.Fuel, world.Player.OfflineFuelGained), Is.EqualTo((fuel, waiting)));
        world.Step(5 * 60 * 5);
        Assert.That(FuelGenerationBaseTimedEvent.GetFuelGap(world.Player), Is.Zero);
        Assert.That(world.Sandbox.TimedEvents.OfType<FuelGenerationTimedEvent>(), Is.Empty);
    }

    [Test]
    public void FuelThatFallsDueWhileAPurchaseIsAnsweredComesAsItDoesOnTheServer()
    {
        using var world = new TestWorld { IsClient = true };
        world.Player.Fuel = 100;
        _ = world.Sandbox;
        world.Player.Fuel = 85;
        world.Step(5 * 60 * 5 - 1);
        // The record is taken one step before the fuel falls due, and the client then runs past
        // that moment. Handing over the older record takes the tank back to 85, and the next step
        // must bring the 10 again, into the tank and not into the waiting fuel.
        var record = new PlayerData.Serialized(world.Player);
        world.Step(2);

        world.Player.HandOverTo(record);
        world.Step();

        Assert.That((world.Sandbox.Player!.Fuel, world.Sandbox.Player.OfflineFuelGained), Is.EqualTo((95, 0)));
    }

    [Test]
    public void ASubscriptionKeepsItsOwnClock()
    {
        _world.Player.Subscriptions.Add(new(Parameters.Current.InAppProducts[0], TestWorld.Start + QelTimespan.FromDays(1)));
        // The ordinary clock stands at the start and has missed nothing, so the 40 come from the
        // gold clock alone. Its next payment is five minutes away, 30 minutes after the gold
        // stamp, which shows that the rhythm is kept and not restarted when the world is built.
        _world.Player.FuelGenerationGoldLast = TestWorld.Start - QelTimespan.FromMinutes(25);
        _world.Player.FuelGenerationLast = TestWorld.Start;

        _ = Sandbox;

        Assert.That(_world.Player.OfflineFuelGained, Is.EqualTo(40));
        Assert.That(Sandbox.TimedEvents.OfType<FuelGenerationGoldTimedEvent>().Single().TimeToRunEvent(), Is.EqualTo(QelTimespan.FromMinutes(5)));
        Assert.That(_world.Player.FuelGenerationSilverLast, Is.EqualTo(default(Timestamp)));
    }

    [TestCase(30, 20, true)]
    [TestCase(11, 20, false)]
    public void ANotesBoosterPaysWhatWasMissed(int endsInMinutes, int notes, bool goesOn)
    {
        var now = TestWorld.Start;
        // In 25 minutes two full intervals of ten were missed, which pays 20 notes, and the third
        // falls due in five minutes. With 30 the booster ends 20 minutes from now and that payment
        // still comes; with 11 it ends after one minute, so no event is made.
        var booster = new Booster.Notes
        {
            ID = "notes",
            LastTrickle = now - QelTimespan.FromMinutes(25),
            TrickleTimespan = QelTimespan.FromMinutes(10),
            TrickleAmount = 10,
            EndStamp = now + QelTimespan.FromMinutes(endsInMinutes - 10),
        };
        Sandbox.Player!.Boosters.Add(new() { Booster = booster });

        IAPRewardTrickleTimedEvent.Initialize(Sandbox, booster);
        Assert.That(_world.Player.OfflineNotesGained, Is.EqualTo(notes));
        Assert.That(Sandbox.TimedEvents.OfType<IAPRewardTrickleTimedEvent>().Any(), Is.EqualTo(goesOn));

        _world.Step(5 * 60 * 5);
        Assert.That(_world.Player.OfflineNotesGained, Is.EqualTo(goesOn ? notes + 10 : notes));
    }

    [TestCase(RequestLength.Small, 10, 2)]
    [TestCase(RequestLength.Medium, 1, 1)]
    public void TheRequestClockFillsThePoolsUpToTheirSize(RequestLength length, int seconds, int size)
    {
        (_world.Data.RequestPoolSmall, _world.Data.RequestPoolMedium) = (0, 0);
        // Both pools are emptied in Data before this line builds the sandbox. The first request
        // comes one interval after the given stamp, not at once. The ten further intervals stepped
        // below would overfill the pool if its size did not stop them.
        RequestSpawnTimedEvent.Create(Sandbox, TestWorld.Start, length);

        _world.Step(seconds * 5 - 1);
        Assert.That(Sandbox.CountRequests(length), Is.Zero);
        _world.Step();
        Assert.That(Sandbox.CountRequests(length), Is.EqualTo(1));
        _world.Step(seconds * 5 * 10);
        Assert.That(Sandbox.CountRequests(length), Is.EqualTo(size));
    }

    /// <summary>
    /// Milliseconds count from the start of the world, so 0 is due in the very next step.
    /// </summary>
    private void Schedule(string name, int milliseconds) =>
        Sandbox.TimedEvents.Add(new Reminder(Sandbox, TestWorld.Start + QelTimespan.FromMilliseconds(milliseconds), name, _ran));

    private sealed class Reminder(SandboxData sandbox, Timestamp stamp, string name, List<string> ran) : SandboxTimedEvent(sandbox, stamp)
    {
        public string Name { get; } = name;

        public override void RunEvent() => ran.Add(Name);
    }
}
