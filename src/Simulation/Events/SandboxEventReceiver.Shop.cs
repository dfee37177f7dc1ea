/*
 * Applies purchases of packs, subscriptions, boosters and bundle offers. PlayerProductPackPurchase
 * first looks for a store product and hands it to ReceiveFromStore; otherwise FindPack finds the
 * pack, _processor grants it on both ends, and Receive does the client's share of sounds, orders
 * and overlays. Boosters are looked up on Player and ended against Sandbox. The CardType values
 * passed around name the cards that are waiting for the answer.
 */
using Simulation.Configuration;
using Simulation.Model.Timed;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Rewards;
using Simulation.Shopping;
using Simulation.Sounds;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Simulation.Events;

/// <summary>Packs, boosters and offers.</summary>
public sealed partial class SandboxEventReceiver
{
    /// <summary>Also the store's answer, if it names a product of the store.</summary>
    public void PlayerProductPackPurchase(SimulationDataPacket packet)
    {
        var data = packet.GetData<StorePurchaseParam>();
        // Store products are looked up before packs, so an ID found in both counts as a store
        // product. On the server such a packet has no effect here.
        if (Parameters.Current.FindProduct(data.Type) is { } product)
        {
            if (IsClient) ReceiveFromStore(product, data);
        }
        else if (FindPack(data.Type) is { } pack)
        {
            _processor.GrantPack(pack, data.Stamp);
            // A pack that runs over time skips ReceiveAmount and its sound, because Receive plays
            // the booster's own one. For other packs ReceiveAmount runs first, as an argument, so
            // its sound precedes the granted order.
            if (IsClient) Receive(pack, pack.PurchasedType == ShopItem.PurchaseType.Overtime ? CardType.Boost : ReceiveAmount(pack));
        }
    }

    public void PlayerProductPackSubscription(SimulationDataPacket packet)
    {
        var data = packet.GetData<TypeStampParam>();
        // FindPack has already logged the unknown ID, so leaving quietly is enough.
        if (FindPack(data.Type) is not { } pack) return;

        _processor.GrantRenewingPack(pack, data.Stamp);
        if (!IsClient) return;
        // The first matching arm wins: a Single pack yields None even if its Custom value lies in
        // the booster range. That range relies on the order of CustomType, so a member inserted
        // between ExtraDrivers and BoostAllRoads would count as a boost too.
        Receive(pack, pack switch
        {
            { PurchasedType: ShopItem.PurchaseType.Single } => CardType.None,
            { Custom: >= CustomType.ExtraDrivers and <= CustomType.BoostAllRoads } => CardType.Boost,
            _ => CardType.Fuel,
        });
    }

    public void ActivateSubscription(SimulationDataPacket packet) => ReceiveRenewal(packet, isOn: true);
    public void CancelSubscription(SimulationDataPacket packet) => ReceiveRenewal(packet, isOn: false);

    /// <summary>The server has renewed or ended one of the boosters that are paid again.</summary>
    public void UpdateBoosters(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        // The received list takes the place of the boosters held here, and the presenters are told
        // after that.
        Player.ReplaceSubBoosters(packet.GetData<UpdateBoostersParam>().boosters);
        Presenters.Boosters.Changed();
        Presenters.Players.BenefitsChanged();
    }

    public void StartBooster(SimulationDataPacket packet) => _processor.CreateAndStartBooster(packet.GetData<BoosterCreationParam>());
    /// <summary>
    /// Finds the booster by its type, where StopBooster uses an ID. If none is found, nothing
    /// happens.
    /// </summary>
    public void PlayerProductPackStop(SimulationDataPacket packet) => Player.FindBooster(packet.GetData<TypeParam>().Type)?.End(Sandbox);

    public void StopBooster(SimulationDataPacket packet)
    {
        Player.FindBooster(packet.GetData<IDParam<string>>().ID)?.End(Sandbox);
        if (IsClient) Presenters.Shop.CardsChanged();
    }

    public void PlayerIAPSubscriptionClear(SimulationDataPacket packet) => SandboxTimedEvent.ForceRun<SubscriptionEndTimedEvent>(Sandbox);

    public void ShowBundlePopup(SimulationDataPacket packet)
    {
        // The moment is noted on the server, by its own clock; the packet's content isn't read.
        if (!IsClient) Player.BundleLastShown = Timestamp.Now;
    }

