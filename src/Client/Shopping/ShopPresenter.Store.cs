/*
 * Puts the store's questions to the player and shows on the screens how a purchase goes on.
 * ConfirmPurchase gathers texts and pictures for the confirmation window and hands it the buy
 * action, which runs only through that window unless coins are short. The remaining methods lock
 * and release the purchase keys, redraw cards and prompt, and reset the bundle view once a
 * purchase has ended or was refused.
 */
using Client.Flows;
using Client.Rewards.Flights;
using Client.Shopping.Bundles;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping;

// The store's questions, and its keys while they wait.
internal sealed partial class ShopPresenter
{
    public void ConfirmPurchase(Parameters.InAppProduct product, Parameters.BundleBase? bundle, Action buy)
    {
        // the window that says what is missing is question enough
        if (Store.GetPrice(PlayerData.Client!, product) is var coins && coins > PlayerData.Client!.Coins)
        {
            // The comparison is strict: a price of 500 with 499 coins comes here, while exactly
            // 500 coins go on to the question.
            buy();
            return;
        }

        var isSubscription = product.ProductType == StoreProductType.Subscription;
        var name = Term.Of(() => bundle?.GetLocalizedName() ?? product.GetOwnName());
        var price = Term.Of(product.GetLocalizedPriceText);
        // Once the first spender's bonus has been received the gift is null, and a null or
        // disabled gift leads to the plain question that names only the price.
        var gift = PlayerData.Client!.HasReceivedFirstSpenderBonusReward ? null : Parameters.Current.FirstSpenderBonus;
        var question = gift is { IsEnabled: true }
            ? Term.Of(() => Texts.Format("Shopping/BUY_WITH_GIFT_PARAM_01", price, gift.RewardContainer.Reward.GetRewardValue(true)))
            : Term.Of("Shopping/BUY_FOR_PARAM_0", price);
        // A doubled product of 50 notes is announced as 100. At zero the window shows the
        // product's name in place of a number.
        var notes = product.NotesAmount * (product.IsDoubled ? 2 : 1);
        IAPConfirmationWindow.Current?.ShowBuyConfirmation(
            isSubscription ? name : "Shopping/PURCHASE_TITLE",
            isSubscription ? Term.Of("General/CONFIRM_SUB_GOOGLE_PS_PURCHASE_DESC_PARAM_01", price) : question,
            notes > 0 ? LocalizationHelper.FormatInt(notes) : name,
            bundle?.GetIconSprite() ?? product.GetIconSprite(),
            ObjectParams.Current.GetResourceSprite(CardType.SC),
            isSubscription ? "UI/SUBSCRIBE_TEXT" : LocalizationHelper.FormatInt(coins),
            isSubscription,
            buy);
    }

    public void ConfirmSubscription(string title, string text, string key, Action buy) => UIManager.GenericDialog.Show(title, text, key, buy);

    public void SubscriptionConfirmed(Parameters.InAppProduct product, SceneObject? source)
    {
        // The flying card needs a source that still exists and a store that is still pending. The
        // cards and the prompt are redrawn in either case.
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
}
