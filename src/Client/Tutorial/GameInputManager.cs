/*
 * Switches the player's input off and on by static calls: keys and click receivers, camera
 * raycasts, HUD behaviour and the cards of two selector panels. TutorialInputState closes most of
 * it, the single setters change one part for a step, and DefaultInputState opens it all again.
 * Flags hold the state that other code can read, and two sets remember the muted cards. The camera
 * and the panels are reached through Current, so a setter for one of them changes nothing while it
 * is absent.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Garage;
using Client.Harbour;
using Client.Hud;
using Client.Views.Vehicles;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>Narrows what the player can click while a module runs, and gives it back.</summary>
public static class GameInputManager
{
    /// <summary>A card that was switched off may have left its list by the time that the cards are switched on again.</summary>
    private static readonly HashSet<UILoopListVehicleSelectorButtonHolder> MutedVehicleCards = [], MutedShipCards = [];

    /// <summary>
    /// Registers the reset once, when the class is first used. Without it, cards muted before a
    /// reload would stay in the sets and be switched again afterwards.
    /// </summary>
    static GameInputManager() => Statics.AtReload(static () =>
    {
        IgnorePendingState = IgnoreAdditionalButtonsAbility = AreButtonsOff = false;
        MutedVehicleCards.Clear();
        MutedShipCards.Clear();
    });

    /// <summary>Keys that rest for a moment after a click are ready again at once.</summary>
    public static bool IgnoreAdditionalButtonsAbility { get; set; }

    /// <summary>A click on a price only closes what is open.</summary>
    public static bool IgnorePendingState { get; set; }

    /// <summary>Only what a step points at takes clicks.</summary>
    public static bool AreButtonsOff { get; private set; }

    public static void TutorialInputState()
    {
        IgnorePendingState = true;
        SetActiveButtonsAll(false);
        SetActiveRaycast(RaycastFlags.None);
        SetActiveHUDScreenDefinition(false);
        SetActiveAdditionalButtonsAbility(false);
    }

    /// <summary>
    /// Gives back more than TutorialInputState takes: single steps may have changed the cards, the
    /// scrolls or the camera behaviour, so these are restored too. HUD icons are left to
    /// DefaultStatesOnTutorialSkip.
    /// </summary>
    public static void DefaultInputState()
    {
        IgnorePendingState = false;
        SetActiveButtonsAll(true);
        SetActiveRaycast(RaycastFlags.All);
        SetActiveVehicleSelectorButtons(true);
        SetActiveVehicleSelectorScroll(true);
        SetActiveShipSelectorButtons(true);
        SetActiveShipSelectorScroll(true);
        SetActiveHUDScreenDefinition(true);
        CameraInputBehaviour(CameraBehaviour.Free);
        SetActiveAdditionalButtonsAbility(true);
    }

    public static void DefaultStatesOnTutorialSkip()
    {
        SetActiveIcons(HUDFlags.All);
        CameraScript.Current?.StopFollowVehicle();
        UIVehicleSelectorPanel.Current?.Hide();
        NodeIndicatorController.Current?.HideIndicators();
        UIManager.Current?.ClearSelectionAndContext();
        if (VehiclesHolder.Instance.IsAlive()) VehiclesHolder.Instance.InvokeEnableVehicleSimulation();
    }

    public static void SetActiveButtonsAll(bool isActive)
    {
        // The flag changes before the keys are refreshed, so a key that reads AreButtonsOff during
        // its refresh meets the new value. The loop goes over the receivers as UpdateRaycasters
        // leaves them, so that call has to come first.
        AreButtonsOff = !isActive;
        TutorialTrigger.UpdateRaycasters();
        foreach (var receiver in TutorialTrigger.Raycasters) receiver.Enabled = isActive;
        Key.RefreshAll(Stage.FindAll<Key>());
        Trace($"SetActiveButtonsAll({isActive})");
    }

    public static void SetActiveButtonsEnabled(bool isActive) => SetActiveButtonsAll(isActive);

    public static void SetActiveRaycast(RaycastFlags value)
    {
        CameraScript.Current?.SetRaycastFlag(value);
        Trace("SetActiveRaycast()");
    }

    public static void SetActiveRaycastAdd(bool isActive, RaycastFlags value)
    {
        if (isActive) CameraScript.Current?.SetRaycastFlagAdd(value);
        else CameraScript.Current?.SetRaycastFlagRemove(value);
        Trace("SetActiveRaycastAdd()");
    }

    public static void SetActiveHUDScreenDefinition(bool isActive) => ResourceUIHandler.Current?.IsDisableStandardHUDBehavior = !isActive;
    public static void SetActiveAdditionalButtonsAbility(bool isActive) => IgnoreAdditionalButtonsAbility = !isActive;
    public static void CameraInputBehaviour(CameraBehaviour cameraBehaviour) => CameraScript.Current?.CameraBehaviour = cameraBehaviour;
    public static void SetActiveVehicleSelectorScroll(bool isActive) => UIVehicleSelectorPanel.Current?.SetActiveScrollRect(isActive);
    public static void SetActiveShipSelectorScroll(bool isActive) => UIShipSelectorPanel.Current?.SetActiveScrollRect(isActive);

    /// <summary>
    /// With no panel the chain gives null, and SwitchCards then works on the remembered cards
    /// alone.
    /// </summary>
    public static void SetActiveVehicleSelectorButtons(bool isActive) =>
        SwitchCards(MutedVehicleCards, UIVehicleSelectorPanel.Current?.LoopList.GetVehicleListInfoItems().Select(card => card.ButtonHolder), isActive);

    public static void SetActiveShipSelectorButtons(bool isActive) =>
        SwitchCards(MutedShipCards, UIShipSelectorPanel.Current?.LoopList.GetVehicleListInfoItems().Select(card => card.ButtonHolder), isActive);

    public static void SetActiveIcons(HUDFlags value)
    {
        ResourceUIHandler.Current?.ToShowHUD(value);
        ResourceUIHandler.Current?.ToActivateBtnHUD(value);
    }

    private static void SwitchCards(
        HashSet<UILoopListVehicleSelectorButtonHolder> muted, IEnumerable<UILoopListVehicleSelectorButtonHolder>? shown, bool isActive)
    {
        // Cards shown now join those muted before, and the whole set gets the new state. If A and
        // B were muted and the list now shows B and C, switching on reaches A, B and C, then
        // empties the set.
        muted.UnionWith(shown ?? []);
        foreach (var card in muted) card.SetActiveButtons(isActive);
        if (isActive) muted.Clear();
    }

    private static void Trace(string call) => TutorialTrigger.Trace($"DEBUG: TutorialInputManager - {call}");
}
