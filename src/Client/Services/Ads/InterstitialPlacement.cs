namespace Client.Services.Ads;

/// <summary>Where an advertisement without a reward may stand.</summary>
public enum InterstitialPlacement { DefaultInterstitial, PlayerLevelUp }
