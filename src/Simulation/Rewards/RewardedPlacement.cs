using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Rewards;

/// <summary>Where the game offers something for watching an advertisement.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum RewardedPlacement
{
    DefaultRewardedVideo,
    DailyRewardsAd,
    DailyRewardsCalendar,
    Driver,
    EventTickets,
    Fuel,
    GetRequests,
    RerollContract,
    RerollRequest,
    RerollTradeDeals,
    RewardBoostAd,
}
