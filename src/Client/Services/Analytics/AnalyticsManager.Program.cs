using System.Globalization;
using Client.Services.Platform;

namespace Client.Services.Analytics;

/// <summary>Loading, settings, measurements, and what is known of the player.</summary>
public static partial class AnalyticsManager
{
    public static void GameLoadingStart() => Report("GameLoadingStart");
    public static void GameLoadingProgress(int progress) => Report("GameLoading", ("Progress", progress));
    public static void GameLoadingEnd() => Report("GameLoadingEnd");
    public static void LoadingErrorDialog() => Report("LoadingErrorDialog");
    public static void ShowMessageBox(string message) => Report("ShowMessageBox", ("Content", message));
    public static void Login() => Report(StandardNames.Login);

    public static void Like(int level, bool answer) => Report("Like", ("Answer", answer), ("Level", level));
    public static void PushNotificationOnOff(bool isOn) => Report(isOn ? "PushNotificationOn" : "PushNotificationOff");
    public static void NotificationOpened(string reason, string variant) => Report("NotificationOpened", ("Reason", reason), ("Variant", variant));
    public static void ToggleFasterSimulation(bool state) => Report("ToggleFasterSimulation", ("State", state ? 1 : 0));

    public static void Technical(string namePart1) => Report("Technical" + namePart1);
    public static void Technical(string namePart1, float value) => Report("Technical", (namePart1, value));
    public static void Technical(string namePart1, int value) => Report("Technical", (namePart1, value));
    public static void Technical(string namePart1, string namePart2) => Report("Technical", (namePart1, namePart2));

    public static void SetCheaterStatus(bool isCheater) => SetProperty("NegativeCoinsNotes", isCheater);

    /// <param name="name">The name of the property.</param>
    /// <param name="value">A whole number, a text or a bool.</param>
    /// <param name="skipFirebase">Leave the main service out.</param>
    /// <param name="toGamingServices">Tell the second service.</param>
    public static void SetProperty(string name, IConvertible? value, bool skipFirebase = false, bool toGamingServices = false) => Guard(() =>
    {
        if (!skipFirebase) AnalyticsEventFirebase.SetUserProperty(name, value?.ToString(CultureInfo.InvariantCulture));
        if (toGamingServices) new AnalyticsEventGamingServices("Property", new() { [name] = value }).Send();
    });

    public static void SetPropertyClear(string name, bool skipFirebase = false, bool toGamingServices = false) =>
        SetProperty(name, null, skipFirebase, toGamingServices);

    /// <param name="playerID">The player from now on.</param>
    /// <param name="identityChange">Somebody else did until now: what is known of that one is forgotten first.</param>
    public static void SetPlayerID(string playerID, bool identityChange) => Guard(() => FirebaseManager.RunInitialized(() =>
    {
        if (identityChange) OutsideServices.Analytics.ResetData();
        OutsideServices.Analytics.SetUserId(playerID);
    }));
}
