using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Server.Rules.Places;

/// <summary>Factories, and the work on them.</summary>
internal static class FacilityRules
{
    public static bool CheckNew(World world, FactoryCreationParam data)
    {
        BuildingRules.CheckNew(world, data);
        var type = Parameters.Current.FacilityInfos.GetValueOrDefault(data.Name) ?? throw new RefusalException("nobody builds such factories");
        Requirements.RequireLevel(world, type.UnlockLevel);
        if (world.Sandbox.FacilityList.Exists(facility => facility.TypeInfo == type)) throw new RefusalException("there is one already");
        return true;
    }

    /// <summary>How long the construction takes is not the client's decision.</summary>
    public static void BeginConstruction(World world, FactoryCreationParam data)
    {
        var facility = world.Sandbox.FacilityDictionary[data.ID];
        var status = FacilityData.UpgradeUpdateRequirements(world.Sandbox, 2, facility.TypeInfo, null);
        var construction = facility.TypeInfo.GetUpgradeTimeInfo(1).TimeToUpgrade;
        if (construction.IsPositive)
        {
            status.Upgrading = status.IsPlacement = true;
            status.UpgradeTimestamp = world.Accept(data.UpgradeStatus?.UpgradeTimestamp ?? default, world.Stamp + construction);
        }
        facility.UpgradeStatus = status;
    }

    public static void Invest(World world, FacilityUpgradeParam data)
    {
        var facility = world.Sandbox.FacilityDictionary.Require(data.ID);
        if (facility.IsUpgrading || facility.LevelInfo.NextLevel is not { } next) return;

        var coins = facility.UpgradeStatus.RequiredCost;
        world.Player.PayWithCoins(coins);
        world.Processor.FacilityUpgradeStart(facility);
        world.Processor.FacilityUpgradeInvestment(facility, coins);
        facility.UpgradeStatus.UpgradeTimestamp = world.Accept(data.UpgradeTimestamp, world.Stamp + facility.TypeInfo.GetUpgradeTimeInfo(next.Level).TimeToUpgrade);
    }

    /// <summary>False for a construction that is over: the client may ask twice.</summary>
    public static bool IsUnderConstruction(World world, FacilityUpgradeParam data) =>
        world.Sandbox.FacilityDictionary.Require(data.ID).UpgradeStatus is { Upgrading: true, IsPlacement: true } || world.TurnDown(data.Cost);

    public static void EndConstruction(World world, FacilityUpgradeParam data)
    {
        var facility = world.Sandbox.FacilityDictionary[data.ID];
        world.Player.PayWithNotes(GetWaitPrice(world, facility, data.Cost));
        world.Processor.FacilityBuildCompleted(facility);
    }

    /// <summary>
    /// A factory where nobody works may skip the investment as well.
    /// Then the price tells that it isn't a second question about work that is over.
    /// </summary>
    public static bool CanEndUpgrade(World world, FacilityUpgradeParam data)
    {
        var facility = world.Sandbox.FacilityDictionary.Require(data.ID);
        return (facility.LevelInfo.NextLevel is not null && (facility.IsUpgrading || data.Cost == facility.GetUpgradeInstantCompletePrice()))
            || world.TurnDown(data.Cost);
    }

    public static void EndUpgrade(World world, FacilityUpgradeParam data)
    {
        var facility = world.Sandbox.FacilityDictionary[data.ID];
        world.Player.PayWithNotes(facility.IsUpgrading ? GetWaitPrice(world, facility, data.Cost) : facility.GetUpgradeInstantCompletePrice());
        world.Processor.FacilityUpgradeComplete(facility);
        world.Processor.TrackUpgrade(Buildables.Facility);
    }

    /// <summary>Notes for the rest of the work. The price falls while the event travels, and a broken link may hold that up for long.</summary>
    private static int GetWaitPrice(World world, FacilityData facility, int offered)
    {
        return offered >= PriceIn(World.Tolerance) ? offered : PriceIn(QelTimespan.Zero);

        int PriceIn(QelTimespan time) =>
            world.Stamp + time > facility.UpgradeStatus.UpgradeTimestamp ? 0 : world.At(time, facility.GetUpgradeTimerInstantCompletePrice);
    }
}
