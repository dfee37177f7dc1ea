namespace Simulation.Rewards;

/// <summary>Follows the player's level.</summary>
public class PlayerLevelRewardModifier : RewardModifier
{
    public int LevelOffset;
}
