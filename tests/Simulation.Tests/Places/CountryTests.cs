using Simulation.Configuration;
using Simulation.Events;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Tests.Places;

/// <summary>The game's own rules in the country that every player starts in.</summary>
public sealed class CountryTests
{
    private GameFiles _files = null!;
    private SandboxData _world = null!;

    [SetUp]
    public void SetUp()
    {
        _files = new();
        Parameters.Current = Parameters.GetFromJsonAsset();
        Timekeeper.ResetAndStartPhysicsFrom(TestWorld.Start, isClient: true);
        _world = new(Parameters.GetSandboxBootstrap()!, new PlayerData(new() { Level = Parameters.Current.PlayerLevelInfos.Count }, isClient: false), false);
    }

    [TearDown]
    public void TearDown()
    {
        _files.Dispose();
        Assert.That(_files.Errors, Is.Empty);
    }

    /// <summary>Every kind can be upgraded to the top, boosted and moved, for a price.</summary>
    [Test]
    public void EveryFactoryHasItsPrices()
    {
        var events = new SandboxEventProcessor(_world);
        foreach (var type in Parameters.Current.FacilityInfos.Values)
        {
            var factory = FacilityData.Create(_world, new FactoryCreationParam { ID = _world.AllocateUniqueNodeID(), Name = type.Type, Position = new(500, 0, 500) });
            while (factory.LevelInfo.NextLevel is not null)
            {
                Assert.That(factory.RelocationCost(), Is.Positive, type.Type);
                Assert.That(factory.GetUpgradeInstantCompletePrice(), Is.Positive, type.Type);
                foreach (var ingredient in factory.Exports.SelectMany(export => export.Requirements.Keys)) Assert.That(factory.GetSupplyBoosterPriceShort(ingredient), Is.Positive, type.Type);
                events.FacilityUpgradeComplete(factory);
            }
        }
    }

    /// <summary>Who buys ships as the port grows finds a deal for every slot, and the captain has time for all that is written.</summary>
    [Test]
    public void ThereIsAlwaysSomewhereToSail()
    {
        _world.SendEvent.EntityContainerSeaportOpen(_world.EntityContainers[0]);
        var seaport = _world.Seaports[0];
        do
        {
            var level = Parameters.Current.ShipInfos.Values.SelectMany(type => type.LevelInfos).Where(level => level.UnlockPlayerLevel <= seaport.LevelInfo.UnlockPlayerLevel).MaxBy(level => level.FuelCapacity)!;
            var ship = ShipData.Create(_world, new ShipCreationParam { ID = _world.AllocateUniqueNodeID(), Type = level.BaseInfo.Type, Level = level.Level });
            for (var i = 0; i < seaport.TradeSlots.Count * 3; i++)
            {
                var deal = TradeManager.GenerateTradeDeal(_world, seaport);
                Assert.That(deal, Is.Not.Null, $"{seaport.Level} {ship.TypeName} {ship.Level}");
                seaport.SetupTradeDeal(deal!, i % seaport.TradeSlots.Count, hasDelay: false);
                if (deal!.IsAccessible) VoyageLogTimespan.CalculateVoyageLogTimespan(ship, deal.TradeCity!);
            }
        }
        while (seaport.TryLevelUp());
    }
}