    public void PlayerIAPBundleOffer(SimulationDataPacket packet)
    {
        var data = packet.GetData<IAPBundleOfferParam>();
        var offers = Player.IAPBundleOffers;
        // An index outside the list means a new offer. With two offers held, index 1 replaces or
        // removes the second, while -1 or 2 appends.
        var isKnown = data.OfferIndex >= 0 && data.OfferIndex < offers.Count;
        if (data.Offer is null)
        {
            // A packet without an offer withdraws one. An unknown index is then ignored, and in
            // either case the shop presenter isn't told.
            if (isKnown) offers.RemoveAt(data.OfferIndex);
            return;
        }

        if (isKnown) offers[data.OfferIndex] = new(data.Offer);
        else offers.Add(new(data.Offer));
        if (IsClient) Presenters.Shop.BundleOfferReceived();
    }

    public void OfferReset(SimulationDataPacket packet)
    {
        if (IsClient) Presenters.Analytics.OffersReset();
    }

    public void PlayerSurveyCompletion(SimulationDataPacket packet)
    {
        // An unknown survey ID is passed over without a reward or a log entry.
        if (IsClient && Surveys.Find(packet.GetData<IDParam<string>>().ID) is { } survey) Surveys.Reward(Player, survey);
    }

    /// <summary>
    /// Returns null for an unknown ID and logs it, so callers need no message of their own.
    /// </summary>
    private ShopItem? FindPack(string id)
    {
        var pack = Parameters.Current.FindShopItem(id);
        if (pack is null) LogErrorNoTrace("nobody sells", id);
        return pack;
    }

    /// <summary>
    /// The client's steps after a pack has been granted: announce a booster, drop the pack from the
    /// renewing orders, and report the order as granted to the cards named by waiting.
    /// </summary>
    private void Receive(ShopItem pack, CardType waiting)
    {
        if (pack.PurchasedType == ShopItem.PurchaseType.Overtime) AnnounceBooster(pack);
        Sandbox.SendEvent.RenewingOrders.Remove(pack.ID);
        Presenters.Orders.Granted(Order.Pack, waiting.ToString());
        Presenters.Entities.AllOverlaysChanged();
    }

    private static void AnnounceBooster(ShopItem pack)
    {
        // There is no default case: a pack with another Custom value passes without a sound.
        switch (pack.Custom)
        {
            case CustomType.ExtraDrivers: Presenters.Sounds.Play(UIAudioTypes.PurchaseExtraDrivers); break;
            case CustomType.InfiniteRequestGeneration: Presenters.Sounds.Play(UIAudioTypes.PurchaseInfiniteRequests); break;
            case CustomType.IncreasedRequestRewards:
                Presenters.Sounds.Play(UIAudioTypes.PurchaseDoubleRewards);
                Presenters.Boosters.DoubleRewardsGranted();
                break;
            case CustomType.BoostAllRoads:
                Presenters.Sounds.Play(UIAudioTypes.BoostRoad);
                Presenters.Boosters.AllRoadsGranted();
                break;
        }
    }

    /// <summary>Returns the cards that have waited for it.</summary>
    private static CardType ReceiveAmount(ShopItem pack)
    {
        // Custom packs give no amount, so they play nothing and no cards wait for them. Anything
        // else that isn't fuel is treated as coins.
        if (pack.TargetType == ShopItem.Type.Custom) return CardType.None;
        var isFuel = pack.TargetType == ShopItem.Type.Fuel;
        Presenters.Sounds.Play(isFuel ? UIAudioTypes.GainFuel : UIAudioTypes.GainCoins);
        return isFuel ? CardType.Fuel : CardType.SC;
    }

    private void ReceiveRenewal(SimulationDataPacket packet, bool isOn)
    {
        if (!IsClient) return;
        var id = packet.GetData<IDTimestampParam<string>>().ID;
        // Only the renewal flag changes here; the booster isn't ended. If it is gone already, that
        // is logged, and the order below is still reported as granted under the same ID.
        if (Player.FindSubBooster(id) is { } booster) booster.Reactivate = isOn;
        else LogNoTrace("the booster has ended meanwhile:", id);

        Presenters.Sounds.Play(UIAudioTypes.GainFuel);
        Presenters.Orders.Granted(Order.Renewal, id);
        Presenters.Entities.AllOverlaysChanged();
    }
}
