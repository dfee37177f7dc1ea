namespace Simulation.Rewards;

/// <summary>Coins worth an amount of notes, so that the reward keeps up with the player.</summary>
public class CoinsByNoteValueReward : Reward<int>
{
    /// <summary>The player level whose rate counts; below 1 the player's own.</summary>
    public int FixedLevel;
}
