/*
 * Builds a card of fixed size and ties it to something that is for sale. After Create, Set binds a
 * bundle offer with its picture, text and timer, while SetProduct alone binds just a product and
 * what its key does. Reward lines are filled separately through SetRewards. The key always calls
 * Buy, which runs the action stored last, so a card can be given another product without touching
 * its key.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>The common part of all offers' cards: a picture, a sentence, a line for each reward, the time that is left, and the key that buys.</summary>
public sealed class BundleCard : Component
{
    public const float Width = 380, Height = 680;

    /// <summary>Below its faces stand the time and the key.</summary>
    public const float BottomHeight = 134;

    private const int RewardLines = 4;

    public Image Paper = null!;
    public UiRect Front = null!;
    public StagePicture Stage = null!;
    public Label DescriptionLabel = null!;
    public List<UISegmentedOfferRewardElement2> RewardsElements = [];
    public UIOfferPromoWidget Promo = null!;
    public Countdown Timer = null!;
    public Key PurchaseButton = null!;

    /// <summary>
    /// Both are null until SetProduct; till then the key does nothing and OnFrame compares no
    /// price.
    /// </summary>
    private Action? _buy;
    private Parameters.InAppProduct? _product;

    /// <summary>Shows when the offer ends.</summary>
    public bool HasDeadline { set => Timer.SetActive(value); }

    public bool IsHighlighted
    {
        set => (Paper.Sprite, Stage.Tone) = (new(value ? "plate/chosen" : "plate/card"), value ? Tone.Gold : Tone.Teal);
    }

    public static BundleCard Create(Spot parent)
    {
        var paper = Part.Plate(parent, "card").Sized(Width, Height);
        // Leaves 680 - 134 = 546 in height for the picture, the sentence and the rewards. The
        // timer and the key belong to the paper and not to this box.
        var front = Part.Box(paper, "front").Filling(bottom: BottomHeight);
        var card = new BundleCard
        {
            Paper = paper,
            Front = front,
            Stage = StagePicture.Create(front, Tone.Teal, zoom: 1.1f).Across(Edge.Top, 7, 240, 7, 7),
            DescriptionLabel = TextStyle.Value.WriteLines(front, alignment: Alignment.MiddleCenter).Across(Edge.Top, 252, 56, 14, 14),
            Promo = UIOfferPromoWidget.Create(front, ObjectParams.Promos.PromoType.MorePercent),
            Timer = Countdown.Create(paper).At(Alignment.LowerCenter, 0, 86),
        };
        var lines = Part.Column(front, "rewards", 8, Alignment.MiddleCenter).Filling(18, 18, 310).StretchingChildren();
        for (var i = 0; i < RewardLines; i++) card.RewardsElements.Add(UISegmentedOfferRewardElement2.Create(lines));
        card.PurchaseButton = Key.Create(paper, Tone.Green).Across(Edge.Bottom, 14, 62, 16, 16).Calling(card.Buy);
        return paper.Object.Add(card);
    }

    /// <summary>All but its reward lines.</summary>
    /// <param name="offer">The offer of which it is a part.</param>
    /// <param name="variant">The product that it sells.</param>
    /// <param name="onOrdered">Runs when it is paid.</param>
    public void Set<T>(BundleOffer<T> offer, Parameters.BundleVariant variant, Action? onOrdered = null) where T : Parameters.BundleBase
    {
        // The variant must have a product, as the result is used without a check.
        var product = variant.GetProduct()!;
        SetProduct(product, () =>
        {
            // Only onOrdered depends on the order. The reminder below ends once Buy returns,
            // whatever became of the purchase.
            Store.Buy(product, UIBundlePageBase.Source, offer.Bundle, onOrdered);
            SandboxData.Client!.SendEvent.UIReminderEnd(Parameters.UIReminderType.NewTag, offer.BundleID);
        });
        // The first reward gives the picture; a variant without rewards leaves the sprite null.
        Stage.Picture.Sprite = variant.Rewards.FirstOrDefault()?.BundleReward.GetSprite(useDefault: false);
        DescriptionLabel.Say(variant.DescriptionKey);
        Promo.Set(variant);
        HasDeadline = true;
        // Gets the method and not a fixed time, so the countdown can ask the offer again.
        Timer.Follow(offer.GetRemainingTime);
    }

    public void SetProduct(Parameters.InAppProduct product, Action buy)
    {
        (_product, _buy) = (product, buy);
        PurchaseButton.Caption.Say(Term.Of(product.GetLocalizedPriceText));
    }

    /// <summary>Rewards for which there is no line aren't shown.</summary>
    public void SetRewards<T>(IReadOnlyList<T> rewards, Action<UISegmentedOfferRewardElement2, T> fill)
    {
        // With six rewards and four lines, the first four are shown and the rest only leave this
        // warning.
        if (rewards.Count > RewardsElements.Count) Logger.LogWarning($"A card has room for {RewardsElements.Count} rewards, not {rewards.Count}");
        foreach (var (place, line) in RewardsElements.Index())
        {
            line.SetActive(place < rewards.Count);
            if (place < rewards.Count) fill(line, rewards[place]);
        }
    }

    protected override void OnFrame()
    {
        // Compared in each frame, as the coins may change while the card is in view. A price equal
        // to the coins isn't too dear: 500 can be paid with 500.
        if (_product is not null && PlayerData.Client is { } player) PurchaseButton.IsTooDear = Store.GetPrice(player, _product) > player.Coins;
    }

    private void Buy() => _buy?.Invoke();
}
