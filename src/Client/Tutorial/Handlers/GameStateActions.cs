/*
 * Offers the game's switches as actions that a module's file can name: HUD parts, input, overlays,
 * the vehicle selector, simulation and some dialogs. CreateCallBack pairs each entry's action ID
 * with its raw values, and ActionTable turns these into the parameters of the declared method.
 * Most actions set one property or pass the call to GameInputManager, a panel or the server's
 * event sender. Interface objects are looked up through Current at each call, and an action on an
 * absent one mostly does nothing.
 */
using Client.Cameras;
using Client.Companies;
using Client.Country;
using Client.Flows;
using Client.Garage;
using Client.Hud;
using Client.Interface.ContextMenus;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Routes;
using Client.Services.Analytics;
using Client.Shopping.Bundles;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;
using Client.Views.Vehicles;
using Simulation.Events;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Tutorial.Handlers;

/// <summary>Turns the switches of the game for a step. They stay as the last step left them, unless the module's exit restores them.</summary>
public sealed class GameStateActions : TActionsBase
{
    private static ResourceUIHandler? Hud => ResourceUIHandler.Current;
    private static UIOverlayManager? Icons => UIOverlayManager.Current;
    private static UIVehicleSelectorPanel? Selector => UIVehicleSelectorPanel.Current;
    private static SandboxEventSender Server => SandboxData.Client!.SendEvent;

    public override void CreateCallBack(object? component, List<Action> actions)
    {
        if (component is State state) actions.AddRange(state.Datas.Select(entry => GetActionByType(entry.ActionID, entry.Params)));
    }

    /// <summary>Serves a step that is skipped.</summary>
    public void InvokeCallBack(object? component) => RunAtOnce(component);

    /// <summary>
    /// Values from the file are matched to parameters by position, and enums are read as numbers.
    /// Changing the order or types of a declared action's parameters therefore changes what
    /// existing modules do. A missing value throws, and surplus ones are ignored.
    /// </summary>
    [TActionDeclaration] public void SetActiveHUDIcon(bool isActive, HUDFlags showFlag) => SwitchHud(isActive, showFlag, force: true);
    /// <summary>
    /// Differs from SetActiveHUDIcon in the force argument alone, which counts only when showing;
    /// hiding is the same in both.
    /// </summary>
    [TActionDeclaration] public void SetActiveHUDIconAdd(bool isActive, HUDFlags showFlag) => SwitchHud(isActive, showFlag, force: false);
    /// <summary>
    /// Hands the current HUDState back, so the choice of parts stays and the shown state is what
    /// changes.
    /// </summary>
    [TActionDeclaration] public void SetHUDShownState(HUDDisplayInfo.State shownState) => Hud?.ToShowHUD(Hud.HUDState, true, shownState, isPriority: true);

    [TActionDeclaration]
    public void SetActiveHUDButtons(bool isActive, HUDFlags showFlag)
    {
        if (isActive) Hud?.ToActivateBtnHUD(showFlag);
        else Hud?.ToDeactivateBtnHUD(showFlag);
    }

    /// <summary>Showing has no priority, so in a module it can only hide.</summary>
    [TActionDeclaration]
    public void SetActiveFastForwardIsEnabled(bool isActive)
    {
        // Asking to show it while fast forward is not allowed hides it instead. The icon is told
        // to update in both cases.
        if (isActive && TutorialTrigger.AllowFastForward) Hud?.ToShowHUD(HUDFlags.TutorialFastForward);
        else Hud?.ToHideHUD(HUDFlags.TutorialFastForward);
        FastForwardButton.OnUpdateIcon?.Invoke();
    }

    [TActionDeclaration]
    public void SetDisplayGoalHUDTip(bool isShown)
    {
        if (isShown) Hud?.ContractIcon.TipElement.Show();
        else Hud?.ContractIcon.TipElement.Hide();
    }

