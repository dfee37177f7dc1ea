namespace Client.Services.Ads;

/// <summary>One kind of advertisement, which is loaded, shown, closed and loaded again.</summary>
public interface IAd
{
    bool IsLoaded { get; }

    /// <summary>A load that has failed is tried again after a while.</summary>
    bool ReloadsAfterFailure { set; }

    /// <summary>Under which it was last shown.</summary>
    string PlacementName { get; }

    /// <summary>A failure comes with its description, if there is one.</summary>
    event Action<AdEvent, string?> Happened;

    void Load();
    void Show(string placementName);
}
