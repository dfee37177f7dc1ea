/*
 * Carries the shop's events to the screens: it refreshes cards, prompt and HUD, reveals what was
 * received, and asks before a purchase. ConfirmPurchase is the core. It lists what a subscription
 * would cost the player besides its price, settles the case of missing coins, and otherwise opens
 * the confirmation window with an action that checks the offer once more before buying. Screens
 * are looked up through their Current at each call and may be absent, so the presenter keeps no
 * state of its own.
 */
using Client.Flows;
using Client.Harbour;
using Client.Hud;
using Client.Overlays;
using Client.Rewards;
using Client.Rewards.Flights;
using Client.Sequences.Levels;
using Client.Shopping.Bundles;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>Lets the screens follow the shop's offers and purchases, reveals what was bought, and asks the store's questions.</summary>
internal sealed class ShopPresenter : IShopPresenter
{
    /// <summary>
    /// True while a request reward is being paid for, or while the back button has a handler other
    /// than the shop, the bundle view and the confirmation window. With just the shop and its
    /// question open it is false. A missing BackButtonManager gives null, which the comparison with
    /// true turns into false.
    /// </summary>
    public bool IsScreenWaiting =>
        UIOverlayManager.Current?.OverlayRequestRewardHandler is { IsPaying: true }
        || BackButtonManager.Current?.Handlers.Any(static screen => screen is not (UIGameShop or UIBundleView or IAPConfirmationWindow)) == true;

    public void OffersChanged() => ResourceUIHandler.Current?.DynamicHUD.Refresh();

    public void CardsChanged() => UIGameShop.Current?.Refresh();

    public void CardListChanged()
    {
        // Used when the set of cards itself may differ. CardsChanged does the lighter Refresh, and
        // leaves the badge as it is.
        UIGameShop.Current?.HardRefresh();
        ResourceUIHandler.Current?.UpdateShopBadge();
    }

    public void PromptChanged()
    {
        // A hidden prompt is left alone, so callers may report a change at any time without
        // checking whether it is open.
        if (PurchasePrompt.Current is { IsVisible: true } prompt) prompt.Refresh();
    }

    public void ProductGranted()
    {
        PromptChanged();
        CardsChanged();
        UISeaportPanel.Current?.RefreshLater();
        ResourceUIHandler.Current?.EventIcon.Initalize();
        RefreshHud();
    }

    public void SubscriptionGranted()
    {
        PromptChanged();
        UIReceivedItemsDialog.Current?.RefreshOffer();
        // Resets the bundle view, as after any finished purchase, before the HUD and the overlays
        // are redrawn.
        PurchaseFinished();
        RefreshHud();
        UIOverlayManager.Current?.RefreshAll();
    }

    public void ProductReceived(StorePurchase purchase, RewardParameters.RewardContainer? bonus)
    {
        if (UIReceivedItemsDialog.Current is not { } dialog)
        {
            // With no dialog to reveal them, the rewards are given at once. BonusReceived takes
            // the same way for the bonus, since it looks for the same dialog.
            purchase.GiveOtherRewards(SandboxData.Client!);
            if (bonus is not null) BonusReceived(bonus);
            return;
        }

        dialog.SetData(purchase.Product, null, purchase.IsDoubled, purchase.Bundle, bonus);
        dialog.Show();
    }

    public void BonusReceived(RewardParameters.RewardContainer bonus)
    {
        if (UIReceivedItemsDialog.Current is { } dialog) dialog.SetBonusData(bonus);
        else StorePurchase.GiveBonus(SandboxData.Client!, bonus);
    }

    public void BundleOfferReceived() => PlayerLevelUpSequence.OffersReceived++;

