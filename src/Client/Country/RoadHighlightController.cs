/*
 * Owns the arrow strips of two separate highlights, one for a single road and one for a route, so
 * that clearing one doesn't touch the other. Each new highlight first destroys the earlier one of
 * its kind.
 */
using Client.Views.Roads;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Vehicles;

namespace Client.Country;

/// <summary>Lays arrows over the road that is selected, or over all roads of a selected route.</summary>
public sealed class RoadHighlightController : SceneSingleton<RoadHighlightController>
{
    private readonly List<SceneObject> _roadHighlights = [];
    private SceneObject? _roadHighlight;

    public void HighlightSelectedRoad(RoadSpline? roadSpline)
    {
        // Null or a destroyed road keeps the earlier highlight; to clear it, call
        // DeleteRoadHighlight.
        if (!roadSpline.IsAlive()) return;
        DeleteRoadHighlight();
        _roadHighlight = LaneStrip.Lay(ObjectParams.Current.UIDirectedRoadHighlight, roadSpline.Data, roadSpline.Object.Position, 0, 1, withMiddle: false);
    }

    public void DeleteRoadHighlight()
    {
        _roadHighlight?.Destroy();
        _roadHighlight = null;
    }

    /// <summary>Along the shortest way, as far as one is known.</summary>
    public void HighlightSelectedRoute(RouteData? route)
    {
        if (route is null) return;
        DeleteRouteHighlight();
        foreach (var arc in route.Source.GetRoadArcsTo(route.Destination))
        {
            // An arc may cover only a part of its road, so its mileposts are turned into the road
            // positions that Lay expects. Their order matters, as the arrows lead from the first
            // to the second.
            float from = arc.Road.MilepostToRoadPosition(arc.FromMilepost), to = arc.Road.MilepostToRoadPosition(arc.ToMilepost);
            var strip = LaneStrip.Lay(ObjectParams.Current.UIDirectedRoadHighlight, arc.Road, arc.Road.Position, from, to, withMiddle: false);
            if (strip is not null) _roadHighlights.Add(strip);
        }
    }

    public void DeleteRouteHighlight()
    {
        foreach (var strip in _roadHighlights) strip.Destroy();
        // Emptied so that the next call doesn't destroy the same strips again.
        _roadHighlights.Clear();
    }
}
