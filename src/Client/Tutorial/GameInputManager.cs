using Client.Cameras;
using Client.Hud;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>Narrows what the player can click while a module runs, and gives it back. Shell: the selectors' switches are missing.</summary>
public static partial class GameInputManager
{
    static GameInputManager() => Statics.AtReload(static () => IgnorePendingState = IgnoreAdditionalButtonsAbility = false);

    /// <summary>Keys that rest for a moment after a click are ready again at once.</summary>
    public static bool IgnoreAdditionalButtonsAbility { get; set; }

    /// <summary>A click on a price only closes what is open.</summary>
    public static bool IgnorePendingState { get; set; }

    public static void TutorialInputState()
    {
        IgnorePendingState = true;
        SetActiveButtonsAll(false);
        SetActiveRaycast(RaycastFlags.None);
        SetActiveHUDScreenDefinition(false);
        IgnoreAdditionalButtonsAbility = true;
    }

    public static void DefaultInputState()
    {
        IgnorePendingState = false;
        SetActiveButtonsAll(true);
        SetActiveRaycast(RaycastFlags.All);
        SetActiveHUDScreenDefinition(true);
        CameraInputBehaviour(CameraBehaviour.Free);
        IgnoreAdditionalButtonsAbility = false;
    }

    public static void SetActiveButtonsAll(bool isActive)
    {
        TutorialTrigger.Raycasters.RemoveAll(receiver => !receiver.IsAlive());
        foreach (var receiver in Canvases.Receivers.Concat(TutorialTrigger.Raycasters)) receiver.Enabled = isActive;
    }

    public static void SetActiveRaycast(RaycastFlags value) => CameraScript.Current?.SetRaycastFlag(value);
    public static void SetActiveHUDScreenDefinition(bool isActive) => ResourceUIHandler.Current?.IsDisableStandardHUDBehavior = !isActive;
    public static void CameraInputBehaviour(CameraBehaviour cameraBehaviour) => CameraScript.Current?.CameraBehaviour = cameraBehaviour;
}
