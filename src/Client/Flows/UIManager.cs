using Client.Cameras;
using Client.Cheats;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Overlays;
using Client.Placement;
using Client.Rewards.Flights;
using Client.Startup;
using Client.Widgets;
using Engine.Interface;
using Simulation.Players;
using Simulation.Shopping;
using Simulation.Vehicles;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;

namespace Client.Flows;

/// <summary>
/// Leads from what the player does on the map to the screen for it.
/// A feature with flows of its own adds a file beside this one.
/// </summary>
public sealed partial class UIManager : SceneSingleton<UIManager>
{
    /// <summary>The place for the dialogs of things on the map.</summary>
    public UiRect DataDialogParent = null!;

    /// <summary>A new level isn't celebrated until the guided start allows it.</summary>
    public bool IsPostponedLevelUpSequence;

    public static UIDynamicDialog GenericDialog => UIManagerClientBackend.Instance.GenericDialog;

    /// <summary>The player is choosing where to put a building.</summary>
    public static bool IsPlacementActive => PlacementController.Current is { IsActive: true };

    public static ParticleAttractorGlobal paGlobal => ParticleAttractorGlobal.Instance;

    /// <summary>Shows a place that has a cargo, if there is one of the kind.</summary>
    public static void JumpToResource(string resource, TargetType type, Action? onBegin)
    {
        var atFacility = type is TargetType.Any or TargetType.Facility;
        var (atCity, inStore) = (type is TargetType.Any or TargetType.City, type is TargetType.Any or TargetType.Warehouse);
        if (TransportableUtility.HasTransportableInSandbox(resource, atCity, atFacility, atFacility, inStore, out var node))
            CameraScript.Current?.SetPositionOnNode(node!, onBegin);
    }

    public void UpdateRoutes()
    {
        RoutesPanel?.Outdate();
        ResourceUIHandler.Current?.UpdateDrivers();
        ResourceUIHandler.Current?.UpdateRoutesBadge();
    }

    public void NavigateToBuild() => GameShop?.NavigateTo(CardType.Build);

    public void EventInit()
    {
        if (PlayerData.Client?.Events.GetEventToDisplay() is { } shown) EventsPanel?.SetDisplayedEvent(shown);
    }

    public void PlayerLevelUpFunction()
    {
        JobsContractsPanel?.ContractsView.Check();
        ResourceUIHandler.Current?.Refresh();
        UIOverlayManager.Current?.CheckAndUpdateVisibilityAll();
    }

    /// <summary>Serves pictures of the country alone.</summary>
    public void ToggleUI()
    {
        UIOverlayManager.Current?.ToggleCanvasVisibility();
        var isShown = !CheatConsole.UIHidden;
        foreach (var order in Enum.GetValues<ScreenOrder>())
            foreach (var canvas in Canvases.For(order).GetBelow<UiCanvas>(evenInactive: true)) canvas.Enabled = isShown;
        Logger.Log($"UI Toggle - UI Enabled: {isShown}");
    }

    [Screen(ScreenOrder.Dialogs)]
    private static UIManager Create(Spot parent)
    {
        var manager = Part.Box(parent, "ui manager").Filling().Object;
        manager.Add<HideUI>();
        return manager.Add(new UIManager { DataDialogParent = Part.Box(manager, "data dialogs").Filling() });
    }

    [WorldReady(LoadStep.Events)]
    private static void ShowEvent() => Current?.EventInit();
}