    [TActionDeclaration] public void SetActiveRaycast(RaycastFlags raycastFlag) => GameInputManager.SetActiveRaycast(raycastFlag);
    [TActionDeclaration] public void SetActiveRaycastAdd(bool isActive, RaycastFlags raycastFlag) => GameInputManager.SetActiveRaycastAdd(isActive, raycastFlag);
    [TActionDeclaration] public void SetActiveEnabledButtons(bool isActive) => GameInputManager.SetActiveButtonsEnabled(isActive);
    [TActionDeclaration] public void SetActiveAllButtons(bool isActive) => GameInputManager.SetActiveButtonsAll(isActive);
    [TActionDeclaration] public void ResetCameraRaycastTargetID() => CameraScript.Current?.RaycastTargetID = "";
    [TActionDeclaration] public void SetActiveIgnoreBackButton(bool isActive) => BackButtonManager.IgnoreBackButton = isActive;
    [TActionDeclaration] public void InvokeBackButtonHandler() => BackButtonManager.Current?.NavigateBack();
    [TActionDeclaration] public void SetIgnoreClearHideVehicleContextMenu(bool isActive) => UIContextMenuBase.IsIgnoreHideAndClear = isActive;

    [TActionDeclaration]
    public void SetTooltipHideBlock(bool isActive)
    {
        // The block is lifted before Hide is called; in the other order the tooltip would still be
        // blocked at that moment.
        UITooltipManager.BlockHide = isActive;
        if (!isActive) UITooltipManager.Hide();
    }

    /// <summary>
    /// The property says disabled where the parameter says active, hence the negation.
    /// </summary>
    [TActionDeclaration] public void SetActiveGrayOut(bool isActive) => GrayOutController.Current?.IsDisableGrayOutWorld = !isActive;
    [TActionDeclaration] public void SetActiveWorldHUD(bool isActive) => Icons?.SetOverlayActive(isActive);

    /// <summary>The view stays as it was at the click, if the town can be seen beside Mira. After the lesson the player goes on with the order.</summary>
    [TActionDeclaration]
    public void LookAtOpenOrder()
    {
        // The route is taken into a local here, so the bookmark comes back to this order even if
        // the tray shows another one by then. Without a tray or a route, neither the view nor the
        // back button is touched.
        if (UIRouteCreatorPanel.Current is not { Route: { } route } tray) return;

        PlayerView.Current?.Hold(route.Destination.Position, FreeView.BesideMira);
        BackButtonManager.Bookmark(tray, () => UIRouteCreatorPanel.ComeBackTo(route));
    }

    [TActionDeclaration] public void ClearSelectionAndContext() => UIManager.Current?.ClearSelectionAndContext();
    [TActionDeclaration] public void InvokeCityPulsateEffect() => Icons?.InitCityPulseTween(tutorialForce: true);

    [TActionDeclaration]
    public void SetIgnoreFlagsForCityOverlay(FloatingOverlayFlags overlayFlag) => UIFloatingMenu.Current?.SetMenuIgnoreFlags(overlayFlag, force: true);

    [TActionDeclaration]
    public void SetAddIgnoreFlagsForCityOverlay(FloatingOverlayFlags overlayFlag) => UIFloatingMenu.Current?.SetMenuIgnoreFlags(overlayFlag, force: false);

    /// <summary>
    /// Makes the world visible and clickable again before the selection is cleared. The overlay's
    /// receivers are switched on directly, without going through GameInputManager or its
    /// AreButtonsOff flag.
    /// </summary>
    [TActionDeclaration]
    public void ResetWorldSelection()
    {
        CameraScript.Current?.SetRendering(true);
        Icons?.Raycasters.ForEach(receiver => receiver.Enabled = true);
        Icons?.ClearSelection();
    }

    [TActionDeclaration]
    public void SetAllowCityPulse(bool isActive)
    {
        // The override is set before the pulse starts, so code that asks for it during the start
        // finds it on.
        TutorialTrigger.IsOverrideTutorialPulse = isActive;
        if (isActive) InvokeCityPulsateEffect();
        else Icons?.StopCityPulseTween();
    }

    [TActionDeclaration] public void SetSelectorSearchType(string type) => Selector?.SearchVehicleType = type;
    [TActionDeclaration] public void SetIgnoreSelectorClickOutside(bool isActive) => Selector?.IgnoreCloseByOutsideClick = isActive;
    /// <summary>
    /// This and the next action differ in the flag alone, which names what the waiting vehicles
    /// wait for.
    /// </summary>
    [TActionDeclaration] public void EnableVehiclesWaitingOnEndOfSelector(bool isActive) => HoldWhileChoosing(isActive, VehicleHolderWaitingFlag.OnSelectorEnd);
    [TActionDeclaration] public void EnableVehiclesWaitingOnActionCallback(bool isActive) => HoldWhileChoosing(isActive, VehicleHolderWaitingFlag.OnAction);

