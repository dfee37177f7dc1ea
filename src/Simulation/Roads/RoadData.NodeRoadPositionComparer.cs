using Simulation.Model.Entities;

namespace Simulation.Roads;

public sealed partial class RoadData
{
    /// <summary>Orders nodes as they come along a road; at the same place the lower identifier is first.</summary>
    public sealed class NodeRoadPositionComparer(RoadData road) : IComparer<SandboxDataChildNode>
    {
        public int Compare(SandboxDataChildNode? a, SandboxDataChildNode? b)
        {
            if (ReferenceEquals(a, b)) return 0;
            var order = a!.GetMilepost(road).CompareTo(b!.GetMilepost(road));
            return order != 0 ? order : a.ID.CompareTo(b.ID);
        }
    }
}
