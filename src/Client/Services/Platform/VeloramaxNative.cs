/*
 * Answers the tracking question without putting it to the player. A request stores its two
 * callbacks and queues the answer for the main thread, where Answered passes it to the advertising
 * settings and runs one of the two. There is one static place for the pair, so a second request
 * before the answer replaces the callbacks of the first.
 */
using Client.Services.Ads;

namespace Client.Services.Platform;

/// <summary>Asks whether the player may be tracked, where a system wants that asked. A desktop doesn't, so the answers never change.</summary>
public static class VeloramaxNative
{
    private static Action? _trackingAuthorizationResolveCallback, _trackingAuthorizationCancelCallback;

    public enum AuthorizationStatus { NotDetermined, Restricted, Denied, Authorized }

    public static bool IsTrackingAuthorizationSupported() => false;
    public static bool IsTrackingAuthorizationRequired() => false;
    public static bool ShouldRequestTrackingAuthorization() => false;
    public static AuthorizationStatus GetTrackingAuthorizationStatus() => AuthorizationStatus.Authorized;

    /// <summary>One of the two runs in the next frame.</summary>
    public static void RequestTrackingAuthorization(Action? onResolve, Action? onCancel)
    {
        (_trackingAuthorizationResolveCallback, _trackingAuthorizationCancelCallback) = (onResolve, onCancel);
        RequestTrackingAuthorizationCallback(AuthorizationStatus.Authorized);
    }

    /// <summary>From any thread.</summary>
    public static void RequestTrackingAuthorizationCallback(AuthorizationStatus result) =>
        MainThreadUtils.RunInUpdate("VeloramaxNative RequestTrackingAuthorizationCallback", () => Answered(result));

    private static void Answered(AuthorizationStatus result)
    {
        var (resolve, cancel) = (_trackingAuthorizationResolveCallback, _trackingAuthorizationCancelCallback);
        // Cleared before either runs, so a callback can make a new request without losing it, and
        // a repeated answer doesn't run them twice.
        _trackingAuthorizationResolveCallback = _trackingAuthorizationCancelCallback = null;
        // Both settings are passed on before AdManager is started below.
        AdNetworkSettingsManager.SetAdvertiserTracking(result);
        FacebookManager.SetAdvertiserTracking(result);
        switch (result)
        {
            // Restricted and Denied resolve too: onResolve means that there is an answer, not that
            // tracking is allowed.
            case AuthorizationStatus.Restricted or AuthorizationStatus.Denied or AuthorizationStatus.Authorized:
                AdManager.TryInitialize();
                resolve?.Invoke();
                break;
            case AuthorizationStatus.NotDetermined:
                cancel?.Invoke();
                break;
        }
    }
}
