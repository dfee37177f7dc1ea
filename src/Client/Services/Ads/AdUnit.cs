/*
 * The kinds of advertisement; ImpressionData sends the server revenue for Rewarded alone.
 */
namespace Client.Services.Ads;

public enum AdUnit { Interstitial, Rewarded }
