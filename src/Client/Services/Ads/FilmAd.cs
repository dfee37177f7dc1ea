/*
 * Presents a film on FilmScreen as an advertisement that has to be loaded again after each
 * showing. Load only marks it ready, Show hands it to the screen, and Ended turns the screen's
 * answer into events.
 */
namespace Client.Services.Ads;

internal sealed class FilmAd(float seconds, bool isRewarded) : IAd
{
    public bool IsLoaded { get; private set; }

    /// <summary>Loading never fails.</summary>
    public bool ReloadsAfterFailure { set { } }

    public string PlacementName { get; private set; } = "";

    public event Action<AdEvent, string?>? Happened;

    public void Load() => MainThreadUtils.RunInUpdate(nameof(FilmAd), () =>
    {
        IsLoaded = true;
        Happened?.Invoke(AdEvent.Loaded, null);
    });

    public void Show(string placementName)
    {
        // The film stays loaded, for nobody loads another after a failure.
        if (FilmScreen.Current is not { IsPlaying: false } screen)
        {
            Happened?.Invoke(AdEvent.OpenFailed, "the screen is not free");
            return;
        }

        (IsLoaded, PlacementName) = (false, placementName);
        // IsLoaded is already false here, so a listener sees the film as used up.
        Happened?.Invoke(AdEvent.Opening, null);
        screen.Play(seconds, isRewarded, Ended);
        Happened?.Invoke(AdEvent.Opened, null);
    }

    private void Ended(bool wasWatched)
    {
        // The reward comes before Closed. Watched to its end, a rewarded film reports Opening,
        // Opened, RewardEarned, Closed; closed early, it leaves out RewardEarned.
        if (wasWatched && isRewarded) Happened?.Invoke(AdEvent.RewardEarned, null);
        Happened?.Invoke(AdEvent.Closed, null);
    }
}
