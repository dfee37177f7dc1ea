namespace Simulation.Rewards;

public class PlayerTokenReward : Reward<PlayerTokenRewardData>;
