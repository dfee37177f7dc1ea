/*
 * Puts a bought subscription into effect on server and client. ApplyPurchase first removes the
 * lower tier that the product replaces, then hands out a first spender bonus if there is one, and
 * then records the expiration together with an event for its end. The lower tier is sought through
 * the player's active VIP subscription, so this comes before the new one is recorded. Only the
 * client goes on to tell the presenters.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Players;

namespace Simulation.Shopping;

public partial class IAPSubscriptionData
{
    /// <summary>Grants a subscription that was bought, on either end. The purchase is not yet among the player's.</summary>
    public static void ApplyPurchase(SandboxData sandbox, StorePurchase purchase, Timestamp expiration)
    {
        var player = sandbox.Player!;
        EndLowerTier(player, purchase.Product);
        if (player.TakeFirstSpenderBonus() is { } bonus)
        {
            // The client leaves the giving to the presenter, which shows the bonus as well; giving
            // it here too would count it twice.
            if (sandbox.IsClient) Presenters.Shop.BonusReceived(bonus);
            else StorePurchase.GiveBonus(sandbox, bonus);
        }
        Record(sandbox, purchase.Product, expiration);
        if (!sandbox.IsClient) return;

        Presenters.Shop.SubscriptionGranted();
        // A reference price of zero counts as a trial, and so isn't reported as a first purchase.
        if (purchase.Product.ReferencePriceEUR == 0) Presenters.Analytics.TrialStarted(purchase.Product.ID, purchase.Source);
        else if (!player.HasPaidInStore) Presenters.Analytics.FirstPurchaseMade(purchase.Product.ID);
        Presenters.Players.BenefitsChanged();
    }

    /// <summary>The running tier that ends, with all that is left of it, as soon as the player gets this product.</summary>
    public static IAPSubscriptionData? FindLowerTier(PlayerData player, Parameters.InAppProduct product)
    {
        // Without a known active tier, or when the same product is bought again, nothing is
        // replaced.
        if (Parameters.Current.FindProduct(player.ActiveVipSubscription) is not { } held || held == product) return null;
        // Outside the two former tiers, both products must bring the same content type and the new
        // one must be an upgrade: with equal periods, a price of 10 replaces one of 5, but not the
        // other way round.
        var isReplaced = product.ID switch
        {
            SubscriptionIDs.FormerGold => held.ID == SubscriptionIDs.FormerSilver,
            SubscriptionIDs.FormerSilver => false,
            // A single benefit, however dear, doesn't take the place of a whole tier.
            _ => product.ContentType == held.ContentType && IsSubscriptionUpgrade(held, product),
        };
        return isReplaced ? player.Subscriptions.Find(subscription => subscription.Info == held) : null;
    }

    private static void EndLowerTier(PlayerData player, Parameters.InAppProduct product)
    {
        if (FindLowerTier(player, product) is { } ended) player.Subscriptions.RemoveAll(subscription => subscription.Info == ended.Info);
    }

    private static void Record(SandboxData sandbox, Parameters.InAppProduct product, Timestamp expiration)
    {
        var subscriptions = sandbox.Player!.Subscriptions;
        var known = subscriptions.Find(subscription => subscription.Info == product);
        // An expiration that is no later changes nothing, so the same grant may arrive twice. For
        // an unknown product the comparison with null is false, and the method goes on.
        if (known?.ValidUntil >= expiration) return;

        // Asked before the validity is extended: a running subscription only lasts longer, while a
        // new or lapsed one starts its effect.
        if (known is not { IsActive: true }) BeginEffect(sandbox, product);
        if (known is not null) SubscriptionEndTimedEvent.ExtendValidity(sandbox, known, expiration);
        else
        {
            subscriptions.Add(new(product, expiration));
            SubscriptionEndTimedEvent.Create(sandbox, subscriptions[^1]);
        }
    }

    private static void BeginEffect(SandboxData sandbox, Parameters.InAppProduct product)
    {
        // A product without a case here gets only its record and its end event.
        switch (product.ID)
        {
            case SubscriptionIDs.Fuel: sandbox.Player!.FillTank(); break;
            case SubscriptionIDs.FormerGold: FuelGenerationGoldTimedEvent.Start(sandbox); break;
            case SubscriptionIDs.FormerSilver or SubscriptionIDs.SilverWeekly or SubscriptionIDs.SilverMonthly:
                FuelGenerationSilverTimedEvent.Start(sandbox);
                break;
        }
    }
}