    [TActionDeclaration]
    public void SetVehiclesWaiting(bool isActive)
    {
        // Waiting clears the holder's flag and stops the simulation; ending it drops the
        // selector's callback and starts the simulation. The value sent is the opposite of
        // isActive.
        if (isActive) VehiclesHolder.SetActiveFlag(VehicleHolderWaitingFlag.None);
        else Selector?.OnShowSelector = null;
        Server.SandboxSimulationState(!isActive);
    }

    [TActionDeclaration] public void SetActiveCityRequestGeneration(bool isActive) => Server.SandboxRequestGenerationState(isActive);
    [TActionDeclaration] public void SetIOSNotificationIsOn(bool isActive) => Server.NotificationSetting(isActive);
    [TActionDeclaration] public void SetResetSkipUserProperty() => AnalyticsManager.SetProperty("TutorialSkipper", false);
    /// <summary>
    /// Takes no parameter and can only turn the setting on.
    /// </summary>
    [TActionDeclaration] public void SetIgnoreRoadMissingDialog() => UIManager.Current?.IsIgnoreRoadMissingDialog = true;

    [TActionDeclaration]
    public void SetPostponedLevelUpSequence(bool isActive)
    {
        // The flag is written before the sequence is tried, so that the attempt does not meet its
        // own postponement.
        UIManager.Current?.IsPostponedLevelUpSequence = isActive;
        // A skip celebrates at its end, when no more steps can close what that opens.
        if (!isActive && !TutorialTrigger.IsSkipping) PlayerData.Client!.TryBeginLevelUpSequence();
    }

    /// <summary>The step after this one is for those who had no name.</summary>
    [TActionDeclaration]
    public void ShowNameCreatorDialog()
    {
        // A player who has a name is sent past the next step at once. For the others the dialog
        // opens, and this action does not end the step.
        if (PlayerData.Client!.HasGeneratedCompanyName) DialogActions.PassOverNextStep();
        else UICompanyInformationDialog.Current?.Show();
    }

    [TActionDeclaration]
    public void SetActiveBundleOfferPanel(bool isActive)
    {
        if (UIBundleView.Current is not { } offers) return;

        // Asking to show the panel with no active bundle changes nothing; it is not hidden either.
        if (!isActive) offers.InstantHide();
        else if (offers.GetActiveBundleCount() > 0) offers.Show();
    }

    /// <summary>Sends the first lorry from the orchard to the first town.</summary>
    [TActionDeclaration]
    public void CreateRoute_ApplesOrchardToRivers()
    {
        // Each object is looked up in turn, and the first one missing ends the action before any
        // order goes to the vehicle. A skip leaves at once, so it sends no vehicle off.
        if (TutorialTrigger.IsSkipping || TutorialTrigger.EntityDatabase.GetDbVehicle("Haicee_0") is not { } vehicle) return;
        if (TutorialTargets.FindByID("City_1005")?.GetAsTransportable is not { } order) return;
        if (TutorialTargets.FindByID("Facility_105")?.GetAsTransportable is not { } orchard) return;
        if (RouteData.GetOrCreate(SandboxData.Client!, orchard.Facility, order.Facility, order.Data) is not { } route) return;

        Server.VehicleRouteChange(vehicle, route);
        // Pointers and selection are cleared only after the route has been sent, so they stay in
        // place when a lookup fails.
        NodeIndicatorController.Current?.HideIndicators();
        ClearSelectionAndContext();
    }

    private static void SwitchHud(bool isActive, HUDFlags parts, bool force)
    {
        if (isActive) Hud?.ToShowHUD(parts, force, isPriority: true);
        else Hud?.ToHideHUD(parts);
    }

    private static void HoldWhileChoosing(bool isActive, VehicleHolderWaitingFlag until)
    {
        // Turning it on sets the flag and makes the selector stop the simulation when it is shown.
        // Turning it off only removes that callback; the flag goes back to None through
        // SetVehiclesWaiting(true).
        if (isActive) VehiclesHolder.SetActiveFlag(until);
        Selector?.OnShowSelector = isActive ? static () => Server.SandboxSimulationState(false) : null;
    }
}
