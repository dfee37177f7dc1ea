using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Shopping;
using Simulation.Sounds;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Events;

/// <summary>Purchases in the shop and in the store. The goods come with the server's answer.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>The order from the store that isn't answered yet: the number of its event, and when it went out.</summary>
    internal (int Number, Timestamp Stamp)? StoreOrder { get; set; }

    /// <summary>The packs that renew and aren't answered yet.</summary>
    internal HashSet<string> RenewingOrders { get; } = [];

    internal bool IsStorePending => StoreOrder is not null;

    /// <param name="productPack">The pack to buy; one for an advertisement has been watched for.</param>
    /// <param name="isProductActive">Its booster runs now.</param>
    /// <param name="type">The cards of the shop that wait.</param>
    /// <param name="purchaseSource">Where the player came from.</param>
    /// <param name="callback">Runs when it is paid, with its amount.</param>
    public void PlayerProductPackTryPurchase(ShopItem productPack, bool isProductActive, CardType type, string purchaseSource, Action<bool, int>? callback)
    {
        Price? price = productPack.AdAsPrice ? null : productPack.GetProgressivePrice(Player);
        if (!TryPayFor(productPack, isProductActive, price)) return;

        if (productPack is { PurchasedType: ShopItem.PurchaseType.Overtime, Custom: CustomType.BoostAllRoads }) Presenters.Boosters.AllRoadsOrdered();
        OrderPack(Types.PlayerProductPackPurchase, productPack, type, purchaseSource);
        callback?.Invoke(true, productPack.TargetValue);
    }

    /// <summary>The same for the first period of something that renews.</summary>
    public void PlayerProductPackTrySub(ShopItem productPack, bool isProductActive, CardType type, string purchaseSource, Action<bool, int>? callback)
    {
        // A second one would be charged beside the first in every period, and no card could cancel it.
        if (RenewingOrders.Contains(productPack.ID) || !TryPayFor(productPack, isProductActive, productPack.Price)) return;

        RenewingOrders.Add(productPack.ID);
        OrderPack(Types.PlayerProductPackSubscription, productPack, type, purchaseSource);
        callback?.Invoke(true, productPack.TargetValue);
    }

    public void ActivateSubscription(string productID) => SwitchRenewal(Types.ActivateSubscription, productID);
    public void CancelSubscription(string productID) => SwitchRenewal(Types.CancelSubscription, productID);

    /// <summary>On this end too.</summary>
    public void StartBooster(string id, int amount, CustomType type, QelTimespan timespan)
    {
        var data = new BoosterCreationParam { ID = id, Amount = amount, Type = type, Timespan = timespan };
        _processor.CreateAndStartBooster(data);
        Send(Types.StartBooster, data);
    }

    // Only a server sends these.
    public void UpdateBoosters(List<SubBooster.Proxy> subBoosters) => Send(Types.UpdateBoosters, new UpdateBoostersParam { boosters = subBoosters });
    public void StopBooster(string id) => Send(Types.StopBooster, new IDParam<string> { ID = id });
    public void PlayerProductPackStop(string type) => Send(Types.PlayerProductPackStop, new TypeParam { Type = type });

    public void PlayerIAPSubscriptionClear()
    {
        SandboxTimedEvent.ForceRun<SubscriptionEndTimedEvent>(Sandbox);
        Send(Types.PlayerIAPSubscriptionClear);
    }

    /// <summary>The bundles have opened by themselves.</summary>
    public void ShowBundlePopup()
    {
        if (IsClient) Player.BundleLastShown = Timestamp.Now;
        Send(Types.ShowBundlePopup);
    }

    /// <summary>Lets testers see all offers anew.</summary>
    public void OfferReset()
    {
        if (IsClient) Player.Offers = [];
        Send(Types.OfferReset);
    }

    /// <summary>The coins are paid.</summary>
    internal void OrderFromStore(Parameters.InAppProduct product, string source, Parameters.BundleBase? bundle, int coins)
    {
        var now = Timekeeper.CurrentPhysicsStamp;
        Player.AddClick(product, source, bundle);
        Presenters.Shop.Locked();
        Send(Types.PlayerProductPackPurchase, new StorePurchaseParam { Type = product.ID, Stamp = now, BundleID = bundle?.BundleID, Source = source, CoinsPaid = coins });
        StoreOrder = (Sandbox.PacketQueuePointerOut, now);
    }

    private bool TryPayFor(ShopItem pack, bool isActive, Price? price)
    {
        if (isActive && !Parameters.Current.AllowExtendingOvertimePurchases && pack.Custom != CustomType.ExtraDrivers) return false;
        if (pack.BringsItem && !Player.RequireInventoryRoom(1)) return false;
        if (price is not { } due || Player.TryPayPrice(due, static () => { })) return true;

        Presenters.Sounds.Play(UIAudioTypes.Error);
        return false;
    }

    private void OrderPack(Types message, ShopItem pack, CardType type, string source)
    {
        Presenters.Orders.Placed(Order.Pack, type.ToString());
        Send(message, new TypeStampParam { Type = pack.ID, Stamp = Timekeeper.CurrentPhysicsStamp });
        Presenters.Analytics.ShopItemBought(pack, source, pack.GetPrice(Player));
    }

    private void SwitchRenewal(Types message, string productID)
    {
        Presenters.Orders.Placed(Order.Renewal, productID);
        Send(message, new IDTimestampParam<string> { ID = productID, Timestamp = Timekeeper.CurrentPhysicsStamp });
    }
}
