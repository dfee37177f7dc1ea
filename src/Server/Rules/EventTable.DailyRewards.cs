using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] DailyRewardsRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.AdDailyRewardsClaimed, Types.AdDailyRewardsGenerated, Types.AdDailyRewardsUnlocked,
            Types.CalendarDailyRewardAdvanced, Types.CalendarDailyRewardClaimed, Types.CalendarDailyRewardReclaimed,
            Types.CalendarDailyRewardsGenerated, Types.CalendarMarkRewardAsClaimed, Types.ConsecutiveDailyRewardAdvanced,
            Types.ConsecutiveDailyRewardClaimed, Types.ConsecutiveDailyRewardRedeemed, Types.ConsecutiveDailyRewardsGenerated,
            Types.ConsecutiveMarkRewardAsClaimed, Types.DeveloperGiftClaimed, Types.ProgressiveDailyRewardAdvanced,
            Types.ProgressiveDailyRewardClaimed, Types.ProgressiveDailyRewardsGenerated, Types.ProgressiveMarkRewardAsClaimed,
            Types.ShopDailyRewardAdvanced, Types.ShopDailyRewardClaimed),
    ];
}
