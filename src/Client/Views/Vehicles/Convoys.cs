using Engine.Scenes;
using Simulation.Vehicles;

namespace Client.Views.Vehicles;

/// <summary>
/// Sits at the root of all vehicles. In the model, those that were sent together lie in one place as long as they drive;
/// in the picture, whoever is too near behind another one stays further back on its own way.
/// </summary>
public sealed class Convoys : Component
{
    /// <summary>Between bumpers.</summary>
    private const float Gap = 1.2f;

    /// <summary>More than two long vehicles need between their middles.</summary>
    private const float Reach = 9;

    /// <summary>Less than to the next lane.</summary>
    private const float HalfLane = 0.9f;

    /// <summary>The squared sum of two directions that lie a little more than a right angle apart. Beyond, both only pass each other.</summary>
    private const float LeastAgreement = 1.6f;

    /// <summary>Closer than that, neither is the first.</summary>
    private const float SideBySide = 0.5f;

    private readonly List<Vehicle> _traffic = [];

    protected override void OnFrame()
    {
        _traffic.Clear();
        foreach (var child in Object.Children)
        {
            if (!child.ActiveSelf || child.Get<Vehicle>() is not { } vehicle) continue;
            vehicle.Trail.Room = float.PositiveInfinity;
            if (vehicle.IsOnItsWay) _traffic.Add(vehicle);
        }

        // From west to east, each has only the next few to look at.
        _traffic.Sort(static (one, other) => one.WorldPosition.X.CompareTo(other.WorldPosition.X));
        for (var i = 0; i < _traffic.Count; i++)
        {
            var (one, east) = (_traffic[i], _traffic[i].WorldPosition.X + Reach);
            for (var next = i + 1; next < _traffic.Count && _traffic[next].WorldPosition.X < east; next++) Compare(one, _traffic[next]);
        }
    }

    /// <summary>Tells whoever comes second how much room there is.</summary>
    private static void Compare(Vehicle one, Vehicle other)
    {
        float lead;
        bool isSecond;
        if (GetLeadOnLane(one.Data, other.Data) is { } onLane)
        {
            lead = onLane + one.Trail.Behind - other.Trail.Behind;
            // at the end of a road the model has all in the same place
            isSecond = onLane != 0 ? onLane > 0 : lead != 0 ? lead > 0 : one.ID > other.ID;
        }
        else if (GetLeadInSight(one.Object, other.Object) is { } inSight)
        {
            lead = inSight;
            isSecond = MathF.Abs(inSight) < SideBySide ? one.ID > other.ID : inSight > 0;
        }
        else return;

        var second = isSecond ? one : other;
        second.Trail.Room = MathF.Min(second.Trail.Room, (isSecond ? lead : -lead) - (one.Length + other.Length) / 2 - Gap);
    }

    /// <returns>How many metres the model has the other one ahead; none unless they share a lane.</returns>
    private static float? GetLeadOnLane(VehicleData one, VehicleData other) =>
        one.OnTheRoad && other.OnTheRoad && one.CurrentRoad == other.CurrentRoad
            && one.PathMoveDirection == other.PathMoveDirection && MathF.Abs(one.CurrentLane - other.CurrentLane) < 0.5f
            ? (other.RoadPosition - one.RoadPosition) * one.PathMoveDirection * one.CurrentRoad!.Spline.Length
            : null;

    /// <summary>Where roads meet, on roundabouts and in yards.</summary>
    private static float? GetLeadInSight(SceneObject one, SceneObject other)
    {
        var between = other.Position - one.Position;
        if (between.LengthSquared > Reach * Reach) return null;

        // On a bend, it's the mean of both directions that leads from one to the other.
        var direction = one.Forward + other.Forward;
        if (direction.LengthSquared < LeastAgreement) return null;
        var lead = Vector3.Dot(between, direction.Normalized);
        return between.LengthSquared - lead * lead < HalfLane * HalfLane ? lead : null;
    }
}
