/*
 * Builds a living world from a JSON copy of the start and uses its roads to connect cities,
 * facilities and junctions. The start must already hold its roads, as later ones do not reach the
 * copy.
 */
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Roads;
using World.Tables;

namespace World.Country;

/// <summary>Finds where places sit on the roads, with the game's own roads.</summary>
public sealed class RoadNetwork
{
    private readonly SandboxData _world;
    private readonly ILookup<int, int> _roadsOfNodes;

    public RoadNetwork(WorldTables tables, SandboxData.Serialized start)
    {
        // The living roads write into the form that they are made from.
        _world = new(JSON.From<SandboxData.Serialized>(JSON.To(start))!, null, isClient: false);
        // Links are written from either side, as a road's Nodes or a junction's Roads; both are
        // turned into pairs of node and road.
        _roadsOfNodes = tables["roads"].SelectMany(road => road.List("Nodes").Select(node => (Node: int.Parse(node), Road: road.Int("ID"))))
            .Concat(tables["junctions"].SelectMany(junction => junction.List("Roads").Select(road => (Node: junction.Int("ID"), Road: int.Parse(road)))))
            .ToLookup(pair => pair.Node, pair => pair.Road);
    }

    /// <summary>
    /// The node needs its ID and position beforehand. Without roads in the lookup it comes back
    /// unconnected, and an unknown road is reported and skipped.
    /// </summary>
    public T Connect<T>(Row row, T node) where T : SerializedSandboxDataChildNode
    {
        foreach (var id in _roadsOfNodes[node.ID])
            if (_world.FindRoad(id) is { } road) node.RoadConnections.Add(new(RoadConnection.Create(road, node.Position)));
            else row.Want(false, "ID", $"a road {id} is to lead there, but roads.csv has none of that number");
        return node;
    }
}
