namespace Simulation.Rewards;

public class MultiplierRewardModifier : RewardModifier
{
    public float Multiplier = 1;
}
