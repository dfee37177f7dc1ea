namespace Simulation.Rewards;

public class CoinsReward : Reward<int>;
