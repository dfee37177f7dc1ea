using Simulation.Configuration;
using Simulation.Events;
using Simulation.Harbour;
using Simulation.Places;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Tests.Places;

/// <summary>The game's own rules in the country that every player starts in.</summary>
public sealed class CountryTests : CountryTest
{
    /// <summary>Every kind can be upgraded to the top, boosted and moved, for a price.</summary>
    [Test]
    public void EveryFactoryHasItsPrices()
    {
        var events = new SandboxEventProcessor(World);
        foreach (var type in Parameters.Current.FacilityInfos.Values)
        {
            var factory = FacilityData.Create(World,
                new FactoryCreationParam { ID = World.AllocateUniqueNodeID(), Name = type.Type, Position = new(500, 0, 500) });
            while (factory.LevelInfo.NextLevel is not null)
            {
                Assert.That(factory.RelocationCost(), Is.Positive, type.Type);
                Assert.That(factory.GetUpgradeInstantCompletePrice(), Is.Positive, type.Type);
                foreach (var ingredient in factory.Exports.SelectMany(export => export.Requirements.Keys))
                    Assert.That(factory.GetSupplyBoosterPriceShort(ingredient), Is.Positive, type.Type);
                events.FacilityUpgradeComplete(factory);
            }
        }
    }

    /// <summary>A player who buys ships as the port grows finds a deal for every slot, and the captain has time for all that is written.</summary>
    [Test]
    public void ThereIsAlwaysSomewhereToSail()
    {
        World.SendEvent.EntityContainerSeaportOpen(World.EntityContainers[0]);
        var seaport = World.Seaports[0];
        do
        {
            var level = Parameters.Current.ShipInfos.Values.SelectMany(type => type.LevelInfos)
                .Where(level => level.UnlockPlayerLevel <= seaport.LevelInfo.UnlockPlayerLevel)
                .MaxBy(level => level.FuelCapacity)!;
            var ship = ShipData.Create(World, new ShipCreationParam { ID = World.AllocateUniqueNodeID(), Type = level.BaseInfo.Type, Level = level.Level });
            for (var i = 0; i < seaport.TradeSlots.Count * 3; i++)
            {
                var deal = TradeManager.GenerateTradeDeal(World, seaport);
                Assert.That(deal, Is.Not.Null, $"{seaport.Level} {ship.TypeName} {ship.Level}");
                seaport.SetupTradeDeal(deal!, i % seaport.TradeSlots.Count, hasDelay: false);
                if (deal!.IsAccessible) VoyageLogTimespan.CalculateVoyageLogTimespan(ship, deal.TradeCity!);
            }
        }
        while (seaport.TryLevelUp());
    }
}
