using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Traffic;

namespace Server.Rules.Traffic;

internal static class RoadRules
{
    /// <summary>Nobody draws a road with so many bends.</summary>
    private const int MostKnots = 500;

    public static bool CheckNew(World world, RoadCreationParam data)
    {
        Requirements.RequireNew(world, data.ID);
        foreach (var junction in data.CreatedJunctions ?? [])
        {
            Requirements.RequireNew(world, junction.ID);
            Requirements.RequireOnMap(world, junction.Position);
        }
        if (data.Spline.Knots.Count is < 2 or > MostKnots) throw new RefusalException("that is no road");
        Requirements.RequireOnMap(world, data.Position);
        foreach (var knot in data.Spline.Knots) Requirements.RequireOnMap(world, data.Spline.SplinePosition + knot);
        return true;
    }

    public static void Upgrade(World world, IDListUpgradeParam data)
    {
        var roads = data.IDs.ConvertAll(world.Sandbox.Roads.Require);
        var level = Parameters.Current.RoadLevelInfos.RequireLevel(data.Level);
        if (world.Player.UnlockedRoadLevel < data.Level) Requirements.RequireLevel(world, level.UnlockPlayerLevel);

        world.Player.PayWithCoins(roads.Sum(road => (long)road.UpgradeCoinCostToLvl(data.Level)));
        world.Processor.RoadUpgradeAll(data.IDs, data.Level);
    }

    public static bool Unlock(World world, LevelParam data) =>
        world.Buy(Parameters.Current.RoadLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost, world.Player.UnlockedRoadLevel >= data.Level);
}
