using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Simulation.Vehicles;

/// <summary>The way that a route takes now. It is stored nowhere: the tables of the nodes lead along it.</summary>
public sealed partial class RouteData
{
    /// <summary>Whether the tables lead from one place to the other and back; only logs what is wrong.</summary>
    public static bool SanityCheck(string trigger, SandboxData sandbox, int start, int end)
    {
        var (source, destination) = (sandbox.DataChildFacilityDictionary[start], sandbox.DataChildFacilityDictionary[end]);
        return Leads(source, destination, "forward") && Leads(destination, source, "backward");

        bool Leads(SandboxDataChildNode from, SandboxDataChildNode to, string direction)
        {
            var node = from;
            do
            {
                if (node.GetHeadingTo(to) is not { } heading)
                {
                    sandbox.LogWarningNoTrace(trigger, "route", start, end, $"sanity check {direction} fail at{(node == from ? " start" : "")}", node);
                    return false;
                }
                node = heading.Node;
            }
            while (node != to);
            return true;
        }
    }

    public static bool SanityCheckAll(string trigger, SandboxData sandbox)
    {
        var isSound = true;
        foreach (var route in sandbox.Routes) isSound &= SanityCheck(trigger, sandbox, route.Source.ID, route.Destination.ID);
        return isSound;
    }

    public bool IsValid() => Source.GetHeadingTo(Destination) is not null;

    /// <summary>The shortest way uses the road now.</summary>
    public bool IsUsingRoad(RoadData road)
    {
        SandboxDataChildNode node = Source;
        while (node.GetHeadingTo(Destination) is { } heading)
        {
            if (heading.Road == road) return true;
            node = heading.Node;
        }
        return false;
    }

    /// <summary>There is no way without the road.</summary>
    public bool IsUsingRoadCritical(RoadData road) => !Source.RouteExists(Destination, road);

    /// <summary>The way back passes the node, or starts or ends there.</summary>
    public bool IsUsingNode(SandboxDataChildNode node)
    {
        if (node == Source) return true;

        SandboxDataChildNode current = Destination;
        while (current != node)
        {
            if (current.GetHeadingTo(Source) is not { } heading) return false;
            current = heading.Node;
        }
        return true;
    }
}
