using Simulation.Configuration;
using Simulation.Rewards;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Simulation.Model;

/// <summary>What the player gets in the shop, keeps in the inventory, and comes back for.</summary>
public partial interface IAnalyticsPresenter
{
    /// <summary>An item of the shop for notes, coins or an advertisement, or the first period of one that renews.</summary>
    void ShopItemBought(ShopItem item, string source, int price) { }

    void OfferEnded(Parameters.OfferType offer, Parameters.OfferState state) { }
    void OffersReset() { }
    void FirstPurchaseMade(string productID) { }
    void TrialStarted(string productID, string source) { }
    void InventoryItemReceived(string hashID) { }

    // The type is the name of the reward's class, the weekday is English.
    void DailyRewardClaimed(Reward reward, string track) { }
    void CalendarDayClaimed(string weekday, string type, int claims) { }
    void CalendarDayReclaimed(string weekday, string type, int reclaims, bool fromAd, int price) { }
    void StreakStepClaimed(int index, string type) { }
    void StreakRecovered(int index, string type, int price) { }
    void StreakGivenUp(int index, string type) { }
    void ProgressiveStepClaimed(int index, string type) { }
    void AdRewardClaimed(int index) { }
}
