using Simulation.Model.Entities;

namespace Simulation.Roads;

public static partial class RoadNetwork
{
    /// <summary>Keeps the nearest of all nodes that it was shown; the first one among equally near ones.</summary>
    public sealed class NodeSearch(Vector3 target)
    {
        private readonly Vector3 _target = target;
        private float _minDistance = float.MaxValue;

        public SandboxDataChildNode? Node { get; private set; }

        public void Compare(SandboxDataChildNode node, Vector3 position)
        {
            var distance = (_target - position).LengthSquared;
            if (distance < _minDistance) (Node, _minDistance) = (node, distance);
        }

        public void Compare(IEnumerable<SandboxDataChildNode> nodes)
        {
            foreach (var node in nodes) Compare(node, node.Position);
        }
    }
}
