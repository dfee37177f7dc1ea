using Client.Cameras;
using Client.Country;
using Client.Views;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;

namespace Client.Sequences;

/// <summary>Plays the scenes that tell the player about something great, such as a new level. There are none yet, so each is over at once.</summary>
public static class GameSequenceManager
{
    public static bool IsExecuting => false;

    /// <summary>The player has reached a level. The server follows when the scene is over.</summary>
    public static void TriggerLevelUpSequence()
    {
        if (SandboxData.Client is not { Player: { } player } sandbox) return;

        // Whatever brought the experience is told to the server first. With less, it couldn't take the price of the level.
        var level = player.LevelInfo.Level;
        MainThreadUtils.RunInUpdate(nameof(GameSequenceManager), () =>
        {
            if (SandboxData.Client != sandbox) return;
            sandbox.SendEvent.PlayerLevelUpCompleted(level);
            DailyRewardHandler.OnLevelUp();
            if (!player.TryBeginAreaUnlockSequence()) player.TryBeginLevelUpSequence();
        });
    }

    /// <summary>Opens an area and shows what lies in it.</summary>
    public static void TriggerAreaUnlocked(SandboxAreaData area)
    {
        area.Unlock();
        CameraScript.Current?.UpdateCameraBounds();
        foreach (var city in area.Cities) city.ClientScript?.Enable();
        foreach (var facility in area.Facilities.OfType<FacilityData>()) facility.ClientScript?.SetVisible(true);
        LevelMarkersContainer.Init();
        PlayerData.Client?.TryBeginLevelUpSequence();
    }
}
