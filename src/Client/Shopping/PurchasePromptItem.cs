/*
 * Draws one product of the prompt on a shop card and keeps it current. SetProductData stores the
 * product and calls Refresh, which clears the card, writes the common parts and leaves the rest to
 * the Show method for that kind of product. There the card gets either a key that buys or a
 * disabled one with a reason. Refresh also installs FollowTime as the card's timed update, which
 * draws again when availability changes.
 */
using Client.Shopping.Cards;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>One product of the prompt, on a card like those of the shop.</summary>
public sealed class PurchasePromptItem : Component
{
    public UILoopListItemCard Card = null!;

    private PurchaseProduct? _product;
    /// <summary>
    /// What IsPurchaseable answered at the last drawing, for FollowTime to compare with.
    /// </summary>
    private bool _wasPurchaseable;

    [NotAuthored] public bool IsPending { get => Card.IsPending; set => Card.IsPending = value; }

    /// <summary>
    /// False for store products and for rows without an item. On the forms for drivers and fuel,
    /// the prompt uses it to pick the cards that wait for an order.
    /// </summary>
    public bool Renews => _product is PurchaseProduct.PCCProduct { Product.RepeatPurchase: true };

    private static PlayerData Player => PlayerData.Client!;

    public static PurchasePromptItem Create(Spot parent)
    {
        var card = UILoopListItemCard.Create(parent, isSubscription: false);
        return card.Object.Add(new PurchasePromptItem { Card = card });
    }

    /// <summary>
    /// The first arm that fits wins. A row with an item takes its text from the shop's cards, so
    /// the later arms serve fuel offerings and the refreshes of a town. A refresh for a video shows
    /// that endless requests are active, rather than the text about the video, because that arm
    /// stands higher. A fuel offering with a full tank shows its coin price.
    /// </summary>
    public static string GetDisabledText(PurchaseProduct.PCCProduct product) => product switch
    {
        { Product: { } item } => UIGameCard.GameCardData.GetDisabledText(item),
        { Target: PurchaseProduct.PurchaseTarget.request } when Player.HasInfiniteRequestGeneration =>
            Texts.Translate(Player.HasRequestSubscription ? "General/SUBSCRIPTION_ACTIVE_TEXT" : "General/PURCHASED_TEXT"),
        { IsAdPurchase: true } => UIGameCard.GameCardData.GetAdText(product.ID),
        { Target: PurchaseProduct.PurchaseTarget.drivers } => Texts.Translate("General/LIMIT_REACHED_TEXT"),
        { Target: PurchaseProduct.PurchaseTarget.fuel } when Player.HasInfiniteFuel => Texts.Translate("General/SUBSCRIPTION_ACTIVE_TEXT"),
        { Target: PurchaseProduct.PurchaseTarget.fuel, Price: { } price } when Player.Fuel >= Player.FuelCapacity =>
            LocalizationHelper.GetPriceWithIcon(Price.NewCoinPrice(price())),
        _ => Texts.Translate("General/UNAVAILABLE_TEXT"),
    };

    public void SetProductData(PurchaseProduct product)
    {
        _product = product;
        Refresh();
    }

    public void Refresh()
    {
        if (_product is null) return;

        // The waiting state lives on the card, so it's read before Clear and set again after it.
        // Otherwise a redraw could lose it while an order is on its way.
        var isPending = IsPending;
        Card.Clear();
        IsPending = isPending;
        Card.Look.Stage.Show(_product.Icon, Tone.Teal);
        Card.ShowWords(_product.Title, _product.TooltipText);
        if (_product is PurchaseProduct.PCCProduct forCurrency) Show(forCurrency);
        // A store row whose Product is null matches neither line and stays without value and key.
        if (_product is PurchaseProduct.IAPProduct { Product: { } sold } fromStore) Show(fromStore, sold);

        // beside a card with a sentence, all have room for one
        var hasSentences = _product.Target != PurchaseProduct.PurchaseTarget.drivers;
        Card.Look.SetFieldHeight(hasSentences ? UILoopListItemCard.DescriptionHeight : UILoopListItemCard.ValueHeight);
        (_wasPurchaseable, Card.DoTimedUpdate) = (_product.IsPurchaseable(), FollowTime);
    }

    protected override void OnLanguageChanged() => Refresh();

