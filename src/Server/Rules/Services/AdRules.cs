using Server.Worlds;
using Simulation.Configuration;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;

namespace Server.Rules.Services;

internal static class AdRules
{
    private const string RequestRefresh = "product_ad_refresh_city_request";

    /// <summary>The most that one advertisement may earn, in euros.</summary>
    private const decimal MostRevenue = 100;

    /// <summary>A pause between advertisements ends by the wall clock, and no sooner than it should.</summary>
    public static void CoolDown(World world, TypeTimestampParam data)
    {
        var end = Timestamp.Now + (FindCooldown(data.Type) ?? throw new RefusalException("nothing of that name is had for an advertisement"));
        world.Player.ProductAdCooldowns[data.Type] = data.Timestamp >= end - World.Tolerance ? data.Timestamp : end;
    }

    public static void Count(World world, RewardedAdPlacementParam data)
    {
        world.Processor.TrackWatchAd(data.Placement);
        if (!world.Player.HasNoAdsSubscription) world.Player.RewardedAdCompletedCounter++;
    }

    public static void AddRevenue(World world, AmountParam<decimal> data)
    {
        if (data.Amount is < 0 or > MostRevenue) throw new RefusalException("no advertisement brings in so much");
        world.Player.RewardedAdRevenueEUR += data.Amount;
    }

    /// <summary>None for what isn't had for an advertisement.</summary>
    public static QelTimespan? FindCooldown(string product) => product == RequestRefresh
        ? Parameters.Current.CityRequestRefreshAdCooldown
        : Parameters.Current.CurrencyShopItems.Find(item => item.ID == product)?.AdCooldown;
}
