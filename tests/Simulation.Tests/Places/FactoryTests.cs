/*
 * Follows a factory through building, upgrading, moving, deliveries and boosters, using small
 * tables whose numbers the checks rely on. SetUp opens a client world and overwrites the quarry's
 * times and prices. Most tests then change Data or Parameters before they first read the sandbox,
 * because saved factories are turned into live ones at that point. Steps only let the time of a
 * building site pass; the test itself completes the work through SandboxEventProcessor once Wait
 * has seen it finish.
 */
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.Tests.Places;

/// <summary>A quarry takes ten seconds to build and twenty to upgrade.</summary>
public sealed class FactoryTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        // Entry 0 holds the time and price for building the quarry, entry 1 those for going from
        // level 1 to 2.
        var times = Parameters.Current.FacilityInfos["Quarry"].LevelInvestmentInfos;
        times[0] = new() { TimeToUpgrade = QelTimespan.FromSeconds(10), NotesCost = 20 };
        times[1] = new() { TimeToUpgrade = QelTimespan.FromSeconds(20), NotesCost = 60, InvestmentSkipCost = 99 };
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    [Test]
    public void AFactoryIsBuiltUpgradedAndMoved()
    {
        var (sandbox, events) = (_world.Sandbox, new SandboxEventProcessor(_world.Sandbox));
        // The height of 4 is dropped: the quarry ends up on the ground at 0. It is also entered in
        // the sandbox's Exports under Iron straight away, while it is still being built.
        var quarry = FacilityData.HandlePlace(null, Parameters.Current.FacilityInfos["Quarry"], new(300, 4, 300), Quaternion.Euler(0, 90, 0))!;
        Assert.That((quarry.Position, quarry.Angles.Y, quarry.CountInStorage(TestWorld.Cargo("Iron"))),
            Is.EqualTo((new Vector3(300, 0, 300), 90f, SandboxDataChildFacility.MaxStorageCount)));
        Assert.That(sandbox.Exports[TestWorld.Cargo("Iron")], Is.EqualTo(new[] { quarry }));

        Wait(quarry, seconds: 10, price: 20);
        events.FacilityBuildCompleted(quarry);
        Assert.That((quarry.Level, quarry.IsUpgrading, quarry.UpgradeStatus.RequiredCost), Is.EqualTo((1, false, 255)));
        // 99 is the InvestmentSkipCost from SetUp, the price for skipping the investment; the
        // price for skipping the time is checked separately in Wait.
        Assert.That((quarry.GetUpgradeInstantCompletePrice(), quarry.StorageCap(TestWorld.Cargo("Iron"))), Is.EqualTo((99, 50)));

        // Paying the full RequiredCost of 255 meets the last requirement and starts the upgrade
        // without a further call. Wait depends on that, since it first checks IsUpgrading.
        sandbox.SendEvent.FacilityUpgradeInvestment(quarry, 255);
        Assert.That((quarry.UpgradeAllRequirementsFulfilled(), quarry.StorageCap(TestWorld.Cargo("Iron"))),
            Is.EqualTo((true, SandboxDataChildFacility.MaxStorageCount)));
        Wait(quarry, seconds: 20, price: 60);
        events.FacilityUpgradeComplete(quarry);
        // Level 2 is the quarry's highest, so TryLevelUp refuses.
        Assert.That((quarry.Level, quarry.IsUpgrading, quarry.TryLevelUp()), Is.EqualTo((2, false, false)));
        Assert.That((quarry.StorageCap(TestWorld.Cargo("Iron")), quarry.GetAvailablePlatforms(), quarry.GetLoadUnload().Milliseconds),
            Is.EqualTo((70, 2, 500)));

        // No rotation is passed, so the quarter turn from placing is lost and the quarry faces the
        // default way.
        FacilityData.HandleRelocate(null, quarry, new(400, 0, 400));
        Assert.That((quarry.Position, quarry.Rotation, quarry.IsRelocating), Is.EqualTo((new Vector3(400, 0, 400), Quaternion.Identity, false)));
    }

    [Test]
    public void ASavedQuarryAlsoDigsWhatTheTablesHaveGivenItSince()
    {
        var quarry = _world.AddFacility("Quarry", new(300, 0, 300));
        Assert.That(_world.Data.Facilities[0].Storage, Is.Empty);

        // The saved storage has no entry for Iron. Building the live quarry adds one, filled to
        // the maximum, so old saves gain products that are added to the tables later.
        Assert.That(_world.Facility(quarry).CountInStorage(TestWorld.Cargo("Iron")), Is.EqualTo(SandboxDataChildFacility.MaxStorageCount));
    }

    [TestCase(1, 40, "Notes")]
    [TestCase(2, 25, "Coins")]
    public void MovingCostsWhatTheLevelAsksFor(int level, int amount, string currency)
    {
        Parameters.Current.FacilityNoteMoveCost = 40;
        var quarry = _world.AddFacility("Quarry", new(300, 0, 300));
        // The level has to be set in Data before Facility builds the sandbox. Level 1 pays the
        // general FacilityNoteMoveCost in notes, level 2 a price in coins.
        _world.Data.Facilities[0].Level = level;

        Assert.That(_world.Facility(quarry).RelocationPrice is var price ? (price.Amount, price.Currency.Value) : default,
            Is.EqualTo(((long)amount, currency)));
    }

    /// <summary>While it is upgraded, a factory asks for goods like a town; otherwise everything goes into its storage.</summary>
    [Test]
    public void DeliveriesServeTheUpgradeOnlyWhileItRuns()
    {
        var toolmaker = _world.Facility(_world.AddFacility("Toolmaker", new(300, 0, 300)));
        var (wood, tool) = (TestWorld.Cargo("Wood"), TestWorld.Cargo("Tool"));
        toolmaker.CreateRequests(new() { ["Wood"] = 5 });
        // The request asks for five wood, but without an upgrade under way the three go into
        // storage and do not count towards it.
        toolmaker.TransportablesArrived(toolmaker.Requests[0], wood, 3, out _);
        Assert.That((toolmaker.CountInStorage(wood), toolmaker.HasRequestOf(wood), toolmaker.GetEndTransportables(true)[0]), Is.EqualTo((3, true, tool)));

        // The flag alone switches the factory over. The next five wood complete the request and
        // leave storage at three, which also shows that the earlier three were not credited.
        toolmaker.UpgradeStatus.Upgrading = true;
        Assert.That((toolmaker.HasRequestOf(wood), toolmaker.GetEndTransportables(false)[0]), Is.EqualTo((false, wood)));
        toolmaker.TransportablesArrived(toolmaker.Requests[0], wood, 5, out var vehicleRemoved);
        Assert.That((toolmaker.CountInStorage(wood), toolmaker.UpgradeRequiredTransportablesDelivered(), vehicleRemoved), Is.EqualTo((3, true, true)));
    }

    /// <summary>Two wood for 3 each and an iron for 2 make a tool for 100; a quarter off on the second level.</summary>
    [TestCase(1, 75 * 3, 25 * 3)]
    [TestCase(2, 169, 56)]
    public void BoostersCostTheIngredientsShareOfTheProduct(int level, int wood, int iron)
    {
        foreach (var (cargo, value) in new[] { ("Wood", 3), ("Iron", 2), ("Tool", 100) }) TestWorld.Cargo(cargo).Value = value;
        (Parameters.Current.FacilitySupplyBoosterPriceMultiplierShort, Parameters.Current.CurrencyConversionConstant) = (3, 1);
        var id = _world.AddFacility("Toolmaker", new(300, 0, 300));
        _world.Data.Facilities[0].Level = level;
        var toolmaker = _world.Facility(id);

        // The ingredients cost 2 × 3 + 2 = 8, of which wood is 6/8 and iron 2/8, so their shares
        // of the tool's 100 are 75 and 25. The multiplier makes that 225 and 75. A quarter off on
        // level 2 gives 168.75 and 56.25, rounded to 169 and 56.
        Assert.That((toolmaker.GetSupplyBoosterPriceShort(TestWorld.Cargo("Wood")), toolmaker.GetSupplyBoosterPriceShort(TestWorld.Cargo("Iron"))),
            Is.EqualTo((wood, iron)));
    }

    [Test]
    public void ChainsAreFollowedOnceEvenInACircle()
    {
        _world.AddFacility("Quarry", new(300, 0, 300));
        // Tool needs Iron, and Iron now needs Tool. The search has to remember what it has seen,
        // or it would not end; Tool itself is listed once, as an ingredient of Iron.
        TestWorld.Cargo("Iron").Requirements[TestWorld.Cargo("Tool")] = 1;
        _world.AddFacility("Toolmaker", new(400, 0, 400));
        var toolmaker = Parameters.Current.FacilityInfos["Toolmaker"];

        Assert.That(FacilityData.GetProductionRequirements(_world.Sandbox, toolmaker), Is.EqualTo(new[] { "Wood", "Iron", "Tool" }));
        Assert.That((FacilityData.SupplyChainContains(_world.Sandbox, toolmaker, ["Iron"]), FacilityData.SupplyChainContains(_world.Sandbox, toolmaker, ["Gold"])),
            Is.EqualTo((true, false)));
    }

    [Test]
    public void TheLogOfLevelsTellsWhatChanges()
    {
        var log = _world.Facility(_world.AddFacility("Quarry", new(300, 0, 300))).GetUpgradeChangeLog();

        // Only levels above the current one are listed. The increase of 20 is the step in storage
        // from 50 to 70.
        Assert.That(log.Keys, Is.EqualTo(new[] { 2 }));
        Assert.That((log[2].CapacityIncrease, log[2].Diff.LoadingSpeedMultiplier, log[2].MovableChanged), Is.EqualTo((20, 1f, true)));
    }

    /// <summary>The work can be bought off, for less and less.</summary>
    private void Wait(FacilityData facility, int seconds, int price)
    {
        Assert.That((facility.IsUpgrading, facility.GetUpgradeTimerInstantCompletePrice()), Is.EqualTo((true, price)));
        // Half the time leaves half the price, so 20 becomes 10 after 25 steps. The integer
        // divisions come out exactly only while seconds and price are even.
        _world.Step(seconds * 5 / 2);
        Assert.That(facility.GetUpgradeTimerInstantCompletePrice(), Is.EqualTo(price / 2));
        _world.Step(seconds * 5 / 2);
        // At exactly the end the work is not yet complete and the price stays at its minimum of 1
        // instead of reaching 0. The stamp has to pass the end, which takes one more step.
        Assert.That((facility.GetIsUpgradeComplete(), facility.GetUpgradeTimerInstantCompletePrice()), Is.EqualTo((false, 1)));
        _world.Step();
        Assert.That(facility.GetIsUpgradeComplete());
    }
}
