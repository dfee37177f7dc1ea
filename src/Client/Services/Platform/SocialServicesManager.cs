namespace Client.Services.Platform;

/// <summary>Shell: nobody is signed in to a game service.</summary>
public static class SocialServicesManager
{
    public static bool IsSignedIn() => false;
}
