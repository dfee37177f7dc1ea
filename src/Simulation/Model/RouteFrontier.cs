using Simulation.Model.Entities;
using Simulation.Roads;

namespace Simulation.Model;

/// <summary>Where a search over the network stands: the steps still to take, lowest key first, and among equal keys the first one added.</summary>
internal sealed class RouteFrontier
{
    // A binary heap: no child comes before its parent.
    private RoamRouteInfo[] _steps = new RoamRouteInfo[64];
    private int _count;
    private int _order;

    public void Clear() => _count = _order = 0;

    public void Push(float key, SandboxDataChildNode? source, RoadData road, SandboxDataChildNode destination)
    {
        if (_count == _steps.Length) Array.Resize(ref _steps, _count * 2);
        var step = new RoamRouteInfo(key, _order++, source, road, destination);
        var place = _count++;
        while (place > 0 && step.IsBefore(_steps[(place - 1) / 2]))
        {
            _steps[place] = _steps[(place - 1) / 2];
            place = (place - 1) / 2;
        }
        _steps[place] = step;
    }

    public bool TryPop(out RoamRouteInfo first)
    {
        first = _steps[0];
        if (_count == 0) return false;

        var last = _steps[--_count];
        var place = 0;
        while (place * 2 + 1 < _count)
        {
            var child = place * 2 + 1;
            if (child + 1 < _count && _steps[child + 1].IsBefore(_steps[child])) child++;
            if (!_steps[child].IsBefore(last)) break;
            _steps[place] = _steps[child];
            place = child;
        }
        _steps[place] = last;
        return true;
    }

    /// <summary>A node that is reached over a road from another one; from none when the search began on the road itself.</summary>
    public readonly record struct RoamRouteInfo(float Key, int Order, SandboxDataChildNode? SourceNode, RoadData Road, SandboxDataChildNode DestNode)
    {
        public bool IsBefore(in RoamRouteInfo other) => Key < other.Key || Key == other.Key && Order < other.Order;
    }
}
