namespace Client.Services.Ads;

/// <summary>The game's advertisements are short films of its own. Nobody pays for them and nobody learns of them.</summary>
internal sealed class FilmService : IAdMediationService
{
    public IAd Interstitial { get; } = new FilmAd(seconds: 5, isRewarded: false);
    public IAd Rewarded { get; } = new FilmAd(seconds: 5, isRewarded: true);

    public void SetPrivacy(bool coppa, bool gdpr, bool ccpa) { }
    public void Initialize(Action<bool, string?> done) => MainThreadUtils.RunInUpdate(nameof(FilmService), () => done(true, null));
}
