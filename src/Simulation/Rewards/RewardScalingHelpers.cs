/*
 * Turns a player level into the size of a reward: currency amounts, experience, timed boosters or
 * vehicles. The currency methods go through Convert, which places the level in the configured
 * level range, puts it through the level curve and multiplies the base value by the result.
 * Boosters follow fixed formulas instead, while vehicles are picked from the configured levels and
 * costs. Nothing is kept between calls; settings are read from Parameters.Current each time, so
 * that must be loaded first.
 */
using Simulation.Configuration;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Rewards;

/// <summary>How large a reward is at a player level.</summary>
public static class RewardScalingHelpers
{
    /// <summary>
    /// Must equal the number of real types in GetBoosterType, since the level modulo this number
    /// picks one.
    /// </summary>
    private const int BoosterTypeCount = 4;
    private const float HoursPerLevel = 0.25f;

    /// <summary>The level from which a fixed booster runs longest.</summary>
    private const float LongestBoosterLevel = 100;

    private const float ShortestBoosterMinutes = 10;
    private const float LongestBoosterMinutes = 1440;

    public static int ConvertCoinsValue(int level, int value) => Convert(level, value, Parameters.Current.RewardSettings.CoinsMinMax);
    public static int ConvertEventTicketsValue(int level, int value) => Convert(level, value, Parameters.Current.RewardSettings.EventTicketsMinMax);
    public static int ConvertNotesValue(int level, int value) => Convert(level, value, Parameters.Current.RewardSettings.NotesMinMax);
    public static int ConvertFuelValue(int level, int value) => Convert(level, value, Parameters.Current.RewardSettings.FuelMinMax);

    /// <summary>
    /// Entries are indexed from level 1, so level 1 reads index 0. ClampLevel tops out at Count -
    /// 1: with 50 entries, level 80 becomes 49 and reads index 48.
    /// </summary>
    public static int ConvertPlayerXpValue(int level) => Parameters.Current.PlayerLevelInfos[ClampLevel(level) - 1].Experience;

    public static CustomType GetBoosterType(int n) => n switch
    {
        0 => CustomType.ExtraDrivers,
        1 => CustomType.BoostAllRoads,
        2 => CustomType.InfiniteRequestGeneration,
        3 => CustomType.IncreasedRequestRewards,
        _ => CustomType.Undefined,
    };

    /// <summary>The boosters take turns, and run longer the higher the level.</summary>
    public static BoosterRewardData GetBoosterByLevel(int level) => new()
    {
        BoosterType = GetBoosterType(level % BoosterTypeCount),
        Amount = 1,
        Timespan = QelTimespan.FromHours((int)MathF.Ceiling(level * HoursPerLevel)),
    };

    /// <summary>
    /// For a chosen booster, the time grows evenly from 10 to 1440 minutes: level 50 gives 10 +
    /// 1430 * 0.5 = 725. Levels above 100 gain nothing more, and an unlisted type comes back as
    /// Undefined with no time set.
    /// </summary>
    public static BoosterRewardData GetBoosterByLevel(int level, CustomType boosterType)
    {
        var progress = Math.Clamp(level / LongestBoosterLevel, 0, 1);
        var minutes = (int)MathF.Round(ShortestBoosterMinutes + (LongestBoosterMinutes - ShortestBoosterMinutes) * progress);
        return boosterType switch
        {
            CustomType.ExtraDrivers => new() { BoosterType = boosterType, Amount = 3, Timespan = QelTimespan.FromMinutes(minutes) },
            CustomType.InfiniteRequestGeneration or CustomType.IncreasedRequestRewards or CustomType.BoostAllRoads => new() { BoosterType = boosterType, Timespan = QelTimespan.FromMinutes(minutes) },
            _ => new() { BoosterType = CustomType.Undefined },
        };
    }

    /// <summary>The vehicle level unlocked last at a player level, or the very first one. Empty when the filter lets nothing through.</summary>
    public static VehicleRewardData Get(int level, Predicate<Parameters.VehicleInfo> filter)
    {
        var levels = Parameters.Current.VehicleInfos.Values.Where(info => filter(info)).SelectMany(info => info.LevelInfos)
            .Order(Comparer<Parameters.VehicleLevelInfo>.Create(CompareLevelInfos)).ToList();
        if (levels.Count == 0) return default;

        // The list ascends by unlock level, so the last match is the newest unlock: with unlocks
        // at 1, 5 and 9, player level 7 picks the one at 5. No match gives -1, which the next line
        // turns into the first entry.
        var unlocked = levels.FindLastIndex(info => info.UnlockPlayerLevel <= level);
        var choice = levels[Math.Max(unlocked, 0)];
        return new() { Type = choice.BaseInfo.Type, Level = choice.Level, Amount = 1 };
    }

    public static VehicleRewardData GetVehicleRecentUnlock(int level, Predicate<Parameters.VehicleInfo> filter) => Get(level, filter);

    /// <summary>As many vehicles of the type as a coin value pays, at the highest level that it pays at all.</summary>
    public static VehicleRewardData GetVehicleByValue(string vehicleType, int referenceValue)
    {
        var vehicle = Parameters.Current.VehicleInfos[vehicleType];
        for (var level = vehicle.LevelInfos.Count; level > 0; level--)
        {
            var cost = vehicle.GetCostCoinsCumulative(level);
            // The cost must be strictly below the value, and the division drops the remainder:
            // 1000 coins against a cost of 300 gives 3 vehicles. A cost of zero gives none, which
            // avoids dividing by zero.
            if (cost < referenceValue) return new() { Type = vehicleType, Level = level, Amount = cost == 0 ? 0 : referenceValue / cost };
        }
        return new() { Type = vehicleType, Level = 1 };
    }

    private static int Convert(int level, int value, RewardParameters.IntMinMax range)
    {
        var settings = Parameters.Current.RewardSettings;
        int first = settings.LevelMinMax.Min, last = settings.LevelMinMax.Max;
        // Equal bounds would divide by zero, so they count as no progress.
        var progress = first == last ? 0 : Math.Clamp((ClampLevel(level) - first) / (float)(last - first), 0, 1);
        var multiplier = settings.LevelCurve.Evaluate(progress).Remap(0, 1, range.Min, range.Max);
        // Halves round to the even neighbour: a multiplier of 10.5 on 5 is 52.5 and becomes 52.
        // The result is at least 1, even for a value of 0.
        return Math.Max(1, (int)MathF.Round(multiplier * value));
    }

    /// <summary>
    /// The inner Max keeps the upper bound from falling below 1, where Math.Clamp would throw.
    /// </summary>
    private static int ClampLevel(int level) => Math.Clamp(level, 1, Math.Max(1, Parameters.Current.PlayerLevelInfos.Count - 1));

    /// <summary>Orders types by when they unlock; among equals the older type comes first.</summary>
    private static int CompareLevelInfos(Parameters.VehicleLevelInfo first, Parameters.VehicleLevelInfo second)
    {
        var order = first.UnlockPlayerLevel.CompareTo(second.UnlockPlayerLevel);
        return order != 0 ? order : first.BaseInfo.LevelInfos[0].UnlockPlayerLevel.CompareTo(second.BaseInfo.LevelInfos[0].UnlockPlayerLevel);
    }
}
