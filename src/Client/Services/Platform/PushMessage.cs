namespace Client.Services.Platform;

/// <param name="NotificationOpened">The player came into the game by it.</param>
/// <param name="Data">"DeepLink", "Reason" and "Variant", as far as it has them.</param>
public sealed record PushMessage(bool NotificationOpened, IReadOnlyDictionary<string, string> Data);
