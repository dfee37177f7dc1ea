/*
 * Turns a store product into a row of the prompt. The constructor copies what stays the same, such
 * as title and length, and sets delegates for what is asked later. SetTypes has to run before the
 * end of the constructor, since the choice of SubscriptionAction depends on IsSubscription.
 */
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Shopping;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping;

public partial class PurchaseProduct
{
    /// <summary>From the store.</summary>
    public sealed class IAPProduct : PurchaseProduct
    {
        private const string Source = "Prompt";

        /// <summary>None for the drivers' subscription, which no prompt sells.</summary>
        public Parameters.InAppProduct? Product;

        public Action? SubscriptionAction;

        public IAPProduct(Parameters.InAppProduct product, string collectionKey)
        {
            // Such a row keeps its defaults: Product stays null, IsPurchaseable answers false and
            // OrderIndex is 0. The card therefore gives it no price and no action.
            if (product.ID == SubscriptionIDs.Drivers) return;

            SetTypes(product);
            Product = product;
            (ID, Title, Icon, Length) = (product.ID, product.GetLocalizedName(), product.GetIconSprite(), product.Length);
            OrderIndex = ShopItem.GetOrderIndex(collectionKey, ID);
            IsPurchaseable = () => Parameters.Current.AllowPurchasing(ID);
            SetPriceTextAction = product.SetLocalizedPriceText;
            ValueSprite = () => Target switch
            {
                PurchaseTarget.drivers => AssetManager.Instance.Graphic.GetIconFromCustomType(ShopItem.CustomType.ExtraDrivers),
                PurchaseTarget.request => AssetManager.Instance.Graphic.GetIconFromCustomType(ShopItem.CustomType.InfiniteRequestGeneration),
                _ => ObjectParams.Current.GetResourceSprite(product.Type, 0),
            };
            // A subscription passes through its dialog, and the purchase is the callback given to
            // it. A single product goes to Store.Buy on the tap.
            SubscriptionAction = IsSubscription
                ? () => IAPShop.ShowSubscriptionDialog(product, () => Store.BuyConfirmed(product, Source), null)
                : () => Store.Buy(product, Source);
        }

        private void SetTypes(Parameters.InAppProduct product)
        {
            IsSubscription = product.ProductType == StoreProductType.Subscription;
            Type = IsSubscription ? PurchaseType.subscription : PurchaseType.single;
            // Other content counts as fuel, and ValueSprite then looks at product.Type.
            Target = product.ContentType switch
            {
                "Drivers" => PurchaseTarget.drivers,
                "UnlimitedRequests" => PurchaseTarget.request,
                _ => PurchaseTarget.fuel,
            };
        }
    }
}
