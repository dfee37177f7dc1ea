/*
 * Gathers the cheats that act on the interface itself: they show or hide the HUD and overlays,
 * print where the HUD parts stand, and call up prompts and notices that otherwise come rarely.
 * Nearly all are static and look up the current manager at the moment of the press, so a key does
 * nothing to a manager that isn't there. FillInterface binds them to keys and hands over the
 * caption that ToggleHideUi rewrites. Results that can't be seen on the screen go to the log
 * through LogNoTrace.
 */
using Client.Diagnostics;
using Client.Flows;
using Client.Hud;
using Client.Interface.Controls.Fitting;
using Client.Options;
using Client.Overlays;
using Client.PanelKit;
using Client.Services.Notifications;
using Client.Services.Platform;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;

namespace Client.Cheats;

// The HUD, and the questions that the game seldom asks.
public sealed partial class CheatConsole
{
    private const string TestChannel = "channel_id";
    private const int TestNoticeID = 1;

    /// <summary>
    /// Caption of the key that runs ToggleHideUi. FillInterface sets it, so that page has to be
    /// filled before the method may run.
    /// </summary>
    public Label hideHudText = null!;

    /// <summary>
    /// UIHidden flips first because the frame counter takes its new alpha from it: 0 when hidden, 1
    /// when shown. UIManager gets no value, just the request to toggle.
    /// </summary>
    public static void ToggleUI()
    {
        UIHidden = !UIHidden;
        UIConsole.Current?.FpsText.Alpha = UIHidden ? 0 : 1;
        UIManager.Current?.ToggleUI();
    }

    public static void ToggleOverlay() => UIOverlayManager.Current?.ToggleCanvasVisibility();
    public static void HUD_ShowAll() => ResourceUIHandler.Current?.ToShowHUD(HUDFlags.All);
    public static void HUD_HideAll() => ResourceUIHandler.Current?.ToHideHUD(HUDFlags.All);
    public static void HUD_EnableElements() => ResourceUIHandler.Current?.ToActivateBtnHUD(HUDFlags.Resources);
    public static void HUD_DisableElements() => ResourceUIHandler.Current?.ToDeactivateBtnHUD(HUDFlags.Resources);

    public static void HUD_ForceUpdateCanvases()
    {
        // The rebuild works on the rectangle beside the canvas, so this relies on each canvas
        // having one on the same object.
        foreach (var canvas in Stage.FindAll<UiCanvas>()) UiLayout.Rebuild(canvas.Get<UiRect>()!);
    }

    public static void HUD_PrintInfo()
    {
        if (ResourceUIHandler.Current is not { } hud) return;

        (string Name, HUDDisplayInfo Part)[] parts =
        [
            ("PlayerInfo", hud.PlayerInfo), ("Resources Coins", hud.ResourcesCoins), ("Resources Notes", hud.ResourcesNotes),
            ("Resources Fuel", hud.ResourcesFuel), ("Resources Drivers", hud.ResourcesDrivers), ("Shop", hud.Shop), ("Build", hud.Build),
            ("OffersAndNotifications", hud.OffersAndNotifications), ("Routes", hud.Routes), ("Garage", hud.Garage),
            ("Leaderboard", hud.Leaderboard), ("Alliances", hud.Alliances), ("GoalsAndContracts", hud.GoalsAndContracts), ("Events", hud.Events),
        ];
        // Prepend puts the title before the parts, and the joined text goes out as a single log
        // entry with one line for each part.
        LogNoTrace(string.Join('\n', parts.Select(static part => $"{part.Name}: {GetHUDPosInfo(part.Part)}").Prepend("HUD Position Info")));
    }

    public static void SafeArea_ForceUpdate()
    {
        // The reset comes before the printing, so the manager's rectangle is read after it and can
        // be compared with what the screen reports.
        SafeAreaManager.Current?.ResetSafeArea();
        LogNoTrace($"Current Resolution (Screen): {Screen.Size}");
        LogNoTrace($"Current Safe Area (Screen): {Screen.SafeArea}");
        LogNoTrace($"Current Safe Area (Manager): {SafeAreaManager.SafeAreaRect}");
    }

