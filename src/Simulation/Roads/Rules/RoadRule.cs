namespace Simulation.Roads.Rules;

/// <summary>Bends or tests a road in the making. A rule keeps nothing from one road to the next.</summary>
public abstract class RoadRule
{
    public enum ModifyResult
    {
        /// <summary>The rule moved knots.</summary>
        Modified,

        Ok,

        /// <summary>The road can't be built; no further rule is asked.</summary>
        Error,
    }

    public abstract ModifyResult ActRule(RoadDraft road);

    protected static Vector3 Middle(Vector3 a, Vector3 b) => (a + b) / 2;

    /// <summary>Notes what is wrong.</summary>
    protected static ModifyResult Forbid(RoadDraft road, BuildStatus problem)
    {
        road.Status |= problem;
        return ModifyResult.Error;
    }
}
