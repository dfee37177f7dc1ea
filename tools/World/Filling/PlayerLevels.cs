/*
 * Turns each row of the levels table into a level with its rewards, and into the pool sizes for
 * requests at that level. Both lists grow by one entry per row, so the same index means the same
 * level in each.
 */
using Simulation.Configuration;
using World.Tables;

namespace World.Filling;

/// <summary>The rewards and limits of each player level.</summary>
public static class PlayerLevels
{
    /// <summary>
    /// The names of these values are also the column names, and their order is that of a level's
    /// rewards.
    /// </summary>
    private static readonly Parameters.PlayerRewardType[] RewardColumns =
    [
        Parameters.PlayerRewardType.DriverCount, Parameters.PlayerRewardType.FuelPoolCapacity, Parameters.PlayerRewardType.Coins,
        Parameters.PlayerRewardType.Notes, Parameters.PlayerRewardType.Fuel, Parameters.PlayerRewardType.EventTickets,
    ];

    public static void Fill(WorldTables tables, Parameters configuration)
    {
        foreach (var row in tables["levels"])
        {
            var level = row.Fill(new Parameters.PlayerLevelInfo());
            configuration.PlayerLevelInfos.Add(level);
            row.IsLevel(configuration.PlayerLevelInfos.Count);
            // A zero means that the level has no such reward, so no entry is made.
            foreach (var type in RewardColumns)
                if (row.Int(type.ToString()) is not 0 and var amount) level.Rewards.Add(new() { Type = type, IntValue = amount });

            configuration.RequestSettingsValues.PoolSizesPerPlayerLevel.Add(
                new() { Small = row.Int("PoolSmall"), Medium = row.Int("PoolMedium"), Large = row.Int("PoolLarge") });
        }
    }
}
