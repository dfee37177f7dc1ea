using Simulation.Boosters;
using Simulation.Model.Timed;
using Simulation.Players;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Tests.Boosters;

public sealed class BoosterTests
{
    private static readonly QelTimespan Minute = QelTimespan.FromMinutes(1);

    private TestWorld _world = null!;

    private PlayerData Player => _world.Sandbox.Player!;

    [SetUp]
    public void Begin() => _world = new() { IsClient = true };

    [TearDown]
    public void End() => _world.Dispose();

    [TestCase(CustomType.ExtraDrivers, 2)]
    [TestCase(CustomType.IncreasedRequestRewards, 3)]
    [TestCase(CustomType.InfiniteRequestGeneration, 3)]
    [TestCase(CustomType.BoostAllRoads, 3)]
    [TestCase(CustomType.InfinityFuel, 3)]
    public void DriversWorkSideBySideAndAllOthersOneAfterTheOther(CustomType type, int minutes)
    {
        Start(type, Minute);
        Start(type, Minute * 2);

        _world.Step(minutes * 300 - 1);
        Assert.That(Player.Boosters.Single().Booster!.IsOfType(type));
        _world.Step();
        Assert.That(Player.Boosters, Is.Empty);
    }

    [Test]
    public void OpenRoadsAddToABoostOfTheirOwnHoweverManyThereAre()
    {
        for (var i = 0; i < 120; i++) _world.AddRoad(new(100 + 5 * i, 0, 200), new(100 + 5 * i, 0, 300));
        RoadSpeedBoosterEndTimedEvent.StartRoadSpeedBooster(_world.Sandbox.Roads[0], Minute);

        Start(CustomType.BoostAllRoads, Minute * 2);
        _world.Step();

        Assert.That(_world.Sandbox.Roads.Take(2).Select(road => road.SpeedBoosterEnd - TestWorld.Start), Is.EqualTo(new[] { Minute * 3, Minute * 2 }));
        Assert.That(_world.TakeErrors(), Is.Empty);
    }

    [Test]
    public void ASignAddsUpItsSourcesAndGoesOutWithTheAlliance()
    {
        var later = Timestamp.Now + Minute;
        Start(CustomType.ExtraDrivers, Minute);
        Player.SubBoosters.Add(new() { Booster = new SubBooster.SubDrivers { Amount = 3, EndStamp = later } });
        Player.SubBoosters.Add(new() { Booster = new SubBooster.SubDrivers { Amount = 100, EndStamp = Timestamp.Now } });
        Player.Subscriptions.Add(new(new() { ContentType = "Drivers", ContentAmount = 4 }, later));
        Player.Subscriptions.Add(new(new() { ContentType = "Multiple", BundleSubscriptions = { new() { Type = "Drivers", Value = 5 } } }, later));
        var drivers = new BoostDataHandler(BoosterType.ExtraDrivers);
        drivers.RefreshRelatedBoosterData();
        drivers.RefreshRelatedSubscriptionData();
        Assert.That((drivers.IsStandardBoostActive(), drivers.GetTotalValue()), Is.EqualTo((true, 2 + 3 + 4 + 5)));

        var roads = new BoostDataHandler(BoosterType.AllianceRoads);
        Player.Alliance = new() { Boosters = { Road = { End = TestWorld.Start + Minute } } };
        roads.RefreshAllianceBoosterData();
        Assert.That(roads.IsAllianceBoostActive());
        Player.Alliance = null;
        roads.RefreshAllianceBoosterData();
        Assert.That(roads.IsAllianceBoostActive(), Is.False);
    }

    private void Start(CustomType type, QelTimespan time) => _world.Sandbox.SendEvent.StartBooster("0", 2, type, time);
}
