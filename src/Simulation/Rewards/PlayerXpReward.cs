namespace Simulation.Rewards;

public class PlayerXpReward : Reward<int>;
