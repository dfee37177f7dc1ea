using Simulation.Model;
using Simulation.Roads;

namespace Simulation.Vehicles;

/// <summary>How a vehicle finds its way and drives.</summary>
public sealed partial class VehicleData
{
    public void PhysicsTick(QelTimespan interval)
    {
        if (Sandbox.StopSimulation || CurrentRoad is null) return;
        throw new NotSupportedException("No vehicle can drive yet");
    }

    public bool IsHeadingTo(SandboxDataChildFacility facility) => facility == NodeAtTargetPosition;

    /// <summary>The node ahead has moved away: turn back to the last one, when the route goes on from there.</summary>
    public void UpdateHeadingTo() => throw new NotSupportedException("No vehicle can drive yet");

    /// <summary>How far beside the middle of the road it will be in some seconds.</summary>
    public Vector3 GetLaneOffset(float seconds) => throw new NotSupportedException("No vehicle can drive yet");

    public Vector3 GetLastLaneOffset(float seconds) => throw new NotSupportedException("No vehicle can drive yet");

    public void SwitchSegment(SandboxDataChildNode target, RouteHeading nextHeading) => throw new NotSupportedException("No vehicle can drive yet");

    public void SwitchSegment(SandboxDataChildNode target, RouteHeading nextHeading, RoadData lastRoad, bool sameRoad, float position) =>
        throw new NotSupportedException("No vehicle can drive yet");
}
