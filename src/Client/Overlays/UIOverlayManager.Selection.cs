using Client.Cameras;
using Client.Country;
using Client.Overlays.Elements;
using Client.Overlays.Indicators;
using Client.Sounds;
using Client.Views;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays;

// One overlay at most is selected, and all others show what they have to do with it.
public sealed partial class UIOverlayManager
{
    private UIOverlayElementBase? _currentlySelectedOverlay;

    /// <summary>Clicks on the map select nothing.</summary>
    [NotAuthored] public bool BlockSelection { get; set; }

    public UIOverlayElementVisibilityData LastSelectedData { get; } = new();

    /// <summary>The map shows only what goes with something that was picked.</summary>
    public bool HasPick => LastSelectedData.Type != ElementSourceType.Undefined;

    public void Select(
        IOverlayData data, bool byPassTutorial = false, bool byPassBlock = false, bool updateSelection = true, bool playSound = true)
    {
        if (AddOrGet(data) is { } element) Select(element, byPassTutorial, byPassBlock, updateSelection, playSound);
    }

    /// <summary>A click that closes a data dialog selects nothing.</summary>
    public void Select(
        UIOverlayElementBase? overlay, bool byPassTutorial = false, bool byPassBlock = false, bool updateSelection = true, bool playSound = true)
    {
        if (BlockSelection && !byPassBlock || HideDialog()) return;

        var related = overlay?.GetRelatedTransportableInfos() ?? [];
        if (related.Length == 0 && overlay is not UIOverlayAllianceOffice) related = GetPendingTransportables();
        DoSelect(overlay, overlay?.GetTransportableSourceType() ?? ElementSourceType.Undefined, true, updateSelection, related, playSound);
    }

    /// <param name="byPassTutorial">Makes no difference.</param>
    /// <param name="updateSelection">Also while selecting is blocked.</param>
    public void ClearSelection(bool byPassTutorial = false, bool updateSelection = false) => Select(overlay: null, byPassBlock: updateSelection);

    /// <returns>Whether something was picked.</returns>
    public bool ForgetPick()
    {
        if (!HasPick) return false;

        ClearSelection();
        return !HasPick;
    }

    /// <summary>Everything but the selected overlay shows what goes with this cargo.</summary>
    public void FilterSelection(ElementSourceType sourceType, params Parameters.TransportableInfo[]? relatedTransportables) =>
        DoSelect(_currentlySelectedOverlay, sourceType, updateVisibility: true, updateSelection: false, relatedTransportables, playSound: false);

    public void FilterBuildMode(ElementSourceType sourceType) => FilterSelection(sourceType);

    public void SelectRoute(VehicleData vehicle, bool playSound)
    {
        if (vehicle.Route is { } route) SelectRoute(route, vehicle, playSound);
    }

    /// <summary>Both ends count as selected, but only the vehicle becomes the selection.</summary>
    public void SelectRoute(RouteData route, VehicleData? vehicle, bool playSound)
    {
        // the ends of another route, too, when the player only changes the destination
        ForEachElement(static element =>
        {
            if (element.IsSelected) element.Deselect();
        });
        _currentlySelectedOverlay = null;
        foreach (var end in (ReadOnlySpan<SandboxDataChildFacility>)[route.Source, route.Destination])
            if (Get(end.GetClientScript()) is { IsSelected: false } element) element.Select();

        if (Get(vehicle?.GetClientScript()) is { } chosen)
        {
            _currentlySelectedOverlay = chosen;
            chosen.Select();
            ShowFor(new() { Type = ElementSourceType.Route, SelectedTransportables = [route.TransportableInfo] }, chosen);
            chosen.PlaySelectSound();
        }
        if (playSound)
            AudioManager.Current?.PlayAudioEvent(Dice.Shared.Range(0, 2) == 1 ? "Select route start (female)" : "Select route start (male)");

        FilterSelection(ElementSourceType.Route, route.TransportableInfo);
        NodeIndicatorController.Current?.PlaceSourceIndicator(route.Source.Position);
        NodeIndicatorController.Current?.PlaceDestinationIndicator(route.Destination.Position);
        RoadHighlightController.Current?.HighlightSelectedRoute(route);
    }

    /// <summary>The cargo of running routes whose ingredients don't arrive yet. None without a world.</summary>
    public Parameters.TransportableInfo[]? GetPendingTransportables()
    {
        if (SandboxData.Client is not { } sandbox) return null;

        var working = sandbox.Routes.Where(route => route.Vehicles.Count > 0 && !route.Source.IsStorage()).ToList();
        return [.. working.Where(LacksIngredient).Select(route => route.TransportableInfo).Distinct()];

        bool LacksIngredient(RouteData route) => route.TransportableInfo.Requirements.Keys.Any(ingredient => !HideIngredientsWhenRouteExists
            || !working.Exists(other => other != route && other.Destination == route.Source && other.TransportableInfo == ingredient));
    }

    /// <param name="overlay">The overlay that was picked. It stays untouched unless it is to become the selection.</param>
    /// <param name="sourceType">The kind of thing that was picked.</param>
    /// <param name="updateVisibility">The overlays show what goes with it.</param>
    /// <param name="updateSelection">True if it becomes the selection, and all others are deselected.</param>
    /// <param name="relatedTransportables">Its cargo.</param>
    /// <param name="playSound">Unless it was selected already.</param>
    public void DoSelect(
        UIOverlayElementBase? overlay, ElementSourceType sourceType, bool updateVisibility, bool updateSelection,
        Parameters.TransportableInfo[]? relatedTransportables, bool playSound)
    {
        foreach (var key in FloatingKeys) key.Hide();
        if (updateSelection) LeaveRoute();
        var selection = new UIOverlayElementVisibilityData { Type = sourceType, SelectedTransportables = relatedTransportables };
        ForEachElement(element =>
        {
            (element as UIOverlayWarehouse)?.UpdateExports(selection);
            if (element == overlay) return;
            if (updateSelection && element.IsSelected) element.Deselect();
            if (updateVisibility) ShowFor(selection, element);
        });

        if (updateSelection) _currentlySelectedOverlay = overlay.IsAlive() ? overlay : null;
        if (updateSelection && _currentlySelectedOverlay is { } chosen)
        {
            var wasSelected = chosen.IsSelected;
            chosen.Select();
            if (playSound && !wasSelected) chosen.PlaySelectSound();
            if (updateVisibility) ShowFor(selection, chosen);
        }

        foreach (var key in FloatingKeys) key.UpdatePosition();
        (LastSelectedData.Type, LastSelectedData.SelectedTransportables) = (sourceType, relatedTransportables);
        IndicatorManager.DoUpdateTargets(sourceType, relatedTransportables);
        InitCityPulseTween(tutorialForce: false);
    }

    /// <summary>The next pick may come while a route is still open, and nothing else would take its arrows away.</summary>
    private void LeaveRoute()
    {
        if (LastSelectedData.Type != ElementSourceType.Route) return;
        RoadHighlightController.Current?.DeleteRouteHighlight();
        if (_currentlySelectedOverlay is UIOverlayVehicle) CameraScript.Current?.StopFollowVehicle();
    }
}