    private void Show(PurchaseProduct.PCCProduct product)
    {
        ShowValue(product);
        if (!product.ShowsPriceButton)
        {
            ShowReason(product);
            return;
        }

        // The card and its key get the same action, so a tap on either one buys.
        var action = Card.OnTapCard = product.PurchaseAction!;
        // The order of the tests matters. A row for a video can have an item too, so the video
        // goes first. A row without an item has to bring its own Price and CurrencyType. What is
        // left for the last branch is an item that renews, with its price per week.
        if (product.IsAdPurchase) Card.ShowAdButton(action, UIGameCard.GameCardData.GetAdText(product.ID), isAvailable: true);
        else if (product.Product is not { } item) Card.ShowPriceButton(action, new(product.Price!(), product.CurrencyType));
        else if (!item.RepeatPurchase) Card.ShowPriceButton(action, item.GetProgressivePrice(Player));
        else
        {
            Card.ShowPriceButton(action, item.Price, Term.Of("General/PRICE_PER_WEEK_PARAM_0", product.Price!()).Text);
            Card.ConfirmElement.Key.ShowSign("thing/notes");
            Card.ConfirmElement.GreyWithout(item.Price);
        }
    }

    private void ShowValue(PurchaseProduct.PCCProduct product)
    {
        var amount = LocalizationHelper.FormatInt(product.TargetValue);
        if (product.IsConsumable) Card.ShowValues(product.ValueSprite?.Invoke(), amount, "");
        // Past this line there is an item that isn't used up, such as drivers or a period. The
        // refreshes of a town have no item, so they end here without a value.
        if (product.Product is not { } item || product.IsConsumable) return;

        var sign = AssetManager.Instance.Graphic.GetIconFromCustomType(item.Custom);
        if (product.Target == PurchaseProduct.PurchaseTarget.drivers)
        {
            // Replaces the title that Refresh wrote: cards for drivers are told apart by how long
            // they last. A TargetValue of 2 shows as +2.
            Card.ShowWords(item.GetPurchaseDurationInterval().ToStringLocalizedReadableShortPartial(), "");
            Card.ShowValues(sign, $"+{amount}", "");
        }
        else if (product.TooltipText.Length == 0)
        {
            Card.ShowValues(sign, UIGameCard.GameCardData.GetPrimaryString(item), "");
            if (item.RepeatPurchase) Card.ShowThatItRenews();
        }
        else Card.SpecialValueElement.Show(UIGameCard.GameCardData.GetPeriod(item), Tone.Navy);

        var mark = Card.TooltipSceneObject;
        // SetupTooltip both fills the mark and tells whether there is anything to show, so its
        // answer decides if the mark is seen.
        mark.SetActive(UIGameCard.SetupTooltip(mark, item.Custom, item.GetPurchaseDurationInterval, () => amount, product.IsAdPurchase));
    }

    private void ShowReason(PurchaseProduct.PCCProduct product)
    {
        // Here just the video is missing, so the row keeps the look of a video key, with an action
        // that does nothing.
        if (product.WaitsForAd)
        {
            Card.ShowAdButton(static () => { }, GetDisabledText(product), isAvailable: false);
            return;
        }

        // an item that may be bought again has no reason of its own, though it would be of no use now
        var reason = GetDisabledText(product);
        Card.ShowDisabledButton(reason.Length > 0 ? reason : Texts.Translate("General/IAP_CARD_ACTIVE_TEXT"), "");
    }

    private void Show(PurchaseProduct.IAPProduct product, Parameters.InAppProduct sold)
    {
        var isDrivers = product.Target == PurchaseProduct.PurchaseTarget.drivers;
        Card.ShowValues(product.ValueSprite?.Invoke(), isDrivers ? $"+{sold.ContentAmount}" : Texts.Translate("General/SUBSCRIPTION_TEXT"), "");
        Card.SubscriptionTooltipTarget.DataProvider = new(sold);
        Card.SubscriptionTooltipTarget.SetActive(product.IsSubscription);

        // Tested before IsPurchaseable, so that a player who has the subscription reads that it's
        // active and not that it's unavailable.
        if (IAPShop.IsSubscriptionActive(Player, sold)) Card.ShowDisabledButton(Texts.Translate("General/IAP_CARD_ACTIVE_TEXT"), "CheckBold");
        else if (!product.IsPurchaseable()) Card.ShowDisabledButton(Texts.Translate("General/UNAVAILABLE_TEXT"), "");
        else
        {
            Card.OnTapCard = product.SubscriptionAction;
            Card.ShowPurchaseButton(sold.GetLocalizedPriceText(), "", Store.GetPrice(Player, sold));
        }
    }

    private void FollowTime()
    {
        // Refresh installs this method only after its null check, so _product is set. A full
        // redraw happens just when the answer flips: if fuel fills up, true becomes false, Refresh
        // stores false, and the next update goes to the second branch. That one writes the reason
        // anew without clearing the card.
        if (_product!.IsPurchaseable() != _wasPurchaseable) Refresh();
        else if (_product is PurchaseProduct.PCCProduct { ShowsPriceButton: false } waiting) ShowReason(waiting);
    }
}
