using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Players;

/// <summary>
/// What boosters and subscriptions are good for. A booster works as long as it is in its list; a subscription stays in the
/// record, so it has to be still valid as well.
/// </summary>
public sealed partial class PlayerData
{
    private const string Multiple = "Multiple";

    public int DriverCountWithExtras => DriverCount + ExtraDrivers + SubscriptionDrivers;

    public int ExtraDrivers
    {
        get
        {
            var drivers = 0;
            foreach (var proxy in Boosters)
                if (proxy.Booster is Booster.Drivers booster) drivers += booster.Amount;
            foreach (var proxy in SubBoosters)
                if (proxy.Booster is SubBooster.SubDrivers booster) drivers += booster.Amount;
            if (Sandbox?.Player?.Alliance?.Boosters.ExtraDrivers is { Level: not 0, IsActive: true } alliance) drivers += alliance.LevelInfo!.ExtraDrivers;
            return drivers;
        }
    }

    public int SubscriptionDrivers => SumOfBenefits("Drivers");

    public bool HasRequestGenerationSubscription => HasSubscription("RequestGeneration") || HasInBundle("RequestGeneration");

    /// <summary>The part that is left of the time between two requests.</summary>
    public float RequestGenerationSpeed => 1 - SumOfBenefits("RequestGeneration") / 100f;

    public bool HasInfiniteRequestGeneration => HasBooster<Booster.Requests.Generation>() || GetsAnyway(CustomType.InfiniteRequestGeneration);
    public bool HasRequestSubscription => HasSubscription("UnlimitedRequests") || HasInBundle("UnlimitedRequests");

    /// <summary>The doubler is never sold by itself, only within a bundle.</summary>
    public bool HasRequestRewardsDoubler => HasBooster<Booster.Requests.Rewards>() || GetsAnyway(CustomType.IncreasedRequestRewards);

    public int BoosterRequestRewardMultiplier => HasRequestRewardsDoubler ? 2 : 1;
    public bool HasInfiniteFuel =>
        HasBooster<Booster.Fuel>() || Timekeeper.CurrentPhysicsStamp < _infiniteFuelEnded || GetsAnyway(CustomType.InfinityFuel);
    public bool HasDailyNotes => HasBooster<Booster.Notes>();
    public bool HasBoostAllRoads => HasBooster<Booster.BoostAllRoads>();
    public bool HasNoAdsSubscription => HasSubscription("NoAds") || HasInBundle("NoAds");

    /// <summary>The first bundle subscription of the catalog that the player holds; empty for none.</summary>
    public string ActiveVipSubscription
    {
        get
        {
            foreach (var product in Parameters.Current.InAppProducts)
            {
                if (product.ContentType != Multiple) continue;
                foreach (var subscription in Subscriptions)
                    if (subscription.IsActive && subscription.Info.ID == product.ID) return product.ID;
            }
            return "";
        }
    }

    public ProfileBorder Border
    {
        get
        {
            if (HasSubscription("GoldProfile")) return ProfileBorder.Gold;
            if (HasSubscription("SilverProfile")) return ProfileBorder.Silver;
            if (HasSubscription("BronzeProfile")) return ProfileBorder.Bronze;
            foreach (var subscription in Subscriptions)
            {
                if (!IsActiveBundle(subscription)) continue;
                if (FindContent(subscription, "GoldProfile") is not null) return ProfileBorder.Gold;
                if (FindContent(subscription, "SilverProfile") is not null) return ProfileBorder.Silver;
                if (FindContent(subscription, "BronzeProfile") is not null) return ProfileBorder.Bronze;
            }
            return ProfileBorder.Default;
        }
    }

    /// <summary>
    /// A subscription, or a booster that renews, does what an ordinary booster of that kind would: its time would run out beside them.
    /// </summary>
    public bool GetsAnyway(CustomType type) => type switch
    {
        CustomType.InfiniteRequestGeneration => HasSubBooster<SubBooster.SubRequest>() || HasRequestSubscription,
        CustomType.InfinityFuel => HasSubBooster<SubBooster.SubFuel>() || HasSubscription("InfiniteFuel") || HasInContents("InfiniteFuel"),
        CustomType.IncreasedRequestRewards => HasInBundle("DoubleRewards"),
        _ => false,
    };

    /// <summary>A booster that is paid again and again, in notes.</summary>
    public bool HasHCSubscription(string iD) => FindSubBooster(iD) is not null;

    /// <summary>Asks the server; the answer comes as an event.</summary>
    public void ServerCheckHasNoAdsSubscription()
    {
        LogNoTrace("ServerCheckHasNoAdsSubscription");
        Sandbox!.SendEvent.CheckHasNoAdsSubscription(ID);
    }

    public bool IsAdProductOnCooldown(string id) => IsAdProductOnCooldown(id, out _);

    /// <param name="id">The product.</param>
    /// <param name="remaining">Negative when the cooldown is over.</param>
    public bool IsAdProductOnCooldown(string id, out QelTimespan remaining)
    {
        remaining = ProductAdCooldowns.TryGetValue(id, out var end) ? end - Timestamp.Now : QelTimespan.Zero;
        return remaining.IsPositive;
    }

    private static bool IsActiveBundle(IAPSubscriptionData subscription) => subscription.IsActive && subscription.Info.ContentType == Multiple;

    private static IAPDataClasses.SubscriptionAndAmount? FindContent(IAPSubscriptionData subscription, string type)
    {
        foreach (var content in subscription.Info.BundleSubscriptions)
            if (content.Type == type) return content;
        return null;
    }

    private bool HasBooster<T>() where T : Booster
    {
        foreach (var proxy in Boosters)
            if (proxy.Booster is T) return true;
        return false;
    }

    private bool HasSubBooster<T>() where T : SubBooster
    {
        foreach (var proxy in SubBoosters)
            if (proxy.Booster is T) return true;
        return false;
    }

    private bool HasSubscription(string type)
    {
        foreach (var subscription in Subscriptions)
            if (subscription.IsActive && subscription.Info.ContentType == type) return true;
        return false;
    }

    private bool HasInBundle(string type)
    {
        foreach (var subscription in Subscriptions)
            if (IsActiveBundle(subscription) && FindContent(subscription, type) is not null) return true;
        return false;
    }

    /// <summary>Like <see cref="HasInBundle"/>, whatever the subscription calls itself.</summary>
    private bool HasInContents(string type)
    {
        foreach (var subscription in Subscriptions)
            if (subscription.IsActive && FindContent(subscription, type) is not null) return true;
        return false;
    }

    private int SumOfBenefits(string type)
    {
        var sum = 0;
        foreach (var subscription in Subscriptions)
        {
            if (!subscription.IsActive) continue;
            if (subscription.Info.ContentType == type) sum += subscription.Info.ContentAmount;
            else if (subscription.Info.ContentType == Multiple) sum += FindContent(subscription, type)?.Value ?? 0;
        }
        return sum;
    }
}
