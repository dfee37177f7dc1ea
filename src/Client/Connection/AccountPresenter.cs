using Client.Cheats;
using Client.Diagnostics;
using Client.Hud;
using Client.Leaderboards;
using Client.Options;
using Client.Rewards;
using Client.Services.Ads;
using Client.Services.Notifications;
using Client.Services.Pages;
using Client.Services.Platform;
using Client.Services.Platform.Local;
using Client.Startup;
using Engine.Application;
using Engine.Storage;
using Simulation.Places;
using Simulation.Players;

namespace Client.Connection;

/// <summary>Carries out the server's decisions about the player's account, and tells screens and services of them.</summary>
internal sealed class AccountPresenter : IAccountPresenter
{
    public void ProfileSwitched() => ClientConnectionManager.Instance?.Expunged();

    public void ProgressReset()
    {
        OutsideServices.Notifications.CancelAllScheduled();
        GameLoader.Reload();
        ClientConnectionManager.Instance?.Reconnect();
    }

    public void LeaderboardChanged() => UILeaderboardPanel.Current?.Refresh();

    public void NotificationsOutdated(bool cancelScheduled)
    {
        if (PlayerData.Client is { } player) NotificationManager.Refresh(player, cancelScheduled);
    }

    public void AdConsentGiven() => AdManager.TryInitialize();
    public void NoAdsAnswered(bool hasNoAds) => AdManager.HasAdsResponse(hasNoAds);
    public void RequestCollected(RequestLength length) => SocialServicesManager.CheckRequestCompletedAchievements(length);
    public void CommunityOpened() => App.OpenAddress(PageAddress.Community);
    public void SignInChanged() => SettingsDialogueScript.Current?.UpdateAppleObjects();
    public void RemindersChanged() => ResourceUIHandler.Current?.Refresh();
    public void CheatStatusChanged() => CheatConsole.Check();

    /// <summary>The server has the notes already, so they must not depend on any dialog. That follows the page, which is open now.</summary>
    public void CommunityJoined(int notes, Action collect)
    {
        collect();
        SettingsDialogueScript.Current?.UpdateDiscord();
        if (ReaderDialog.Current is { } reader) reader.OnHide += _ => Celebrate();
        else Celebrate();

        void Celebrate()
        {
            UIReceivedItemsDialog.Current?.GiveNotesDialog(notes, rewardAct: null);
            UIReceivedItemsDialog.Current?.Show();
        }
    }

    public void ConsoleActivated()
    {
        UIConsole.PrefsEnabled = true;
        UIConsole.OnConsoleOrCheatStateChange();
    }

    /// <summary>The next start is that of a new player.</summary>
    public void Deleted()
    {
        ClientConnectionManager.Instance?.Stop();
        if (PlayerData.Client is { } player) ThisComputer.Forget(player.ID);
        OutsideServices.Notifications.CancelAllScheduled();
        Settings.DeleteAll();
        Settings.Flush();
        // On its way out the game stores its log and its view.
        Settings.Store = new MemorySettings();
        App.Quit();
    }
}
