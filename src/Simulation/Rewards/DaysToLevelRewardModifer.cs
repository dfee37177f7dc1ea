namespace Simulation.Rewards;

/// <summary>Follows the level that the player will probably have in some days.</summary>
public class DaysToLevelRewardModifer : RewardModifier
{
    public int Days;

    /// <summary>The days count from the first of the month.</summary>
    public bool IsRelativeDays;
}
