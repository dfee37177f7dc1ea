namespace Simulation.Rewards;

public class DecorationReward : Reward<DecorationRewardData>;
