using Simulation.Configuration;

namespace Simulation.Roads.Rules;

/// <summary>A bend must not be so tight that the edges of the road fold over each other.</summary>
public sealed class SelfCollisionRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road) =>
        IsFolded(road.Collider.CollisionLines) ? Forbid(road, BuildStatus.SelfOverlap) : ModifyResult.Ok;

    private static bool IsFolded(List<Vector2> lines)
    {
        if (lines.Count < 6) return false;

        var previous = TurnAt(0);
        for (var i = 2; i < lines.Count - 4; i += 2)
        {
            var turn = TurnAt(i);
            if (MathF.Abs(previous - turn) > Parameters.Current.SplineAngleError || EdgesPart(i)) return true;
            previous = turn;
        }
        return EdgesPart(0);

        // How far one edge turns between two stretches, in degrees.
        float TurnAt(int i) => Vector2.Angle(lines[i] - lines[i + 2], lines[i + 2] - lines[i + 4]);

        // Whether both edges lead different ways.
        bool EdgesPart(int i) => Vector2.Dot((lines[i] - lines[i + 2]).Normalized, (lines[i + 1] - lines[i + 3]).Normalized) < 0.5f;
    }
}
