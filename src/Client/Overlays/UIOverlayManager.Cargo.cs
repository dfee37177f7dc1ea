using Client.Cameras;
using Client.Hud;
using Client.Interface.Navigation;
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Overlays.Icons;
using Client.Shopping;
using Client.Tutorial;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Shopping;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays;

// A click on a cargo icon picks one end of a route. The other is what was picked before, or the best that the map offers.
public sealed partial class UIOverlayManager
{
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
        if (newNode is FacilityData { IsUpgrading: true } && _currentlySelectedOverlay is not null
            && !newNode.Requests.Exists(request => request.TransportableInfo == transportable))
        {
            foreach (var key in FloatingKeys) (key as UIOverlayGenericBooster)?.Hide();
            return;
        }

        var previousNode = _currentlySelectedOverlay == overlay ? null : _currentlySelectedOverlay?.FacilityNode;
        var (picked, last) = (new Pick(newNode, newType), new Pick(previousNode, LastSelectedData.Type));
        var previousCargo = LastSelectedData.SelectedTransportables;
        Parameters.TransportableInfo[] related = newType == ElementSourceType.StoredEmpty ? [transportable, .. newNode.Exports] : [transportable];
        DoSelect(overlay, newType, updateVisibility: true, updateSelection: true, related, playSound: false);

        var (isSupplyTap, isDemandTap) = (FromTo(newType, last.Type), ToFrom(newType, last.Type));
        if (previousNode is null && RouteHelper.TryFindRoute(transportable, newNode, newType, out var found, out var foundType))
            (previousCargo, last, picked) = ([transportable], picked, new Pick((SandboxDataChildFacility?)found, foundType));

        if (RouteHelper.CanDoSmartRoute(transportable, picked.Node, last.Node, picked.Type, previousCargo))
            RouteHelper.DoSmartRoute(transportable, picked.Node!, last.Node!, picked.Type, last.Type, previousCargo!);
        else if (last.Node is not { } other || other == picked.Node || !(isSupplyTap || isDemandTap))
            AwaitOtherEnd(transportable, picked, last.Type, previousCargo);
        else if (isSupplyTap) UIManager.Current?.CreateRoute(transportable, picked.Node!, other);
        else UIManager.Current?.CreateRoute(transportable, other, picked.Node!);
    }

    internal static void OfferFactories()
    {
        ResourceUIHandler.Current?.ShowBuildPanel();
        UIGameShop.Current?.NavigateTo(CardType.Facility);
    }

    private void AwaitOtherEnd(
        Parameters.TransportableInfo cargo, Pick picked, ElementSourceType lastType, Parameters.TransportableInfo[]? previousCargo)
    {
        var node = picked.Node!;
        if (picked.Type is ElementSourceType.Export or ElementSourceType.Facility or ElementSourceType.FacilityUpgrading)
        {
            UIManager.Current?.SupplySelected(cargo, node);
            return;
        }

        switch (node.Sandbox.FacilityList.Find(facility => facility.Exports.Contains(cargo)))
        {
            case { IsUpgrading: false }:
                UIManager.Current?.DemandSelected(cargo, node);
                break;
            case { } maker:
                CameraScript.Current?.SetPositionOnNode(maker);
                UIManager.Current?.DoFacilityUpgrading(maker, cargo, node, _currentlySelectedOverlay?.FacilityNode, picked.Type, lastType, previousCargo);
                break;
            case null when picked.Type == ElementSourceType.StoredEmpty:
                UIManager.Current?.DemandSelected(cargo, node);
                break;
            case null when node is not WarehouseData:
                OfferFactories();
                break;
        }
    }

    private readonly record struct Pick(SandboxDataChildFacility? Node, ElementSourceType Type);
}
