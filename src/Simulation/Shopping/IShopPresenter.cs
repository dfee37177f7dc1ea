using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Shopping;

/// <summary>What the player sees of the shop, its offers and the store. Where nobody is there to ask or to show, things go their way at once.</summary>
public interface IShopPresenter
{
    /// <summary>
    /// A screen lies open under the store's own, and may hold parts of the player's record: items, jobs, an event. Or the map still shows
    /// a reward that counts here only when it has flown off, though the server has counted it.
    /// </summary>
    bool IsScreenWaiting => false;

    /// <summary>The offers at the edge of the screen may be others now.</summary>
    void OffersChanged() { }

    /// <summary>The texts on the shop's cards may be out of date.</summary>
    void CardsChanged() { }

    /// <summary>The same for the rows of the prompt that offers what the player is short of.</summary>
    void PromptChanged() { }

    /// <summary>There are other cards now: the shop builds its list anew.</summary>
    void CardListChanged() { }

    /// <summary>The first starter bundle with a discount opens by itself, as soon as there is a moment for it.</summary>
    void FirstDiscountOffered() { }

    /// <summary>Asks whether the player wants to pay the product's price.</summary>
    void ConfirmPurchase(Parameters.InAppProduct product, Parameters.BundleBase? bundle, Action buy) => buy();

    /// <summary>The same for a subscription, in a message with one key.</summary>
    void ConfirmSubscription(string title, string text, string key, Action buy) => buy();

    /// <summary>Its benefits fly from the source, if there is one; shop and prompt follow.</summary>
    void SubscriptionConfirmed(Parameters.InAppProduct product, SceneObject? source) { }

    /// <summary>The keys of the store wait for the server.</summary>
    void Locked() { }

    /// <summary>Granted or refused: they wait no more.</summary>
    void Released() { }

    /// <summary>The product is not, or no longer, to be had. The player has his coins.</summary>
    void PurchaseRefused() { }

    /// <summary>
    /// Shows what was bought. Notes and fuel are there already; a bundle's other rewards are given as they are revealed, and the
    /// bonus after them.
    /// </summary>
    void ProductReceived(StorePurchase purchase, RewardParameters.RewardContainer? bonus)
    {
        purchase.GiveOtherRewards(SandboxData.Client!);
        if (bonus is not null) BonusReceived(bonus);
    }

    /// <summary>Shows the bonus for the first purchase, and gives it.</summary>
    void BonusReceived(RewardParameters.RewardContainer bonus) => StorePurchase.GiveBonus(SandboxData.Client!, bonus);

    /// <summary>Any figure of the player may be different: prompt, double offer, shop, seaport and all counters read theirs again.</summary>
    void ProductGranted() { }

    /// <summary>The offers are settled after a purchase, or after its time: the view of the bundles begins anew.</summary>
    void PurchaseFinished() { }

    /// <summary>The edge of the screen, the prompt and the double offer follow.</summary>
    void SubscriptionGranted() { }

    /// <summary>A server has sent an offer that it chose; the celebration of a new level counts them.</summary>
    void BundleOfferReceived() { }
}
