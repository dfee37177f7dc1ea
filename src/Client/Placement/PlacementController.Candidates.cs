using Client.Placement.Buildings;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Placement;

// Where a building would stand for a point of the map, and whether it may.
public sealed partial class PlacementController
{
    /// <summary>The ground that a gas station takes: metres from the middle of its road, and around that.</summary>
    private const float RoadsideDistance = 8.75f, RoadsideRadius = 3.5f;

    private bool _firstPlacement = true;

    /// <summary>It stands on the other side of the road.</summary>
    private bool _rotatePlacement;

    /// <returns>False for what needs a road when none is near; it then stays where it was.</returns>
    public bool EvaluatePosition(Vector3 position)
    {
        if (Placeable is not { } placeable) return false;
        if (placeable.Placement != PlacementType.OnTerrain) return MoveSnap(placeable, position);

        ChangePosition(placeable, position);
        return true;
    }

    public void SwitchPlacementSideOnRoad()
    {
        _rotatePlacement = !_rotatePlacement;
        if (Placeable is { RoadConnection: { } connection } placeable) ChangePosition(placeable, connection);
    }

    private static Vector3 GetLeftSide(RoadConnection connection)
    {
        var along = connection.Road.Spline.GetDirection(connection.RoadPosition);
        return new Vector3(-along.Z, 0, along.X).Normalized;
    }

    private static bool CheckBoundaries(Vector3 position) => World.Areas.Any(area => area.Unlocked && area.Bounds.Contains(position));

    private static void Probe(Placeable placeable, int index, Sphere probe, List<SandboxDataChildEntity> ignored)
    {
        var hits = World.Colliders.GetCollidedObjects(probe, placeable.PlacementData.Layers[index].Layer, ignored);
        if (hits.Count > 0) placeable.CollidingIndeces.Add(index);
        foreach (var entity in hits) placeable.CurrentCollision[entity] = entity.ColliderGetLayer();
    }

    private bool MoveSnap(Placeable placeable, Vector3 position)
    {
        var radius = Parameters.Current.SnapRadiusPlacement;
        if (World.GetRoadSnap(placeable.IgnoreCollisionWith, position, radius * radius) is not { } connection) return false;

        ChangePosition(placeable, connection);
        return true;
    }

    private void ChangePosition(Placeable placeable, RoadConnection connection)
    {
        if (_firstPlacement && placeable.SourceType == ElementSourceType.GasStation) CheckGasStationSide(placeable, connection);

        var side = GetLeftSide(connection) * (_rotatePlacement ? -1 : 1);
        placeable.SetPlacementInfo(connection.WorldPosition, Quaternion.Look(side), connection);
        CheckCollision(placeable, [connection.Road, .. placeable.IgnoreCollisionWith]);
        Refresh(placeable, notMoved: false);
    }

    private void ChangePosition(Placeable placeable, Vector3 position)
    {
        var notMoved = placeable.Position == position;
        placeable.SetPlacementInfo(position, Quaternion.Identity, null);
        CheckCollision(placeable, placeable.IgnoreCollisionWith);
        Refresh(placeable, notMoved);
    }

    /// <summary>A station that is moved begins on the side where it stands.</summary>
    private void CheckGasStationSide(Placeable placeable, RoadConnection connection)
    {
        var station = World.GasStations.Find(built => built.ID == placeable.OverlayData?.ID);
        _rotatePlacement = station is not null && Vector3.Dot(station.Rotation * Vector3.Forward, GetLeftSide(connection)) < 0;
        _firstPlacement = false;
    }

    private static void CheckCollision(Placeable placeable, List<SandboxDataChildEntity> ignored)
    {
        placeable.CollidingIndeces.Clear();
        placeable.CurrentCollision.Clear();

        var position = placeable.Position!.Value;
        var roadside = new Sphere(RoadsideRadius) { Position = position + placeable.Rotation * Vector3.Forward * RoadsideDistance };
        foreach (var (index, sphere) in placeable.PlacementData.Layers.Index())
        {
            // there its own road is in the way too, where it bends
            if (placeable.Placement == PlacementType.AsideRoad) Probe(placeable, index, roadside, placeable.IgnoreCollisionWith);
            Probe(placeable, index, new(sphere.Radius) { Position = position }, ignored);
        }
    }

    private void Refresh(Placeable placeable, bool notMoved)
    {
        placeable.Status = placeable.CurrentCollision.Count > 0 ? PlacementStatus.Collision
            : !CheckBoundaries(placeable.Position!.Value) ? PlacementStatus.OutOfBounds
            : notMoved ? PlacementStatus.NotMoved
            : PlacementStatus.Allowed;

        HighlightObstacles(placeable);
        Indicator.Refresh(placeable);
        UIPlacementPanel.Current?.Refresh();
    }
}
