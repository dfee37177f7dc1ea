namespace Client.Services.Platform;

/// <summary>Notes the links by which the player comes into the game.</summary>
public static class DeepLinkManager
{
    public static void Initialize()
    {
        OutsideServices.Links.ListenForDeepLinks(ReceiveDeepLink);
        if (OutsideServices.Links.LaunchAddress is { Length: > 0 } address) ReceiveDeepLink(address);
    }

    /// <summary>The query may name a player, and stays out of the log.</summary>
    public static void ReceiveDeepLink(string url) => Logger.LogNoTrace(nameof(DeepLinkManager), "received dynamic link", url.Split('?')[0]);
}
