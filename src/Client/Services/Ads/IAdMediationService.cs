namespace Client.Services.Ads;

/// <summary>Loads and shows advertisements. It may tell what happens on any thread.</summary>
public interface IAdMediationService
{
    IAd Interstitial { get; }
    IAd Rewarded { get; }

    /// <summary>Which of the laws on children's, European and Californian data apply.</summary>
    void SetPrivacy(bool coppa, bool gdpr, bool ccpa);

    /// <param name="done">Gets whether it worked, and the error if not.</param>
    void Initialize(Action<bool, string?> done);
}
