using Client.Interface.Lists;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>A row of the list of routes: what its route was good for, and what it lacked, when the list was made.</summary>
public sealed class UIRouteData : ISelectable
{
    /// <summary>The <see cref="ErrorPriority"/> of a route whose chain is whole.</summary>
    public const int Sound = 4;

    private readonly bool _isAnyOk;

    /// <summary>An empty row.</summary>
    public UIRouteData(int index) => Index = index;

    public UIRouteData(RouteData route, int index, RouteNetwork network)
    {
        (Data, Index) = (route, index);
        EventRelated = CountsForEvent(route.Destination, route.TransportableInfo);
        IsEndRoute = route.Destination.ValidEndNodeForTransportable(out var type);
        Type = IsEndRoute ? type : RouteType.Supply;
        IsUsable = IsEndRoute || TransportableUtility.IsRouteUsed(
            route, network.ActiveRoutes, network.RouteTargets, network.NodeTargets, network.Weaves, EndTargets, out _isAnyOk);
        _isAnyOk |= TransportableUtility.IsEndRoute(route, network.ActiveRoutes, network.RouteTargets);
        CanSupply = TransportableUtility.CanSupplyTransportable(route, network.ActiveRoutes, out var missing);
        MissingSources = missing;
        if (EndTargets.Count > 0) MinErrorDepth = EndTargets.Min(static end => end.ErrorDepth);
    }

    /// <summary>None in an empty row.</summary>
    public RouteData? Data { get; }

    /// <summary>Among the listed routes, before they are sorted.</summary>
    public int Index { get; }

    public RouteType Type { get; }
    public bool EventRelated { get; }
    public bool IsEndRoute { get; }
    public bool CanSupply { get; }

    /// <summary>Its cargo is wanted, at its end or farther along a chain.</summary>
    public bool IsUsable { get; }

    public int MinErrorDepth { get; } = -1;

    /// <summary>The links that are missing behind it.</summary>
    public List<RouteEndTargets> EndTargets { get; } = [];

    /// <summary>What its source lacks, and nobody brings there.</summary>
    public List<RouteIngredientSource> MissingSources { get; } = [];

    /// <summary>Its route is gone since the list was made, or its order collected.</summary>
    public bool IsOver => Data is { } route && !(SandboxData.Client!.Routes.Contains(route) && UILoopListViewRoute.IsWorthListing(route));

    public bool IsSelected { get; set; }
    public bool ShowHelp => !IsUsable || EndTargets.Count > 0 || MissingSources.Count > 0;

    /// <summary>Lower is worse: of no use, the next link is missing, a later one is, its source lacks something.</summary>
    public int ErrorPriority => this switch
    {
        { IsUsable: false } => 0,
        { _isAnyOk: true, CanSupply: true } => Sound,
        { MinErrorDepth: < 0 } => 3,
        { MinErrorDepth: 0 } => 1,
        _ => 2,
    };

    public static bool CountsForEvent(SandboxDataChildFacility destination, Parameters.TransportableInfo cargo) =>
        PlayerData.Client?.Events.Live?.LeagueInfo.IsObjective(destination, cargo) == true;
}
