using Client.Connection;
using Client.Diagnostics;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Protocol;

namespace Client.Startup;

/// <summary>Everything on the screen that is needed before and without a world: loading, the agreement, and what the connection has to say.</summary>
public sealed class UIManagerClientBackend : SceneSingleton<UIManagerClientBackend>
{
    // The names by which messages are known to those who count them.
    public const string FORCE_UPDATE = "Force update";
    public const string NO_DOWNGRADING = "No downgrading";
    public const string REPLACED = "Replaced";
    public const string INIT_ERROR = "Init error";
    public const string SUPPORT_MESSAGE = "Message sent to support";

    public const string PrefsUserAgreementTimestampKey = "UserAgreementTimeStamp";

    public UILoadingScreen LoadingScreen = null!;
    public ConnectionIndicator ConnectionIndicator = null!;
    public UIDynamicDialog GenericDialog = null!;
    public UIConsole Console = null!;

    /// <summary>Boxes of the system in place of the game's own.</summary>
    public bool UseNativeMessagePopups;

    public static bool UserHasAgreed => UserAgreementSavedTimestamp.Milliseconds != 0;

    public static Timestamp UserAgreementSavedTimestamp
    {
        get => PrefsHelper.Get(PrefsUserAgreementTimestampKey, default(Timestamp));
        set => PrefsHelper.Set(PrefsUserAgreementTimestampKey, value);
    }

    public static void Initialize()
    {
        if (Instance is not { } screens) return;

        screens.LoadingScreen.Show();
        screens.LoadingScreen.ToggleLoadingBar(false);
        screens.LoadingScreen.ShowPlayer(IdentifierManager.PlayerID.Value);
        screens.LoadingScreen.VersionText.Text = $"v-{GetPlatform()}-{GetEnvironment()}-{SimulatorProtocol.SimulationVersion}-{App.Version}{GetScriptDefines()}";
    }

    /// <summary>A letter for the kind of device; "O" stands for all computers.</summary>
    public static string GetPlatform() => OperatingSystem.IsAndroid() ? "A" : OperatingSystem.IsIOS() ? "I" : "O";

    public static string GetEnvironment() => "R";
    public static string GetScriptDefines() => "";

    /// <summary>Nothing connects or loads before the player has agreed once.</summary>
    public static void CheckOrShowAgreement(Action? onAccept)
    {
        if (UserHasAgreed) Accept(onAccept);
        else ShowAgreement(onAccept);
    }

    public static void ShowAgreement(Action? onAccept)
    {
        if (Instance is { UseNativeMessagePopups: true })
        {
            App.Ask(LocalizedTerms.General.USER_AGREEMENT_TITLE_ACCEPT_INFO, LocalizedTerms.General.USER_AGREEMENT_CONTENT_ACCEPT_INFO, "Accept and Play");
            Accept(onAccept);
        }
        else QelLibUIManager.Preset.Show_CharacterPanel_EulaAgreement(() => Accept(onAccept));
    }

    public static void Accept(Action? onAccept)
    {
        IdentifierManager.LookForPlayer();
        UserAgreementSavedTimestamp = Timestamp.Now;
        onAccept?.Invoke();
    }

    public void ShowMessage(
        string messageId, string localizedTitle, string localizedContent, string buttonText, bool isCloseable, bool closeOnClick, Action? doAction)
    {
        Logger.LogNoTrace("ShowMessageBox", messageId);
        AnalyticsManager.ShowMessageBox(messageId);
        if (!UseNativeMessagePopups)
        {
            // This message may be the only way on, so it must not be dropped.
            UIDialog.FinishAnyShow();
            GenericDialog.Show(localizedTitle, localizedContent, buttonText, doAction, isCloseable, closeOnClick);
            GenericDialog.OutlivesWorld = true;
            return;
        }
        App.Ask(localizedTitle, localizedContent, buttonText);
        doAction?.Invoke();
    }

    /// <summary>A question about the old world goes with it, so that its answer can't act on the next. What the connection has to say stays.</summary>
    public void LeaveWorld()
    {
        UIExitDialog.Current?.InstantHide(visualize: false);
        if (GenericDialog.Tweener is { IsTweening: true } moving) moving.EndTween();
        if (GenericDialog.IsVisible && GenericDialog.OutlivesWorld) GenericDialog.Register(visualize: false);
        else GenericDialog.Withdraw();
    }

    public void ShowConnectionLost(bool doShow) => ConnectionIndicator.ShowConnectionLost(doShow);

    public void ShowLoadingProgress()
    {
        LoadingScreen.Show();
        LoadingScreen.ToggleLoadingBar(true);
    }

    public void StartLoadingProgress()
    {
        AnalyticsManager.GameLoadingStart();
        LoadingScreen.Progressbar.SetProgress(0, log: true);
    }

    public void SetLoadingProgress(int progress, string? text)
    {
        LoadingScreen.Progressbar.SetProgress(progress, log: true);
        LoadingScreen.UpdateDescription(text);
        AnalyticsManager.GameLoadingProgress(progress);
    }

    public void IncrementLoadingProgress(int increment) => LoadingScreen.Progressbar.IncrementProgress(increment);

    public void EndLoadingProgress()
    {
        LoadingScreen.Hide();
        ResourceUIHandler.Current?.ToShowHUD(HUDFlags.All);
        AnalyticsManager.GameLoadingEnd();
    }

    /// <summary>Messages lie below the tooltips of their own keys, but must be seen while the game loads.</summary>
    protected override void OnAfterWorld()
    {
        if (Get<UiCanvas>() is { } canvas) canvas.Order = Canvases.OrderOf(LoadingScreen.IsActive ? ScreenOrder.LoadingScreen + 1 : ScreenOrder.Messages) + 1;
    }
}
