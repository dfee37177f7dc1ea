namespace Play.Tests.TwoPlayers;

/// <summary>Where the second player is while the first one does something.</summary>
public enum Other
{
    Online,

    /// <summary>His game is closed; the server still keeps his world going.</summary>
    Offline,

    /// <summary>The server is started anew before the deed, so that his world is in its save only, and again before he comes back.</summary>
    OfflineOverARestart,
}
