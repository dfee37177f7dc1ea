namespace Client.Services.Platform;

/// <summary>Makes links that lead into the game, and brings in those that were followed.</summary>
public interface ILinkService
{
    /// <summary>The link by which the program was started; empty if by none.</summary>
    string LaunchAddress { get; }

    /// <summary>Hears of links that are followed while the program runs.</summary>
    void ListenForDeepLinks(Action<string> received);

    /// <summary>The listeners may be called on any thread.</summary>
    void ListenForMessages(Action<Uri> dynamicLink, Action<PushMessage?> message, Action<string> token);

    Task<ShortLink> GetShortLinkAsync(DynamicLinkRequest request);
}
