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

    /// <summary>The building stands on the other side of the road.</summary>
    private bool _rotatePlacement;

    /// <returns>False for what needs a road when none is near; it then stays where it was.</returns>
    public bool EvaluatePosition(Vector3 position, out RoadConnection? connection)
    {
        connection = null;
        if (Placeable is not { } placeable) return false;
        if (placeable.Placement != PlacementType.OnTerrain) return MoveSnap(placeable, position, out connection);

        ChangePosition(position, notConnected: false);
        return true;
    }

    public bool MoveSnap(Placeable placeable, Vector3 position, out RoadConnection? connection)
    {
        var radius = Parameters.Current.SnapRadiusPlacement;
        connection = World.GetRoadSnap(placeable.IgnoreCollisionWith, position, radius * radius);
        if (connection is not null) ChangePosition(connection);
        return connection is not null;
    }

    public void ChangePosition(RoadConnection connection)
    {
        if (Placeable is not { } placeable) return;
        if (_firstPlacement && placeable.SourceType == ElementSourceType.GasStation) CheckGasStationSide(placeable, connection);

        var side = GetLeftSide(connection) * (_rotatePlacement ? -1 : 1);
        placeable.SetPlacementInfo(connection.WorldPosition, Quaternion.Look(side), connection);
        var collides = CheckCollision(placeable, [connection.Road, .. placeable.IgnoreCollisionWith]);
        Refresh(placeable, collides, notConnected: false, CheckBoundaries(connection.WorldPosition));
    }

    /// <param name="position">On open ground.</param>
    /// <param name="notConnected">True if the building can't stay there, so nothing else is asked.</param>
    public void ChangePosition(Vector3 position, bool notConnected)
    {
        if (Placeable is not { } placeable) return;

        placeable.SetPlacementInfo(position, Quaternion.Identity, null);
        var collides = !notConnected && CheckCollision(placeable, placeable.IgnoreCollisionWith);
        Refresh(placeable, collides, notConnected, outOfBounds: !notConnected && CheckBoundaries(position));
    }

    public void SwitchPlacementSideOnRoad()
    {
        _rotatePlacement = !_rotatePlacement;
        if (Placeable?.RoadConnection is { } connection) ChangePosition(connection);
    }

    private static Vector3 GetLeftSide(RoadConnection connection)
    {
        var along = connection.Road.Spline.GetDirection(connection.RoadPosition);
        return new Vector3(-along.Z, 0, along.X).Normalized;
    }

    /// <returns>Whether it lies outside the player's land.</returns>
    private static bool CheckBoundaries(Vector3 position) => !World.Areas.Any(area => area.Unlocked && area.Bounds.Contains(position));

    private static bool CheckCollision(Placeable placeable, List<SandboxDataChildEntity> ignored)
    {
        placeable.CollidingIndeces.Clear();
        placeable.CurrentCollision.Clear();
        // where it stands, a road may have come closer since
        if (placeable.IsAtHome) return false;

        foreach (var (sphere, hits) in GetCollidingObjects(placeable, ignored))
        {
            if (hits.Count > 0) placeable.CollidingIndeces.Add(sphere);
            foreach (var entity in hits) placeable.CurrentCollision[entity] = entity.ColliderGetLayer();
        }

        return placeable.CurrentCollision.Count > 0;
    }

    /// <summary>Beside a road each sphere is asked twice.</summary>
    private static IEnumerable<(int Sphere, List<SandboxDataChildEntity> Hits)> GetCollidingObjects(
        Placeable placeable, List<SandboxDataChildEntity> ignored)
    {
        var position = placeable.Position!.Value;
        var roadside = new Sphere(RoadsideRadius) { Position = position + placeable.Rotation * Vector3.Forward * RoadsideDistance };
        foreach (var (index, sphere) in placeable.PlacementData.Layers.Index())
        {
            // there its own road is in the way too, where it bends
            if (placeable.Placement == PlacementType.AsideRoad)
                yield return (index, World.Colliders.GetCollidedObjects(roadside, sphere.Layer, placeable.IgnoreCollisionWith));
            yield return (index, World.Colliders.GetCollidedObjects(new Sphere(sphere.Radius) { Position = position }, sphere.Layer, ignored));
        }
    }

    /// <summary>A station that is moved begins on the side where it stands.</summary>
    private void CheckGasStationSide(Placeable placeable, RoadConnection connection)
    {
        var station = World.GasStations.Find(built => built.ID == placeable.OverlayData?.ID);
        _rotatePlacement = station is not null && Vector3.Dot(station.Rotation * Vector3.Forward, GetLeftSide(connection)) < 0;
        _firstPlacement = false;
    }

    private void Refresh(Placeable placeable, bool collides, bool notConnected, bool outOfBounds)
    {
        placeable.Status = placeable.IsAtHome ? PlacementStatus.NotMoved
            : collides ? PlacementStatus.Collision
            : notConnected ? PlacementStatus.NotConnected
            : outOfBounds ? PlacementStatus.OutOfBounds
            : PlacementStatus.Allowed;

        TEST_HIGHLIGHT(placeable);
        Indicator.Refresh(placeable);
        UIPlacementPanel.Current?.Refresh();
    }
}
