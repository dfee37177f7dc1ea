/*
 * Gathers a cargo, a supplier and a taker in three shared fields over separate calls, and makes a
 * route of them once all are there. SupplySelected and DemandSelected store their half and, while
 * the other end is missing or is the same place, show a half-filled row in the route creator;
 * otherwise they go on to TryToCreateRoute. That offers the route it gets from RouteData, or goes
 * through OfferRoad to a question about building a road. TryToCreateRoute leaves the fields filled
 * when it finds a route; CancelRouteSelection empties them, and each way of dropping a pick passes
 * through it.
 */
using Client.Cameras;
using Client.Country;
using Client.Overlays;
using Client.Overlays.Buttons;
using Client.Overlays.Indicators;
using Client.Placement.Buildings;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Views;
using Client.Widgets;
using Engine.Logs;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Flows;

// A route comes of two picks on the map: who has the cargo, and who wants it.
public sealed partial class UIManager
{
    /// <summary>The next route that lacks a road just ends the picking, without offering one.</summary>
    public bool IsIgnoreRoadMissingDialog;

    /// <summary>
    /// Null stands for "not picked yet". The three are emptied together, so that an end left over
    /// from an old pick can't join a new one.
    /// </summary>
    private Parameters.TransportableInfo? _routeTransportable;
    private SandboxDataChildFacility? _routeSupplyNode, _routeDemandNode;

    /// <summary>The voice that answers next: 1 a woman's, 0 a man's.</summary>
    private int _driverSoundSwitch;

    /// <summary>
    /// Asks about one place at a time: if both ends lack a road, WithoutRoad names the source, and
    /// the other end isn't mentioned.
    /// </summary>
    public static void OpenNoRouteDialog(RouteInfoWrapper wrapper)
    {
        // The bus stop has to come before the general case, which would match it too and offer a
        // road in place of a move.
        switch (wrapper.WithoutRoad)
        {
            // no road can be built to a stop, for it stands on one
            case BusStopData stop:
                Ask("General/ROAD_MISSING_TITLE", Term.Of("Routes/STOP_LOST_ROAD_PARAM_0", stop.GetLocalizedName()), "Overlays/MOVE",
                    () => OverlayActions.StartMoving(() => Placeable.BusStopRelocate(stop)));
                break;
            case { } place:
                Ask("General/ROAD_MISSING_TITLE", Term.Of("General/ROAD_MISSING_DESC", place.GetLocalizedName()), "General/ROAD_BUILDING_TEXT", BuildRoad);
                break;
            case null:
                var ends = Term.Of("Routes/ROADS_APART_PARAMS_01", wrapper.Source.GetLocalizedName(), wrapper.Dest.GetLocalizedName());
                Ask("Routes/ROADS_APART", ends, "General/ROAD_BUILDING_TEXT", BuildRoad);
                break;
        }
        AnalyticsManager.RoadMissingWarning();

        void BuildRoad() => BackButtonManager.TransitionToState(() => PlacementPanel?.StartAutoRoadBuilding(wrapper));

        static void Ask(Term title, Term text, Term key, Action agree)
        {
            GenericDialog.Show(title, text, key, Agree, ObjectParams.Current.GetSprite("MissingRoad"));
            GenericDialog.AllowEnter();

            void Agree()
            {
                // Takes the panel's hide callback away before the agreed action starts, so that it
                // can't run if that action closes the panel.
                RouteCreatorPanel?.SetOnHide(null);
                agree();
            }
        }
    }

    /// <summary>
    /// The cargo given here replaces that of an earlier demand pick, so the later pick decides what
    /// the route carries.
    /// </summary>
    public void SupplySelected(Parameters.TransportableInfo cargo, SandboxDataChildFacility node)
    {
        (_routeTransportable, _routeSupplyNode) = (cargo, node);
        // One place can't be both ends. If A is stored as demand and then picked as supply, the
        // row for A is shown and both fields hold A; a later supply pick at B then makes the route
        // from B to A.
        if (_routeDemandNode is not null && _routeDemandNode != node)
        {
            TryToCreateRoute();
            return;
        }
        PlayStartCue();
        NodeIndicatorController.Current?.PlaceSourceIndicator(node.Position);
        ShowEmptyRouteCreator();
        RouteCreatorPanel?.RouteInfoElement.SetIncomplete(cargo, node, isSupply: true);
        RouteCreatorPanel?.RouteInfoElement.Show();
    }

