namespace Simulation.Rewards;

/// <summary>A booster of a fixed type.</summary>
public class BoosterReward : Reward<BoosterRewardData>;
