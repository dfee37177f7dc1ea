namespace Simulation.Rewards;

public class EventTicketsReward : Reward<int>;
