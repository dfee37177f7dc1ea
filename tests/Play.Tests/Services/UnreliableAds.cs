using Client.Services.Ads;

namespace Play.Tests.Services;

/// <summary>An ad service that does nothing by itself: the test says what becomes of each load and each showing.</summary>
internal sealed class UnreliableAds(bool starts = true) : IAdMediationService
{
    public Ad Film { get; } = new();
    public IAd Rewarded => Film;
    public IAd Interstitial { get; } = new Ad();

    public void SetPrivacy(bool coppa, bool gdpr, bool ccpa) { }
    public void Initialize(Action<bool, string?> done) => done(starts, starts ? null : "out of order");

    internal sealed class Ad : IAd
    {
        public int Loads { get; private set; }
        public bool IsLoaded { get; private set; }
        public bool ReloadsAfterFailure { get; set; }
        public string PlacementName { get; private set; } = "";

        public event Action<AdEvent, string?>? Happened;

        public void Load() => Loads++;
        public void Show(string placementName) => PlacementName = placementName;

        /// <summary>On another thread, as a real one may.</summary>
        public void Tell(params AdEvent[] events) => Task.Run(() =>
        {
            foreach (var what in events)
            {
                IsLoaded = what is AdEvent.Loaded or AdEvent.OpenFailed;
                Happened?.Invoke(what, null);
            }
        }).Wait();
    }
}
