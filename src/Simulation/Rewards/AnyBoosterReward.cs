namespace Simulation.Rewards;

/// <summary>A booster that the player's level chooses.</summary>
public class AnyBoosterReward : Reward<BoosterRewardData>;
