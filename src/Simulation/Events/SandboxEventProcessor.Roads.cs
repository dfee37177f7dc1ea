/*
 * Builds, upgrades and reconnects roads, and looks up the terms of their speed boosters.
 * RoadCreate numbers the parts on the client and then creates the road from the same parameters on
 * either end. RoadUpgradeAll changes all levels first and refreshes junctions and surroundings
 * afterwards. TransferRoad serves the replacement of one node by another, as when a seaport takes
 * over from a ruin.
 */
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Model.Entities;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Traffic;
using Simulation.Roads;

namespace Simulation.Events;

public sealed partial class SandboxEventProcessor
{
    /// <summary>The client numbers the road and its junctions, so it builds before it sends. It has also paid already.</summary>
    public RoadData RoadCreate(RoadCreationParam param)
    {
        if (IsClient) AllocateIDs(param);
        var nodes = param.ConnectedNodes ?? [];
        // A missing end is passed as -1: nodes [7] give 7 and -1.
        TrackBuildRoad(nodes.Count > 0 ? nodes[0] : -1, nodes.Count > 1 ? nodes[1] : -1);

        var road = RoadData.Create(Sandbox, param);
        Player.RoadLengthKm += road.LengthKm;
        if (!IsClient) Player.Coins -= road.PurchaseCoinCost;
        return road;
    }

    /// <summary>Raises roads step by step to a level. Who pays for it is the caller's business.</summary>
    public void RoadUpgradeAll(List<int> ids, int toLevel)
    {
        var levelUps = 0;
        // All IDs are resolved before any road is raised.
        var roads = ids.ConvertAll(Sandbox.Roads.Require);
        HashSet<SandboxDataChildNode> touched = [];
        foreach (var road in roads)
            for (var level = road.Level + 1; level <= toLevel; level++)
            {
                if (road.TryLevelUp())
                {
                    TrackUpgradeRoad(level);
                    levelUps++;
                }
                // A set, so a junction shared by several upgraded roads is refreshed once.
                touched.UnionWith(road.Nodes);
            }

        foreach (var junction in touched.OfType<RoadJunctionData>()) Presenters.Roads.JunctionChanged(junction);
        foreach (var road in roads)
        {
            Presenters.Roads.SurroundingsChanged(road, animate: true);
            Presenters.Entities.OverlayChanged(road);
        }
        // One report carries the sum of the level-ups that succeeded.
        ContractManager.IncreaseContractProgress(Sandbox, new RoadLevelUp(levelUps));
    }

    /// <summary>The price and the duration of a booster for a road.</summary>
    public static (int Notes, QelTimespan Duration) GetSpeedBooster(SimulatonDataPacketTypes purchase) => purchase switch
    {
        SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseLong => (Parameters.Current.RoadSpeedBoosterNotesPriceLong, Parameters.Current.RoadSpeedBoosterDurationLong),
        SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseMedium => (Parameters.Current.RoadSpeedBoosterNotesPriceMedium, Parameters.Current.RoadSpeedBoosterDurationMedium),
        SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseShort => (Parameters.Current.RoadSpeedBoosterNotesPriceShort, Parameters.Current.RoadSpeedBoosterDurationShort),
        _ => throw new ArgumentOutOfRangeException(nameof(purchase), purchase, "speeds up no road"),
    };

    /// <summary>Hands the road of a node over to the one that replaces it.</summary>
    public void TransferRoad(int fromID, int toID)
    {
        // With no road at the old node there is nothing to move, and pathfinding isn't
        // recalculated.
        if (Sandbox.Roads.Find(road => road.IsConnectedTo(fromID)) is not { } road) return;
        Sandbox.DataChildNodeList.Find(node => node.ID == toID)?.ConnectToRoad(road);
        Sandbox.ReCalculateTrafficSignPathfinding();
    }

    private void AllocateIDs(RoadCreationParam param)
    {
        param.ID = Sandbox.AllocateUniqueNodeID();
        foreach (var junction in param.CreatedJunctions ?? [])
        {
            // Zero means not numbered yet. If the new road gets 41, a connection with Road 0
            // becomes 41, while one to road 17 stays.
            if (junction.ID == 0) junction.ID = Sandbox.AllocateUniqueNodeID();
            foreach (var connection in junction.RoadConnections)
                if (connection.Road == 0) connection.Road = param.ID;
        }
    }
}
