using Simulation.Roads;

namespace Simulation.Model;

/// <summary>Where a search over the network stands: the steps still to take, lowest key first, and among equal keys the first one added.</summary>
internal sealed class RouteFrontier
{
    private readonly PriorityQueue<Step, (float Key, int Order)> _steps = new();
    private int _order;

    public void Clear()
    {
        _steps.Clear();
        _order = 0;
    }

    public void Push(float key, SandboxDataChildNode? source, RoadData road, SandboxDataChildNode destination) =>
        _steps.Enqueue(new(source, road, destination), (key, _order++));

    public bool TryPop(out Step step, out float key)
    {
        var found = _steps.TryDequeue(out step, out var priority);
        key = priority.Key;
        return found;
    }

    /// <summary>A node that is reached over a road from another one; from none when the search began on the road itself.</summary>
    public readonly record struct Step(SandboxDataChildNode? Source, RoadData Road, SandboxDataChildNode Destination);
}
