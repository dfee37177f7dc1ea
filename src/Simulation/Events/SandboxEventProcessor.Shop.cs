using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Rewards;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using LengthInterval = Simulation.Shopping.OvertimeHelpers.LengthInterval;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Simulation.Events;

/// <summary>Grants what was paid for in the shop and in the store.</summary>
public sealed partial class SandboxEventProcessor
{
    private const Parameters.OfferType DoubleOffer = Parameters.OfferType.DoublePurchaseValue;

    public void CreateAndStartBooster(BoosterCreationParam data)
    {
        var booster = new BoosterRewardData { Amount = data.Amount }.GetObject(data.ID, data.Type);
        if (TryStart(booster, data.Type, data.Timespan) && IsClient) Presenters.Shop.CardsChanged();
    }

    /// <summary>An item that a pack brings is stored by each end itself: a client that is closed before the answer couldn't ask for it.</summary>
    public void GrantPack(ShopItem pack, Timestamp stamp)
    {
        if (pack.PurchasedType == ShopItem.PurchaseType.Overtime)
        {
            if (pack.BringsItem) StoreItemOf(pack);
            else TryStart(Booster.ConvertToType(pack.ID, pack.TargetValue, pack.Custom), pack.Custom, pack.GetInterval(stamp));
        }
        else if (pack.TargetType == ShopItem.Type.Fuel) Player.AddFuel(pack.TargetValue, isPurchase: true);
        else if (pack.TargetType == ShopItem.Type.SC) Player.Coins += pack.TargetValue;
    }

    /// <summary>The first period of a pack that renews.</summary>
    public void GrantRenewingPack(ShopItem pack, Timestamp stamp)
    {
        if (pack.PurchasedType != ShopItem.PurchaseType.Overtime) return;
        if (pack.BringsItem) StoreItemOf(pack);
        else TryStart(SubBooster.ConvertToType(pack.ID, pack.TargetValue, pack.Custom), pack.Custom, pack.GetInterval(stamp));
    }

    public bool IsDoubled(Parameters.InAppProduct product) => product.DoublePurchaseValueAvailable && Player.Offers.IsActive(DoubleOffer);

    /// <summary>A subscription of the store.</summary>
    public void PlayerIAPSubscribed(StorePurchase purchase, Timestamp expiration)
    {
        IAPSubscriptionData.ApplyPurchase(Sandbox, purchase, expiration);
        Player.AddPurchase(purchase);
        IAPShop.CheckStarterBundles(Sandbox, isReplace: false, levelUp: false);
    }

    /// <summary>
    /// Any other product of the store, but for the rewards that the client reveals. Returns the bonus for a first purchase, which
    /// is one of those.
    /// </summary>
    public RewardParameters.RewardContainer? PlayerIAPComplete(StorePurchase purchase)
    {
        var bonus = Player.TakeFirstSpenderBonus();
        TurnDoubleOffer(purchase.IsDoubled);
        if (purchase.Product.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime) GrantTrickle(purchase.Product, purchase.Stamp);
        purchase.GiveCurrencies(Player);
        Player.AddPurchase(purchase);
        return bonus;
    }

    /// <summary>Takes offers away: the one that was bought, and after any purchase also those for players who have bought nothing.</summary>
    public void PlayerIAPCompleteAfter(StorePurchase purchase)
    {
        purchase.Bundle?.OnPurchase(Sandbox);
        IAPShop.CheckStarterBundles(Sandbox, isReplace: false, levelUp: false);
        if (IsClient) Presenters.Shop.PurchaseFinished();
    }

    private void StoreItemOf(ShopItem pack)
    {
        if (pack.FindThing() is { } item) InventoryEntityAdd(new() { Item = new(item) });
    }

    private bool TryStart(Booster? booster, CustomType type, QelTimespan timespan)
    {
        if (booster is null)
        {
            LogErrorNoTrace("there is no such booster of the type", type);
            return false;
        }
        booster.Start(Sandbox, timespan);
        booster.Check(Sandbox);
        return true;
    }

    /// <summary>A doubled purchase uses the offer up, any other starts it if it may.</summary>
    private void TurnDoubleOffer(bool isDoubled)
    {
        var state = isDoubled ? Player.Offers.End(DoubleOffer) : Player.Offers.Start(DoubleOffer);
        LogNoTrace(isDoubled ? "End Offer" : "Start Offer", DoubleOffer, state);
        if (!IsClient) return;
        if (isDoubled) Presenters.Analytics.OfferEnded(DoubleOffer, state);
        else Presenters.Analytics.OfferStarted(DoubleOffer, state);
    }

    private void GrantTrickle(Parameters.InAppProduct product, Timestamp stamp)
    {
        var period = product.GetInterval(stamp);
        if (Player.FindBooster(product.ID) is { } running)
        {
            running.AppendTime(Sandbox, period);
            return;
        }

        var booster = new Booster.Notes
        {
            ID = product.ID,
            Created = CountFrom(product.Length).ToDateTimeUTC(),
            TrickleTimespan = OvertimeHelpers.GetInterval(product.TickLength, stamp.ToDateTimeUTC(), 1),
            LastTrickle = CountFrom(product.TickLength),
            TrickleAmount = product.TickNotesAmount,
        };
        booster.Start(Sandbox, period);

        Timestamp CountFrom(LengthInterval length) =>
            product.StartStampOnPurchase || length <= LengthInterval.Hour ? stamp : Player.GetLastMidnight(stamp);
    }
}
