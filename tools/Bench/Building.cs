/*
 * Sets up a sandbox world, adds lanes at random and then measures two things: how often a
 * warehouse site gets a valid automatic road, and how much a frame slows down while the end of a
 * road is dragged. The constructor has to run before either measurement, because it loads the
 * world that even the static methods use. The dice have fixed seeds, so that repeated runs ask for
 * the same places.
 */
using System.Diagnostics;
using Client.Placement;
using Client.Placement.Roads;
using Client.Samples;
using Desktop.Previews;
using Desktop.Shell;
using Engine.Storage;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Bench;

/// <summary>The road tool, in a country that has been built on for long.</summary>
public sealed class Building : IDisposable
{
    private const int Nodes = 200, Sites = 600;

    private readonly GameHost _host = new(1280, 720, hidden: true);

    public Building()
    {
        if (AssetFolder.Find() is { } assets) Resources.Sources.Add(assets);
        PreviewList.All["world"]();
        PlacementScene.Build();
        Sample.Interface();
        var dice = new Random(1);
        // A lane that the rules refuse adds no node, so the tries are limited; the country may end
        // up with fewer than 200 nodes.
        for (var tries = 0; NodeCount < Nodes && tries < 5000; tries++) TryAddLane(dice);
        for (var i = 0; i < 40 || _host.IsWaiting; i++) _host.RunFrame(1 / 60.0);
    }

    public static int NodeCount => World.DataChildNodeList.Count;

    private static SandboxData World => SandboxData.Client!;

    /// <summary>The share that gets a road which the rules allow, of all places near a road where a warehouse may stand.</summary>
    public static double MeasureAutomaticRoads()
    {
        var (dice, valid) = (new Random(2), 0);
        var spheres = Parameters.Current.WarehousePlacementCollision.Layers;
        // Only a site in an unlocked area and free of collisions counts as tried. Others are drawn
        // again, so the share always refers to 600 usable sites.
        for (var tried = 0; tried < Sites;)
        {
            var site = PickNearRoad(dice, out _);
            if (World.GetArea(site) is not { Unlocked: true }) continue;
            if (spheres.Exists(sphere => World.Colliders.CollidesAll(new Sphere(sphere.Radius) { Position = site }, sphere.Layer, null))) continue;

            var warehouse = WarehouseData.Create(World, new WarehouseCreationParam
            {
                ID = World.AllocateUniqueNodeID(),
                Category = Parameters.WarehouseCategory.Retail,
                Position = site,
            });
            if (AutoBuildRoadPlan.Find(site) is { } road && AutoBuildRoadSnap.IsValid(site, road.WorldPosition)) valid++;
            // The warehouse must go again, or it would stand in the way of later sites.
            warehouse.Delete();
            tried++;
        }

        return (double)valid / Sites;
    }

    /// <summary>The middle frame in which the end of a road moves, in multiples of one in which it rests. The two take turns.</summary>
    public double MeasureDrag()
    {
        const int frames = 200;
        var tool = RoadBuildNodeTappingScript.Instance;
        UIPlacementPanel.Instance.StartRoadBuilding(null);
        tool.CreateRoad(new(622, 0, 800));

        var (moving, resting) = (new double[frames], new double[frames]);
        for (var i = 0; i < frames; i++)
        {
            // The end circles a fixed point at a distance of 25, by 3 degrees a frame, so it is
            // somewhere new each time. 200 frames make one turn and two thirds.
            var end = new Vector3(690, 0, 800) + Quaternion.Euler(0, i * 3, 0) * new Vector3(0, 0, 25);
            moving[i] = Time(() => tool.SnapAction(end, tool.Draft!.Spline.Knots.Count - 1));
            resting[i] = Time(null);
        }

        // Middle values keep single slow frames out, and the ratio depends less on the machine
        // than milliseconds would.
        return moving.Order().ElementAt(frames / 2) / resting.Order().ElementAt(frames / 2);
    }

    public void Dispose() => _host.Dispose();

    private static Vector3 PickNearRoad(Random dice, out RoadConnection road)
    {
        road = RoadConnection.CreateFromRoadPosition(World.Roads[dice.Next(World.Roads.Count)], dice.NextSingle());
        // The upper bound is exclusive: the place lies 10 to 59 units from the road, in any
        // direction.
        return road.WorldPosition + Quaternion.Euler(0, dice.Next(360), 0) * new Vector3(0, 0, dice.Next(10, 60));
    }

    private static void TryAddLane(Random dice)
    {
        var end = PickNearRoad(dice, out var road);
        var lane = new RoadDraft(World, SplineHelpers.Reset(road.WorldPosition, end, addHelpers: true));
        // The start has to join the road before Validate judges the lane.
        lane.Start.StickTo(road);
        lane.Validate();
        if (lane.IsAllowed) World.SendEvent.RoadCreationIntent(lane.Finish());
    }

    private double Time(Action? first)
    {
        var since = Stopwatch.GetTimestamp();
        first?.Invoke();
        _host.RunFrame(1 / 60.0);
        _host.Finish();
        return Stopwatch.GetElapsedTime(since).TotalMilliseconds;
    }
}
