/*
 * Checks roads that players draw, and carries out upgrades and unlocks. Checks come before payment
 * and change, and a RefusalException ends the request. Costs come from the server's parameters and
 * its own roads, not from the message.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Traffic;

namespace Server.Rules.Traffic;

internal static class RoadRules
{
    // The road tool draws five knots at most, with a node or a new junction at each of the two ends.
    private const int MostKnots = 8;
    private const int MostJoints = 4;

    /// <summary>From one corner of the country to the opposite one and back is about 2,300.</summary>
    private const float LongestRoad = 3500;

    /// <summary>
    /// Changes nothing in the world: it gives true or throws.
    /// </summary>
    public static bool CheckNew(World world, RoadCreationParam data)
    {
        Requirements.RequireNew(world, data.ID);
        var knots = data.Spline.Knots;
        if (knots.Count is < 2 or > MostKnots) throw new RefusalException("that is no road");
        // Adds up the straight legs between neighbouring knots: (0,0,0), (3,0,4), (3,0,10) make 5
        // + 6 = 11.
        if (knots.Zip(knots.Skip(1)).Sum(leg => (leg.Second - leg.First).Length) > LongestRoad) throw new RefusalException("the road is too long");
        // A missing list counts as none, since a comparison with null is false.
        if (data.CreatedJunctions?.Count > MostJoints || data.ConnectedNodes?.Count > MostJoints) throw new RefusalException("a road has two ends");
        foreach (var junction in data.CreatedJunctions ?? [])
        {
            Requirements.RequireNew(world, junction.ID);
            Requirements.RequireOnMap(world, junction.Position);
            if (junction.RoadConnections.Count > MostJoints) throw new RefusalException("a new junction joins two roads");
        }
        Requirements.RequireOnMap(world, data.Position);
        // Knots are relative to the spline's position, so that is added before the map is asked.
        foreach (var knot in knots) Requirements.RequireOnMap(world, data.Spline.SplinePosition + knot);
        return true;
    }

    public static void Upgrade(World world, IDListUpgradeParam data)
    {
        var roads = data.IDs.ConvertAll(world.Sandbox.Roads.Require);
        var level = Parameters.Current.RoadLevelInfos.RequireLevel(data.Level);
        // Whoever has unlocked this road level already needs no player level for it.
        if (world.Player.UnlockedRoadLevel < data.Level) Requirements.RequireLevel(world, level.UnlockPlayerLevel);

        // Summed as long, so that many expensive roads can't overflow an int.
        world.Player.PayWithCoins(roads.Sum(road => (long)road.UpgradeCoinCostToLvl(data.Level)));
        world.Processor.RoadUpgradeAll(data.IDs, data.Level);
    }

    public static bool Unlock(World world, LevelParam data) =>
        world.Buy(Parameters.Current.RoadLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost, world.Player.UnlockedRoadLevel >= data.Level);
}
