using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Shopping;

public static partial class IAPShop
{
    public static bool CanPurchaseIAP(PlayerData player, Parameters.InAppProduct product) =>
        product.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime
            ? Parameters.Current.AllowExtendingOvertimePurchases && !player.Boosters.Exists(proxy => proxy.Booster is Booster.Notes)
            : !IsSubscriptionActive(player, product);

    public static bool IsSubscriptionActive(PlayerData player, Parameters.InAppProduct product) =>
        product.ProductType == StoreProductType.Subscription
        && player.Subscriptions.Exists(subscription => subscription.Info.ID == product.ID && subscription.ValidUntil > Timestamp.Now);

    /// <summary>The company has room for so many drivers more.</summary>
    public static bool CanPurchaseExtraDriversProduct(PlayerData player, Parameters.PurchasedCurrencyConversion item) =>
        item.Custom == Parameters.PurchasedCurrencyConversion.CustomType.ExtraDrivers
        && player.DriverCount + player.ExtraDrivers + item.TargetValue <= Parameters.Current.MaxAllowedDrivers;
}
