namespace Simulation.Roads.Rules;

/// <summary>Leaves the helpers where they are. No road is held against it.</summary>
public sealed class HelperPointsRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road) => ModifyResult.Ok;
}
