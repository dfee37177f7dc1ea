/*
 * Moves a vehicle by one step per PhysicsTick. The step keeps the old state in the Last fields,
 * then circles a city, waits in a facility or drives. Drive settles the speed, and with it the
 * wanted lane, before it moves along the road; NavigateBehaviour takes over when the target
 * position falls within the step. Positions are fractions of a road from 0 to 1, so moves are
 * scaled by its invLength and signed by PathMoveDirection.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

/// <summary>How a vehicle drives: one step moves it along its road, or through the node that it reaches.</summary>
public sealed partial class VehicleData
{
    private const float LeastMove = 1e-6f;

    private SandboxDataChildFacility RouteEnd => CurrentTargetNodeIndex == 0 ? Route!.Source : Route!.Destination;

    public void PhysicsTick(QelTimespan interval)
    {
        if (Sandbox.StopSimulation) return;

        // Must come before OnTheRoad is cleared, or LastOnTheRoad would be false after every step.
        RememberStep();
        OnTheRoad = false;
        if (CityTheVehicleIsOnRightNow is not null && CityTheVehicleIsOnRightNow == NodeAtTargetPosition) CityBehaviour(interval);
        else if (FacilityTheVehicleIsOnRightNow is not null && FacilityTheVehicleIsOnRightNow == NodeAtTargetPosition) FacilityBehaviour(interval);
        else Drive(interval);
    }

    /// <summary>How fast it will be after some seconds. Somebody slower ahead is overtaken, or followed at a distance.</summary>
    public float GetNewSpeedWithDelta(float seconds)
    {
        var speed = Speed + LevelInfo.Acceleration * seconds;
        if (GetVehicleAheadOnCurrentRoad() is not { } ahead || ahead.Speed >= Speed)
        {
            if (IsPrevLaneFreeToUse()) ReturnToOuterLane();
        }
        else if (IsClose(ahead))
        {
            // Without a free lane it drops at once to half the speed of the one ahead: behind a 10
            // it does at most 5, and as 10 is not slower than 5, it may speed up again in the next
            // step.
            if (CurrentRoad!.LevelInfo.lanes > 0 && IsNextLaneFreeToUse()) TargetLane = MathF.Floor(CurrentLane) + 1;
            else speed = MathF.Min(speed, ahead.Speed * 0.5f);
        }
        return MathF.Min(speed, GetTopSpeed());
    }

    public void MovementLogic(QelTimespan interval, SandboxDataChildFacility target, out bool atTarget)
    {
        atTarget = false;
        var move = GetDeltaMoveAmount(interval.Seconds);
        // A step from 0.75 by 0.1 towards 0.8 doesn't fit, so NavigateBehaviour gets 0.85 and can
        // carry the extra 0.05 into another road. Without a direction it navigates at once.
        if (PathMoveDirection != 0 && MathF.Abs(GetRemainingPos()) > MathF.Abs(move)) RoadPosition += move;
        else NavigateBehaviour(target, RoadPosition + move, out atTarget);
    }

    /// <summary>Driving burns fuel, standing doesn't. An empty vehicle goes on, slowly.</summary>
    public void UpdateFuel(QelTimespan interval, float oldPosition)
    {
        if (MathF.Abs(oldPosition - RoadPosition) > LeastMove) Fuel = MathF.Max(Fuel - interval.Seconds, 0);
    }

    /// <summary>In parts of the road, with the sign of the direction.</summary>
    public float GetDeltaMoveAmount(float seconds) => Speed * seconds * CurrentRoad!.Spline.invLength * PathMoveDirection;

    public float GetNewPositionsWithDelta(float seconds) => Math.Clamp(RoadPosition + GetDeltaMoveAmount(seconds), 0, 1);

    /// <summary>
    /// With direction 0 both halves apply, so any position counts as reached.
    /// </summary>
    public bool HasReached(float position) =>
        PathMoveDirection >= 0 && position >= TargetRoadPosition || PathMoveDirection <= 0 && position <= TargetRoadPosition;

    /// <summary>
    /// Strict, unlike HasReached: exactly at the target is not past it, and without a direction
    /// nothing is.
    /// </summary>
    public bool HasPassed(float position) =>
        PathMoveDirection > 0 && position > TargetRoadPosition || PathMoveDirection < 0 && position < TargetRoadPosition;

    public float GetRemainingPos() => PathMoveDirection > 0 ? TargetRoadPosition - RoadPosition : RoadPosition - TargetRoadPosition;

    public Vector3 GetWorldPosition() => CurrentRoad!.GetWorldPoint(RoadPosition);

    private void RememberStep()
    {
        LastRoad = CurrentRoad;
        LastPosition = Position;
        LastRoadPosition = RoadPosition;
        LastLane = CurrentLane;
        LastLaneSpeed = LaneMovingSpeed;
        LastPathMoveDirection = PathMoveDirection;
        LastOnTheRoad = OnTheRoad;
    }

    private void Drive(QelTimespan interval)
    {
        OnTheRoad = true;
        if (CurrentRoad is null || Route is null) return;

        var oldPosition = RoadPosition;
        Speed = GetNewSpeedWithDelta(interval.Seconds);
        MovementLogic(interval, RouteEnd, out var atTarget);
        // Without a way on from the node that it reached, it is in the garage now.
        if (atTarget || CurrentRoad is null) return;

        // Skipped on arrival, so that PlaceOnRoad doesn't overwrite the position that EnterCity
        // has set on the roundabout.
        LaneBehaviour(interval);
        UpdateFuel(interval, oldPosition);
        PlaceOnRoad();
    }

    private void PlaceOnRoad()
    {
        Position = GetWorldPosition();
        Direction = CurrentRoad!.Spline.GetDirection(RoadPosition) * (PathMoveDirection < 0 ? -1 : 1);
    }

    private float GetTopSpeed()
    {
        var road = CurrentRoad!;
        var limit = LevelInfo.Speed * VehicleSpeedScale;
        if (Fuel <= 0) limit *= Parameters.Current.VehicleOutOfFuelSpeedFactor;
        // The road's limit comes before the boosts, which can therefore exceed it: a vehicle for
        // 80 on a road for 50 gets 50, and a factor of 2 then makes 100.
        if (!TypeInfo.IgnoreSpeedLimit) limit = MathF.Min(limit, road.LevelInfo.maxSpeed * VehicleSpeedScale);
        if (road.HasBoostActive) limit *= Parameters.Current.RoadSpeedBoosterSpeedMultiplier;
        if (Sandbox.FasterSimulation) limit *= SandboxData.FasterSimulationSpeed;
        if (Sandbox.Player?.Alliance?.Boosters.Road is { Level: not 0, IsActive: true } booster) limit *= (float)(1 + booster.LevelInfo!.Speed / 100);
        return limit;
    }
}
