namespace Client.Services.Platform;

/// <summary>Shell: the main analytics service.</summary>
public static class FirebaseManager
{
    public static void RunInitialized(Action action) { }
}
