/*
 * What an advertisement reports through its Happened event while it loads and plays.
 */
namespace Client.Services.Ads;

public enum AdEvent { Loaded, LoadFailed, Opening, Opened, OpenFailed, RewardEarned, Closed }
