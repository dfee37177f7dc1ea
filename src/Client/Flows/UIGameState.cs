using Client.Cameras;
using Client.Country;
using Client.Hud;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Sequences;
using Client.Startup;
using Client.Tutorial;
using Engine.Running;
using Simulation.Players;

namespace Client.Flows;

/// <summary>Gives camera, HUD, icons and map the state that a screen wants.</summary>
public static class UIGameState
{
    static UIGameState() => Statics.AtReload(static () => IsHudHeldBack = false);

    /// <summary>Somebody speaks over the bare map, so a screen that closes meanwhile doesn't bring the HUD back.</summary>
    public static bool IsHudHeldBack { get; set; }

    /// <summary>With no screen open: everything shows and moves.</summary>
    public static GameState Default => IsHudHeldBack ? new() { VisibleUI = HUDFlags.Nothing } : default;

    public static GameState SetState(GameState to) => to;

    /// <summary>Restrictions of both states stay; the HUD is that of the new one.</summary>
    public static GameState ExitState(GameState from, GameState to) => to with
    {
        GrayoutWorld = from.GrayoutWorld && to.GrayoutWorld,
        HideWorldCanvas = from.HideWorldCanvas && to.HideWorldCanvas,
        LockCamera = from.LockCamera && to.LockCamera,
    };

    public static void Move(GameState state)
    {
        if (GameLoader.State != GameLoader.LoadingState.Loaded) return;

        CameraScript.Current?.DisableDragging = state.LockCamera;
        ResourceUIHandler.Current?.ToShowHUD(state.VisibleUI, true, state.HUDPosition, false);
        UIOverlayManager.Current?.ChangeVisibility(state.HideWorldCanvas);
        GrayOutController.Current?.ChangeGrayOut(state.GrayoutWorld);
    }

    /// <summary>The first thing after the loading screen: what happened while the player was away, a level that is due, or just the map.</summary>
    public static IEnumerator<Wait?> ReturnExperience()
    {
        while (GameLoader.State != GameLoader.LoadingState.Loaded) yield return null;

        if (ReturnExperienceHandler.ShouldRun() && ReturnExperienceHandler.Begin()) Logger.Log("GameLoader.RunReturnExperience");
        else if (PlayerData.Client?.TryBeginLevelUpSequence() == true) Logger.Log("GameLoader.PlayerLevelUp");
        else
        {
            Logger.Log("GameLoader.RunNormalResume");
            UIOverlayManager.Current?.CheckAndUpdateVisibilityAll();
            ResourceUIHandler.Current?.Refresh();
        }
        if (!TutorialTrigger.IsActive) GameInputManager.DefaultInputState();
    }
}
