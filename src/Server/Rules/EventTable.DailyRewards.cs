/*
 * Lists the rules for daily rewards: the calendar, the consecutive and progressive rewards, those
 * for ads and in the shop, and the developer's gift. All rows are Own with the answer None, so the
 * client gets no reply through the table. The calendar, consecutive and progressive rewards share
 * Visit, TryClaim and TryKeep in DailyRewardRules, and the shop shares Visit.
 */
using Server.Rules.Goods;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// The lambdas decide which of the player's rewards a shared method works on, so the event and
    /// the property must match: ConsecutiveDailyRewardAdvanced has to pass ConsecutiveRewards. They
    /// take the property from the world of the event being applied, not when the table is built.
    /// Methods that are named without a lambda get only the world and the data, and serve one kind
    /// of reward.
    /// </summary>
    private static EventRule[] DailyRewardsRows() =>
    [
        Own<NoDataParam>(Types.CalendarDailyRewardsGenerated, None, DailyRewardRules.BeginMonth),
        Own<TimestampParam>(Types.CalendarDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.CalendarRewards, data)),
        Own<IDTimestampParam<int>>(Types.CalendarDailyRewardClaimed, None, static (world, data) => DailyRewardRules.TryClaim(world, world.Player.CalendarRewards, data)),
        Own<IDParam<int>>(Types.CalendarMarkRewardAsClaimed, None, static (world, data) => DailyRewardRules.TryKeep(world.Player.CalendarRewards, data)),
        Own<IDFlagParam>(Types.CalendarDailyRewardReclaimed, None, DailyRewardRules.ReclaimDay),

        Own<IDParam<int>>(Types.ConsecutiveDailyRewardsGenerated, None, DailyRewardRules.BeginStreak),
        Own<TimestampParam>(Types.ConsecutiveDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.ConsecutiveRewards, data)),
        Own<IDParam<int>>(Types.ConsecutiveDailyRewardClaimed, None, static (world, data) => DailyRewardRules.TryClaim(world, world.Player.ConsecutiveRewards, data)),
        Own<IDParam<int>>(Types.ConsecutiveMarkRewardAsClaimed, None, static (world, data) => DailyRewardRules.TryKeep(world.Player.ConsecutiveRewards, data)),
        Own<IDTimestampParam<int>>(Types.ConsecutiveDailyRewardRedeemed, None, DailyRewardRules.RecoverStreak),

        Own<IDParam<int>>(Types.ProgressiveDailyRewardsGenerated, None, DailyRewardRules.BeginCounting),
        Own<TimestampParam>(Types.ProgressiveDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.ProgressiveRewards, data)),
        Own<IDParam<int>>(Types.ProgressiveDailyRewardClaimed, None, static (world, data) => DailyRewardRules.TryClaim(world, world.Player.ProgressiveRewards, data)),
        Own<IDParam<int>>(Types.ProgressiveMarkRewardAsClaimed, None, static (world, data) => DailyRewardRules.TryKeep(world.Player.ProgressiveRewards, data)),

        Own<IDParam<int>>(Types.AdDailyRewardsGenerated, None, DailyRewardRules.BeginAds),
        Own<IDParam<int>>(Types.AdDailyRewardsUnlocked, None, DailyRewardRules.TryUnlockAd),
        Own<AdRewardParam>(Types.AdDailyRewardsClaimed, None, DailyRewardRules.ClaimAd),

        Own<TimestampParam>(Types.ShopDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.ShopRewards, data)),
        Own<NoDataParam>(Types.ShopDailyRewardClaimed, None, DailyRewardRules.TryClaimInShop),
        Own<DeveloperGiftParam>(Types.DeveloperGiftClaimed, None, DailyRewardRules.ClaimGift),
    ];
}