    public static void ShowReviewProcess()
    {
        if (Player is not { } player || DoYouLikeTheGameSurveyManager.Current is not { } survey) return;

        // The level's configuration is chosen before the dialog is asked for, since the dialog
        // call itself is given no level.
        survey.TrySetDYLGObjectConfigurationForLevel(player.LevelInfo.Level);
        survey.ShowSurveyDialog(forceDialog: true);
    }

    public static void IOSNotificationAuthorizationAsk()
    {
        // Due one minute after the press, which leaves time to put the game in the background and
        // see the notice arrive.
        var notice = new Notice { Title = "Your Title", Text = "Your Text", FireTime = Timestamp.Now + QelTimespan.FromMinutes(1) };
        // The channel is registered first because Schedule refers to it by its ID.
        OutsideServices.Notifications.RegisterChannel(TestChannel, "Default Channel", "Generic notifications");
        OutsideServices.Notifications.Schedule(TestNoticeID, notice, TestChannel);
    }

    public static void IOSTrackingAuthorizationStatus() => LogNoTrace("ATTrackingAuthorizationStatus", VeloramaxNative.GetTrackingAuthorizationStatus());
    public static void IOSTrackingAuthorizationAskNative() => VeloramaxNative.RequestTrackingAuthorization(null, null);
    public static void IOSTrackingAuthorizationAskOurs3() => QelLibUIManager.Preset.Show_TextImagePanel_TrackPrompt(null, null, null);
    public static void ResetAchievements() => LogNoTrace("Resetting outside IOS is not supported!... atleast yet");

    /// <summary>Serves a game service that can reset them, to say how it went.</summary>
    public static void Callback(bool ok) => LogNoTrace($"{(ok ? "SUCCESS" : "FAILED")}: resetting achievements on ios");

    /// <summary>Steps through what a double click on the ground hides.</summary>
    public void ToggleHideUi()
    {
        // Leaves before the caption is touched, so the key doesn't name a mode that nobody has
        // taken on.
        if (HideUI.Current is not { } hider) return;

        (hider.Mode, hideHudText.Text) = hider.Mode switch
        {
            HideUI.Options.HideAll => (HideUI.Options.HideHud, "HideHUD Enabled"),
            HideUI.Options.HideHud => (HideUI.Options.HideOverlay, "HideOverlay Enabled"),
            HideUI.Options.HideOverlay => (HideUI.Options.HideOff, "HideUI Disabled"),
            _ => (HideUI.Options.HideAll, "HideAll Enabled"),
        };
        // The modes go round as HideAll, HideHud, HideOverlay, HideOff and back to HideAll. Only
        // the arrival at HideOff goes on to the reset and the overlay check below; the other three
        // steps merely change the mode and the caption.
        if (hider.Mode != HideUI.Options.HideOff) return;

        hider.ResetHideUi();
        UIOverlayManager.Current?.CheckAndUpdateVisibilityAll();
    }

    public void ShowQualitySettings()
    {
        // The console goes away first, so it doesn't stand open together with the dialog.
        Close();
        UIQualitySettingsDialog.Current?.Show();
    }

    private static string GetHUDPosInfo(HUDDisplayInfo part)
    {
        var thing = part.HUDElement.Object;
        // Inactive objects are searched too, but the first image found must be active and enabled.
        // A part with no image and a part whose image is switched off therefore both print False.
        var hasImage = thing.GetFirstBelow<Image>(evenInactive: true) is { IsActiveAndEnabled: true };
        return $"Pos: {part.HUDElement.AnchoredPosition} activeSelf: {thing.ActiveSelf} activeInHierarchy: {thing.ActiveInHierarchy} image isActive: {hasImage}";
    }
}
