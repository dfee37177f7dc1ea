using Client.Services.Pages;
using Engine.Application;

namespace Client.Services.Platform;

/// <summary>Brings the player the newest version of the game, or at least to the page that tells of it.</summary>
public static class AppUpdater
{
    private static int _requestCode;

    public static void UpdateApp()
    {
        try
        {
            if (StartInAppUpdate()) return;
        }
        catch (Exception e) { Logger.LogException(e, nameof(AppUpdater)); }
        App.OpenAddress(PageAddress.About);
    }

    /// <returns>Whether an update has begun.</returns>
    public static bool StartInAppUpdate()
    {
        var service = OutsideServices.Updates;
        return service.GetUpdateInfo() switch
        {
            (UpdateAvailability.InProgress, _) => service.StartImmediateUpdate(_requestCode) || Fail("failed to continue update"),
            (UpdateAvailability.Available, true) => service.StartImmediateUpdate(++_requestCode) || Fail("failed to start update"),
            (UpdateAvailability.Available, false) => Fail("update type not allowed: Immediate"),
            var (availability, _) => Fail($"no update available: {availability}"),
        };
    }

    private static bool Fail(string reason)
    {
        Logger.LogErrorNoTrace(nameof(AppUpdater), reason);
        return false;
    }
}
