/*
 * Puts up the start screens one at a time, with no world behind them. Each preview calls Open
 * first, which builds the screens over a sample backdrop and shows the loading screen with its
 * bar, and then adds its own state or panel.
 */
using Client.PanelKit;
using Client.Samples;
using Engine.Application;
using Simulation.Localization;

namespace Client.Startup;

/// <summary>The screens that need no world, each as the player may meet it.</summary>
internal static class StartPreviews
{
    [Preview("loading")]
    public static void ShowLoading()
    {
        var screens = Open();
        screens.StartLoadingProgress();
        screens.SetLoadingProgress(62, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_7);
    }

    [Preview("agreement")]
    public static void ShowAgreement()
    {
        Open().LoadingScreen.ToggleLoadingBar(false);
        // The callback is empty, so it stores no timestamp, whereas the game's own path passes
        // Accept here.
        QelLibUIManager.Preset.Show_CharacterPanel_EulaAgreement(static () => { });
    }

    [Preview("connection")]
    public static void ShowConnection()
    {
        Open().ShowConnectionLost(true);
        QelLibUIManager.Preset.Show_CharacterPanel_NetworkError();
    }

    [Preview("message")]
    public static void ShowMessage() => Open().ShowMessage(
        UIManagerClientBackend.REPLACED, LocalizedTerms.General.MESSAGE_REPLACED_DEVICE_TITLE, LocalizedTerms.General.MESSAGE_REPLACED_DEVICE_DESC,
        LocalizedTerms.General.RECONNECT_TEXT, isCloseable: false, closeOnClick: true, doAction: null);

    private static UIManagerClientBackend Open()
    {
        Sample.Backdrop();
        var screens = FirstScene.CreateScreens();
        UIManagerClientBackend.Initialize();
        // Must follow Initialize, which hides the bar; the other way round the loading preview
        // would lack it.
        screens.ShowLoadingProgress();
        return screens;
    }
}
