using Simulation.Roads.Rules;

namespace Client.Placement.Roads;

public static partial class AutoBuildRoadSnap
{
    /// <summary>The middle of a proposed road, which is pinned only after the rules have given the road its knots.</summary>
    public struct DelayedEdit(Vector3 start, Vector3 end, float bend)
    {
        public Vector3 Position { get; } = (start + end) / 2 + bend * (Quaternion.AngleAxis(90, Vector3.Up) * (end - start));

        /// <summary>False for a road that the player lays himself.</summary>
        public bool Initialized { get; } = true;

        public bool Done { get; private set; }

        /// <summary>Once, as if the player had put the knot there. A short road has no such knot.</summary>
        public void EditMiddleKnot(RoadDraft road)
        {
            if (Done || !Initialized) return;

            Done = true;
            if (road.Spline.Knots.Count < 5) return;

            (road.Spline.Knots[2], road.MoveIndex, road.MovedMiddlePoint) = (Position, 2, true);
            road.Validate();
        }
    }
}
