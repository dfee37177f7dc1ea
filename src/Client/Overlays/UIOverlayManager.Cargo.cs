/*
 * Turns clicks on cargo icons into routes. TransportableSelected drops clicks that don't count,
 * selects the new overlay, and hands the new and the former pick to Join, which creates a route or
 * passes on to AwaitOtherEnd. There the pick is offered as supply or demand, or the player is led
 * to a maker. The former pick comes from _currentlySelectedOverlay and LastSelectedData, so both
 * are read before DoSelect runs.
 */
using Client.Cameras;
using Client.Flows;
using Client.Hud;
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Overlays.Icons;
using Client.Routes;
using Client.Shopping;
using Client.Tutorial;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays;

// A click on a cargo icon picks one end of a route. The other is what was picked before, or the best that the map offers.
public sealed partial class UIOverlayManager
{
    /// <summary>
    /// An empty slot is passed on as StoredEmpty, since the other overload then adds the place's
    /// exports as related cargo, and AwaitOtherEnd doesn't offer factories for it.
    /// </summary>
    public void TransportableSelected(UIOverlayElementBase? overlay, UIOverlaySubTransportable subTransportable)
    {
        var isFreeSlot = subTransportable.SourceType == ElementSourceType.Stored
            && subTransportable.Data == HardCodedTransportable.EmptyTransportable;
        var type = isFreeSlot ? ElementSourceType.StoredEmpty : subTransportable.SourceType;
        TransportableSelected(overlay, subTransportable.Data, subTransportable.Facility, type);
    }

    public void TransportableSelected(
        UIOverlayElementBase? overlay, Parameters.TransportableInfo transportable, SandboxDataChildFacility newNode, ElementSourceType newType)
    {
        if (UIManager.IsPlacementActive || CameraScript.Current is { IsDragging: true } && !TutorialTrigger.IsActive) return;
        // While something is selected, a facility under upgrade takes no click unless it requests
        // this very cargo; the selection stays as it was, and only the floating boosters are
        // hidden.
        if (newNode is FacilityData { IsUpgrading: true } && _currentlySelectedOverlay is not null
            && !newNode.Requests.Exists(request => request.TransportableInfo == transportable))
        {
            foreach (var key in FloatingKeys) (key as UIOverlayGenericBooster)?.Hide();
            return;
        }

        // A second click on the same overlay counts as a first pick, because there is no former
        // node then.
        var previousNode = _currentlySelectedOverlay == overlay ? null : _currentlySelectedOverlay?.FacilityNode;
        var (picked, last) = (new Pick(newNode, newType), new Pick(previousNode, LastSelectedData.Type));
        var lastCargo = LastSelectedData.SelectedTransportables;
        // For an empty slot at a place that exports A and B this gives the empty cargo, A and B.
        Parameters.TransportableInfo[] related = newType == ElementSourceType.StoredEmpty ? [transportable, .. newNode.Exports] : [transportable];
        DoSelect(overlay, newType, updateVisibility: true, updateSelection: true, related, playSound: false);

        var fit = (FromTo(newType, last.Type), ToFrom(newType, last.Type));
        // A first pick goes with the best that the map offers, as if that had been picked after it.
        if (previousNode is null && RouteHelper.TryFindRoute(transportable, newNode, newType, out var found, out var foundType))
            Join(transportable, new((SandboxDataChildFacility?)found, foundType), picked, [transportable], fit);
        else
            Join(transportable, picked, last, lastCargo, fit);
    }

    /// <summary>Leads to the factory for what nobody makes yet.</summary>
    internal static void OfferFactories(Parameters.TransportableInfo cargo)
    {
        ResourceUIHandler.Current?.ShowBuildPanel();
        var maker = Parameters.Current.FacilityInfos.Values.FirstOrDefault(factory => factory.Production.Contains(cargo));
        // Without a maker the path ends after the slash, since maker?.Type adds nothing.
        UIGameShop.Current?.NavigateToFactory($"{Matcher.Facility}/{maker?.Type}");
    }

    /// <summary>Makes a route of two picks, or waits for another one if they don't go together.</summary>
    private void Join(
        Parameters.TransportableInfo cargo, Pick picked, Pick last, Parameters.TransportableInfo[]? lastCargo, (bool IsSupply, bool IsDemand) fit)
    {
        // The smart route is tried first. Otherwise a plain route needs two different places and a
        // fitting direction: with (true, false) the new pick comes first in CreateRoute, with
        // (false, true) the former one, and with (true, true) the new one again.
        if (RouteHelper.CanDoSmartRoute(cargo, picked.Node, last.Node, picked.Type, lastCargo))
            RouteHelper.DoSmartRoute(cargo, picked.Node!, last.Node!, picked.Type, last.Type, lastCargo!);
        else if (last.Node is not { } other || other == picked.Node || fit is (false, false))
            AwaitOtherEnd(cargo, picked, last.Type, lastCargo);
        else if (fit.IsSupply) UIManager.Current?.CreateRoute(cargo, picked.Node!, other);
        else UIManager.Current?.CreateRoute(cargo, other, picked.Node!);
    }

    private void AwaitOtherEnd(
        Parameters.TransportableInfo cargo, Pick picked, ElementSourceType lastType, Parameters.TransportableInfo[]? lastCargo)
    {
        var node = picked.Node!;
        if (picked.Type is ElementSourceType.Export or ElementSourceType.Facility or ElementSourceType.FacilityUpgrading)
        {
            UIManager.Current?.SupplySelected(cargo, node);
            return;
        }

        switch (TransportableUtility.FindSourceTarget(cargo, node))
        {
            case FacilityData { IsUpgrading: true } maker:
                // Read before ForgetTownsOrder, whose ClearSelection may take the selection away.
                var selected = _currentlySelectedOverlay?.FacilityNode;
                ForgetTownsOrder(node);
                CameraScript.Current?.SetPositionOnNode(maker);
                UIManager.Current?.DoFacilityUpgrading(maker, cargo, node, selected, picked.Type, lastType, lastCargo);
                break;
            case null when picked.Type != ElementSourceType.StoredEmpty:
                // Nothing happens for a warehouse here: neither factories nor a demand are
                // offered, and its selection stays.
                if (node is WarehouseData) break;
                ForgetTownsOrder(node);
                OfferFactories(cargo);
                break;
            // Reached with a source that isn't being upgraded, and by an empty slot even when no
            // source was found.
            default:
                UIManager.Current?.DemandSelected(cargo, node);
                break;
        }
    }

    /// <summary>
    /// No route comes of it, and nothing else would bring the other towns' orders back. Those of ruins and ships stay: they are finished for
    /// notes beside their icon.
    /// </summary>
    private void ForgetTownsOrder(SandboxDataChildFacility place)
    {
        if (place is CityData && UIRouteCreatorPanel.Current is not { IsVisible: true }) ClearSelection();
    }

    /// <summary>
    /// Node is null when nothing was picked before, though Type still holds the last selection's
    /// type.
    /// </summary>
    private readonly record struct Pick(SandboxDataChildFacility? Node, ElementSourceType Type);
}
