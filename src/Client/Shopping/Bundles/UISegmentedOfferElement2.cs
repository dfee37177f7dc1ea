/*
 * Fills one offer card from a bundle variant, a server's chosen offer or a subscription, and turns
 * it between front and back. Each Set ends up in SetBackside, which decides from the vehicles
 * among the rewards whether the card can be turned. While _offer is set, OnFrame keeps the card's
 * deadline in step with the time left; the other two kinds clear it and so keep the deadline they
 * were given.
 */
using Client.Shopping.Cards;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>One variant of a bundle. With a vehicle in it, it can be turned over to show that vehicle's figures.</summary>
public sealed partial class UISegmentedOfferElement2 : Component
{
    private static readonly string[] ListedBenefits = ["Drivers", "FuelGeneration", "RequestGeneration", "UnlimitedRequests", "InfiniteFuel"];
    private static readonly string[] NamedBenefits = ["NoAds", "BronzeProfile", "SilverProfile", "GoldProfile"];

    public BundleCard Card = null!;
    public Image ShineGo = null!;
    public UiRect Backside = null!;
    public List<VehicleValueElements> BacksideRewardElements = [];
    public Key FrontFlipButton = null!;
    public Key BackFlipButton = null!;
    public Key BackInfoButton = null!;

    /// <summary>Stands in the place of the clock on the card of a subscription.</summary>
    public Pill Invitation = null!;

    private BundleOffer<Parameters.IAPBundle>? _offer;
    private Sequence? _tweenSequence;

    /// <summary>
    /// Holds for the current offer only after SetBackside has filled the panels.
    /// </summary>
    private bool HasBackside => BacksideRewardElements.Exists(panel => panel.IsSetup);

    public void Set(BundleOffer<Parameters.IAPBundle> bundleOffer, Parameters.BundleVariant bundleProduct, bool highlighted)
    {
        var rewards = bundleProduct.Rewards.ConvertAll(proxy => proxy.BundleReward);
        _offer = bundleOffer;
        SetHighlight(highlighted);
        Card.Set(bundleOffer, bundleProduct);
        // The first reward alone is asked for its own picture; of three rewards, the second and
        // third get the default one.
        Card.SetRewards(rewards, (line, reward) => line.Set(reward, useDefaultSprite: reward != rewards[0]));
        Invitation.SetActive(false);
        SetBackside(rewards);
    }

    /// <summary>Shows an offer that a server has chosen. One whose bundle or product the game no longer has isn't shown.</summary>
    public void Set(IAPBundleOffer data, bool highlighted)
    {
        var variant = data.GetVariant();
        Object.SetActive(variant is not null);
        if (variant is null) return;

        Set(data, variant, highlighted);

        // it has no reminder to end, and keeps its clock when the time is over
        _offer = null;
        // Comes after the shared Set, so that the card ends with this buying action, which passes
        // on the bundle as well.
        Card.SetProduct(data.IAP!, () => Store.Buy(data.IAP!, UIBundlePageBase.Source, data.Bundle));
    }

    /// <summary>Shows a subscription.</summary>
    public void Set(Parameters.InAppProduct data, bool highlighted)
    {
        (_offer, Card.Stage.Picture.Sprite) = (null, data.GetIconSprite());
        SetHighlight(highlighted);
        Card.SetProduct(data, () => Store.Buy(data, UIBundlePageBase.Source));
        // The null at the front stands for the headline, which makes the first line show the
        // subscription itself and not a benefit.
        Card.SetRewards<IAPDataClasses.SubscriptionAndAmount?>(
            [null, .. data.BundleSubscriptions.Where(benefit => ListedBenefits.Contains(benefit.Type))],
            (line, benefit) =>
            {
                if (benefit is null) line.SetSubscriptionHeadliner(data);
                else line.SetSubscription(benefit);
            });

        // Follows the order of NamedBenefits, not that of the data: GoldProfile, NoAds and
        // BronzeProfile give NoAds and BronzeProfile. Without NoAds the description stays empty,
        // whatever profiles there are.
        var named = NamedBenefits.SelectMany(type => data.BundleSubscriptions.Where(benefit => benefit.Type == type)).Take(2);
        Card.DescriptionLabel.Say(Term.Of(() => data.Brings("NoAds") ? string.Join('\n', named.Select(benefit => benefit.GetLocalizedText())) : ""));
        Card.Promo.SetActive(false);
        Card.HasDeadline = false;
        Invitation.SetActive(true);
        Invitation.Caption.Say(string.IsNullOrEmpty(PlayerData.Client!.ActiveVipSubscription) ? "UI/SUBSCRIBE_TEXT" : "General/UPGRADE_TEXT");
        SetBackside([]);
    }

    public void ActivateButtons() => SetButtons(areOn: true);
    public void DisableButtons() => SetButtons(areOn: false);

    public void FlipOfferCard()
    {
        if (!HasBackside) return;

        // A turn still running is finished first, because the next line tells from the front's
        // active state which face is showing.
        _tweenSequence?.Complete();
        var (away, towards) = Card.Front.Object.ActiveSelf ? (Card.Front, Backside) : (Backside, Card.Front);
        var purchase = Card.PurchaseButton.Button;
        purchase.Interactable = false;
        // Purchase is locked during the turn and then takes the state of the flip key. SetButtons
        // sets both alike, so if the buttons were disabled in the middle of a turn, purchase stays
        // off afterwards.
        _tweenSequence = CardFlip.Turn(away.Object, towards.Object).AppendCallback(() => purchase.Interactable = FrontFlipButton.Button.Interactable);
    }

    public void ExplainBars() => UIBundleView.Instance.ContextMenu.Show(BackInfoButton.Face.Rect);

    protected override void OnFrame()
    {
        // Without time left the deadline goes, but the card itself stays.
        if (_offer is not null) Card.HasDeadline = _offer.GetRemainingTime().IsPositive;
    }

    private void SetButtons(bool areOn)
    {
        foreach (var key in (ReadOnlySpan<Key>)[Card.PurchaseButton, FrontFlipButton, BackFlipButton, BackInfoButton]) key.Button.Interactable = areOn;
    }

    private void SetHighlight(bool highlighted)
    {
        Card.IsHighlighted = highlighted;
        ShineGo.SetActive(highlighted);
    }

    private void SetBackside(List<Parameters.PlayerBundleReward> rewards)
    {
        var vehicles = rewards.FindAll(reward => reward is Parameters.VehicleBundleReward);
        // Panels beyond the number of vehicles get null, which clears what the offer before left
        // in them. Must come before HasBackside is asked.
        foreach (var (place, panel) in BacksideRewardElements.Index()) panel.SetBundleReward(vehicles.ElementAtOrDefault(place));
        FrontFlipButton.SetActive(HasBackside);

        // the offer before may have been left turned over, and this one has no way back from there
        if (HasBackside) return;
        // The running turn has to end before the faces are set, or it would go on changing them. A
        // card that does have a backside is left on whichever side it was.
        _tweenSequence?.Complete();
        Card.Front.Object.LocalScale = Vector3.One;
        Card.Front.SetActive(true);
        Backside.SetActive(false);
    }
}
