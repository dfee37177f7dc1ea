/*
 * Passes purchases, offers and daily rewards on to AnalyticsManager, which builds and sends the
 * events. Shop items need a choice, made in ShopItemBought from the item's custom type and target
 * type; the other methods forward their arguments as they are. Indexes are handed over counting
 * from zero, and the manager adds one.
 */
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Services.Analytics;

internal sealed partial class AnalyticsPresenter
{
    /// <summary>
    /// The price is a plain number whose currency follows from the case: fuel is booked in coins,
    /// the others in notes.
    /// </summary>
    public void ShopItemBought(ShopItem item, string source, int price)
    {
        // The first matching case wins, and custom types come first: an item with ExtraDrivers is
        // reported as a driver purchase even if its target type is SC. An item that matches no
        // case is not reported.
        switch (item.TargetType, item.Custom)
        {
            case (_, CustomType.ExtraDrivers): AnalyticsManager.DriverPurchase(item.ID, source, price); break;
            case (_, CustomType.InfiniteRequestGeneration): AnalyticsManager.InfiniteRequestsGenerationPurchase(item.ID, source, price); break;
            case (_, CustomType.IncreasedRequestRewards): AnalyticsManager.IncreasedRequestRewardsPurchase(item.ID, source, Length(), price); break;
            case (_, CustomType.InfinityFuel): AnalyticsManager.InfinityFuelPurchase(item.ID, source, Length(), price); break;
            // The road length comes from the client's player and not from the item, so
            // PlayerData.Client must be set by then.
            case (_, CustomType.BoostAllRoads): AnalyticsManager.RoadSpeedBoosterPurchaseAll(PlayerData.Client!.RoadLengthKm, price); break;
            case (ShopItem.Type.SC, _): AnalyticsManager.CoinPurchase(item.ID, source, item.TargetValue, price); break;
            case (ShopItem.Type.Fuel, _): AnalyticsManager.FuelPurchase(item.ID, source, item.TargetValue, price); break;
        }

        // A local function, so the duration is worked out only in the two cases that report it.
        string Length() => item.GetPurchaseDurationInterval().ToStringLocalizedReadableLong();
    }

    public void OfferEnded(Parameters.OfferType offer, Parameters.OfferState state) => AnalyticsManager.OfferEnd(offer, state);
    public void OffersReset() => AnalyticsManager.OfferReset();
    public void FirstPurchaseMade(string productID) => AnalyticsManager.FirstPurchase(productID);
    public void TrialStarted(string productID, string source) => AnalyticsManager.InAppPurchaseTrial(productID, source);
    public void InventoryItemReceived(string hashID) => AnalyticsManager.InventoryItemReceived(hashID);

    public void DailyRewardClaimed(Reward reward, string track) => AnalyticsManager.PlayerRewarded(reward, track);
    public void CalendarDayClaimed(string weekday, string type, int claims) => AnalyticsManager.DailyRewardsCalendarClaim(weekday, type, claims);

    /// <summary>
    /// With fromAd set the price has no effect, as the manager then books zero notes.
    /// </summary>
    public void CalendarDayReclaimed(string weekday, string type, int reclaims, bool fromAd, int price) =>
        AnalyticsManager.DailyRewardsCalendarReclaim(weekday, type, reclaims, fromAd, price);

    public void StreakStepClaimed(int index, string type) => AnalyticsManager.DailyRewardsStreakClaim(index, type);
    public void StreakRecovered(int index, string type, int price) => AnalyticsManager.DailyRewardsStreakRecovered(index, type, price);
    public void StreakGivenUp(int index, string type) => AnalyticsManager.DailyRewardsStreakBreak(index, type);
    public void ProgressiveStepClaimed(int index, string type) => AnalyticsManager.DailyRewardsProgressiveClaim(index, type);
    public void AdRewardClaimed(int index) => AnalyticsManager.DailyRewardsAdClaim(index);
}
