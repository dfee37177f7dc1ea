using Simulation.Places;

namespace Client.Services.Analytics;

/// <summary>Counts what players do and how the program fares, without ever disturbing either.</summary>
public static class AnalyticsManager
{
    public static void GameLoadingStart() { }
    public static void GameLoadingProgress(int progress) { }
    public static void GameLoadingEnd() { }
    public static void LoadingErrorDialog() { }
    public static void GamePlayStart() { }
    public static void ShowMessageBox(string message) { }
    public static void SetPlayerID(string playerID, bool identityChange) { }
    public static void CityLevelUp(CityData city) { }

    public static void Technical(string name) { }
    public static void Technical(string name, float value) { }
    public static void Technical(string name, int value, bool lowEntropy, int padToLength) { }
    public static void Technical(string name, string value) { }
}
