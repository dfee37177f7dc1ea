using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

/// <summary>A missing link: what should be brought to a place, and who could supply it.</summary>
/// <param name="ErrorDepth">How many links lie between it and the route that waits for it.</param>
/// <param name="Type">What the route at the end is for; none when the link lies further up the chain.</param>
public readonly record struct RouteEndTargets(
    int ErrorDepth, RouteType Type, Parameters.TransportableInfo Transportable, SandboxDataChildFacility? PotentialTarget, SandboxDataChildFacility? PotentialSource)
    : IComparable<RouteEndTargets>
{
    public bool Priority => ErrorDepth == 0;

    public int CompareTo(RouteEndTargets other)
    {
        if (Priority != other.Priority) return Priority.CompareTo(other.Priority);
        if (Type != other.Type) return Type.CompareTo(other.Type);
        if (ErrorDepth != other.ErrorDepth) return other.ErrorDepth.CompareTo(ErrorDepth);
        if (PotentialSource != other.PotentialSource) return Compare(PotentialSource, other.PotentialSource);
        if (PotentialTarget != other.PotentialTarget) return Compare(PotentialTarget, other.PotentialTarget);
        return string.CompareOrdinal(Transportable.Type, other.Transportable.Type);

        // None comes first.
        static int Compare(SandboxDataChildFacility? a, SandboxDataChildFacility? b) => Nullable.Compare(a?.ID, b?.ID);
    }
}
