/*
 * Answers whether the player may buy a product or a currency shop item now, and asks for
 * confirmation before a subscription is bought. The checks compare the player's record with
 * Parameters.Current and change neither. The dialog leaves the buying itself to its caller's
 * action.
 */
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Simulation.Shopping;

public static partial class IAPShop
{
    /// <summary>
    /// An overtime product depends on the global setting and on the player having no daily notes
    /// left running. Other products are refused only while a subscription with the same ID runs, so
    /// one that is no subscription passes.
    /// </summary>
    public static bool CanPurchaseIAP(PlayerData player, Parameters.InAppProduct product) =>
        product.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime
            ? Parameters.Current.AllowExtendingOvertimePurchases && !player.HasDailyNotes
            : !IsSubscriptionActive(player, product);

    /// <summary>Whether a subscription runs, by the wall clock.</summary>
    public static bool IsSubscriptionActive(PlayerData player, Parameters.InAppProduct product) =>
        product.ProductType == StoreProductType.Subscription
        && player.Subscriptions.Exists(subscription => subscription.Info.ID == product.ID && subscription.ValidUntil > Timestamp.Now);

    public static List<ShopItem> GetExtraDriversPurchases() => Parameters.Current.CurrencyShopItems.FindAll(
        item => item is { PurchasedType: ShopItem.PurchaseType.Overtime, TargetType: ShopItem.Type.Custom, Custom: CustomType.ExtraDrivers });

    /// <summary>
    /// The sum may reach the limit but not pass it: with a limit of 20, 12 drivers and 5 extra
    /// ones, an item of 3 is listed and an item of 4 is not.
    /// </summary>
    public static List<ShopItem> GetAvailableExtraDriversPurchases(PlayerData player) =>
        GetExtraDriversPurchases().FindAll(item => CanPurchaseExtraDriversProduct(player, item));

    /// <summary>The company has room for so many drivers more.</summary>
    public static bool CanPurchaseExtraDriversProduct(PlayerData player, ShopItem item) =>
        item.Custom == CustomType.ExtraDrivers && player.DriverCount + player.ExtraDrivers + item.TargetValue <= Parameters.Current.MaxAllowedDrivers;

    public static bool CanPurchaseBoostAllRoads(PlayerData player, ShopItem item) => item.Custom == CustomType.BoostAllRoads && !player.HasBoostAllRoads;

    /// <summary>
    /// The order of CurrencyShopItems decides when several items match; null when none is visible.
    /// </summary>
    public static ShopItem? GetFirstDoubleRewardsPurchase() => Parameters.Current.CurrencyShopItems.Find(
        item => item.Custom == CustomType.IncreasedRequestRewards && item.IsVisible(Parameters.CollectionBooster));

    /// <param name="product">The subscription.</param>
    /// <param name="onPurchase">Buys it without asking again: see <see cref="Store.BuyConfirmed"/>.</param>
    /// <param name="sourceTransform">From where its benefits fly.</param>
    public static void ShowSubscriptionDialog(Parameters.InAppProduct product, Action? onPurchase, SceneObject? sourceTransform)
    {
        var price = product.GetLocalizedPriceText();
        var text = string.Format(LocalizedTerms.General.CONFIRM_SUB_GOOGLE_PS_PURCHASE_DESC_PARAM_01, price);
        // The action runs only on confirmation, and buys before it reports. A presenter that keeps
        // the default method confirms at once, so the purchase may have been made before this call
        // returns.
        Presenters.Shop.ConfirmSubscription(LocalizedTerms.General.CONFIRM_SUB_PURCHASE_TITLE, text, price, () =>
        {
            onPurchase?.Invoke();
            Presenters.Shop.SubscriptionConfirmed(product, sourceTransform);
        });
    }
}
