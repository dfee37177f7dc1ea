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

    /// <summary>A boost for all roads ends on all of them at once, and there may be more of them than a step runs events.</summary>
    public override void RunEvent()
    {
        var others = Sandbox.TimedEvents.OfType<RoadSpeedBoosterEndTimedEvent>().Where(EndsWithThis).ToList();
        Sandbox.TimedEvents.RemoveAll(pending => pending is RoadSpeedBoosterEndTimedEvent other && EndsWithThis(other));
        EndBoost();
        foreach (var other in others) other.EndBoost();

        // One that is ended early, with its road, takes no other along.
        bool EndsWithThis(RoadSpeedBoosterEndTimedEvent other) => other.EventStamp == EventStamp && EventStamp <= Timekeeper.CurrentPhysicsStamp;
    }

    private void EndBoost()
    {
        Road.SpeedBoosterEnd = default;
        Presenters.Roads.BoosterEnded(Road);
        Presenters.Entities.OverlayChanged(Road, visibility: true);
    }
}
