namespace Simulation.Roads.Rules;

/// <summary>A road must not lead back to where it came from, nor to a road that leaves from there.</summary>
public sealed class SameRoadRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        var atStart = road.Start.Target?.GetRelatedTargets();
        var atEnd = road.End.Target?.GetRelatedTargets();
        return atStart?.Exists(target => atEnd?.Exists(other => other.GetID() == target.GetID()) == true) == true
            ? Forbid(road, BuildStatus.ConnectionSameRoad)
            : ModifyResult.Ok;
    }
}
