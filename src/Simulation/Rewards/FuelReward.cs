namespace Simulation.Rewards;

public class FuelReward : Reward<int>;
