namespace Simulation.Rewards;

public class NotesReward : Reward<int>;
