namespace Simulation.Roads.Rules;

/// <summary>At least one end must lead somewhere, and to nothing that takes no more roads.</summary>
public sealed class ConnectedRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        var (start, end) = (road.Start.Target, road.End.Target);
        if (start is null && end is null) return Forbid(road, BuildStatus.NoConnection);
        if (start?.IsSnapValid() == false || end?.IsSnapValid() == false) return Forbid(road, BuildStatus.ConnectionsExceeded);
        if (start is null || end is null) road.Status |= BuildStatus.ConnectionMissOther;
        return ModifyResult.Ok;
    }
}