    /// <param name="cargo">The empty one for a free place in a warehouse, which takes whatever is picked next.</param>
    /// <param name="node">The place that wants it.</param>
    public void DemandSelected(Parameters.TransportableInfo cargo, SandboxDataChildFacility node)
    {
        var isOpen = cargo == HardCodedTransportable.EmptyTransportable;
        // A free place leaves the stored cargo alone: after a supply pick of coal the route is for
        // coal. Without a supply yet, SupplySelected brings the cargo later.
        if (!isOpen) _routeTransportable = cargo;
        _routeDemandNode = node;
        if (_routeSupplyNode is not null && _routeSupplyNode != node)
        {
            TryToCreateRoute();
            return;
        }
        PlayStartCue();
        NodeIndicatorController.Current?.PlaceDestinationIndicator(node.Position);
        ShowEmptyRouteCreator();
        if (RouteCreatorPanel?.RouteInfoElement is not { } row) return;

        // A town gets its request for the cargo rather than the cargo itself, and that is null if
        // no request matches.
        if (isOpen) row.AskForCargo(node);
        else if (node is CityData city) row.SetIncomplete(FindRequest(city, cargo), city);
        else row.SetIncomplete(cargo, node, isSupply: false);
        row.Show();
    }

    /// <summary>
    /// For callers that know both ends at once. It sets both indicators itself, because it passes
    /// by the two pick methods, and plays no start cue.
    /// </summary>
    public void CreateRoute(Parameters.TransportableInfo cargo, SandboxDataChildFacility supply, SandboxDataChildFacility demand)
    {
        (_routeTransportable, _routeSupplyNode, _routeDemandNode) = (cargo, supply, demand);
        NodeIndicatorController.Current?.PlaceSourceIndicator(supply.Position);
        NodeIndicatorController.Current?.PlaceDestinationIndicator(demand.Position);
        TryToCreateRoute();
    }

    /// <summary>
    /// Does nothing until cargo and both ends are known. After that a client sandbox must exist, as
    /// the call for the route takes it for granted.
    /// </summary>
    public void TryToCreateRoute()
    {
        if (_routeSupplyNode is not { } supply || _routeDemandNode is not { } demand || _routeTransportable is not { } cargo) return;

        if (RouteData.GetOrCreate(SandboxData.Client!, supply, demand, cargo) is { } route) OfferRoute(route);
        else if (IsIgnoreRoadMissingDialog)
        {
            // Used up by the first route that can't be had; one that is found leaves the flag as
            // it was.
            IsIgnoreRoadMissingDialog = false;
            ClearSelectionAndContext();
        }
        else OfferRoad(new(supply, demand, cargo));
    }

    public void OpenRouteCreator(RouteData route)
    {
        ShowRoute(route);
        IndicatorManager.DoUpdateTargets(ElementSourceType.Route, route.TransportableInfo);
    }

    /// <summary>With its route; the camera follows it.</summary>
    public void OpenRouteCreator(VehicleData vehicle)
    {
        if (vehicle.Route is not { } route) return;

        ShowRoute(route);
        if (vehicle.GetClientScript() is { } view) CameraScript.Current?.StartFollowVehicle(view.Object);
        IndicatorManager.DoUpdateTargets(ElementSourceType.Undefined);
    }

    public void CancelRouteSelection()
    {
        (_routeTransportable, _routeSupplyNode, _routeDemandNode) = (null, null, null);
        NodeIndicatorController.Current?.HideIndicators();
    }

    /// <summary>Nothing is picked any more, and nobody followed.</summary>
    public void OnHideActions()
    {
        CancelRouteSelection();
        RoadHighlightController.Current?.DeleteRouteHighlight();
        CameraScript.Current?.StopFollowVehicle();
    }

