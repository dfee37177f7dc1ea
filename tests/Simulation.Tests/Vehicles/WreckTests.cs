/*
 * Follows a wreck from its appearance through the repair to the vehicles it gives, and checks how
 * a full garage grows. Find creates a wreck from the first configuration; StartRepairingVehicle
 * begins the repair, time or notes complete it, and only then does Claim trade it for vehicles.
 * Time passes by moving the stamp of Timekeeper, so no test has to wait.
 */
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

/// <summary>An old bus lies there from level 1 on. Its repair takes ten minutes, or 5 notes, and gives two lorries.</summary>
public sealed class WreckTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        _world.Record.Notes = 6;
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    [Test]
    public void WrecksAppearOnceAlsoWhenTheirLevelWasMissed()
    {
        Parameters.Current.BrokenVehicleConfigurations.Add(new() { Name = "Deep wreck", LevelOfAppearance = 2 });
        Parameters.Current.BrokenVehicleConfigurations.Add(new() { Name = "Old boat", LevelOfAppearance = 2 });
        // This wreck is known already, so it must not appear although its level is reached.
        _world.Data.KnownWrecks = ["Old boat"];
        var wrecks = _world.Sandbox.BrokenVehicles;

        _world.Sandbox.SendEvent.CreateBrokenVehicle();
        Assert.That(wrecks.ConvertAll(wreck => wreck.Name), Is.EqualTo(new[] { "Old bus" }));
        // The player goes straight to level 3, and the wreck of level 2 still appears, but only
        // once for two calls.
        _world.Player.LevelInfo = new() { Level = 3 };
        _world.Sandbox.SendEvent.CreateBrokenVehicle();
        _world.Sandbox.SendEvent.CreateBrokenVehicle();
        Assert.That(wrecks.ConvertAll(wreck => wreck.Name), Is.EqualTo(new[] { "Old bus", "Deep wreck" }));
        Assert.That(wrecks.ConvertAll(wreck => wreck.ID), Is.Unique);
    }

    [Test]
    public void ARepairTakesItsTimeEvenWhileNobodyLooks()
    {
        var wreck = Find();
        wreck.StartRepairingVehicle();
        Timekeeper.CurrentPhysicsStamp += QelTimespan.FromMinutes(10);
        // At exactly ten minutes nothing remains, yet the repair still counts as running; one
        // millisecond more completes it.
        Assert.That((wreck.State, wreck.GetRemainingRepairTime()),
            Is.EqualTo((BrokenVehicleState.Repairing, QelTimespan.Zero.ToStringLocalizedReadableShortPartial())));

        var saved = JSON.From<SandboxData.Serialized>(JSON.To(new SandboxData.Serialized(_world.Sandbox)))!;
        Timekeeper.CurrentPhysicsStamp += QelTimespan.FromMilliseconds(1);
        var loaded = new SandboxData(saved, _world.Player, true).BrokenVehicles[0];

        Assert.That((loaded.GetRemainingRepairTime(), loaded.State), Is.EqualTo(("", BrokenVehicleState.Completed)));
    }

    [Test]
    public void ARepairEndsWithAStepAlsoWhereNobodyAsksForItsTime()
    {
        var wreck = Find();
        wreck.StartRepairingVehicle();
        Timekeeper.CurrentPhysicsStamp += QelTimespan.FromMinutes(10);

        // The remaining time is not asked for here, so the step alone has to complete the repair.
        _world.Step();

        Assert.That(wreck.State, Is.EqualTo(BrokenVehicleState.Completed));
    }

    [Test]
    public void NotesFinishARepairAndTheWreckBecomesVehicles()
    {
        var wreck = Find();
        wreck.Claim();
        Assert.That(_world.Sandbox.VehicleList, Is.Empty, "first it has to be repaired");
        wreck.StartRepairingVehicle();

        Assert.That((wreck.InstantCompleteRepairWithNotes(5), _world.Player.Notes, wreck.State), Is.EqualTo((true, 1, BrokenVehicleState.Completed)));
        // One note is left of the 6, too few for a price of 5. This second wreck is also the one
        // that stays in the list at the end.
        Assert.That(Find().InstantCompleteRepairWithNotes(5), Is.False);
        wreck.Claim();

        Assert.That(_world.Sandbox.VehicleList.ConvertAll(vehicle => (vehicle.TypeName, vehicle.MarkedAsNew)),
            Is.EqualTo(new[] { ("Lorry", true), ("Lorry", true) }));
        Assert.That(_world.Sandbox.BrokenVehicles, Has.Count.EqualTo(1).And.No.Member(wreck));
    }

    [TestCase(10, 2, 25)]
    [TestCase(24, 3, 65)]
    [TestCase(99, 3, 65)]
    public void AFullGarageGrowsUntilOneMoreFits(int vehicles, int level, int notes)
    {
        List<Parameters.GarageLevelInfo> levels = [new() { Level = 1, Capacity = 8 }, new() { Level = 2, Capacity = 12, NoteCost = 25 }, new() { Level = 3, Capacity = 25, NoteCost = 40 }];
        Parameters.Current.GarageLevelInfos = levels;

        // One more vehicle has to fit, so 24 need the capacity of 25. Where no level is large
        // enough, as for 99, the highest is taken. The price adds up the levels on the way: 25 +
        // 40.
        var next = GarageUpgrade.GetLevelWithRoom(vehicles);
        Assert.That((next.Level, GarageUpgrade.GetPrice(levels[0], next)), Is.EqualTo((level, notes)));

        // The upgrade is not handed a world, so the sandbox is asked for beforehand.
        _ = _world.Sandbox;
        GarageUpgrade.GarageLevelUpgrade(next, notes);
        Assert.That(_world.Player.GarageLevelInfo, Is.EqualTo(next));
    }

    private BrokenVehicleData Find() =>
        BrokenVehicleData.Create(_world.Sandbox, _world.Sandbox.AllocateUniqueNodeID(), Parameters.Current.BrokenVehicleConfigurations[0]);
}
