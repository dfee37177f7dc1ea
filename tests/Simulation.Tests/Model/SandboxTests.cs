/*
 * Tests the sandbox as a whole: saving and loading, data it does not recognise, identifiers, areas
 * that open with the level, tutorial checkpoints and contract cooldowns. Most tests first put
 * serialized data into the world, through _world.Data or the Add methods, and then look at what
 * _world.Sandbox makes of it. Tests that depend on IsClient create a TestWorld of their own.
 * AddSomeOfEverything supplies a filled world to the tests for saving and for unknown data.
 */
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Simulation.Tests.Model;

public sealed class SandboxTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp() => _world = new();

    [TearDown]
    public void TearDown() => _world.Dispose();

    [Test]
    public void AWorldIsWrittenBackAsItWasRead()
    {
        AddSomeOfEverything(_world);

        // Comparing the JSON of the first and second writing covers every field that is written,
        // without comparing objects. The description is a second check that does not depend on the
        // writer.
        var first = JSON.To(new SandboxData.Serialized(_world.Sandbox));
        var again = new SandboxData(JSON.From<SandboxData.Serialized>(first)!, _world.Player, false);

        Assert.That(JSON.To(new SandboxData.Serialized(again)), Is.EqualTo(first));
        Assert.That(again.Describe(), Is.EqualTo(_world.Sandbox.Describe()).And.Contains(" offline 1 cities 2 facilities 1 roads"));
    }

    [Test]
    public void WhatTheDataNoLongerKnowsIsLeftOut()
    {
        AddSomeOfEverything(_world);
        _world.AddFacility("Castle", new(150, 0, 200), (_world.Data.Roads[0].ID, 50));
        _world.AddVehicle("Zeppelin");
        _world.AddJunction(new(180, 0, 200), (99, 0));
        _world.Data.Routes.Add(new() { Path = [1, 2], TransportableType = "Iron" });
        _world.Data.Facilities[0].Storage["Gold"] = 5;
        _world.Data.Warehouses = null!;

        _world.Step();

        // The castle and the zeppelin are gone from the counts. The junction on the nonexistent
        // road 99 stays, which makes two junctions, but without a connection.
        Assert.That(_world.Sandbox.Describe(), Contains.Substring(" 2 facilities 1 roads 2 junctions with 1 routes 1 vehicles"));
        // Only the quarry and the toolmaker are left on the road; the castle at milepost 50 has
        // not been attached.
        Assert.That(_world.Sandbox.Roads[0].Nodes, Has.Count.EqualTo(2));
        Assert.That(_world.Sandbox.DataChildFacilityList, Has.Count.EqualTo(3));
        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(5).And.Some.Contains("left out").And.Some.Contains("nonexistent road").And.Some.Contains("Gold"));
    }

    [Test]
    public void TheFirstHolderKeepsAnIdentifier()
    {
        _world.AddJunction(new(100, 0, 200));
        _world.AddJunction(new(150, 0, 200));
        _world.Data.Junctions[1].ID = _world.Data.Junctions[0].ID;

        // The dictionary holds only the first junction under the shared ID, while the list below
        // still contains both.
        Assert.That(_world.Sandbox.DataChildEntityDictionary.Values, Is.EqualTo(new[] { _world.Sandbox.Junctions[0] }));
        Assert.That(_world.Sandbox.DataChildEntityList, Has.Count.EqualTo(2));
    }

    /// <summary>
    /// The two expected ranges do not overlap, which keeps IDs made by a client apart from the
    /// others. Drawing 5000 uses up more than half of the smaller range, so picking numbers without
    /// checking for repeats would hardly pass.
    /// </summary>
    [TestCase(true, 10000, 29999)]
    [TestCase(false, 1, 9999)]
    public void IdentifiersNeverRepeat(bool isClient, int lowest, int highest)
    {
        using var world = new TestWorld { IsClient = isClient };
        var ids = Enumerable.Range(0, 5000).Select(_ => world.Sandbox.AllocateUniqueNodeID()).ToList();

        Assert.That(ids, Is.Unique);
        Assert.That((ids.Min(), ids.Max()), Is.InRange((lowest, lowest), (highest, highest)));
    }

    [Test]
    public void AreasOpenWithThePlayersLevel()
    {
        using var world = new TestWorld { IsClient = true };
        world.Data.Areas[0].Bounds = new(new(480, 0, 330), new(800, 100, 400));
        world.Data.Areas.Add(new() { Number = 2, Bounds = new(new(480, 0, 730), new(800, 100, 400)) });
        world.Data.Areas.Add(new() { Number = 3, Bounds = new(new(480, 0, 2400), new(800, 100, 800)) });
        // The quarry stands in the second area, the one that is locked at first.
        var quarry = world.Facility(world.AddFacility("Quarry", new(480, 0, 730)));
        var (area, sandbox) = (quarry.Area!, world.Sandbox);
        // Only a locked area has a collider object. The third area is open from the start, so
        // being open does not simply follow the order of the areas.
        Assert.That(sandbox.Areas.Select(each => (each.Unlocked, each.AreaColliderObject is not null)),
            Is.EqualTo(new[] { (true, false), (false, true), (true, false) }));
        Assert.That(quarry.AllowRoadSnapping(), Is.False);
        Assert.That(sandbox.Exports, Is.Empty);

        // The level has to be set before CheckUnlock, which opens the area for it. The collider
        // then disappears, roads may snap to the quarry, and its iron counts among the exports.
        world.Player.LevelInfo = new() { Level = 5 };
        area.CheckUnlock();

        Assert.That((area.Unlocked, area.AreaColliderObject, quarry.AllowRoadSnapping()), Is.EqualTo((true, default(AreaEntity), true)));
        Assert.That(sandbox.Exports[TestWorld.Cargo("Iron")], Is.EqualTo(new[] { quarry }));
        // The second area counts as the highest, although the third is open as well.
        Assert.That(sandbox.GetHighestUnlockedLevelArea(), Is.EqualTo(area));
    }

    /// <summary>
    /// The first case turns the junction by -90, which is written as -90 + 360 = 270. A tiny
    /// negative angle such as -0.001 is written as it is; the tolerance of 0.0005 is fine enough to
    /// tell the two treatments apart.
    /// </summary>
    [TestCase(90f, 270f)]
    [TestCase(-0.01f, 359.99f)]
    [TestCase(-0.001f, -0.001f)]
    public void AnglesAreWrittenPositive(float turn, float written)
    {
        _world.AddJunction(new(100, 0, 200));
        var junction = _world.Sandbox.Junctions[0];
        junction.Rotation = Quaternion.Euler(0, turn == 90 ? -90 : turn, 0);

        Assert.That(new RoadJunctionData.Serialized(junction).Rotation.Y, Is.EqualTo(written).Within(0.0005));
    }

    /// <summary>
    /// A stored -5 reads as 0, but -99 is passed through unchanged. A name that was never stored,
    /// like "Ships", also reads as 0.
    /// </summary>
    [TestCase(0, 0)]
    [TestCase(3, 3)]
    [TestCase(-5, 0)]
    [TestCase(-99, -99)]
    public void ACheckpointBelowZeroCountsOnlyWhenDone(int stored, int read)
    {
        _world.Data.TutorialCheckpoints["Roads"] = stored;
        Assert.That((_world.Sandbox.GetTutorialCheckpoint("Roads"), _world.Sandbox.GetTutorialCheckpoint("Ships")), Is.EqualTo((read, 0)));
    }

    [Test]
    public void ContractCooldownsThatAreOverDisappear()
    {
        // The first cooldown ended a second before the start and is dropped, the second has a
        // second to go. The third is set with no duration at all and is still listed.
        _world.Data.ContractCooldowns = new() { [1] = TestWorld.Start - QelTimespan.FromSeconds(1), [2] = TestWorld.Start + QelTimespan.FromSeconds(1) };
        _world.Sandbox.SetContractCooldown(3, QelTimespan.Zero);
        Assert.That(_world.Sandbox.ContractCooldowns.Keys, Is.EquivalentTo(new[] { 2, 3 }));
    }

    [Test]
    public void AWorldWithoutChainsPicksThem()
    {
        // Nothing has been put into this world, so its facilities come from the first entry of the
        // parameters.
        Assert.That(_world.Sandbox.SupplyChainAllowedFacilities, Is.EqualTo(Parameters.Current.ChainFacilities[0]));
        Assert.That(_world.Sandbox.ContractSlots.Select(slot => slot.UnlockLevel), Is.EqualTo(new[] { 1, 5 }));
    }

    /// <summary>
    /// The road comes first because the facilities need its ID. Values differ from their defaults,
    /// so that a field lost in saving would show. The indexes 0 and 1 follow the order in which the
    /// quarry and the toolmaker are added.
    /// </summary>
    private static void AddSomeOfEverything(TestWorld world)
    {
        var road = world.AddRoad(new(100, 0, 200), new(150, 0, 230), new(200, 0, 200));
        var (quarry, toolmaker) = (world.AddFacility("Quarry", new(100, 0, 200), (road, 0)), world.AddFacility("Toolmaker", new(200, 0, 200), (road, 120)));
        world.AddCity("Harbour", new(300, 0, 300));
        world.AddJunction(new(400, 0, 300));
        world.AddVehicle();
        world.Data.Facilities[0].Storage["Iron"] = 12;
        world.Data.Facilities[1].Rotation = new(0, 33, 0);
        world.Data.Routes.Add(new() { Path = [quarry, toolmaker], TransportableType = "Iron" });
        world.Data.BrokenVehicles = [new(new() { Name = "Old bus", Position = new(120, 0, 240) }) { ID = 7 }];
        world.Data.Markers.Add(new() { Name = "Start", Position = new(1, 2, 3) });
        world.Data.ContractCooldowns[4] = TestWorld.Start;
        world.Data.ContractSlots.Add(new() { IgContract = new() { CompletedCount = 3, Contract = new() { ID = 9 }, Filter = new RequireTargetInGameFilter { MatchID = 5 } } });
        world.Data.TagProductsNotification["Shop"] = 2;
    }
}
