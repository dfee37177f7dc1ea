/*
 * Starts the app-events service and holds back work that needs it. Initialize returns at once;
 * InitComplete later sets the privacy options, hooks the focus, reports the first activation and
 * opens the queue that RunInitialized fills. Direct calls through Ready are dropped, not queued,
 * while the service isn't initialized.
 */
using Engine.Running;
using static Client.Services.Platform.VeloramaxNative;

namespace Client.Services.Platform;

/// <summary>Starts the app-events service, and tells it whenever the player turns to the game.</summary>
public static class FacebookManager
{
    private static ReadinessQueue _runnables = new(nameof(FacebookManager));

    static FacebookManager() => Statics.AtEnd(static () => _runnables = new(nameof(FacebookManager)));

    private static IAppEventsService? Ready => OutsideServices.AppEvents.IsInitialized ? OutsideServices.AppEvents : null;

    public static void Initialize() => OutsideServices.AppEvents.Initialize(InitComplete);
    public static void RunInitialized(Action action) => _runnables.Run(action);
    public static void SetAdvertiserTracking(AuthorizationStatus status) => Ready?.SetAdvertiserTracking(status == AuthorizationStatus.Authorized);
    public static void ActivateApp() => Ready?.ActivateApp();

    public static void ApplicationFocus(bool focused)
    {
        if (focused) ActivateApp();
    }

    private static void InitComplete()
    {
        // The tracking answer and the data options come before ActivateApp and the queue, so that
        // the first events already go out under them.
        if (IsTrackingAuthorizationSupported()) SetAdvertiserTracking(GetTrackingAuthorizationStatus());
        OutsideServices.AppEvents.SetDataProcessingOptions(["LDU"], country: 0, state: 0);
        MainThreadUtils.FocusHook.AddUnique(ApplicationFocus);
        ActivateApp();
        _runnables.Open();
    }
}
