namespace Client.Services.Platform;

/// <summary>Shell: the second analytics service.</summary>
public static class GamingServicesManager
{
    public static void RunInitialized(Action action) { }
}