    public void ConfirmPurchase(Parameters.InAppProduct product, Parameters.BundleBase? bundle, Action buy)
    {
        var isSubscription = product.ProductType == StoreProductType.Subscription;
        // Gathered before the coins are checked, because a subscription with consequences must
        // reach the window even when the player can't afford it. The spread runs the iterator to
        // its end here, so the length is known below. Other products have no consequences.
        Term[] consequences = isSubscription ? [.. ListConsequences(PlayerData.Client!, product)] : [];
        // the window that says what is missing is question enough, but says nothing of what the purchase costs besides
        if (Store.GetPrice(PlayerData.Client!, product) is var coins && coins > PlayerData.Client!.Coins && consequences.Length == 0)
        {
            // the missing coins are offered for notes, which would buy notes with notes
            if (product.Type == Parameters.InAppProduct.IAPType.HC) SayCoinsShort(coins - PlayerData.Client.Coins);
            else buy();
            // With a price of 500 and 300 coins held, a product of type HC ends in a message that
            // 200 are short and buy isn't called. Other types call buy without a question.
            return;
        }

        var name = Term.Of(() => bundle?.GetLocalizedName() ?? product.GetOwnName());
        var price = Term.Of(product.GetLocalizedPriceText);
        // A player who has received the first spender's bonus gets no gift, and the question then
        // names the price alone, as it does when the gift is disabled.
        var gift = PlayerData.Client!.HasReceivedFirstSpenderBonusReward ? null : Parameters.Current.FirstSpenderBonus;
        var question = gift is { IsEnabled: true }
            ? Term.Of(() => Texts.Format("Shopping/BUY_WITH_GIFT_PARAM_01", price, gift.RewardContainer.Reward.GetRewardValue(true)))
            : Term.Of("Shopping/BUY_FOR_PARAM_0", price);
        // Together with coins this is what the window promises. Both are kept in locals, so that
        // BuyIfStillTrue can compare them with the values at the moment of the answer.
        var notes = CountNotes();
        // The window gets BuyIfStillTrue and not buy itself, as the offer can change while the
        // question is open. The consequences appear only in the text of a subscription, below the
        // sentence with its price.
        IAPConfirmationWindow.Current?.ShowBuyConfirmation(
            isSubscription ? name : "Shopping/PURCHASE_TITLE",
            isSubscription ? InParagraphs([Term.Of("General/CONFIRM_SUB_GOOGLE_PS_PURCHASE_DESC_PARAM_01", price), .. consequences]) : question,
            notes > 0 ? LocalizationHelper.FormatInt(notes) : name,
            bundle?.GetIconSprite() ?? product.GetIconSprite(),
            ObjectParams.Current.GetResourceSprite(CardType.SC),
            isSubscription ? "UI/SUBSCRIBE_TEXT" : LocalizationHelper.FormatInt(coins),
            isSubscription,
            BuyIfStillTrue);

        // Reads the product anew at each call: 50 notes count as 100 while IsDoubled holds, and as
        // 50 afterwards.
        int CountNotes() => product.NotesAmount * (product.IsDoubled ? 2 : 1);

        // Notes may no longer come doubled, or cost more, since the question was asked.
        void BuyIfStillTrue()
        {
            // If the window promised 100 notes and doubling has ended since, the pairs differ and
            // the question is asked again with 50. The same buy is passed on, and the new round
            // repeats the check for missing coins as well.
            if ((CountNotes(), Store.GetPrice(PlayerData.Client!, product)) == (notes, coins)) buy();
            else ConfirmPurchase(product, bundle, buy);
        }
    }

    public void ConfirmSubscription(string title, string text, string key, Action buy) => UIManager.GenericDialog.Show(title, text, key, buy);

    public void SubscriptionConfirmed(Parameters.InAppProduct product, SceneObject? source)
    {
        // The card flies only from a source that still exists and while the store is pending. The
        // refreshes below don't depend on it.
        if (source.IsAlive() && Store.IsPending) ParticleAttractorGlobal.Current?.SpawnShopSubscriptionCard(source, product);
        CardsChanged();
        PromptChanged();
    }

    public void Locked() => UIManager.LockIAPs();
    public void Released() => UIManager.ReleaseIAPs();

    public void PurchaseRefused()
    {
        ParticleAttractorGlobal.Current?.CallOff();
        PurchaseFinished();
        UIManager.GenericDialog.Show("Shopping/REFUSED_TITLE", "Shopping/REFUSED");
    }

    public void PurchaseFinished() => UIBundleView.Current?.ResetView();
    public void FirstDiscountOffered() => UIBundleView.ScheduleShow();

    private static void RefreshHud()
    {
        ResourceUIHandler.Current?.UpdateData();
        ResourceUIHandler.Current?.Refresh();
    }

    /// <summary>
    /// Expects the shortfall, not the price: the caller passes the price minus the coins held,
    /// which is above zero there.
    /// </summary>
    private static void SayCoinsShort(long coins)
    {
        var text = Term.Of("Shopping/COINS_SHORT_PARAM_0", LocalizationHelper.FormatLong(coins));
        UIManager.GenericDialog.Show("General/NOT_ENOUGH_SC_TITLE", text, ObjectParams.Current.GetSprite("MissingSoftCurrency"));
        ResourceUIHandler.Current?.CoinsWarning.ActivateWarning();
    }

    /// <summary>
    /// Reads each term's Text inside the function and puts an empty line between the paragraphs.
    /// </summary>
    private static Term InParagraphs(Term[] texts) => Term.Of(() => string.Join("\n\n", texts.Select(static text => text.Text)));

    /// <summary>What the player loses by a season ticket, or goes on paying for needlessly.</summary>
    private static IEnumerable<Term> ListConsequences(PlayerData player, Parameters.InAppProduct ticket)
    {
        // No lower tier means that nothing is cut short, and this warning is left out. Otherwise
        // it names the ticket that ends and the time it still had, which is ValidUntil minus the
        // current stamp.
        if (IAPSubscriptionData.FindLowerTier(player, ticket) is { } ended)
        {
            var left = Term.Of(() => (ended.ValidUntil - Timekeeper.CurrentPhysicsStamp).ToStringLocalizedReadableLong());
            yield return Term.Of("Shopping/TICKET_ENDS_PARAM_01", Term.Of(ended.Info.GetOwnName), left);
        }

        foreach (var booster in player.SubBoosters.Select(static proxy => proxy.Booster))
        {
            // Warns only of a booster that reactivates itself and brings the same as the ticket,
            // since the player would go on paying for it. A null booster fails the pattern and is
            // skipped too.
            if (booster is not { Reactivate: true } || !ticket.BringsSameAs(booster)) continue;
            // Without a shop item there is neither a name nor a price to tell, so the booster is
            // passed over.
            if (Parameters.Current.FindShopItem(booster.ID) is not { } pack) continue;
            var price = Term.Of("Utility/TYPE_NOTES_PLULAR_PARAM_0", pack.GetPrice(player));
            yield return Term.Of("Shopping/PACK_GOES_ON_PARAM_01", Term.Of(pack.GetLocalizedName), price);
        }
    }
}