    /// <summary>
    /// The panel is hidden without a callback, so the clean-up is called directly. That way it also
    /// happens once, and even when there is no panel.
    /// </summary>
    public void ClearSelectionAndContext()
    {
        RouteCreatorPanel?.Hide(onHide: null);
        OnHideActions();
        UIOverlayManager.Current?.ClearSelection();
    }

    /// <summary>
    /// Gives the first match, or null. It doesn't look at whether the request has been begun;
    /// FindOrder filters for that.
    /// </summary>
    private static TransportableRequest? FindRequest(SandboxDataChildFacility node, Parameters.TransportableInfo cargo) =>
        node.Requests.Find(request => request.TransportableInfo == cargo);

    private static void ShowEmptyRouteCreator()
    {
        RouteCreatorPanel?.ResetData();
        RouteCreatorPanel?.Show();
    }

    private static void ShowRoute(RouteData route)
    {
        if (RouteCreatorPanel is { } creator)
        {
            creator.SetData(route);
            creator.Show();
            creator.RouteInfoElement.SetData(route);
            creator.RouteInfoElement.SetReroll(route.Request);
            creator.RouteInfoElement.Show();
        }
        // Outside the check for the panel, so the road lights up even where no route creator
        // exists.
        RoadHighlightController.Current?.HighlightSelectedRoute(route);
    }

    private void OfferRoute(RouteData route)
    {
        Logger.Log("Ready to try to handle new route");
        // Speaks with the voice that PlayStartCue drew, so that both halves of a pick sound like
        // one driver. The new draw must come after it, and serves routes that had no start cue.
        AudioManager.Current?.PlayAudioEvent(_driverSoundSwitch == 1 ? "Select route end (female)" : "Select route end (male)");
        _driverSoundSwitch = Dice.Shared.Range(0, 2);
        UIOverlayManager.Current?.SelectRoute(route, vehicle: null, playSound: false);
        OpenRouteCreator(route);
        foreach (var end in (ReadOnlySpan<SandboxDataChildFacility>)[route.Source, route.Destination])
            if (end.GetClientScript() is { } view)
                UIOverlayManager.Current?.DoElementActions(view, refresh: true, checkVisibility: true, updateVisibility: true);
    }

    private void OfferRoad(RouteInfoWrapper wanted)
    {
        Log.Line("Route not found or some other issue");
        UIOverlayManager.Current?.ClearSelection();
        // Where both ends have roads that don't meet, no single place is to blame and the camera
        // stays where it is.
        if (wanted.WithoutRoad is { } place) CameraScript.Current?.SetPositionOnNode(place);

        // After a quick second pick it is still sliding in, and would neither go nor let the message come.
        RouteCreatorPanel?.FinishShow();
        RouteCreatorPanel?.Hide(onHide: null);
        // Empties the picks, yet the question can still lead to a road, since the wrapper holds
        // both ends and the cargo on its own.
        OnHideActions();
        OpenNoRouteDialog(wanted);
    }

    private void PlayStartCue()
    {
        _driverSoundSwitch = Dice.Shared.Range(0, 2);
        AudioManager.Current?.PlayAudioEvent(_driverSoundSwitch == 1 ? "Select route start (female)" : "Select route start (male)");
    }

    /// <summary>A route that the player wants, and for which a road is to be built first.</summary>
    public sealed record RouteInfoWrapper(SandboxDataChildFacility Source, SandboxDataChildFacility Dest, Parameters.TransportableInfo Transportable)
    {
        /// <summary>The way to a ship leads through its port.</summary>
        public SandboxDataChildNode End => Dest is ShipData { Seaport: { } port } ? port : Dest;

        /// <summary>The next place that needs a road. None where both have one, but these don't meet.</summary>
        public SandboxDataChildNode? WithoutRoad => !Source.HasEnoughConnections() ? Source : !End.HasEnoughConnections() ? End : null;
    }
}
