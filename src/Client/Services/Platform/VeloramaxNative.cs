namespace Client.Services.Platform;

/// <summary>Shell: asks whether the player may be tracked.</summary>
public static class VeloramaxNative
{
    public static void RequestTrackingAuthorization(Action? onResolve, Action? onCancel) { }
}
