using Client.Services.Analytics;
using Client.Services.Platform;
using Client.Startup;
using Engine.Application;
using Engine.Storage;
using Simulation.Protocol;

namespace Client.Connection;

/// <summary>The names by which the device, this installation, this run of the program and the player are known.</summary>
public static class IdentifierManager
{
    /// <summary>The device's name when the game was first started on it.</summary>
    public static readonly PrefsEntry<string> DeviceID = new("DeviceID");

    public static readonly PrefsEntry<string> InstallationID = new("InstallationID");

    /// <summary>Given by the hub; none before the first connection.</summary>
    public static readonly PrefsEntry<string> PlayerID = new("PlayerID");

    public static string InstanceID { get; } = Guid.NewGuid().ToString();

    public static string deviceUID => Device.Id;

    /// <summary>Once, at the start.</summary>
    public static void Initialize()
    {
        if (string.IsNullOrEmpty(DeviceID.Value)) DeviceID.Value = deviceUID;
        if (string.IsNullOrEmpty(InstallationID.Value))
        {
            InstallationID.Value = Guid.NewGuid().ToString();
            if (Settings.Store.BrokenFile is { } broken) ClientConnectionManager.WarnOfLostKey(broken);
        }
        // This ID is the only key to the company.
        InstallationID.Secure();
        if (PlayerID.Value is { Length: > 0 } player) SetPlayerID(player, onAwake: true);
    }

    /// <summary>
    /// Two windows may open at the very first start. Whoever plays in one, and agrees in the other later, goes on with his company there,
    /// or the key to a new one would take the place of its key.
    /// </summary>
    public static void LookForPlayer()
    {
        if (!string.IsNullOrEmpty(PlayerID.Value)) return;
        Settings.Store.Reload();
        if (PlayerID.Value is { Length: > 0 } player) SetPlayerID(player, onAwake: true);
    }

    [WorldReady(LoadStep.Identifiers)]
    public static void SendAnalytics()
    {
        if (!VeloramaxNative.IsTrackingAuthorizationRequired()) return;
        AnalyticsManager.SetProperty("TrackingAuthorization", VeloramaxNative.GetTrackingAuthorizationStatus());
    }

    /// <param name="playerID">From now on.</param>
    /// <param name="onAwake">The player was known before, but nobody has been told yet.</param>
    public static void SetPlayerID(string playerID, bool onAwake)
    {
        var old = PlayerID.Value;
        var isNew = string.IsNullOrEmpty(old) || old != playerID;
        if (isNew) PlayerID.Value = playerID;
        else if (!onAwake) return;

        if (!PlayerID.Secure()) ClientConnectionManager.Instance?.Warn(new(TroubleKind.FolderRefuses, App.DataFolder));
        UIManagerClientBackend.Instance?.LoadingScreen.ShowPlayer(playerID);
        FirebaseManager.RunInitialized(() => OutsideServices.CrashLog.SetUserId(playerID));
        AnalyticsManager.SetPlayerID(playerID, identityChange: isNew && !string.IsNullOrEmpty(old));
    }
}
