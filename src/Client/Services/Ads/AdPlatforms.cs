/*
 * The networks GetController chooses between; only Mediation has a controller there.
 */
namespace Client.Services.Ads;

public enum AdPlatforms { OtherNetwork, Mediation }
