using Simulation.Roads;

namespace Simulation.Model.Timed;

/// <summary>The traffic on a road goes back to its usual speed.</summary>
public sealed class RoadSpeedBoosterEndTimedEvent(RoadData road) : SandboxTimedEvent(road.Sandbox, road.SpeedBoosterEnd)
{
    public RoadData Road { get; } = road;

    /// <summary>Makes a boost longer, or starts one.</summary>
    public static void StartRoadSpeedBooster(RoadData? road, QelTimespan interval)
    {
        if (road is null) return;

        Remove<RoadSpeedBoosterEndTimedEvent>(road.Sandbox, pending => pending.Road == road);
        var now = Timekeeper.CurrentPhysicsStamp;
        road.SpeedBoosterEnd = (road.SpeedBoosterEnd > now ? road.SpeedBoosterEnd : now) + interval;
        CheckStart(road);
    }

    public static void CheckStart(RoadData road)
    {
        if (road.SpeedBoosterEnd > Timekeeper.CurrentPhysicsStamp) road.Sandbox.TimedEvents.Add(new RoadSpeedBoosterEndTimedEvent(road));
    }

    public static void RoadDeleted(RoadData road) => ForceRun<RoadSpeedBoosterEndTimedEvent>(road.Sandbox, pending => pending.Road == road);

    public override void RunEvent()
    {
        Road.SpeedBoosterEnd = default;
        Presenters.Roads.BoosterEnded(Road);
        Presenters.Entities.OverlayChanged(Road, visibility: true);
    }
}
