using Simulation.Rewards;

namespace Client.Rewards;

/// <summary>Some coins are worth more with every level of the player, and what he got for them isn't kept.</summary>
internal static class RewardWorth
{
    /// <summary>Stands in place of its amount once the player has it; none where the amount stays true.</summary>
    public static string? GetNameOnceTaken(this Reward reward) => reward is CoinsByNoteValueReward { FixedLevel: < 1 } coins ? coins.NameOfMany : null;
}
