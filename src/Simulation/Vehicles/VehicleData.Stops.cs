using Simulation.Configuration;
using Simulation.Events;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.Vehicles;

/// <summary>A vehicle's stops at the ends of its route.</summary>
public sealed partial class VehicleData
{
    private bool HasNothingToUnload => CurrentTargetNodeIndex == 1 && CargoCount == 0;

    /// <summary>The vehicle drives once around the town before it unloads.</summary>
    public void EnterCity(CityData city)
    {
        CityTheVehicleIsOnRightNow = city;
        var radius = Parameters.Current.RoundaboutRadius;
        var cut = CurrentRoad!.LevelInfo.HalfRoadWidth / radius * CornerCut;
        var entry = VehicleDataCalculator.CalculateUnNormalizedPositionOnRoundabout(this, city);
        RoundaboutPosition = entry - cut;
        TargetRoundaboutPosition = entry - 2 * MathF.PI * (radius - cut) / radius;
        Position = VehicleDataCalculator.GetNewRoundaboutPosition(RoundaboutPosition, city.Position);
    }

    public void CityBehaviour(QelTimespan interval)
    {
        var speed = VehicleDataCalculator.GetRoundaboutSpeedWithDelta(this, interval.Seconds);
        RoundaboutPosition -= VehicleDataCalculator.GetRoundaboutRelativeSpeed(speed, interval.Seconds);
        Position = VehicleDataCalculator.GetNewRoundaboutPosition(RoundaboutPosition, CityTheVehicleIsOnRightNow!.Position);
        if (RoundaboutPosition <= TargetRoundaboutPosition) ExitCity();
    }

    /// <summary>Unloads, whatever the town still wants, and turns back.</summary>
    public void ExitCity()
    {
        var (city, cargo) = (CityTheVehicleIsOnRightNow!, Route!.TransportableInfo);
        if (city.GetRequest(cargo) is not { } request)
        {
            var choices = string.Join(", ", city.Requests.Select(choice => choice.TransportableInfo.Type));
            ErrorResetToGarage($"Request was null at city {city}, route transportable: {cargo.Type}, choices were {choices}");
            return;
        }

        DropOffCargo(request, out var vehicleRemoved);
        if (vehicleRemoved) return;
        TurnBack();
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    /// <param name="request">What the cargo is for.</param>
    /// <param name="vehicleRemoved">That was all that the request lacked: everybody who served it is in the garage now.</param>
    public void DropOffCargo(TransportableRequest request, out bool vehicleRemoved)
    {
        // A vehicle that is sent to the garage forgets its route.
        var (route, count) = (Route!, CargoCount);
        CargoCount = 0;
        CityTheVehicleIsOnRightNow = null;
        request.Facility.TransportablesArrived(request, route.TransportableInfo, count, out vehicleRemoved);
        SandboxEventProcessor.TrackDelivery(Sandbox, route, count);
    }

    /// <summary>The vehicle queues, unless it has come to unload nothing.</summary>
    public void EnterFacility(SandboxDataChildFacility facility)
    {
        FacilityTheVehicleIsOnRightNow = facility;
        if (!HasNothingToUnload) facility.VehicleQueue.Add(ID);
    }

    public void FacilityBehaviour(QelTimespan interval)
    {
        Position = FacilityTheVehicleIsOnRightNow!.Position;
        CheckExitFacilityWithVehicleError();
    }

    /// <summary>An empty vehicle that nobody serves would wait for ever.</summary>
    public void CheckExitFacilityWithVehicleError()
    {
        var facility = FacilityTheVehicleIsOnRightNow!;
        if (!HasNothingToUnload || facility.VehicleQueue.Contains(ID) || facility.VehicleLoadingUnloadingIDs.Contains(ID)) return;

        LogNoTrace("Vehicle waiting in destination facility with no cargo + not in queue/loading, force exit facility");
        LoadUnloadTimer = QelTimespan.Zero;
        ExitFacility();
    }

    /// <summary>Loaded or unloaded, it turns towards the other end of its route.</summary>
    public void ExitFacility()
    {
        FacilityTheVehicleIsOnRightNow = null;
        Position = GetWorldPosition();
        TurnBack();
    }

    public void CycleTargets() => CurrentTargetNodeIndex = 1 - CurrentTargetNodeIndex;

    private void TurnBack()
    {
        CycleTargets();
        var target = RouteEnd;
        if (NodeAtTargetPosition?.GetHeadingTo(target) is not { } heading)
        {
            ErrorResetToGarage($"No heading to {target}");
            return;
        }

        // Usually it leaves as it came. A new route, or a new road, may lead another way.
        if (UpdateVehicleRoad(CurrentRoad, heading.Road)) RoadPosition = heading.Road.GetClosestPoint(NodeAtTargetPosition);
        SwitchSegment(target, heading);
    }
}
