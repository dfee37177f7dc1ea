/*
 * Holds the settings of the daily rewards, read from a data file when Current is first asked for
 * and then shared.
 */
using Simulation.Rewards;

namespace Simulation.Configuration;

/// <summary>The five tracks of daily rewards.</summary>
public class DailyRewardsParameters
{
    public const string AssetName = "DailyRewardsParameters";

    private static DailyRewardsParameters? _current;

    public int DailyRewardsUnlockedPlayerLevel = 3;
    public QelTimespan RewardYieldGracePeriod = QelTimespan.FromMinutes(5);
    public RewardParameters.AdDailyRewards AdRewards = new();
    public RewardParameters.CalendarDailyRewards CalendarRewards = new();
    public RewardParameters.ConsecutiveDailyRewards ConsecutiveRewards = new();
    public RewardParameters.ProgressiveDailyRewards ProgressiveRewards = new();
    public RewardParameters.ShopDailyRewards ShopRewards = new();

    public static DailyRewardsParameters Current
    {
        // A read that throws stores nothing, so the next access tries again. Setting null also
        // makes the next access read the file.
        get => _current ??= GetFromJsonAsset();
        set => _current = value;
    }

    /// <summary>
    /// Gives a newly read object and leaves Current as it is.
    /// </summary>
    public static DailyRewardsParameters GetFromJsonAsset() => DataFile.Read<DailyRewardsParameters>(AssetName);
}
