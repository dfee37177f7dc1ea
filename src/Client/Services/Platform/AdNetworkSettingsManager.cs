/*
 * Passes the player's answer about tracking to the ad network where the system supports the
 * question, then sets the data processing options in either case. Only Authorized is sent as true;
 * a refusal and an open question both become false.
 */
using static Client.Services.Platform.VeloramaxNative;

namespace Client.Services.Platform;

/// <summary>The rights of a second ad network over what it learns.</summary>
public static class AdNetworkSettingsManager
{
    public static void Initialize()
    {
        if (IsTrackingAuthorizationSupported()) SetAdvertiserTracking(GetTrackingAuthorizationStatus());
        OutsideServices.AdNetwork.SetDataProcessingOptions(["LDU"], country: 0, state: 0);
    }

    public static void SetAdvertiserTracking(AuthorizationStatus status) =>
        OutsideServices.AdNetwork.SetAdvertiserTracking(status == AuthorizationStatus.Authorized);
}
