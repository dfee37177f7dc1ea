/*
 * Extends the booster and shop types, so that text providers can call these members as if the
 * types had them. An instance method with the same signature takes precedence over its extension
 * here.
 */
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Interface.Tooltips.Providers;

/// <summary>Shell: what boosters and the shop will say about themselves. Each line can go once its type has the member.</summary>
internal static class AwaitedTexts
{
    public static string GetName(this Booster booster) => "";
    public static string GetDescription(this Booster booster) => "";
    public static string GetText(this IAPSubscriptionData subscription) => "";
    public static QelTimespan GetPurchaseDurationInterval(this Parameters.PurchasedCurrencyConversion product) => default;

    extension(IAPShop)
    {
        // Called on the type, as IAPShop.GetExtraDriversPurchases(). It filters the current
        // parameters anew each time; an item must match all three values, and no match gives an
        // empty list.
        public static List<Parameters.PurchasedCurrencyConversion> GetExtraDriversPurchases() =>
            Parameters.Current.CurrencyShopItems.FindAll(static item => item is
            {
                PurchasedType: Parameters.PurchasedCurrencyConversion.PurchaseType.Overtime,
                TargetType: Parameters.PurchasedCurrencyConversion.Type.Custom,
                Custom: Parameters.PurchasedCurrencyConversion.CustomType.ExtraDrivers,
            });
    }
}
