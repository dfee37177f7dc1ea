using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

/// <summary>
/// Places and speeds on the roundabout of a town. Vehicles go round with a falling angle: from the right of the town to behind it.
/// Angles are worked out in double precision: the last bits of MathF's are each system's own, and both ends must agree.
/// </summary>
public static class VehicleDataCalculator
{
    private static float Radius => Parameters.Current.RoundaboutRadius;

    /// <summary>The angle at which a vehicle comes in, in radians.</summary>
    public static float CalculateUnNormalizedPositionOnRoundabout(VehicleData vehicle, SandboxDataChildNode node) =>
        CalculateUnNormalizedPositionOnRoundabout(vehicle.Position, node);

    public static float CalculateUnNormalizedPositionOnRoundabout(Vector3 position, SandboxDataChildNode node)
    {
        var direction = ((position - node.Position) with { Y = 0 }).Normalized;
        var angle = (float)Math.Acos(Math.Clamp(direction.X, -1, 1));
        return position.Z < node.Position.Z ? angle : -angle;
    }

    public static Vector3 GetNewRoundaboutPosition(float angle, Vector3 cityPosition) =>
        cityPosition + new Vector3((float)Math.Cos(angle), 0, -(float)Math.Sin(angle)) * Radius;

    /// <summary>Units of the map per second. Boosters don't count here.</summary>
    public static float GetRoundaboutSpeedWithDelta(VehicleData vehicle, float seconds)
    {
        var limit = vehicle.LevelInfo.Speed * VehicleData.VehicleSpeedScale;
        if (vehicle.Sandbox.FasterSimulation) limit *= SandboxData.FasterSimulationSpeed;
        if (vehicle.Fuel <= 0) limit *= Parameters.Current.VehicleOutOfFuelSpeedFactor;
        limit = MathF.Min(limit, Parameters.Current.RoundaboutSpeedLimit * VehicleData.VehicleSpeedScale);
        return MathF.Min(vehicle.Speed + vehicle.LevelInfo.Acceleration * seconds, limit);
    }

    /// <summary>Radians.</summary>
    public static float GetRoundaboutRelativeSpeed(float speed, float seconds) => speed * seconds / Radius;

    /// <summary>From 0 to 1 into radians.</summary>
    public static float UnNormalizeRoundaboutPosition(float position) => (2 * position - 1) * MathF.PI;

    public static float NormalizeRoundaboutPosition(float angle) => (angle / MathF.PI + 1) * 0.5f;
}
